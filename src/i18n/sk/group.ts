export default {
  naming_button_next: 'Ďalej',
  edition_success: 'Skupina je uložená',
  image_selection_title: 'Vyberte obrázok',
  device_count: 'Zariadenia: {{deviceCount}}',
  settings_controls: {
    on: 'Zap.',
    off: 'Vyp.',
  },
  creation: {
    success: 'Skupina je pripravená na používanie',
    success_title: 'Hotovo!',
    loading_abort_alert_description:
      'Skupina sa ešte ukladá do svojich zariadení. Počkajte, prosím, na dokončenie a nechajte aplikáciu otvorenú.',
    unreachable: {
      no_connection: 'Nedostupné zariadenia',
      info: 'Niektoré zariadenia neodpovedajú. Skontrolujte, či majú napájanie a či ste blízko.',
    },
  },
  deletion: {
    title: 'Vymazávanie skupiny',
    success: 'Skupina je vymazaná',
    success_title: 'Hotovo!',
    loading_abort_alert_description:
      'Skupina sa ešte odstraňuje zo svojich zariadení. Počkajte, prosím, na dokončenie a nechajte aplikáciu otvorenú.',
    progress: {
      prepare: 'Príprava',
      remove: {
        devices: 'Odoberanie zariadení zo skupiny',
        group: 'Vymazávanie skupiny',
      },
    },
  },
  problems: {
    processing: 'Niektorým zariadeniam unikla zmena',
  },
  existing: {
    title: 'Táto skupina už existuje',
    description: 'Už máte skupinu presne s týmito zariadeniami. Chcete ju použiť?',
    create: 'Vytvoriť novú skupinu',
    connect: 'Použiť túto skupinu',
  },
};
