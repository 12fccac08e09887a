import type { LegalDocument } from '../LegalDocument';

/** A sample: the developer puts its own policy here before the app is published. */
export const privacyOmbrixDe: LegalDocument = {
  title: 'Datenschutzerklärung der Ombrix Mesh App',
  updated: 'Mustertext, Stand: Januar 2026',
  info: 'Vielen Dank für Ihr Interesse an Ombrix. Wir halten uns an die Datenschutzgesetze. Hier erfahren Sie, wie Ihre Daten verarbeitet werden, wenn Sie diese App nutzen.',
  markdown: `# Zusammenfassung
Diese App verarbeitet personenbezogene Daten zu einem einzigen Zweck.

### Beta-Tests
Dienst: Verteilung von Vorabversionen
Daten: E-Mail-Adresse, Name, Gerätetyp und Absturzberichte

# Vollständige Erklärung

### Anbieter
Ombrix (Musterfirma), Beispielstraße 2, 12345 Beispielstadt
E-Mail: privacy@ombrix.example.com

### Arten der Daten
Die App verarbeitet nur Daten, die Sie selbst angeben oder die beim Testen entstehen.

### Pflichtangaben
Ohne die Angaben, die als Pflicht gekennzeichnet sind, können Sie nicht am Test teilnehmen.

### Daten anderer Personen
Geben Sie Daten anderer Personen nur mit deren Einverständnis an.

### Art der Verarbeitung
Wir schützen die Daten vor unbefugtem Zugriff, Veränderung und Verlust.

### Zugriff
Zugriff haben nur Personen, die die App entwickeln oder betreiben.

### Rechtsgrundlagen
Die Verarbeitung beruht auf Ihrer Einwilligung oder auf der Teilnahmevereinbarung.

### Ort
Die Daten werden in der Europäischen Union verarbeitet.

### Dauer
Die Daten werden gelöscht, sobald der Test beendet ist.

### Zweck
Der Zweck der Verarbeitung ist, Vorabversionen zu verteilen und zu verbessern.

### Der Dienst im Einzelnen
Der Dienst stellt Ihnen neue Versionen bereit und meldet uns Abstürze.

### Ihre Rechte
Sie können Auskunft, Berichtigung und Löschung verlangen und Ihre Einwilligung widerrufen.

### Widerspruchsrecht
Sie können der Verarbeitung widersprechen, wenn sie auf einem berechtigten Interesse beruht.

### Wie Sie Ihre Rechte ausüben
Schreiben Sie an privacy@ombrix.example.com. Wir antworten innerhalb eines Monats.

### Übertragbarkeit
Auf Wunsch erhalten Sie Ihre Daten in einem gängigen Format.

### Beschwerde
Sie können sich bei der Aufsichtsbehörde für den Datenschutz beschweren.

### Rechtliche Maßnahmen
Die Daten können vor Gericht verwendet werden, wenn die App missbraucht wurde.

### Weitere Auskünfte
Auf Anfrage erklären wir Ihnen einzelne Vorgänge genauer.

### Systemprotokolle
Für Betrieb und Wartung kann die App Protokolle führen.

### Nicht enthaltene Angaben
Weitere Angaben zur Verarbeitung erhalten Sie beim Anbieter.

### „Do Not Track“
Die App wertet entsprechende Anfragen von Browsern nicht aus.

### Änderungen
Wir können diese Erklärung ändern und weisen in der App darauf hin.

### Begriffe
Personenbezogene Daten
Alle Angaben, die sich auf eine bestimmbare Person beziehen.
Nutzer
Die Person, die diese App verwendet.

### Rechtlicher Hinweis
Diese Erklärung gilt nur für diese App.`,
};
