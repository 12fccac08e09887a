/**
 * Holds the Norwegian texts for locking the app with a PIN and for the alert about missing rights.
 * Setting a PIN takes two entries, so the title and description under lock both have a set and a
 * repeat form that belong together. The entry errors differ in what they ask of the user: a wrong
 * PIN is simply tried again, while two PINs that differ mean starting over.
 */
export default {
  settings: {
    kiosk: {
      title: 'med PIN-kode',
    },
    pin: {
      entry: {
        error: 'Feil PIN-kode. Prøv igjen.',
        mismatch: 'De to PIN-kodene er ulike. Begynn på nytt.',
      },
      unlock: {
        title: 'Lås opp',
        description: 'Skriv inn PIN-koden for å få administratorrettigheter',
      },
      lock: {
        title: {
          set: 'Angi PIN',
          repeat: 'Gjenta PIN',
        },
        description: {
          set: 'Lag en PIN-kode. Du trenger den for å låse opp appen igjen.',
          repeat: 'Skriv inn PIN-koden på nytt.',
        },
      },
    },
    info: {
      description:
        'Låst modus beskytter nettverket ditt mot uønskede endringer og lar deg bare styre enhetene dine',
      header: 'Lås',
      activate: 'Aktiver',
    },
  },
  alert: {
    title: 'Manglende rettigheter',
    description: 'Vil du få rettigheter til å låse opp?',
    button: {
      cancel: 'Avbryt',
      go_to_settings: 'Innstillinger',
    },
  },
};
