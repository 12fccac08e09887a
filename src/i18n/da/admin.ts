/**
 * Supplies the Danish wording for locking the app with a PIN and unlocking it again. Locking asks
 * for the PIN twice, set and then repeat; if the two differ, the mismatch text sends the user back
 * to the start. The error text is for a wrong PIN instead and merely asks for another try. The
 * kiosk title is a lower-case fragment, "med PIN-kode", so it reads as the continuation of other
 * text. The alert points users without rights to the settings.
 */
export default {
  settings: {
    kiosk: {
      title: 'med PIN-kode',
    },
    pin: {
      entry: {
        error: 'Forkert PIN-kode. Prøv igen.',
        mismatch: 'De to PIN-koder er forskellige. Begynd forfra.',
      },
      unlock: {
        title: 'Lås op',
        description: 'Indtast PIN-koden for at få administratorrettigheder',
      },
      lock: {
        title: {
          set: 'Angiv PIN-kode',
          repeat: 'Gentag PIN-kode',
        },
        description: {
          set: 'Opret en PIN-kode. Du skal bruge den for at låse appen op igen.',
          repeat: 'Indtast din PIN-kode igen.',
        },
      },
    },
    info: {
      description:
        'Låst tilstand beskytter dit netværk mod uønskede ændringer og lader dig kun styre dine enheder',
      header: 'Lås',
      activate: 'Aktiver',
    },
  },
  alert: {
    title: 'Manglende rettigheder',
    description: 'Vil du have rettigheder til at låse op?',
    button: {
      cancel: 'Annuller',
      go_to_settings: 'Indstillinger',
    },
  },
};
