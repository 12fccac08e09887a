export default {
  management: {
    title: 'Netzwerke verwalten',
    subtitle: 'Alle Ihre Netzwerke',
    description1: {
      title: 'Netzwerke öffnen, teilen und vergessen',
      text: `Um alle Ihre Netzwerke zu sehen, öffnen Sie die Einstellungen und tippen Sie auf **Verlassen**. Dort können Sie sie öffnen, teilen, archivieren und vergessen.`,
    },
  },
  share: {
    title: 'Netzwerk teilen',
    subtitle: 'Ihr Netzwerk auf mehreren Smartphones',
    description1: {
      title: 'Teilen Sie Ihr Netzwerk',
      text: `# Ein Netzwerk teilen
Teilen Sie Ihr Netzwerk mit allen, die Ihre Geräte steuern sollen.

1: Öffnen Sie die Einstellungen und tippen Sie auf **Teilen**.
2: Wählen Sie, wie Sie die Datei verschicken, zum Beispiel als Nachricht oder E-Mail.

# Ein geteiltes Netzwerk öffnen
Tippen Sie auf dem anderen Smartphone auf die Datei und öffnen Sie sie mit dieser App.

## Wenn das nicht funktioniert
Speichern Sie die Datei zuerst. Importieren Sie sie dann, wie es die Seite **Mesh-Netzwerk erstellen/importieren** beschreibt.

# Ihre Smartphones aktuell halten
Ein geteiltes Netzwerk ist eine Kopie. Wenn Sie später Geräte hinzufügen oder Gruppen ändern, teilen Sie es noch einmal. Öffnen Sie die neue Datei auf dem anderen Smartphone. Die App sagt dort, was verloren geht, wenn Sie auf **Ersetzen** tippen, und was erhalten bleibt, wenn Sie auf **Kombinieren** tippen. Wenn Sie diese Schaltfläche nicht sehen, tippen Sie auf **Ersetzen**.

# Bevor Sie das Smartphone wechseln
Die Datensicherung Ihres Smartphones enthält Ihre Netzwerke nicht. Teilen Sie vorher jedes Netzwerk und öffnen Sie seine Datei auf dem neuen Smartphone.`,
    },
  },
  backup: {
    title: 'Netzwerke sichern',
    subtitle: 'So geht Ihr Netzwerk nicht verloren',
    description1: {
      title: 'Dateien und Cloud',
      text: `Teilen Sie ein Netzwerk und bewahren Sie seine Datei sicher auf. Ein Netzwerk mit Gateway ist auch in Ihrem Linvo-Cloud-Konto gespeichert.`,
    },
  },
  range: {
    title: 'Reichweite',
    subtitle: 'So weit reicht Ihr Netzwerk',
    description1: {
      title: 'Netzwerk vergrößern',
      text: `Netzbetriebene Geräte geben Nachrichten weiter. Jedes davon macht Ihr Netzwerk größer.`,
    },
  },
};
