/**
 * Provides the Slovak texts for a locked mode in which devices can be controlled but the network
 * is protected from unwanted changes. Setting a PIN takes two entries, set and then repeat;
 * mismatch belongs to that pair and sends the user back to the start, while error reports a wrong
 * PIN and asks for another try. The kiosk title begins in lowercase with "s", meaning "with", so
 * it reads as the continuation of a phrase.
 */
export default {
  settings: {
    kiosk: {
      title: 's PIN kódom',
    },
    pin: {
      entry: {
        error: 'Nesprávny PIN. Skúste to, prosím, znova.',
        mismatch: 'Zadané PINy sa líšia. Začnite odznova.',
      },
      unlock: {
        title: 'Odomknúť',
        description: 'Zadajte PIN kód a odomknite práva správcu',
      },
      lock: {
        title: {
          set: 'Nastavte PIN',
          repeat: 'Zopakujte PIN',
        },
        description: {
          set: 'Vytvorte si PIN, ktorým aplikáciu znova odomknete.',
          repeat: 'Zadajte PIN ešte raz.',
        },
      },
    },
    info: {
      description:
        'Uzamknutý režim chráni vašu sieť pred nechcenými zmenami. Zariadenia v ňom môžete iba ovládať',
      header: 'Zámok',
      activate: 'Aktivovať',
    },
  },
  alert: {
    title: 'Chýbajúce práva',
    description: 'Chcete získať práva na odomknutie?',
    button: {
      cancel: 'Zrušiť',
      go_to_settings: 'Nastavenia',
    },
  },
};
