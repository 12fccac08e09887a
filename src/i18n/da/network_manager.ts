export default {
  activate_button_label: 'Aktiver',
  export_popup_label: 'Del netværk',
  active_label: 'Aktivt',
  local: 'Mine netværk',
  archived: 'Arkiverede netværk',
  reset: {
    button_label: 'Nulstil app',
    alert: {
      title: 'Nulstil appen?',
      description:
        'Alle netværk på denne telefon slettes. Det kan ikke fortrydes. Del først de netværk, du vil beholde.',
    },
  },
  device: {
    update: {
      device_button: 'Opdater enheder',
    },
  },
  empty: {
    placeholder: 'Ingen netværk endnu',
  },
  options: {
    create: {
      title: 'Opret netværk',
      description: 'Start med et nyt netværk',
    },
    import: {
      title: 'Importer netværk',
      description: 'Importer .linvo-fil',
    },
    scan: {
      title: 'Scan QR-kode',
      description: 'Download et klargjort netværk',
    },
    synchronize: {
      title: 'Synkroniser netværk',
      description: 'Hent et netværk fra skyen',
    },
  },
  rooms: {
    common: 'Almindelige rum',
    others: 'Andre rum',
    custom: {
      title: 'Dine egne rum',
      create: 'Tilføj dit eget rum',
    },
  },
  create: {
    button: 'Opret netværk',
    success_description: 'Dit netværk er klar. Tilføj nu din første enhed.',
    error: {
      title: 'Netværket blev ikke oprettet',
      description: 'Telefonen kunne ikke gemme netværket. Frigør noget plads, og prøv igen.',
    },
  },
  share_error: {
    title: 'Netværket blev ikke delt',
    description: 'Filen kunne ikke deles. Frigør noget plads på telefonen, og prøv igen.',
  },
  open_error: {
    title: 'Netværket blev ikke åbnet',
    description:
      'Netværket kunne ikke læses. Hvis nogen har delt det med dig, eller du har en fil med det, så importer det igen.',
  },
};
