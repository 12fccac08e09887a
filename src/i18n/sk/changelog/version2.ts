/**
 * Maps 2.x app versions to Slovak release notes, running without gaps from 2.1.6 down to 2.0.0.
 * Order comes from the position in the object, since a text sort would put v2_0_15 before v2_0_2.
 * Patch releases mark each bullet as "Funkcia" or "Oprava", with features ahead of fixes where
 * both occur, whereas the larger 2.1.0 and 2.0.0 entries use unmarked bullets. The 2.1.0 entry
 * also has a second heading whose firmware numbers, 5.1.15 and 1.6.2, are independent of the app
 * version. Line breaks inside the template literals are part of the text, so bullets must stay at
 * the left margin.
 */
export default {
  v2_1_6: `## 2.1.6
- Oprava: Ovládaču zostanú tlačidlá scén, aj keď kanál pripojíte k inej skupine
- Oprava: Zariadenia so slabou batériou sa opäť zobrazujú na domovskej stránke`,
  v2_1_5: `## 2.1.5
- Funkcia: Skontrolujte batériu zariadenia priamo z jeho ponuky
- Oprava: Plány s vlastným prechodom ukazujú správny čas`,
  v2_1_4: `## 2.1.4
- Funkcia: Nahrajte vlastné certifikáty pre pripojenie brány cez MQTT
- Oprava: Brána sa znova pripojí aj po zmene hesla k WiFi
- Oprava: Texty v nastaveniach zariadení už nie sú orezané`,
  v2_1_3: `## 2.1.3
- Funkcia: Vyberte rozloženie svojho nástenného vypínača JUNG HOME
- Oprava: Presun viacerých zariadení do inej miestnosti je spoľahlivejší`,
  v2_1_2: `## 2.1.2
- Oprava: Keď QR kód naskenujete dvakrát, sieť sa už nestiahne dvakrát
- Oprava: Farby predvolieb vyzerajú na všetkých zariadeniach rovnako`,
  v2_1_1: `## 2.1.1
- Funkcia: Pozrite si, pre koľko skupín, scén a plánov má zariadenie miesto
- Oprava: Pridávanie zariadenia sa už nepreruší, keď telefón zamkne obrazovku
- Oprava: Skupiny importovanej siete sa zobrazia hneď`,
  v2_1_0: `## 2.1.0
- Nový prehľad so zoznamom toho, čo pri inštalácii zostáva
- Súhrn všetkých zariadení a miestností siete
- Rýchle nastavenie nástenných vypínačov
- Samostatné akcie pre stlačenie, podržanie a dvojité stlačenie tlačidla
- Podpora ovládača Eco so štyrmi tlačidlami scén
- Podpora nábytkového vypínača
- Podpora nábytkových senzorov na batériu aj so sieťovým napájaním
- Podpora nástenných vypínačov, zásuviek a senzorov pohybu JUNG HOME
- Podpora výklopného kovania Plindo
- Podpora LED driverov Quorell Mono a Quorell TW
- Striedanie farieb v troch rýchlostiach
- Úprava predvolieb siete
- Výber všetkých obľúbených položiek na jednej stránke
- Plány so začiatkom a koncom
- Plány, ktoré svetlá plynulo rozsvietia a zhasnú
- Presun zariadení do inej miestnosti
- Postupná aktualizácia všetkých zariadení v miestnosti
- Zamknutie aplikácie PIN kódom
- Pripojenie brány cez MQTT
- Nové stránky pomoci

## Firmware 
- Verzia 5.1.15 pre zariadenia Orvanta
- Verzia 1.6.2 pre zariadenia s ESP32`,
  v2_0_15: `## 2.0.15
- Oprava: Nástenné vypínače sa pri ukladaní nastavení zobúdzajú rýchlejšie
- Oprava: Vymazané scény zmiznú z obľúbených`,
  v2_0_14: `## 2.0.14
- Funkcia: Uložte si obľúbené farby a farebné teploty
- Oprava: Farebný kruh presnejšie sleduje prst`,
  v2_0_13: `## 2.0.13
- Funkcia: Nastavte senzory svietidla Lighting Pad Lounge
- Oprava: Premenované zariadenia majú nový názov všade`,
  v2_0_12: `## 2.0.12
- Funkcia: Archivujte siete, ktoré práve nepotrebujete
- Oprava: Po zapnutí Bluetooth sa aplikácia pripojí rýchlejšie`,
  v2_0_11: `## 2.0.11
- Funkcia: Zobrazte si farebnú teplotu svetiel v zozname zariadení
- Oprava: Plány okolo polnoci bežia v správne dni`,
  v2_0_10: `## 2.0.10
- Funkcia: Zapnite port senzora na boxe Zentrio v aplikácii
- Oprava: Pri zmene konfigurácie boxu Zentrio zostanú názvy jeho zariadení`,
  v2_0_9: `## 2.0.9
- Funkcia: Vyberte, čo majú svetlá urobiť po výpadku prúdu
- Oprava: Skôr než aplikácia nahradí znova importovanú sieť, opýta sa`,
  v2_0_8: `## 2.0.8
- Funkcia: Pripojte bránu cez WiFi
- Oprava: Ukazovateľ priebehu aktualizácie už neskáče späť`,
  v2_0_7: `## 2.0.7
- Funkcia: Pridajte vypínače EnOcean pomocou QR kódu
- Oprava: Skupiny s mnohými zariadeniami sa zapínajú a vypínajú naraz`,
  v2_0_6: `## 2.0.6
- Funkcia: Nové logo Orvanta lighting na úvodnej stránke
- Oprava: Zdieľanie siete funguje na všetkých telefónoch s Androidom`,
  v2_0_5: `## 2.0.5
- Funkcia: Podpora stropných svetiel Rozize s nastaviteľnou bielou
- Oprava: Scény sa uložia aj do zariadení, ktoré predtým neboli dostupné`,
  v2_0_4: `## 2.0.4
- Funkcia: Nové logo Orvanta lighting ako ikona aplikácie
- Oprava: Miestnosti ukazujú správny počet zariadení`,
  v2_0_3: `## 2.0.3
- Funkcia: Podpora žiaroviek Tirsa
- Oprava: Stmievanie ovládacím kolieskom je plynulejšie`,
  v2_0_2: `## 2.0.2
- Funkcia: Vyberte si svetlý alebo tmavý motív
- Oprava: Klávesnica už nezakrýva názov zariadenia`,
  v2_0_1: `## 2.0.1
- Funkcia: Overte si, o ktoré zariadenie ide, skôr než ho pridáte
- Oprava: Sieťam z prvej aplikácie zostanú symboly miestností`,
  v2_0_0: `## Aplikácia 2.0.0
- Úplne nová aplikácia so sviežim vzhľadom
- Režim nastavenia na inštaláciu a režim ovládania na každý deň
- Scény so zariadeniami zo všetkých miestností
- Plány, ktoré zariadenia samy zapínajú a vypínajú
- Ovládanie hlasom s Amazon Alexa a bránou Linvo Mesh Gateway`,
};
