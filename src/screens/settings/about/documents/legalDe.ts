import type { LegalDocument } from '../LegalDocument';

/** A sample: the maker puts its own terms here before the app is published. */
export const legalDe: LegalDocument = {
  title: 'NUTZUNGSBEDINGUNGEN\nORVANTA LINVO MESH',
  updated: 'Mustertext, gültig ab 01/01/2026',
  info: 'Bitte lesen Sie diese Hinweise sorgfältig.',
  markdown: `##1 Geltungsbereich
1.1 Diese Bedingungen gelten für die Nutzung der App Orvanta Linvo Mesh und des Onlinedienstes Linvo Cloud.

1.2 Abweichende Bedingungen gelten nur, wenn Orvanta ihnen schriftlich zustimmt.

##2 Gegenstand der Nutzung
2.1 Mit der App richten Sie ein Netzwerk aus Leuchten, Schaltern und Sensoren ein und steuern es.

##3 Nutzungsrecht
3.1 Sie dürfen die App kostenlos auf Ihren Geräten nutzen. Das Recht ist nicht übertragbar.

##4 Technische Maßnahmen
4.1 Orvanta darf die App und den Onlinedienst aktualisieren und vor Missbrauch schützen.

##5 Berechtigte Nutzer
5.1 Sie entscheiden, mit wem Sie Ihr Netzwerk teilen, und sind für dessen Nutzung verantwortlich.

##6 Nutzung des Onlinedienstes
6.1 Für den Onlinedienst brauchen Sie ein Konto und ein Gateway mit Internetverbindung.

##7 Laufzeit und Kündigung
7.1 Sie können Ihr Konto jederzeit in der App löschen.

##8 Pflichten des Kunden
8.1 Halten Sie Ihre Zugangsdaten geheim und Ihre Geräte auf dem neuesten Stand.

##9 Verbindungskosten
9.1 Die Kosten der Internetverbindung tragen Sie selbst.

##10 Haftung
10.1 Orvanta haftet unbeschränkt für Vorsatz und grobe Fahrlässigkeit, im Übrigen nur für die Verletzung wesentlicher Pflichten.

##11 Gerichtsstand
11.1 Gerichtsstand ist Beispielstadt, soweit das Gesetz dies zulässt.

##12 Anwendbares Recht
12.1 Es gilt deutsches Recht.

##13 Rechtsnachfolge
13.1 Orvanta darf seine Rechte und Pflichten auf einen Nachfolger übertragen.

##14 Salvatorische Klausel
14.1 Ist eine Bestimmung unwirksam, bleiben die übrigen gültig.`,
};
