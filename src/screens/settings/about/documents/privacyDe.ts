import type { LegalDocument } from '../LegalDocument';

/** A sample: the maker puts its own policy here before the app is published. */
export const privacyDe: LegalDocument = {
  title: 'Datenschutzerklärung der Linvo Mesh App',
  updated: 'Mustertext, Stand: Januar 2026',
  info: 'Vielen Dank für Ihr Interesse an Orvanta. Wir halten uns an die Datenschutzgesetze, insbesondere an die Datenschutz-Grundverordnung (DSGVO). Hier erfahren Sie, wie Ihre Daten verarbeitet werden, wenn Sie diese App nutzen.',
  markdown: `## 1. Verantwortlicher
	Orvanta (Musterfirma)
	Beispielstraße 1, 12345 Beispielstadt
	Telefon: +49 30 23125 000
	Fax: +49 30 23125 001
	E-Mail: info@orvanta.example.com

## 2. Datenschutzbeauftragter
	Unseren Datenschutzbeauftragten erreichen Sie unter der oben genannten Anschrift oder per E-Mail: privacy@orvanta.example.com

## 3. Zugriffsrechte der App
	Die App bittet um diese Zugriffsrechte:
	- **Bluetooth:** um sich mit Geräten in der Nähe zu verbinden.
	- **Standort (nur Android):** um Bluetooth-Geräte in der Nähe zu finden.
	- **Speicher:** um Netzwerkdaten und Bilder zu speichern und zu öffnen.
	- **Kamera:** für Bilder von Gruppen und Szenen und um Geräte und Netzwerke per QR-Code hinzuzufügen.

	Weitere personenbezogene Daten verarbeitet die App nicht.

## 5. Dauer der Speicherung
	Ihre Netzwerke bleiben auf Ihrem Telefon, bis Sie sie vergessen oder die App entfernen. Die Daten eines Linvo-Cloud-Kontos werden zusammen mit dem Konto gelöscht.

## 6. Ihre Rechte

### 6.1 Auskunft
	Sie können jederzeit Auskunft darüber verlangen, welche Daten wir über Sie gespeichert haben, woher sie stammen und wozu sie dienen.

### 6.2 Berichtigung, Löschung, Einschränkung und Widerspruch
	Sie können Ihre Daten berichtigen oder löschen lassen, ihre Verarbeitung einschränken lassen oder ihr widersprechen. Schreiben Sie dazu an privacy@orvanta.example.com. Außerdem können Sie sich bei der Aufsichtsbehörde für den Datenschutz beschweren.`,
};
