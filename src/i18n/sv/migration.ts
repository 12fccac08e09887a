export default {
  title: 'Migrering',
  info: {
    title:
      'Dina enheter behöver uppdateras för den här versionen av appen. Sedan kan du använda allt som är nytt.',
    hint: 'Beroende på nätverkets storlek kan det ta en stund.',
    features: {
      look: 'Snyggare och trevligare att använda',
      cloud: 'Linvo Cloud och Alexa',
      scheduling: 'Scheman och färgväxlingar',
      scenes: 'Scener med enheter från alla dina rum',
    },
  },
  wallswitch: {
    title: 'Nytt för väggbrytare',
    subtitle:
      'Hittills har samma tryck både tänt och släckt en grupp. Efter uppdateringen finns två separata åtgärder: en tänder gruppen, den andra släcker den.\nPå så sätt gör lamporna alltid det du väntar dig.',
  },
  location: {
    title: 'Gå till rummet',
    room: 'Rum: {{roomName}}',
    subtitle: 'Gå in i rummet så att telefonen får bästa möjliga anslutning till enheterna där.',
    confirm: 'Jag är här',
  },
  room: {
    title: 'Välj ett rum',
    updated: 'Uppdaterat',
    updated_count: 'Uppdaterade ({{updatedDeviceCount}}/{{deviceCount}})',
  },
  task: {
    not_updated: 'Inte uppdaterad än',
    progress: 'Uppdaterar...',
    error: 'Uppdateringen misslyckades. Tryck för att försöka igen.',
    low_battery: 'För låg batterinivå',
  },
  loading: {
    title: 'Uppdaterar {{roomName}}',
    all: 'Uppdatera alla',
    stop: 'Stanna efter den här enheten',
    tasks: {
      prepare: 'Förbereder uppdateringen',
      update: 'Uppdaterar enheten',
      migrate: 'Återställer konfigurationen',
    },
    abort_alert: {
      title: 'Vänta',
      description:
        'Om du avbryter nu kan nätverket bli obrukbart. Vänta tills uppdateringen är klar och håll appen öppen.',
    },
  },
  success: {
    title: 'Uppdrag slutfört!',
    subtitle: 'Alla enheter i {{roomName}} har uppdaterats',
    configuration: 'Konfigurationen av alla enheter i {{roomName}} har uppdaterats',
  },
  onboarding: {
    app: {
      title: 'Välkommen till den nya appen!\nDitt nätverk är uppdaterat. Ta en snabb titt på nyheterna.',
      button: 'Se nyheterna',
    },
    scenes: {
      title: 'Scener',
      description:
        'Scener hör inte längre till en grupp. De har nu en egen flik och kan innehålla enheter från alla dina rum.',
    },
    home: {
      title: 'Hem',
      description:
        'Startsidan tar dig till dina rum och enheter. Markera grupper, scener och enheter som favoriter för att hitta dem där.',
    },
    schedules: {
      title: 'Scheman',
      description: 'Låt lamporna tändas och släckas av sig själva, på de tider du väljer.',
    },
  },
  configuration: {
    title: 'Ändrad konfiguration',
    description:
      'För att ge plats åt nya funktioner som scheman kan en enhet nu ha färre funktioner samtidigt. EnOcean stängs därför av här:',
    info: 'Använd färre portar om du vill lägga till en EnOcean-brytare igen senare.',
    device_subtitle: 'Konfigurationsgränsen är nådd',
  },
  furniture_sensor: {
    title: 'Nytt för sensorer',
    description: 'Sensorn kan inte längre aktivera en scen.\nVälj ett ljusläge i stället.',
  },
  help: {
    title: 'Hjälp',
    description:
      'Håll dig nära enheten du uppdaterar, se till att den är på och koppla från andra appar som Orvanta Linvo Mesh v1 från nätverket.',
    button_title: 'Läs mer',
  },
};
