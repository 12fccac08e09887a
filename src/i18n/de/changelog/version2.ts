/**
 * German release notes for the 2.x versions, newest first, with one Markdown text per key. Keys
 * carry all three numbers, so v2_1_6 matches the heading 2.1.6. Small releases mark their bullets
 * 'Neu:' or 'Behoben:', while the large ones, 2.1.0 and 2.0.0, list plain features; 2.1.0 also has
 * a firmware section with separate version numbers for two device families. A new entry belongs at
 * the top, because the written order is what iteration yields, and a descending text sort would
 * put v2_0_9 above v2_0_15. Lines start at the left margin since indentation inside a template
 * literal becomes part of the text.
 */
export default {
  v2_1_6: `## 2.1.6
- Behoben: Die Fernbedienung behält ihre Szenentasten, wenn Sie einen Kanal mit einer anderen Gruppe verbinden
- Behoben: Geräte mit schwacher Batterie erscheinen wieder auf der Startseite`,
  v2_1_5: `## 2.1.5
- Neu: Die Batterie eines Geräts über sein Menü prüfen
- Behoben: Zeitpläne mit eigenem Übergang zeigen die richtige Zeit`,
  v2_1_4: `## 2.1.4
- Neu: Eigene Zertifikate für die MQTT-Verbindung des Gateways hochladen
- Behoben: Das Gateway verbindet sich wieder, wenn sich sein WLAN-Passwort geändert hat
- Behoben: Texte in den Geräteeinstellungen werden nicht mehr abgeschnitten`,
  v2_1_3: `## 2.1.3
- Neu: Das Layout Ihres Wandschalters von JUNG HOME auswählen
- Behoben: Mehrere Geräte lassen sich zuverlässiger in einen anderen Raum verschieben`,
  v2_1_2: `## 2.1.2
- Behoben: Wer einen QR-Code zweimal scannt, lädt das Netzwerk nicht mehr doppelt herunter
- Behoben: Die Farben der Lichtstimmungen sehen auf allen Geräten gleich aus`,
  v2_1_1: `## 2.1.1
- Neu: Sehen, für wie viele Gruppen, Szenen und Zeitpläne ein Gerät Platz hat
- Behoben: Das Hinzufügen eines Geräts bricht nicht mehr ab, wenn das Smartphone den Bildschirm sperrt
- Behoben: Die Gruppen eines importierten Netzwerks erscheinen sofort`,
  v2_1_0: `## 2.1.0
- Neue Übersicht mit einer Checkliste für Ihre Installation
- Zusammenfassung aller Geräte und Räume eines Netzwerks
- Schnelleinrichtung für Wandschalter
- Getrennte Aktionen für Drücken, Halten und doppeltes Drücken einer Taste
- Unterstützung für die Eco-Fernbedienung mit vier Szenentasten
- Unterstützung für den Möbelschalter
- Unterstützung für Möbelsensoren mit Batterie oder Netzstrom
- Unterstützung für Wandschalter, Steckdosen und Bewegungssensoren von JUNG HOME
- Unterstützung für den Klappenbeschlag Plindo
- Unterstützung für die LED-Treiber Quorell Mono und Quorell TW
- Farbwechsel in drei Geschwindigkeiten
- Lichtstimmungen Ihres Netzwerks ändern
- Alle Favoriten auf einer Seite auswählen
- Zeitpläne mit Beginn und Ende
- Zeitpläne, die Ihre Leuchten sanft auf- und abblenden
- Geräte in einen anderen Raum verschieben
- Alle Geräte eines Raums nacheinander aktualisieren
- App mit einer PIN sperren
- MQTT-Verbindung für das Gateway
- Neue Hilfeseiten

## Firmware
- Version 5.1.15 für Geräte von Orvanta
- Version 1.6.2 für Geräte mit ESP32`,
  v2_0_15: `## 2.0.15
- Behoben: Wandschalter wachen schneller auf, wenn Sie neue Einstellungen speichern
- Behoben: Gelöschte Szenen verschwinden aus den Favoriten`,
  v2_0_14: `## 2.0.14
- Neu: Lieblingsfarben und Farbtemperaturen speichern
- Behoben: Das Farbrad folgt Ihrem Finger genauer`,
  v2_0_13: `## 2.0.13
- Neu: Die Sensoren des Lighting Pad Lounge einrichten
- Behoben: Umbenannte Geräte zeigen überall ihren neuen Namen`,
  v2_0_12: `## 2.0.12
- Neu: Netzwerke archivieren, die Sie gerade nicht brauchen
- Behoben: Die App verbindet sich schneller, nachdem Bluetooth eingeschaltet wurde`,
  v2_0_11: `## 2.0.11
- Neu: Die Farbtemperatur Ihrer Leuchten in der Geräteliste anzeigen
- Behoben: Zeitpläne um Mitternacht laufen an den richtigen Tagen`,
  v2_0_10: `## 2.0.10
- Neu: Den Sensorport Ihrer Zentrio-Box in der App einschalten
- Behoben: Beim Neukonfigurieren einer Zentrio-Box bleiben die Namen ihrer Geräte erhalten`,
  v2_0_9: `## 2.0.9
- Neu: Bestimmen, was Ihre Leuchten nach einem Stromausfall tun
- Behoben: Die App fragt, bevor sie ein noch einmal importiertes Netzwerk ersetzt`,
  v2_0_8: `## 2.0.8
- Neu: Das Gateway über WLAN verbinden
- Behoben: Der Fortschritt eines Updates springt nicht mehr zurück`,
  v2_0_7: `## 2.0.7
- Neu: EnOcean-Schalter mit ihrem QR-Code hinzufügen
- Behoben: Gruppen mit vielen Geräten gehen gemeinsam an und aus`,
  v2_0_6: `## 2.0.6
- Neu: Neues Orvanta-Leuchtlogo auf der Startseite
- Behoben: Netzwerke lassen sich von allen Android-Smartphones aus teilen`,
  v2_0_5: `## 2.0.5
- Neu: Unterstützung für Deckenleuchten von Rozize mit Tunable White
- Behoben: Szenen werden auch auf Geräten gespeichert, die vorher nicht erreichbar waren`,
  v2_0_4: `## 2.0.4
- Neu: Neues Orvanta-Leuchtlogo als Symbol der App
- Behoben: Räume zeigen die richtige Zahl von Geräten`,
  v2_0_3: `## 2.0.3
- Neu: Unterstützung für Tirsa-Lampen
- Behoben: Gleichmäßigeres Dimmen mit dem Steuerring`,
  v2_0_2: `## 2.0.2
- Neu: Helles oder dunkles Design auswählen
- Behoben: Die Tastatur verdeckt den Namen eines Geräts nicht mehr`,
  v2_0_1: `## 2.0.1
- Neu: Ein Gerät erkennen, bevor Sie es hinzufügen
- Behoben: Netzwerke aus der ersten App behalten die Symbole ihrer Räume`,
  v2_0_0: `## 2.0.0
- Eine ganz neue App mit frischem Design
- Einrichtungsmodus für Installateure und Steuermodus für jeden Tag
- Szenen mit Geräten aus allen Räumen
- Zeitpläne, die Ihre Geräte von selbst ein- und ausschalten
- Sprachsteuerung mit Amazon Alexa und dem Linvo Mesh Gateway`,
};
