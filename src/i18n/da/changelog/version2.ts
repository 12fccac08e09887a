/**
 * Holds the Danish release notes for version 2 of the app as Markdown, newest first from 2.1.6
 * down to 2.0.0. A key is the version with a v in front and underscores for dots, so 2.0.15 is
 * found under v2_0_15. Most entries label their lines as "Funktion" or as a fix, written either
 * "Fix" or "Rettelse", so nothing should filter on one of these words alone. The two large
 * releases, 2.1.0 and 2.0.0, list plain features without labels. Only 2.1.0 has a firmware
 * section, which gives separate versions for two families of devices. Keep the lines unindented,
 * since leading spaces count in Markdown.
 */
export default {
  v2_1_6: `## 2.1.6
- Fix: Fjernbetjeningen beholder sine scenarieknapper, når du forbinder en kanal til en anden gruppe
- Fix: Enheder med lavt batteri vises igen på Hjem`,
  v2_1_5: `## 2.1.5
- Funktion: Kontroller en enheds batteri fra dens menu
- Fix: Tidsplaner med egen fade-tid viser den rigtige tid`,
  v2_1_4: `## 2.1.4
- Funktion: Upload dine egne certifikater til gatewayens MQTT-forbindelse
- Fix: Gatewayen forbinder igen, når dens WiFi-password er ændret
- Fix: Tekster i enhedsindstillingerne bliver ikke længere skåret af`,
  v2_1_3: `## 2.1.3
- Funktion: Vælg layout til din JUNG HOME-vægkontakt
- Rettelse: Det er mere pålideligt at flytte flere enheder til et andet rum`,
  v2_1_2: `## 2.1.2
- Rettelse: Når en QR-kode scannes to gange, downloades netværket ikke længere to gange
- Rettelse: Forudindstillingernes farver ser ens ud på alle enheder`,
  v2_1_1: `## 2.1.1
- Funktion: Se, hvor mange grupper, scenarier og tidsplaner en enhed har plads til
- Rettelse: Tilføjelsen af en enhed stopper ikke længere, når telefonen låser skærmen
- Rettelse: Et importeret netværks grupper vises med det samme`,
  v2_1_0: `## 2.1.0
- Nyt dashboard med en tjekliste til installationen
- Oversigt over alle enheder og rum i et netværk
- Hurtig opsætning af vægkontakter
- Hver sin handling, når du trykker på en knap, holder den nede eller trykker to gange
- Understøtter eco-fjernbetjeningen med fire scenarieknapper
- Understøtter møbelkontakten
- Understøtter møbelsensorer med batteri eller netstrøm
- Understøtter vægkontakter, stikkontakter og bevægelsessensorer fra JUNG HOME
- Understøtter klapbeslaget Plindo
- Understøtter LED-driverne Quorell Mono og Quorell TW
- Farveskift i tre hastigheder
- Rediger netværkets forudindstillinger
- Vælg alle dine favoritter på én side
- Tidsplaner med start og slut
- Tidsplaner, der tænder og slukker lamperne blødt
- Flyt enheder til et andet rum
- Opdater alle enheder i et rum efter hinanden
- Lås appen med en PIN-kode
- MQTT-forbindelse til gatewayen
- Nye hjælpesider

## Firmware
- Version 5.1.15 til Orvanta-enheder
- Version 1.6.2 til enheder med ESP32`,
  v2_0_15: `## 2.0.15
- Rettelse: Vægkontakter vågner hurtigere, når du gemmer nye indstillinger
- Rettelse: Slettede scenarier forsvinder fra favoritterne`,
  v2_0_14: `## 2.0.14
- Funktion: Gem dine yndlingsfarver og -farvetemperaturer
- Rettelse: Farvehjulet følger din finger bedre`,
  v2_0_13: `## 2.0.13
- Funktion: Indstil sensorerne i Lighting Pad Lounge
- Rettelse: Omdøbte enheder viser deres nye navn overalt`,
  v2_0_12: `## 2.0.12
- Funktion: Arkiver netværk, som du ikke bruger lige nu
- Rettelse: Appen forbinder hurtigere, når Bluetooth er slået til`,
  v2_0_11: `## 2.0.11
- Funktion: Se lampernes farvetemperatur på listen over enheder
- Rettelse: Tidsplaner omkring midnat kører på de rigtige dage`,
  v2_0_10: `## 2.0.10
- Funktion: Slå Zentrio-boksens sensorport til i appen
- Rettelse: Når en Zentrio-boks konfigureres igen, beholder dens enheder deres navne`,
  v2_0_9: `## 2.0.9
- Funktion: Vælg, hvad dine lamper gør efter en strømafbrydelse
- Fix: Appen spørger, før den erstatter et netværk, som du importerer igen`,
  v2_0_8: `## 2.0.8
- Funktion: Forbind gatewayen via WiFi
- Rettelse: Statuslinjen for en opdatering hopper ikke længere tilbage`,
  v2_0_7: `## 2.0.7
- Funktion: Tilføj EnOcean-kontakter med deres QR-kode
- Rettelse: Grupper med mange enheder tænder og slukker samtidig`,
  v2_0_6: `## 2.0.6
- Funktion: Nyt lysende Orvanta-logo på startsiden
- Rettelse: Du kan dele et netværk på alle Android-telefoner`,
  v2_0_5: `## 2.0.5
- Funktion: Understøtter loftlamper fra Rozize med justerbar hvid
- Rettelse: Scenarier gemmes også på enheder, der ikke kunne nås før`,
  v2_0_4: `## 2.0.4
- Funktion: Nyt lysende Orvanta-logo som appens ikon
- Rettelse: Rum viser det rigtige antal enheder`,
  v2_0_3: `## 2.0.3
- Funktion: Understøtter Tirsa-pærer
- Rettelse: Blødere dæmpning med drejehjulet`,
  v2_0_2: `## 2.0.2
- Funktion: Vælg et lyst eller mørkt tema
- Rettelse: Tastaturet dækker ikke længere en enheds navn`,
  v2_0_1: `## 2.0.1
- Funktion: Find ud af, hvilken enhed det er, før du tilføjer den
- Rettelse: Netværk fra den første app beholder rummenes symboler`,
  v2_0_0: `## 2.0.0
- En helt ny app med et friskt design
- Opsætningstilstand til installatører og styringstilstand til hverdagen
- Scenarier med enheder fra alle dine rum
- Tidsplaner, der tænder og slukker dine enheder af sig selv
- Stemmestyring med Amazon Alexa og Linvo Mesh Gateway`,
};
