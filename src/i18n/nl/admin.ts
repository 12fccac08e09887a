/**
 * Supplies the Dutch texts for locking the app with a pin code and unlocking it again. Locking
 * takes two entries, so `set` and `repeat` appear under both `title` and `description` and have to
 * stay paired. When the two entries differ, `mismatch` tells the user to start over, whereas
 * `error` covers a wrong code and asks for another try. The `alert` texts offer the way to the
 * settings when rights are lacking.
 */
export default {
  settings: {
    kiosk: {
      title: 'met pincode',
    },
    pin: {
      entry: {
        error: 'Verkeerde pincode. Probeer het opnieuw.',
        mismatch: 'De twee pincodes zijn verschillend. Begin opnieuw.',
      },
      unlock: {
        title: 'Ontgrendelen',
        description: 'Voer de pincode in om beheerdersrechten te krijgen',
      },
      lock: {
        title: {
          set: 'Pincode instellen',
          repeat: 'Pincode herhalen',
        },
        description: {
          set: 'Kies een pincode. Je hebt hem nodig om de app weer te ontgrendelen.',
          repeat: 'Voer je pincode nog een keer in.',
        },
      },
    },
    info: {
      description:
        'De vergrendelde modus beschermt je netwerk tegen ongewenste wijzigingen. Je kunt dan alleen je apparaten bedienen',
      header: 'Vergrendelen',
      activate: 'Activeren',
    },
  },
  alert: {
    title: 'Ontbrekende rechten',
    description: 'Wil je ontgrendelingsrechten krijgen?',
    button: {
      cancel: 'Annuleren',
      go_to_settings: 'Instellingen',
    },
  },
};
