/**
 * German texts for locking the app with a PIN and unlocking it again. Setting a PIN takes two
 * entries, set and repeat; if they differ, the mismatch text tells the user to start over, whereas
 * error answers a wrong PIN. The alert covers missing rights and points to the settings, where
 * unlocking happens.
 */
export default {
  settings: {
    kiosk: {
      title: 'mit PIN',
    },
    pin: {
      entry: {
        error: 'Falsche PIN. Bitte versuchen Sie es noch einmal.',
        mismatch: 'Die beiden PINs sind verschieden. Bitte beginnen Sie noch einmal.',
      },
      unlock: {
        title: 'Entsperren',
        description: 'Geben Sie die PIN ein, um Administratorrechte zu erhalten',
      },
      lock: {
        title: {
          set: 'PIN festlegen',
          repeat: 'PIN wiederholen',
        },
        description: {
          set: 'Legen Sie eine PIN fest, mit der die App wieder entsperrt wird.',
          repeat: 'Geben Sie Ihre PIN noch einmal ein.',
        },
      },
    },
    info: {
      description:
        'Der gesperrte Modus schützt Ihr Netzwerk vor ungewollten Änderungen. Geräte lassen sich dann nur noch steuern.',
      header: 'Sperren',
      activate: 'Aktivieren',
    },
  },
  alert: {
    title: 'Fehlende Rechte',
    description: 'Möchten Sie die App entsperren?',
    button: {
      cancel: 'Abbrechen',
      go_to_settings: 'Einstellungen',
    },
  },
};
