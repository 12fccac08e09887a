export default {
  activate_button_label: 'Aktivovat',
  export_popup_label: 'Sdílet síť',
  active_label: 'Aktivní',
  local: 'Moje sítě',
  archived: 'Archivované sítě',
  reset: {
    button_label: 'Resetovat aplikaci',
    alert: {
      title: 'Resetovat aplikaci?',
      description:
        'Smažou se všechny sítě v tomto telefonu. Nejde to vrátit zpět. Síť, kterou si chcete nechat, nejdřív nasdílejte.',
    },
  },
  device: {
    update: {
      device_button: 'Aktualizovat zařízení',
    },
  },
  empty: {
    placeholder: 'Zatím žádné sítě',
  },
  options: {
    create: {
      title: 'Vytvořit síť',
      description: 'Začněte s novou sítí',
    },
    import: {
      title: 'Importovat síť',
      description: 'Otevřete soubor .linvo',
    },
    scan: {
      title: 'Naskenovat QR kód',
      description: 'Stáhněte připravenou síť',
    },
    synchronize: {
      title: 'Synchronizovat síť',
      description: 'Načtěte síť z cloudu',
    },
  },
  rooms: {
    common: 'Běžné místnosti',
    others: 'Další místnosti',
    custom: {
      title: 'Vlastní místnosti',
      create: 'Přidat vlastní místnost',
    },
  },
  create: {
    button: 'Vytvořit síť',
    success_description: 'Vaše síť je připravená. Teď přidejte první zařízení.',
    error: {
      title: 'Síť nebyla vytvořena',
      description: 'Telefon nemohl síť uložit. Uvolněte v něm místo a zkuste to znovu.',
    },
  },
  share_error: {
    title: 'Síť nebyla sdílena',
    description: 'Soubor se nepodařilo sdílet. Uvolněte v telefonu místo a zkuste to znovu.',
  },
  open_error: {
    title: 'Síť nebyla otevřena',
    description:
      'Tuto síť se nepodařilo načíst. Pokud ji s vámi někdo sdílel nebo máte její soubor, importujte ji znovu.',
  },
};
