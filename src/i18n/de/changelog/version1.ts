/**
 * German release notes for the 1.x versions, newest first, with one Markdown text per key.
 * Underscores stand for dots, but the four oldest keys leave out the last number: v1_14 is headed
 * 1.14.0 and v1_11 is headed 1.11.1, so the full version has to be read from the heading and not
 * built from the key. JavaScript keeps string keys like these in the order written; sorting them
 * as text would put v1_19_9 above v1_19_10. Line breaks and the two-space indents under some
 * bullets are part of the text. Firmware changes follow under a second heading after a blank line.
 */
export default {
  v1_19_10: `## App-Update (Version 1.19.10)
- Bereitet Ihre Netzwerke auf Version 2 der App vor`,
  v1_19_9: `## App-Update (Version 1.19.9)
- Die App findet Geräte schneller`,
  v1_19_8: `## App-Update (Version 1.19.8)
- Unterstützung für Android 12`,
  v1_19_7: `## App-Update (Version 1.19.7)
- Unterstützung für Möbelsensoren

## Firmware-Update
- Wandschalter verbrauchen weniger Energie`,
  v1_19_4: `## App-Update (Version 1.19.4)
- EnOcean-Schalter lassen sich zuverlässiger anlernen`,
  v1_19_3: `## App-Update (Version 1.19.3)
- Unterstützung für EnOcean-Schalter`,
  v1_19_2: `## App-Update (Version 1.19.2)
- Verhalten der Leuchten nach einem Stromausfall

## Firmware-Update
- Leuchten merken sich ihren letzten Zustand`,
  v1_19_1: `## App-Update (Version 1.19.1)
- Die App startet schneller`,
  v1_19_0: `## App-Update (Version 1.19.0)
Dieses Update macht die App einfacher und sicherer:
- Hilfeseiten in der App
- Die App lässt sich mit einer PIN sperren`,
  v1_18_2: `## App-Update (Version 1.18.2)
- Geräte Raum für Raum aktualisieren

## Firmware-Update
- Gleichmäßigeres Dimmen`,
  v1_18_1: `## App-Update (Version 1.18.1)
- Neue Geräte lassen sich zuverlässiger hinzufügen`,
  v1_18_0: `## App-Update (Version 1.18.0)
- Unterstützung für neue Geräte:
  Lighting Pad Lounge
  Q Four
  CUBIC
  ZEN
  Ledvance-Steckdose`,
  v1_17_0: `## App-Update (Version 1.17.0)
- QR-Code eines Netzwerks scannen`,
  v1_16_1: `## App-Update (Version 1.16.1)
- Die Konfiguration einer Box wird zuverlässiger gelesen`,
  v1_16_0: `## App-Update (Version 1.16.0)
- Ports einer Box in der App konfigurieren
  Angeschlossene Leuchten auswählen
  Konfiguration auf der Box speichern

## Firmware-Update
- Boxen lassen sich konfigurieren`,
  v1_15_3: `## App-Update (Version 1.15.3)
- Szenen werden schneller gespeichert`,
  v1_15_0: `## App-Update (Version 1.15.0)
- Szenen für Gruppen
- Unterstützung für Leuchten von Rozize`,
  v1_14_1: `## App-Update (Version 1.14.1)
- Netzwerke lassen sich zuverlässiger importieren`,
  v1_14: `## App-Update (Version 1.14.0)
- Netzwerke als Datei teilen`,
  v1_13: `## App-Update (Version 1.13.0)
- Unterstützung für die Fernbedienung

## Firmware-Update (Version 1.0.10)
- Schnellere Verbindung mit dem Netzwerk`,
  v1_12: `## App-Update (Version 1.12.0)
- Gruppen können ein Bild haben`,
  v1_11: `## App-Update (Version 1.11.1)
- Unterstützung für Wandschalter`,
};
