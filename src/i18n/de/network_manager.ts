export default {
  activate_button_label: 'Aktivieren',
  export_popup_label: 'Netzwerk teilen',
  active_label: 'Aktiv',
  local: 'Meine Netzwerke',
  archived: 'Archivierte Netzwerke',
  reset: {
    button_label: 'App zurücksetzen',
    alert: {
      title: 'App zurücksetzen?',
      description:
        'Alle Netzwerke auf diesem Smartphone werden gelöscht. Das lässt sich nicht rückgängig machen. Um ein Netzwerk zu behalten, teilen Sie es vorher.',
    },
  },
  device: {
    update: {
      device_button: 'Geräte aktualisieren',
    },
  },
  empty: {
    placeholder: 'Noch keine Netzwerke',
  },
  options: {
    create: {
      title: 'Netzwerk erstellen',
      description: 'Mit einem neuen Netzwerk beginnen',
    },
    import: {
      title: 'Netzwerk importieren',
      description: 'Eine .linvo-Datei öffnen',
    },
    scan: {
      title: 'QR-Code scannen',
      description: 'Ein vorbereitetes Netzwerk herunterladen',
    },
    synchronize: {
      title: 'Netzwerk synchronisieren',
      description: 'Ein Netzwerk aus der Cloud laden',
    },
  },
  rooms: {
    common: 'Häufige Räume',
    others: 'Weitere Räume',
    custom: {
      title: 'Eigene Räume',
      create: 'Eigenen Raum hinzufügen',
    },
  },
  create: {
    button: 'Netzwerk erstellen',
    success_description: 'Ihr Netzwerk ist bereit. Fügen Sie jetzt Ihr erstes Gerät hinzu.',
    error: {
      title: 'Netzwerk nicht erstellt',
      description:
        'Ihr Smartphone konnte das Netzwerk nicht speichern. Schaffen Sie etwas Speicherplatz und versuchen Sie es noch einmal.',
    },
  },
  share_error: {
    title: 'Netzwerk nicht geteilt',
    description:
      'Die Datei konnte nicht geteilt werden. Schaffen Sie etwas Speicherplatz auf Ihrem Smartphone und versuchen Sie es noch einmal.',
  },
  open_error: {
    title: 'Netzwerk nicht geöffnet',
    description:
      'Dieses Netzwerk konnte nicht gelesen werden. Wenn jemand es mit Ihnen geteilt hat oder Sie eine Datei davon haben, importieren Sie es noch einmal.',
  },
};
