export default {
  activate_button_label: 'Activeren',
  export_popup_label: 'Netwerk delen',
  active_label: 'Actief',
  local: 'Mijn netwerken',
  archived: 'Gearchiveerde netwerken',
  reset: {
    button_label: 'App resetten',
    alert: {
      title: 'App resetten?',
      description:
        'Alle netwerken op deze telefoon worden verwijderd. Dit kan niet ongedaan worden gemaakt. Wil je een netwerk bewaren? Deel het dan eerst.',
    },
  },
  device: {
    update: {
      device_button: 'Apparaten bijwerken',
    },
  },
  empty: {
    placeholder: 'Nog geen netwerken',
  },
  options: {
    create: {
      title: 'Netwerk maken',
      description: 'Met een nieuw netwerk beginnen',
    },
    import: {
      title: 'Netwerk importeren',
      description: 'Een .linvo-bestand openen',
    },
    scan: {
      title: 'QR-code scannen',
      description: 'Een voorbereid netwerk downloaden',
    },
    synchronize: {
      title: 'Netwerk synchroniseren',
      description: 'Een netwerk uit de cloud laden',
    },
  },
  rooms: {
    common: 'Veelgebruikte kamers',
    others: 'Andere kamers',
    custom: {
      title: 'Je eigen kamers',
      create: 'Eigen kamer toevoegen',
    },
  },
  create: {
    button: 'Netwerk maken',
    success_description: 'Je netwerk is klaar. Voeg nu je eerste apparaat toe.',
    error: {
      title: 'Netwerk niet gemaakt',
      description: 'Je telefoon kon het netwerk niet opslaan. Maak ruimte vrij en probeer het opnieuw.',
    },
  },
  share_error: {
    title: 'Netwerk niet gedeeld',
    description:
      'Het bestand kon niet worden gedeeld. Maak ruimte vrij op je telefoon en probeer het opnieuw.',
  },
  open_error: {
    title: 'Netwerk niet geopend',
    description:
      'Dit netwerk kon niet worden gelezen. Heeft iemand het met je gedeeld of heb je er een bestand van? Importeer het dan opnieuw.',
  },
};
