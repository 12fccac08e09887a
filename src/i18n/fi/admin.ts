/**
 * Contains the Finnish texts for locking the app with a PIN and unlocking it again. Setting a PIN
 * takes two entries, so the title and description under lock both use the keys set and repeat and
 * must stay in step. The mismatch message tells the user to start over, whereas a wrong PIN at
 * unlocking only asks for another try.
 */
export default {
  settings: {
    kiosk: {
      title: 'PIN-koodilla',
    },
    pin: {
      entry: {
        error: 'Väärä PIN. Yritä uudelleen.',
        mismatch: 'PIN-koodit eivät täsmää. Aloita alusta.',
      },
      unlock: {
        title: 'Avaa lukitus',
        description: 'Syötä PIN, niin saat järjestelmänvalvojan oikeudet',
      },
      lock: {
        title: {
          set: 'Aseta PIN',
          repeat: 'Toista PIN',
        },
        description: {
          set: 'Luo PIN. Tarvitset sitä, kun avaat sovelluksen lukituksen.',
          repeat: 'Syötä PIN uudelleen.',
        },
      },
    },
    info: {
      description:
        'Lukittu tila suojaa verkkoasi ei-toivotuilta muutoksilta. Siinä voit vain ohjata laitteitasi',
      header: 'Lukitse',
      activate: 'Ota käyttöön',
    },
  },
  alert: {
    title: 'Oikeudet puuttuvat',
    description: 'Haluatko oikeuden avata lukituksen?',
    button: {
      cancel: 'Peruuta',
      go_to_settings: 'Asetukset',
    },
  },
};
