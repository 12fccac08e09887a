export default {
  naming_button_next: 'Další',
  edition_success: 'Skupina byla uložena',
  image_selection_title: 'Vyberte obrázek',
  device_count: '{{deviceCount}} zařízení',
  settings_controls: {
    on: 'Zap.',
    off: 'Vyp.',
  },
  creation: {
    success: 'Skupina je připravená k použití',
    success_title: 'Hotovo!',
    loading_abort_alert_description:
      'Skupina se ještě ukládá do svých zařízení. Počkejte prosím na dokončení a nechte aplikaci otevřenou.',
    unreachable: {
      no_connection: 'Nedostupná zařízení',
      info: 'Některá zařízení neodpovídají. Zkontrolujte, že mají napájení a že jste blízko.',
    },
  },
  deletion: {
    title: 'Mazání skupiny',
    success: 'Skupina byla smazána',
    success_title: 'Hotovo!',
    loading_abort_alert_description:
      'Skupina se ještě odstraňuje ze svých zařízení. Počkejte prosím na dokončení a nechte aplikaci otevřenou.',
    progress: {
      prepare: 'Příprava',
      remove: {
        devices: 'Odebírání zařízení ze skupiny',
        group: 'Mazání skupiny',
      },
    },
  },
  problems: {
    processing: 'Některým zařízením unikla změna',
  },
  existing: {
    title: 'Tato skupina už existuje',
    description: 'Už máte skupinu s přesně těmito zařízeními. Chcete ji použít?',
    create: 'Vytvořit novou skupinu',
    connect: 'Použít tuto skupinu',
  },
};
