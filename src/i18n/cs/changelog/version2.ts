/**
 * Supplies the Czech release notes for the 2.x app as Markdown strings keyed by version, newest
 * first. Headings are the bare number, as in 2.1.6, and the smaller releases label their bullets
 * as feature or fix, while 2.1.0 and 2.0.0 list their news without labels. JavaScript keeps string
 * keys like these in insertion order, so a new release belongs at the top; sorting by name would
 * break the sequence, because v2_0_9 compares higher than v2_0_15. The 2.1.0 text also carries a
 * firmware section with separate version numbers per device family, which are independent of the
 * app version in the heading.
 */
export default {
  v2_1_6: `## 2.1.6
- Oprava: Dálkový ovladač si ponechá tlačítka scén, i když kanál připojíte k jiné skupině
- Oprava: Zařízení se slabou baterií se znovu zobrazují na domovské stránce`,
  v2_1_5: `## 2.1.5
- Funkce: Zkontrolujte baterii zařízení přímo z jeho nabídky
- Oprava: Plány s vlastním přechodem ukazují správný čas`,
  v2_1_4: `## 2.1.4
- Funkce: Nahrajte vlastní certifikáty pro MQTT připojení brány
- Oprava: Brána se znovu připojí i po změně hesla k WiFi
- Oprava: Texty v nastavení zařízení už nejsou oříznuté`,
  v2_1_3: `## 2.1.3
- Funkce: Vyberte rozložení svého nástěnného vypínače JUNG HOME
- Oprava: Přesun více zařízení do jiné místnosti je spolehlivější`,
  v2_1_2: `## 2.1.2
- Oprava: Když QR kód naskenujete dvakrát, síť se už nestáhne dvakrát
- Oprava: Barvy předvoleb vypadají na všech zařízeních stejně`,
  v2_1_1: `## 2.1.1
- Funkce: Podívejte se, pro kolik skupin, scén a plánů má zařízení místo
- Oprava: Přidávání zařízení se už nepřeruší, když telefon zamkne obrazovku
- Oprava: Skupiny importované sítě se zobrazí hned`,
  v2_1_0: `## 2.1.0
- Nový přehled se seznamem toho, co při instalaci zbývá
- Souhrn všech zařízení a místností sítě
- Rychlé nastavení nástěnných vypínačů
- Samostatné akce pro stisk, podržení a dvojitý stisk tlačítka
- Podpora ovladače Eco se čtyřmi tlačítky scén
- Podpora nábytkového vypínače
- Podpora nábytkových senzorů na baterii i se síťovým napájením
- Podpora nástěnných vypínačů, zásuvek a pohybových senzorů JUNG HOME
- Podpora výklopného kování Plindo
- Podpora LED driverů Quorell Mono a Quorell TW
- Střídání barev ve třech rychlostech
- Úprava předvoleb sítě
- Výběr všech oblíbených položek na jedné stránce
- Plány se začátkem a koncem
- Plány, které světla plynule rozsvítí a zhasnou
- Přesun zařízení do jiné místnosti
- Postupná aktualizace všech zařízení v místnosti
- Zamknutí aplikace PIN kódem
- Připojení brány přes MQTT
- Nové stránky nápovědy

## Firmware 
- Verze 5.1.15 pro zařízení Orvanta
- Verze 1.6.2 pro zařízení s ESP32`,
  v2_0_15: `## 2.0.15
- Oprava: Nástěnné vypínače se při ukládání nastavení probouzejí rychleji
- Oprava: Smazané scény zmizí z oblíbených`,
  v2_0_14: `## 2.0.14
- Novinka: Uložte si oblíbené barvy a teploty barvy
- Oprava: Barevný kruh přesněji sleduje prst`,
  v2_0_13: `## 2.0.13
- Funkce: Nastavte senzory svítidla Lighting Pad Lounge
- Oprava: Přejmenovaná zařízení mají nový název všude`,
  v2_0_12: `## 2.0.12
- Funkce: Archivujte sítě, které právě nepotřebujete
- Oprava: Po zapnutí Bluetooth se aplikace připojí rychleji`,
  v2_0_11: `## 2.0.11
- Funkce: Zobrazte si teplotu barvy světel v seznamu zařízení
- Oprava: Plány kolem půlnoci běží ve správné dny`,
  v2_0_10: `## 2.0.10
- Funkce: Zapněte port senzoru boxu Zentrio v aplikaci
- Oprava: Při překonfigurování boxu Zentrio zůstanou názvy jeho zařízení`,
  v2_0_9: `## 2.0.9
- Funkce: Vyberte, co mají světla udělat po výpadku proudu
- Oprava: Než aplikace nahradí znovu importovanou síť, zeptá se`,
  v2_0_8: `## 2.0.8
- Funkce: Připojte bránu přes WiFi
- Oprava: Ukazatel průběhu aktualizace už neskáče zpátky`,
  v2_0_7: `## 2.0.7
- Funkce: Přidejte EnOcean vypínače pomocí QR kódu
- Oprava: Skupiny s mnoha zařízeními se zapínají a vypínají společně`,
  v2_0_6: `## 2.0.6
- Funkce: Nové logo Orvanta lighting na úvodní stránce
- Oprava: Sdílení sítě funguje na všech telefonech s Androidem`,
  v2_0_5: `## 2.0.5
- Funkce: Podpora stropních světel Rozize s nastavitelnou bílou
- Oprava: Scény se uloží i do zařízení, která předtím nebyla dostupná`,
  v2_0_4: `## 2.0.4
- Funkce: Nové logo Orvanta lighting jako ikona aplikace
- Oprava: Místnosti ukazují správný počet zařízení`,
  v2_0_3: `## 2.0.3
- Funkce: Podpora žárovek Tirsa
- Oprava: Stmívání ovládacím kolečkem je plynulejší`,
  v2_0_2: `## 2.0.2
- Funkce: Vyberte si světlý nebo tmavý motiv
- Oprava: Klávesnice už nezakrývá název zařízení`,
  v2_0_1: `## 2.0.1
- Funkce: Ověřte si, o které zařízení jde, než ho přidáte
- Oprava: Sítím z první aplikace zůstanou symboly místností`,
  v2_0_0: `## 2.0.0
- Úplně nová aplikace v novém kabátě
- Režim nastavení pro instalaci a režim ovládání pro každý den
- Scény se zařízeními ze všech místností
- Plány, které zařízení samy zapínají a vypínají
- Ovládání hlasem s Amazon Alexa a Linvo Mesh gateway`,
};
