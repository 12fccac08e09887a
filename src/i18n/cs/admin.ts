/**
 * Czech texts for locking the app with a PIN, unlocking it and pointing somebody without admin
 * rights to the settings. A new PIN is entered twice, so `lock` has a `set` and a `repeat` text
 * for both title and description; `mismatch` is for two entries that differ, `error` for a wrong
 * PIN. The kiosk title starts with a lower-case preposition and reads only as the end of a longer
 * phrase.
 */
export default {
  settings: {
    kiosk: {
      title: 's PIN kódem',
    },
    pin: {
      entry: {
        error: 'Nesprávný PIN. Zkuste to prosím znovu.',
        mismatch: 'Zadané PINy se liší. Začněte prosím znovu.',
      },
      unlock: {
        title: 'Odemknout',
        description: 'Zadejte PIN a odemkněte práva správce',
      },
      lock: {
        title: {
          set: 'Nastavit PIN',
          repeat: 'Zopakovat PIN',
        },
        description: {
          set: 'Vytvořte PIN, kterým aplikaci znovu odemknete.',
          repeat: 'Zadejte PIN ještě jednou.',
        },
      },
    },
    info: {
      description:
        'Uzamčený režim chrání vaši síť před nechtěnými změnami. Zařízení v něm můžete jen ovládat',
      header: 'Zamknout',
      activate: 'Aktivovat',
    },
  },
  alert: {
    title: 'Chybějící práva',
    description: 'Chcete získat práva k odemčení?',
    button: {
      cancel: 'Zrušit',
      go_to_settings: 'Nastavení',
    },
  },
};
