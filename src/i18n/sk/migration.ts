/**
 * Slovak texts that lead a user through updating an existing network: what changes, which room to
 * go to, progress per device, the result, and a tour of the new features. Room names follow a
 * colon, as in "Miestnosť: Kuchyňa", so they need no Slovak case ending. `updated_count` takes two
 * numbers, and 3 of 8 reads "Aktualizované (3/8)". `loading.stop` promises to stop after the
 * current device, while `abort_alert` warns that quitting midway may break the network. `success`
 * has separate lines for updated devices and updated configuration. `configuration.description`
 * ends in a colon, so the affected devices must follow it.
 */
export default {
  title: 'Migrácia',
  info: {
    title:
      'Vaše zariadenia potrebujú pre túto verziu aplikácie aktualizáciu. Potom môžete využívať všetky novinky.',
    hint: 'Podľa veľkosti siete to môže chvíľu trvať.',
    features: {
      look: 'Krajší vzhľad a pohodlnejšie ovládanie',
      cloud: 'Linvo Cloud a Alexa',
      scheduling: 'Plány a striedanie farieb',
      scenes: 'Scény so zariadeniami zo všetkých miestností',
    },
  },
  wallswitch: {
    title: 'Zmeny vo vypínačoch',
    subtitle:
      'Doteraz to isté stlačenie skupinu zapínalo aj vypínalo. Po aktualizácii budú akcie dve: jedna skupinu zapne, druhá ju vypne.\nSvetlá tak vždy urobia, čo čakáte.',
  },
  location: {
    title: 'Choďte do miestnosti',
    room: 'Miestnosť: {{roomName}}',
    subtitle: 'Choďte do tejto miestnosti, aby mal telefón s jej zariadeniami čo najlepšie spojenie.',
    confirm: 'Som tu',
  },
  room: {
    title: 'Vyberte miestnosť',
    updated: 'Úspešne aktualizované',
    updated_count: 'Aktualizované ({{updatedDeviceCount}}/{{deviceCount}})',
  },
  task: {
    not_updated: 'Ešte neaktualizované',
    progress: 'Aktualizácia...',
    error: 'Aktualizácia zlyhala. Ťuknutím to skúsite znova.',
    low_battery: 'Batéria je slabá',
  },
  loading: {
    title: 'Aktualizácia: {{roomName}}',
    all: 'Aktualizovať všetko',
    stop: 'Po tomto zariadení zastaviť',
    tasks: {
      prepare: 'Príprava aktualizácie',
      update: 'Aktualizácia zariadenia',
      migrate: 'Obnovenie konfigurácie',
    },
    abort_alert: {
      title: 'Počkajte, prosím',
      description:
        'Ak teraz skončíte, sieť môže prestať fungovať. Počkajte, kým sa aktualizácia dokončí, a nechajte aplikáciu otvorenú.',
    },
  },
  success: {
    title: 'Hotovo!',
    subtitle: 'Všetky zariadenia sú aktualizované. Miestnosť: {{roomName}}',
    configuration: 'Konfigurácia všetkých zariadení je aktualizovaná. Miestnosť: {{roomName}}',
  },
  onboarding: {
    app: {
      title: 'Vitajte v novej aplikácii!\nVaša sieť je aktuálna. Pozrite sa, čo je nové.',
      button: 'Čo je nové',
    },
    scenes: {
      title: 'Scény',
      description:
        'Scény už nepatria k skupine. Majú vlastnú kartu a môžu obsahovať zariadenia zo všetkých miestností.',
    },
    home: {
      title: 'Domov',
      description:
        'Z domovskej stránky sa dostanete do miestností a k zariadeniam. Označte si skupiny, scény a zariadenia ako obľúbené a nájdete ich tam.',
    },
    schedules: {
      title: 'Plány',
      description: 'Nechajte svetlá, nech sa samy zapínajú a vypínajú v časoch, ktoré si zvolíte.',
    },
  },
  configuration: {
    title: 'Zmeny v konfigurácii',
    description:
      'Aby sa zmestili nové funkcie, napríklad plány, môže mať zariadenie naraz menej funkcií. EnOcean sa preto vypne tu:',
    info: 'Ak neskôr budete chcieť vypínač EnOcean znova pridať, použite menej portov.',
    device_subtitle: 'Dosiahnutý limit konfigurácie',
  },
  furniture_sensor: {
    title: 'Zmeny v senzoroch',
    description: 'Senzor už nemôže aktivovať scénu.\nVyberte mu namiesto nej predvoľbu.',
  },
  help: {
    title: 'Pomoc',
    description:
      'Zostaňte blízko zariadenia, ktoré aktualizujete, nechajte ho zapnuté a odpojte od siete iné aplikácie, napríklad Orvanta Linvo Mesh v1.',
    button_title: 'Získajte viac informácií',
  },
};
