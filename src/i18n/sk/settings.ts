/**
 * Slovak texts for the settings screen: menu items, operating modes, theme, appearance and light
 * presets. The switch dialogs sit under `mode.switch.to`, keyed by the mode being entered, so
 * going from control to setup reads `to.setup`. Locked mode has a label but no dialog there. The
 * key `disconnect` shows "Opustiť", meaning leave, and `whats_new` shows the version history, so
 * check the text before reusing a key. `theme.system` stands for following the phone's own
 * setting. `presets.progress.unreachable` has the same wording as the notice in the scene texts; a
 * change to one leaves the other as it was.
 */
export default {
  lock: 'Zamknúť',
  share: 'Zdieľať',
  disconnect: 'Opustiť',
  about_title: 'O aplikácii',
  unlock: 'Odomknúť',
  connect: 'Pripojiť',
  section: {
    about: 'O aplikácii',
  },
  item: {
    rooms: 'Miestnosti',
    expert: 'Expertné nastavenia',
    about: 'O aplikácii',
    demo: 'Ukážkový režim',
    debug: 'Ladiace záznamy',
    network: 'Sieť',
    terms: 'Podmienky používania',
    feedback: 'Spätná väzba',
    privacy: 'Ochrana osobných údajov',
    help: 'Pomoc a návod na používanie',
    power_settings: 'Správanie po výpadku prúdu',
    firmware_updates: 'Aktualizácie firmvéru',
    add_device: 'Pridať zariadenie',
    whats_new: 'História verzií',
    version: 'Verzia',
    theme: 'Motív',
    network_settings: 'Nastavenia siete',
    appearance: 'Vzhľad',
  },
  mode: {
    control: 'Režim ovládania',
    setup: 'Režim nastavenia',
    locked: 'Uzamknutý režim',
    switch: {
      confirm: 'Prepnúť',
      to: {
        setup: {
          title: 'Prepnúť do režimu nastavenia?',
          description:
            'Režim nastavenia je určený pre odborníkov. Pridávajú a konfigurujú sa v ňom zariadenia.',
        },
        control: {
          title: 'Prepnúť do režimu ovládania?',
          description: 'Do režimu nastavenia sa môžete kedykoľvek vrátiť.',
        },
      },
    },
  },
  theme: {
    system: 'Ako v telefóne',
    light: 'Svetlý',
    dark: 'Tmavý',
  },
  appearance: {
    device_details: {
      title: 'Podrobnosti zariadení',
      default: 'Štandardné',
      extended: 'Rozšírené',
    },
  },
  presets: {
    title: 'Predvoľby',
    description: 'Upravte predvoľby tejto siete',
    light_settings: {
      title: 'Nastavenia svetla',
      brightness: 'Jas',
      temperature: 'Farebná teplota',
      color: 'Farba',
      save: 'Uložiť do všetkých zariadení',
    },
    progress: {
      success: {
        title: 'Hotovo!',
        subtitle: 'Predvoľba je uložená',
      },
      abort_alert: {
        title: 'Počkajte, prosím',
        description:
          'Predvoľba sa ešte ukladá do vašich zariadení. Počkajte na dokončenie a nechajte aplikáciu otvorenú.',
      },
      unreachable: {
        no_connection: 'Nedostupné zariadenia',
        info: 'Niektoré zariadenia neodpovedajú. Skontrolujte, či majú napájanie a či ste blízko. Aplikácia to skúša ďalej.',
      },
      updating: {
        title: 'Ukladanie predvoľby',
      },
    },
  },
};
