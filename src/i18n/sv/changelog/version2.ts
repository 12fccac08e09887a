/**
 * Maps 2.x releases to Swedish Markdown notes, from 2.1.6 down to 2.0.0. Here each key spells out
 * all three numbers and matches its heading: v2_0_15 opens with "## 2.0.15". The order is the
 * written one, not a sorted one; sorting the keys as text would put v2_0_15 before v2_0_2. Small
 * releases label each bullet as a feature or a fix, and these labels are part of the translated
 * text, not data to filter on. The big releases 2.1.0 and 2.0.0 list bare bullets instead, and
 * 2.1.0 adds a firmware section under its own heading within the same string.
 */
export default {
  v2_1_6: `## 2.1.6
- Fix: Fjärrkontrollen behåller sina scenknappar när du ansluter en kanal till en annan grupp
- Fix: Enheter med låg batterinivå visas på startsidan igen`,
  v2_1_5: `## 2.1.5
- Funktion: Kontrollera en enhets batteri från dess meny
- Fix: Scheman med egen övergång visar rätt tid`,
  v2_1_4: `## 2.1.4
- Funktion: Ladda upp egna certifikat för gatewayens MQTT-anslutning
- Fix: Gatewayen ansluter igen när dess WiFi-lösenord har ändrats
- Fix: Texter i enhetsinställningarna kapas inte längre`,
  v2_1_3: `## 2.1.3
- Funktion: Välj layout för din väggbrytare från JUNG HOME
- Fix: Det är mer tillförlitligt att flytta flera enheter till ett annat rum`,
  v2_1_2: `## 2.1.2
- Fix: Om en QR-kod skannas två gånger laddas nätverket inte längre ner två gånger
- Fix: Ljuslägenas färger ser likadana ut på alla enheter`,
  v2_1_1: `## 2.1.1
- Funktion: Se hur många grupper, scener och scheman en enhet har plats för
- Fix: Det avbryts inte längre när en enhet läggs till och telefonen låser skärmen
- Fix: Ett importerat nätverks grupper visas direkt`,
  v2_1_0: `## 2.1.0
- Ny översikt med en checklista för installationen
- Sammanfattning av alla enheter och rum i ett nätverk
- Snabbinstallation för väggbrytare
- Separata åtgärder när du trycker på, håller eller dubbeltrycker på en knapp
- Stöd för eco-fjärrkontrollen med fyra scenknappar
- Stöd för möbelbrytaren
- Stöd för möbelsensorer med batteri eller nätström
- Stöd för väggbrytare, uttag och rörelsesensorer från JUNG HOME
- Stöd för luckbeslaget Plindo
- Stöd för LED-drivdonen Quorell Mono och Quorell TW
- Färgväxlingar i tre hastigheter
- Ändra nätverkets ljuslägen
- Välj alla favoriter på en sida
- Scheman med start och slut
- Scheman som tonar lamporna upp och ned
- Flytta enheter till ett annat rum
- Uppdatera alla enheter i ett rum efter varandra
- Lås appen med en PIN-kod
- MQTT-anslutning för gatewayen
- Nya hjälpsidor

## Firmware
- Version 5.1.15 för Orvanta-enheter
- Version 1.6.2 för enheter med ESP32`,
  v2_0_15: `## 2.0.15
- Fix: Väggbrytare vaknar snabbare när du sparar nya inställningar
- Fix: Borttagna scener försvinner från favoriterna`,
  v2_0_14: `## 2.0.14
- Feat: Spara dina favoritfärger och färgtemperaturer
- Fix: Färghjulet följer fingret bättre`,
  v2_0_13: `## 2.0.13
- Funktion: Ställ in sensorerna i Lighting Pad Lounge
- Fix: Enheter som har bytt namn visar sitt nya namn överallt`,
  v2_0_12: `## 2.0.12
- Funktion: Arkivera nätverk som du inte behöver just nu
- Fix: Appen ansluter snabbare när Bluetooth har satts på`,
  v2_0_11: `## 2.0.11
- Funktion: Visa lampornas färgtemperatur i enhetslistan
- Fix: Scheman kring midnatt körs på rätt dagar`,
  v2_0_10: `## 2.0.10
- Funktion: Sätt på Zentrio-boxens sensorport i appen
- Åtgärdat: När en Zentrio-box konfigureras om behåller dess enheter sina namn`,
  v2_0_9: `## 2.0.9
- Funktion: Välj vad lamporna gör efter ett strömavbrott
- Fix: Appen frågar innan den ersätter ett nätverk som du importerar igen`,
  v2_0_8: `## 2.0.8
- Funktion: Anslut gatewayen via WiFi
- Fix: Uppdateringens förloppsindikator hoppar inte längre tillbaka`,
  v2_0_7: `## 2.0.7
- Funktion: Lägg till EnOcean-brytare med deras QR-kod
- Fix: Grupper med många enheter tänds och släcks samtidigt`,
  v2_0_6: `## 2.0.6
- Funktion: Ny lysande Orvanta-logotyp på startsidan
- Fix: Det går att dela ett nätverk på alla Android-telefoner`,
  v2_0_5: `## 2.0.5
- Funktion: Stöd för taklampor från Rozize med justerbart vitt
- Fix: Scener sparas även på enheter som inte gick att nå förut`,
  v2_0_4: `## 2.0.4
- Funktion: Ny lysande Orvanta-logotyp som appens ikon
- Fix: Rummen visar rätt antal enheter`,
  v2_0_3: `## 2.0.3
- Funktion: Stöd för Tirsa-lampor
- Fix: Mjukare dimring med kontrollhjulet`,
  v2_0_2: `## 2.0.2
- Funktion: Välj ett ljust eller mörkt tema
- Fix: Tangentbordet täcker inte längre en enhets namn`,
  v2_0_1: `## 2.0.1
- Funktion: Identifiera en enhet innan du lägger till den
- Fix: Nätverk från den första appen behåller rummens symboler`,
  v2_0_0: `## 2.0.0
- En helt ny app med fräsch design
- Installationsläge för installatörer och kontrolläge för vardagen
- Scener med enheter från alla dina rum
- Scheman som sätter på och stänger av dina enheter av sig själva
- Röststyrning med Amazon Alexa och Linvo Mesh Gateway`,
};
