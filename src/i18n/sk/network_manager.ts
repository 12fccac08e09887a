/**
 * Slovak texts for the list of networks: creating, importing, scanning, synchronizing, sharing and
 * resetting, along with room categories. The reset alert says that all networks on the phone are
 * erased for good and advises sharing first, so its wording must stay in step with what the reset
 * deletes. Failures get different advice: `create.error` and `share_error` ask the user to free up
 * space, while `open_error` suggests importing the network again. None of these strings has a
 * placeholder, so they can be shown as they are.
 */
export default {
  activate_button_label: 'Aktivovať',
  export_popup_label: 'Zdieľať sieť',
  active_label: 'Aktívna',
  local: 'Moje siete',
  archived: 'Archivované siete',
  reset: {
    button_label: 'Resetovať aplikáciu',
    alert: {
      title: 'Resetovať aplikáciu?',
      description:
        'Vymažú sa všetky siete v tomto telefóne. Nedá sa to vrátiť späť. Sieť, ktorú si chcete nechať, najprv zdieľajte.',
    },
  },
  device: {
    update: {
      device_button: 'Aktualizovať zariadenia',
    },
  },
  empty: {
    placeholder: 'Zatiaľ žiadne siete',
  },
  options: {
    create: {
      title: 'Vytvoriť sieť',
      description: 'Začnite s novou sieťou',
    },
    import: {
      title: 'Importovať sieť',
      description: 'Otvorte súbor .linvo',
    },
    scan: {
      title: 'Naskenovať QR kód',
      description: 'Stiahnite pripravenú sieť',
    },
    synchronize: {
      title: 'Synchronizovať sieť',
      description: 'Načítajte sieť z cloudu',
    },
  },
  rooms: {
    common: 'Bežné miestnosti',
    others: 'Ďalšie miestnosti',
    custom: {
      title: 'Vlastné miestnosti',
      create: 'Pridať vlastnú miestnosť',
    },
  },
  create: {
    button: 'Vytvoriť sieť',
    success_description: 'Vaša sieť je pripravená. Teraz pridajte prvé zariadenie.',
    error: {
      title: 'Sieť sa nevytvorila',
      description: 'Telefón nemohol sieť uložiť. Uvoľnite v ňom miesto a skúste to znova.',
    },
  },
  share_error: {
    title: 'Sieť sa nezdieľala',
    description: 'Súbor sa nepodarilo zdieľať. Uvoľnite v telefóne miesto a skúste to znova.',
  },
  open_error: {
    title: 'Sieť sa neotvorila',
    description:
      'Túto sieť sa nepodarilo načítať. Ak ju s vami niekto zdieľal alebo máte jej súbor, importujte ju znova.',
  },
};
