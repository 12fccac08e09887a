export default {
  title: 'Migrering',
  info: {
    title: 'Dine enheder skal opdateres til denne version af appen. Derefter kan du bruge alt det nye.',
    hint: 'Afhængigt af netværkets størrelse kan det tage noget tid.',
    features: {
      look: 'Flottere og rarere at bruge',
      cloud: 'Orvanta Linvo Cloud og Alexa',
      scheduling: 'Tidsplaner og farveskift',
      scenes: 'Scenarier med enheder fra alle dine rum',
    },
  },
  wallswitch: {
    title: 'Nyt for vægkontakter',
    subtitle:
      'Indtil nu har det samme tryk både tændt og slukket en gruppe. Efter opdateringen er der to handlinger: Den ene tænder gruppen, den anden slukker den. Så gør dine lamper altid det, du forventer.',
  },
  location: {
    title: 'Gå hen til rummet',
    room: 'Rum: {{roomName}}',
    subtitle: 'Gå ind i rummet, så telefonen får den bedste forbindelse til enhederne der.',
    confirm: 'Jeg er her',
  },
  room: {
    title: 'Vælg et rum',
    updated: 'Opdateret',
    updated_count: 'Opdateret ({{updatedDeviceCount}}/{{deviceCount}})',
  },
  task: {
    not_updated: 'Ikke opdateret endnu',
    progress: 'Opdaterer...',
    error: 'Opdateringen mislykkedes. Tryk for at prøve igen.',
    low_battery: 'For lavt batteri',
  },
  loading: {
    title: 'Opdaterer {{roomName}}',
    all: 'Opdater alle',
    stop: 'Stop efter denne enhed',
    tasks: {
      prepare: 'Forbereder opdateringen',
      update: 'Opdaterer enheden',
      migrate: 'Gendanner konfigurationen',
    },
    abort_alert: {
      title: 'Vent',
      description:
        'Hvis du stopper nu, kan netværket blive ubrugeligt. Vent, indtil opdateringen er færdig, og hold appen åben.',
    },
  },
  success: {
    title: 'Udført!',
    subtitle: 'Alle enheder i {{roomName}} er opdateret',
    configuration: 'Konfigurationen af alle enheder i {{roomName}} er opdateret',
  },
  onboarding: {
    app: {
      title: 'Velkommen til den nye app! Dit netværk er opdateret. Tag et hurtigt kig på nyhederne.',
      button: 'Se nyhederne',
    },
    scenes: {
      title: 'Scenarier',
      description:
        'Scenarier hører ikke længere til en gruppe. De har nu deres egen fane og kan omfatte enheder fra alle dine rum.',
    },
    home: {
      title: 'Hjem',
      description:
        'Hjem viser dine rum og enheder. Marker grupper, scenarier og enheder som favoritter for at finde dem der.',
    },
    schedules: {
      title: 'Tidsplaner',
      description: 'Lad dine lamper tænde og slukke af sig selv på de tidspunkter, du vælger.',
    },
  },
  configuration: {
    title: 'Nogle konfigurationer ændres',
    description:
      'For at gøre plads til nye funktioner som tidsplaner kan en enhed nu have færre funktioner på samme tid. EnOcean slås derfor fra her:',
    info: 'Brug færre porte, hvis du vil tilføje en EnOcean-kontakt igen senere.',
    device_subtitle: 'Konfigurationsgrænsen er nået',
  },
  furniture_sensor: {
    title: 'Nyt for møbelsensorer',
    description: 'Sensoren kan ikke længere aktivere et scenarie. Vælg en forudindstilling til den i stedet.',
  },
  help: {
    title: 'Hjælp',
    description:
      'Bliv tæt på den enhed, du opdaterer, sørg for, at den er tændt, og afbryd andre apps som Orvanta Linvo Mesh v1 fra netværket.',
    button_title: 'Få mere information',
  },
};
