/**
 * Holds the Polish texts for locking the app with a PIN and unlocking administrator rights again.
 * Setting a PIN takes two steps, set and then repeat. If the two entries differ, mismatch tells
 * the user to start over from the beginning, whereas error covers a wrong PIN and only asks for
 * another try. The alert is for a user without rights and offers two ways out, cancelling or going
 * to the settings.
 */
export default {
  settings: {
    kiosk: {
      title: 'z PIN-em',
    },
    pin: {
      entry: {
        error: 'Nieprawidłowy PIN. Spróbuj ponownie.',
        mismatch: 'Podane kody PIN różnią się. Zacznij od nowa.',
      },
      unlock: {
        title: 'Odblokuj',
        description: 'Wpisz PIN, aby odblokować uprawnienia administratora',
      },
      lock: {
        title: {
          set: 'Ustaw PIN',
          repeat: 'Powtórz PIN',
        },
        description: {
          set: 'Utwórz PIN, którym odblokujesz aplikację.',
          repeat: 'Wpisz PIN jeszcze raz.',
        },
      },
    },
    info: {
      description:
        'Tryb zablokowany chroni twoją sieć przed niechcianymi zmianami i pozwala tylko sterować urządzeniami',
      header: 'Zablokuj',
      activate: 'Aktywuj',
    },
  },
  alert: {
    title: 'Brak uprawnień',
    description: 'Czy chcesz uzyskać uprawnienia do odblokowania?',
    button: {
      cancel: 'Anuluj',
      go_to_settings: 'Ustawienia',
    },
  },
};
