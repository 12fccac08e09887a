/**
 * Supplies the Dutch release notes for the 2.x app, one Markdown text per version, newest first.
 * Each key is the version with underscores, so `v2_1_6` has the heading 2.1.6, and the two have to
 * be changed together. Sorting by plain text would put `v2_0_10` between `v2_0_1` and `v2_0_2`, so
 * an ordered list needs the written order or a numeric comparison. Smaller versions label their
 * bullets "Functie" or "Fix", with features first; `v2_1_0` and `v2_0_0` list theirs without
 * labels. `v2_1_0` also ends with a firmware section that gives separate versions for two device
 * families, unrelated to the app's own number.
 */
export default {
  v2_1_6: `## 2.1.6
- Fix: De afstandsbediening houdt zijn scèneknoppen als je een kanaal met een andere groep verbindt
- Fix: Apparaten met een zwakke batterij staan weer op de startpagina`,
  v2_1_5: `## 2.1.5
- Functie: De batterij van een apparaat controleren via het menu
- Fix: Schema's met een aangepaste overgang tonen de juiste tijd`,
  v2_1_4: `## 2.1.4
- Functie: Eigen certificaten uploaden voor de MQTT-verbinding van de gateway
- Fix: De gateway maakt weer verbinding als het WiFi-wachtwoord is gewijzigd
- Fix: Teksten in de apparaatinstellingen worden niet meer afgekapt`,
  v2_1_3: `## 2.1.3
- Functie: De indeling van je JUNG HOME-wandschakelaar kiezen
- Fix: Meerdere apparaten naar een andere kamer verplaatsen werkt betrouwbaarder`,
  v2_1_2: `## 2.1.2
- Fix: Een QR-code twee keer scannen downloadt het netwerk niet meer dubbel
- Fix: De kleuren van sferen zijn op alle apparaten gelijk`,
  v2_1_1: `## 2.1.1
- Functie: Zien voor hoeveel groepen, scènes en schema's een apparaat ruimte heeft
- Fix: Een apparaat toevoegen stopt niet meer als de telefoon zijn scherm vergrendelt
- Fix: De groepen van een geïmporteerd netwerk verschijnen meteen`,
  v2_1_0: `## 2.1.0
- Nieuw dashboard met een checklist voor je installatie
- Overzicht van alle apparaten en kamers van een netwerk
- Snel instellen van wandschakelaars
- Aparte acties voor drukken, vasthouden en dubbel drukken
- Ondersteuning voor de eco-afstandsbediening met vier scèneknoppen
- Ondersteuning voor de meubelschakelaar
- Ondersteuning voor meubelsensoren op batterijen of netstroom
- Ondersteuning voor wandschakelaars, stopcontacten en bewegingssensoren van JUNG HOME
- Ondersteuning voor het klepbeslag Plindo
- Ondersteuning voor de leddrivers Quorell Mono en Quorell TW
- Kleurenverlopen in drie snelheden
- De sferen van je netwerk wijzigen
- Al je favorieten op één pagina kiezen
- Schema's met een begin en een einde
- Schema's die je lampen geleidelijk laten aan- en uitgaan
- Apparaten naar een andere kamer verplaatsen
- Alle apparaten van een kamer na elkaar bijwerken
- De app met een pincode vergrendelen
- MQTT-verbinding voor de gateway
- Nieuwe helppagina's

## Firmware
- Versie 5.1.15 voor Orvanta-apparaten
- Versie 1.6.2 voor apparaten met ESP32`,
  v2_0_15: `## 2.0.15
- Fix: Wandschakelaars worden sneller wakker als je nieuwe instellingen opslaat
- Fix: Verwijderde scènes verdwijnen uit de favorieten`,
  v2_0_14: `## 2.0.14
- Functie: Je favoriete kleuren en kleurtemperaturen opslaan
- Fix: Het kleurenwiel volgt je vinger nauwkeuriger`,
  v2_0_13: `## 2.0.13
- Functie: De sensoren van de Lighting Pad Lounge instellen
- Fix: Hernoemde apparaten tonen overal hun nieuwe naam`,
  v2_0_12: `## 2.0.12
- Functie: Netwerken archiveren die je nu niet nodig hebt
- Fix: De app maakt sneller verbinding nadat Bluetooth is ingeschakeld`,
  v2_0_11: `## 2.0.11
- Functie: De kleurtemperatuur van je lampen in de apparatenlijst tonen
- Fix: Schema's rond middernacht lopen op de juiste dagen`,
  v2_0_10: `## 2.0.10
- Functie: De sensorpoort van je Zentrio-box in de app inschakelen
- Fix: Bij het opnieuw configureren van een Zentrio-box blijven de namen van de apparaten behouden`,
  v2_0_9: `## 2.0.9
- Functie: Kiezen wat je lampen na stroomuitval doen
- Fix: De app vraagt het eerst voordat hij een opnieuw geïmporteerd netwerk vervangt`,
  v2_0_8: `## 2.0.8
- Functie: De gateway via WiFi verbinden
- Fix: De voortgangsbalk van een update springt niet meer terug`,
  v2_0_7: `## 2.0.7
- Functie: EnOcean-schakelaars met hun QR-code toevoegen
- Fix: Groepen met veel apparaten gaan tegelijk aan en uit`,
  v2_0_6: `## 2.0.6
- Functie: Nieuw lichtgevend Orvanta-logo op de startpagina
- Fix: Een netwerk delen werkt op alle Android-telefoons`,
  v2_0_5: `## 2.0.5
- Functie: Ondersteuning voor plafondlampen van Rozize met regelbaar wit
- Fix: Scènes worden ook opgeslagen op apparaten die eerst niet bereikbaar waren`,
  v2_0_4: `## 2.0.4
- Functie: Nieuw lichtgevend Orvanta-logo als pictogram van de app
- Fix: Kamers tonen het juiste aantal apparaten`,
  v2_0_3: `## 2.0.3
- Functie: Ondersteuning voor lampen van Tirsa
- Fix: Dimmen met het bedieningswiel gaat vloeiender`,
  v2_0_2: `## 2.0.2
- Functie: Een licht of donker thema kiezen
- Fix: Het toetsenbord bedekt de naam van een apparaat niet meer`,
  v2_0_1: `## 2.0.1
- Functie: Een apparaat herkennen voordat je het toevoegt
- Fix: Netwerken uit de eerste app houden de symbolen van hun kamers`,
  v2_0_0: `## 2.0.0
- Een helemaal nieuwe app met een fris ontwerp
- Installatiemodus voor installateurs en bedieningsmodus voor elke dag
- Scènes met apparaten uit al je kamers
- Schema's die je apparaten vanzelf in- en uitschakelen
- Bediening met je stem via Amazon Alexa en de Linvo Mesh Gateway`,
};
