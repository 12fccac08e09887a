export default {
  qr: {
    loading_title: 'Netzwerk wird heruntergeladen',
    success_description: 'Ihr Netzwerk wurde heruntergeladen und ist einsatzbereit',
    permissions: {
      title: 'Zugriff auf die Kamera',
      description: 'Die App braucht Ihre Kamera, um den QR-Code eines Netzwerks zu scannen.',
      description_extension: 'Sie können das jederzeit in den Einstellungen Ihres Smartphones ändern.',
    },
    scanner: {
      title: 'QR-Code des Netzwerks scannen',
      invalid_url: 'Dieser QR-Code enthält kein Netzwerk. Bitte versuchen Sie es mit einem anderen.',
    },
    error: {
      download: {
        title: 'Herunterladen fehlgeschlagen',
        subtitle:
          'Das Netzwerk konnte nicht heruntergeladen werden. Prüfen Sie Ihre Internetverbindung und versuchen Sie es noch einmal.',
      },
      import: {
        title: 'Import fehlgeschlagen',
        subtitle:
          'Das Netzwerk wurde nicht importiert. Prüfen Sie die Datei oder den QR-Code und versuchen Sie es noch einmal.',
      },
    },
    abort_alert: {
      title: 'Bitte warten',
      description:
        'Wenn Sie jetzt abbrechen, kann das Netzwerk unbrauchbar werden. Warten Sie, bis der Import abgeschlossen ist, und lassen Sie die App geöffnet.',
    },
  },
  incompatible_alert: {
    title: 'Netzwerk nicht unterstützt',
    description:
      'Dieses Netzwerk stammt aus einer neueren Version der App. Aktualisieren Sie die App, um es zu nutzen.',
    button: {
      update: 'App aktualisieren',
      cancel: 'Abbrechen',
    },
  },
  import: {
    loading_title: 'Netzwerk wird importiert',
    unlock_description: 'Die App ist gesperrt. Geben Sie Ihre PIN ein, um das Netzwerk zu importieren.',
    success_description: 'Ihr Netzwerk wurde importiert und ist einsatzbereit',
    left_out:
      'Einiges davon war nicht lesbar und fehlt. Geräte aus dieser Liste müssen zurückgesetzt werden, bevor Sie sie neu hinzufügen können:',
  },
  replace_alert: {
    title: 'Netzwerk ersetzen?',
    description:
      'Dieses Netzwerk ist schon auf Ihrem Smartphone. Wenn Sie es ersetzen, gehen alle Änderungen verloren, die Sie hier gemacht haben.',
    missing:
      'Dieses Netzwerk ist schon auf Ihrem Smartphone, und nur Ihr Smartphone kennt: {{names}}.\nWenn Sie beide Fassungen kombinieren, bleibt dies erhalten, und alles andere wird aus dem neuen Netzwerk übernommen. Wenn Sie das Netzwerk ersetzen, geht dies verloren, und Geräte aus dieser Liste müssen zurückgesetzt werden, bevor Sie sie neu hinzufügen können.',
    returning:
      'Auf Ihrem Smartphone gelöscht, aber im neuen Netzwerk noch vorhanden: {{names}}.\nWenn Sie das Netzwerk ersetzen, kommt das Gelöschte zurück. Wenn Sie beide Fassungen kombinieren, bleibt es weg.',
    ending:
      'Geht in jedem Fall verloren, weil die zugehörige Szene im neuen Netzwerk gelöscht wurde: {{names}}.',
    clash:
      '{{here}} und {{there}} haben dieselbe Adresse und würden immer gemeinsam reagieren. Tippen Sie auf „Abbrechen“, löschen Sie {{here}} auf diesem Smartphone und öffnen Sie die Datei dann noch einmal.',
    left: 'Laut dem neuen Netzwerk wurden diese Geräte gelöscht oder neu hinzugefügt: {{names}}.\nFalls das nicht stimmt, tippen Sie auf „Abbrechen“. Sonst kann Ihr Smartphone sie nicht mehr steuern.',
    replace: 'Ersetzen',
    combine: 'Kombinieren',
  },
  error: {
    stranger: {
      title: 'Das ist ein anderes Netzwerk',
      subtitle:
        'Es gibt sich als {{name}} aus, aber seine Schlüssel passen nicht zu Ihren Geräten. {{name}} bleibt, wie es ist.',
    },
    version: {
      title: 'Version nicht unterstützt',
      subtitle: `Dieses Netzwerk stammt aus einer neueren Version der App. Aktualisieren Sie die App und importieren Sie es dann noch einmal.

Version des Netzwerks: {{version}}
Höchste unterstützte Version: {{maxSupportedVersion}}`,
    },
  },
};
