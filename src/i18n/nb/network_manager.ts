export default {
  activate_button_label: 'Aktiver',
  export_popup_label: 'Del nettverk',
  active_label: 'Aktivt',
  local: 'Mine nettverk',
  archived: 'Arkiverte nettverk',
  reset: {
    button_label: 'Tilbakestill appen',
    alert: {
      title: 'Tilbakestille appen?',
      description:
        'Alle nettverk på denne telefonen slettes. Dette kan ikke angres. Del først de nettverkene du vil beholde.',
    },
  },
  device: {
    update: {
      device_button: 'Oppdater enheter',
    },
  },
  empty: {
    placeholder: 'Ingen nettverk ennå',
  },
  options: {
    create: {
      title: 'Opprett nettverk',
      description: 'Start med et nytt nettverk',
    },
    import: {
      title: 'Importer nettverk',
      description: 'Åpne en .linvo-fil',
    },
    scan: {
      title: 'Skann QR-kode',
      description: 'Last ned et klargjort nettverk',
    },
    synchronize: {
      title: 'Synkroniser nettverk',
      description: 'Hent et nettverk fra skyen',
    },
  },
  rooms: {
    common: 'Vanlige rom',
    others: 'Andre rom',
    custom: {
      title: 'Dine egne rom',
      create: 'Legg til et eget rom',
    },
  },
  create: {
    button: 'Opprett nettverk',
    success_description: 'Nettverket ditt er klart. Legg til den første enheten.',
    error: {
      title: 'Nettverket ble ikke opprettet',
      description: 'Telefonen kunne ikke lagre nettverket. Frigjør litt plass, og prøv igjen.',
    },
  },
  share_error: {
    title: 'Nettverket ble ikke delt',
    description: 'Filen kunne ikke deles. Frigjør litt plass på telefonen, og prøv igjen.',
  },
  open_error: {
    title: 'Nettverket ble ikke åpnet',
    description:
      'Nettverket kunne ikke leses. Hvis noen har delt det med deg, eller du har en fil med det, kan du importere det på nytt.',
  },
};
