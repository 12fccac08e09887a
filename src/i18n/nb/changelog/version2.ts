/**
 * Holds the Norwegian release notes for the 2.x versions, newest first, as markdown in template
 * literals. The updates in between mark each bullet as Funksjon or Fiks, while 2.1.0 and 2.0.0
 * list their news without such labels. A new release goes on top, under a key like v2_1_6, and
 * needs the same headings, bullets and blank lines in the same order as its English entry; for
 * 2.1.6 that is one heading and two bullets. Placeholders and braces aren't allowed in these
 * texts, and a backtick would end the literal unless escaped.
 */
export default {
  v2_1_6: `## 2.1.6
- Fiks: Fjernkontrollen beholder sceneknappene når du kobler en kanal til en annen gruppe
- Fiks: Enheter med lavt batteri vises på Hjem igjen`,
  v2_1_5: `## 2.1.5
- Funksjon: Sjekk batteriet til en enhet fra menyen
- Fiks: Tidsplaner med egen overgang viser riktig tid`,
  v2_1_4: `## 2.1.4
- Funksjon: Last opp egne sertifikater for MQTT-tilkoblingen til gatewayen
- Fiks: Gatewayen kobler til igjen når WiFi-passordet er endret
- Fiks: Tekster i enhetsinnstillingene kuttes ikke lenger`,
  v2_1_3: `## 2.1.3
- Funksjon: Velg oppsett for veggbryteren din fra JUNG HOME
- Fiks: Det er mer pålitelig å flytte flere enheter til et annet rom`,
  v2_1_2: `## 2.1.2
- Fiks: Nettverket lastes ikke lenger ned to ganger når en QR-kode skannes to ganger
- Fiks: Fargene i forhåndsvalg ser like ut på alle enheter`,
  v2_1_1: `## 2.1.1
- Funksjon: Se hvor mange grupper, scener og tidsplaner en enhet har plass til
- Fiks: Appen fortsetter å legge til en enhet når telefonen låser skjermen
- Fiks: Gruppene i et importert nettverk vises med en gang`,
  v2_1_0: `## 2.1.0
- Ny oversikt med en sjekkliste for installasjonen
- Sammendrag av alle enheter og rom i et nettverk
- Hurtigoppsett for veggbrytere
- Egne handlinger når du trykker på en knapp, holder den inne eller dobbelttrykker
- Støtte for eco-fjernkontrollen med fire sceneknapper
- Støtte for møbelbryteren
- Støtte for møbelsensorer med batteri eller nettstrøm
- Støtte for veggbrytere, stikkontakter og bevegelsessensorer fra JUNG HOME
- Støtte for klaffbeslaget Plindo
- Støtte for LED-driverne Quorell Mono og Quorell TW
- Fargevekslinger i tre hastigheter
- Endre forhåndsvalgene i nettverket
- Velg alle favorittene dine på én side
- Tidsplaner med start og slutt
- Tidsplaner som toner lysene inn og ut
- Flytt enheter til et annet rom
- Oppdater alle enheter i et rom etter hverandre
- Lås appen med en PIN-kode
- MQTT-tilkobling for gatewayen
- Nye hjelpesider

## Firmware
- Versjon 5.1.15 for Orvanta-enheter
- Versjon 1.6.2 for enheter med ESP32`,
  v2_0_15: `## 2.0.15
- Fiks: Veggbrytere våkner raskere når du lagrer nye innstillinger
- Fiks: Slettede scener forsvinner fra favorittene`,
  v2_0_14: `## 2.0.14
- Funksjon: Lagre favorittfargene og favorittfargetemperaturene dine
- Fiks: Fargehjulet følger fingeren bedre`,
  v2_0_13: `## 2.0.13
- Funksjon: Still inn sensorene i Lighting Pad Lounge
- Fiks: Enheter med nytt navn viser det nye navnet overalt`,
  v2_0_12: `## 2.0.12
- Funksjon: Arkiver nettverk du ikke trenger akkurat nå
- Fiks: Appen kobler til raskere når Bluetooth er slått på`,
  v2_0_11: `## 2.0.11
- Funksjon: Vis fargetemperaturen til lysene i enhetslisten
- Fiks: Tidsplaner rundt midnatt kjøres på riktige dager`,
  v2_0_10: `## 2.0.10
- Funksjon: Slå på sensorporten til Zentrio-boksen i appen
- Fiks: Når en Zentrio-boks konfigureres på nytt, beholder enhetene navnene sine`,
  v2_0_9: `## 2.0.9
- Funksjon: Velg hva lysene gjør etter et strømbrudd
- Fiks: Appen spør før den erstatter et nettverk du importerer på nytt`,
  v2_0_8: `## 2.0.8
- Funksjon: Koble til gatewayen via WiFi
- Fiks: Fremdriftslinjen for en oppdatering hopper ikke lenger tilbake`,
  v2_0_7: `## 2.0.7
- Funksjon: Legg til EnOcean-brytere med QR-koden
- Fiks: Grupper med mange enheter slås på og av samtidig`,
  v2_0_6: `## 2.0.6
- Funksjon: Ny lysende Orvanta-logo på startsiden
- Fiks: Det går an å dele et nettverk på alle Android-telefoner`,
  v2_0_5: `## 2.0.5
- Funksjon: Støtte for taklamper fra Rozize med justerbart hvitt
- Fiks: Scener lagres også på enheter som var utilgjengelige før`,
  v2_0_4: `## 2.0.4
- Funksjon: Ny lysende Orvanta-logo som appikon
- Fiks: Rom viser riktig antall enheter`,
  v2_0_3: `## 2.0.3
- Funksjon: Støtte for Tirsa-pærer
- Fiks: Mykere dimming med kontrollhjulet`,
  v2_0_2: `## 2.0.2
- Funksjon: Velg et lyst eller mørkt tema
- Fiks: Tastaturet dekker ikke lenger navnet på en enhet`,
  v2_0_1: `## 2.0.1
- Funksjon: Finn ut hvilken enhet det er før du legger den til
- Fiks: Nettverk fra den første appen beholder romsymbolene`,
  v2_0_0: `## 2.0.0
- En helt ny app med friskt design
- Oppsettmodus for installatører og kontrollmodus for hverdagen
- Scener med enheter fra alle rommene dine
- Tidsplaner som slår enhetene på og av av seg selv
- Talestyring med Amazon Alexa og Linvo Mesh Gateway`,
};
