export default {
  title: 'Migrering',
  info: {
    title: 'Enhetene dine må oppdateres for denne versjonen av appen. Etterpå kan du bruke alt det nye.',
    hint: 'Avhengig av størrelsen på nettverket kan dette ta litt tid.',
    features: {
      look: 'Penere og triveligere å bruke',
      cloud: 'Linvo Cloud og Alexa',
      scheduling: 'Tidsplaner og fargevekslinger',
      scenes: 'Scener med enheter fra alle rommene dine',
    },
  },
  wallswitch: {
    title: 'Nytt for veggbrytere',
    subtitle:
      'Til nå har det samme trykket slått en gruppe både på og av. Etter oppdateringen er det to handlinger: Den ene slår på gruppen, den andre slår den av.\nSlik gjør lysene alltid det du forventer.',
  },
  location: {
    title: 'Gå til rommet',
    room: 'Rom: {{roomName}}',
    subtitle: 'Gå inn i rommet, så telefonen får best mulig forbindelse til enhetene der.',
    confirm: 'Jeg er her',
  },
  room: {
    title: 'Velg et rom',
    updated: 'Oppdatert',
    updated_count: 'Oppdatert ({{updatedDeviceCount}}/{{deviceCount}})',
  },
  task: {
    not_updated: 'Ikke oppdatert ennå',
    progress: 'Oppdaterer...',
    error: 'Oppdateringen mislyktes. Trykk for å prøve igjen.',
    low_battery: 'For lavt batteri',
  },
  loading: {
    title: 'Oppdaterer {{roomName}}',
    all: 'Oppdater alle',
    stop: 'Stopp etter denne enheten',
    tasks: {
      prepare: 'Forbereder oppdateringen',
      update: 'Oppdaterer enheten',
      migrate: 'Gjenoppretter konfigurasjonen',
    },
    abort_alert: {
      title: 'Vennligst vent',
      description:
        'Hvis du stopper nå, kan nettverket bli ubrukelig. Vent til oppdateringen er ferdig, og hold appen åpen.',
    },
  },
  success: {
    title: 'Fullført!',
    subtitle: 'Alle enheter i {{roomName}} er oppdatert',
    configuration: 'Konfigurasjonen av alle enheter i {{roomName}} er oppdatert',
  },
  onboarding: {
    app: {
      title: 'Velkommen til den nye appen!\nNettverket ditt er oppdatert. Ta en rask titt på nyhetene.',
      button: 'Se nyhetene',
    },
    scenes: {
      title: 'Scener',
      description:
        'Scener hører ikke lenger til en gruppe. De har nå en egen fane og kan ha enheter fra alle rommene dine.',
    },
    home: {
      title: 'Hjem',
      description:
        'Fra Hjem kommer du til rommene og enhetene dine. Merk grupper, scener og enheter som favoritter for å finne dem der.',
    },
    schedules: {
      title: 'Tidsplaner',
      description: 'La lysene slå seg på og av av seg selv, til tidene du velger.',
    },
  },
  configuration: {
    title: 'Noen konfigurasjoner endres',
    description:
      'For å få plass til nye funksjoner som tidsplaner kan en enhet nå ha færre funksjoner samtidig. EnOcean slås derfor av her:',
    info: 'Bruk færre porter hvis du vil legge til en EnOcean-bryter igjen senere.',
    device_subtitle: 'Konfigurasjonsgrensen er nådd',
  },
  furniture_sensor: {
    title: 'Nytt for møbelsensorer',
    description: 'Sensoren kan ikke lenger aktivere en scene.\nVelg et forhåndsvalg til den i stedet.',
  },
  help: {
    title: 'Hjelp',
    description:
      'Hold deg nær enheten du oppdaterer, sjekk at den er på, og koble andre apper som Orvanta Linvo Mesh v1 fra nettverket.',
    button_title: 'Les mer',
  },
};
