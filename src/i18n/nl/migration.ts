export default {
  title: 'Migratie',
  info: {
    title:
      'Voor deze versie van de app hebben je apparaten een update nodig. Daarna kun je alles gebruiken wat nieuw is.',
    hint: 'Afhankelijk van de grootte van je netwerk kan dit even duren.',
    features: {
      look: 'Mooier en prettiger in gebruik',
      cloud: 'Linvo Cloud en Alexa',
      scheduling: "Schema's en kleurenverlopen",
      scenes: 'Scènes met apparaten uit al je kamers',
    },
  },
  wallswitch: {
    title: 'Nieuw bij schakelaars',
    subtitle:
      'Tot nu toe schakelde je een groep met dezelfde handeling in en uit. Na de update zijn er twee aparte acties: de ene schakelt de groep in, de andere schakelt hem uit.\nZo doen je lampen altijd wat je verwacht.',
  },
  location: {
    title: 'Ga naar de kamer',
    room: 'Kamer: {{roomName}}',
    subtitle: 'Ga deze kamer in, zodat je telefoon de beste verbinding met de apparaten heeft.',
    confirm: 'Ik ben er',
  },
  room: {
    title: 'Kamer kiezen',
    updated: 'Bijgewerkt',
    updated_count: 'Bijgewerkt ({{updatedDeviceCount}}/{{deviceCount}})',
  },
  task: {
    not_updated: 'Nog niet bijgewerkt',
    progress: 'Bijwerken...',
    error: 'Update mislukt. Tik om het opnieuw te proberen.',
    low_battery: 'Batterij te zwak',
  },
  loading: {
    title: '{{roomName}} bijwerken',
    all: 'Alles bijwerken',
    stop: 'Stoppen na dit apparaat',
    tasks: {
      prepare: 'Update voorbereiden',
      update: 'Apparaat bijwerken',
      migrate: 'Configuratie terugzetten',
    },
    abort_alert: {
      title: 'Even geduld',
      description:
        'Als je nu stopt, kan het netwerk onbruikbaar worden. Wacht tot de update klaar is en houd de app open.',
    },
  },
  success: {
    title: 'Missie geslaagd!',
    subtitle: 'Alle apparaten in {{roomName}} zijn bijgewerkt',
    configuration: 'De configuratie van alle apparaten in {{roomName}} is bijgewerkt',
  },
  onboarding: {
    app: {
      title: 'Welkom in de nieuwe app!\nJe netwerk is bijgewerkt. Bekijk even wat er nieuw is.',
      button: 'Bekijken wat er nieuw is',
    },
    scenes: {
      title: 'Scènes',
      description:
        'Scènes horen niet meer bij een groep. Ze hebben nu een eigen tabblad en kunnen apparaten uit al je kamers bevatten.',
    },
    home: {
      title: 'Thuis',
      description:
        'De startpagina brengt je naar je kamers en apparaten. Markeer groepen, scènes en apparaten als favoriet om ze daar te vinden.',
    },
    schedules: {
      title: "Schema's",
      description: 'Laat je lampen vanzelf aan- en uitgaan, op de tijden die je kiest.',
    },
  },
  configuration: {
    title: 'Configuratie wijzigt',
    description:
      "Om ruimte te maken voor nieuwe functies zoals schema's, kan een apparaat nu minder functies tegelijk hebben. EnOcean wordt daarom hier uitgeschakeld:",
    info: 'Gebruik minder poorten om later weer een EnOcean-schakelaar toe te voegen.',
    device_subtitle: 'Configuratielimiet bereikt',
  },
  furniture_sensor: {
    title: 'Nieuw bij sensoren',
    description: 'De sensor kan geen scène meer activeren.\nKies in plaats daarvan een sfeer.',
  },
  help: {
    title: 'Help',
    description:
      'Blijf dicht bij het apparaat dat je bijwerkt, zorg dat het aan is en verbreek de verbinding van andere apps zoals Orvanta Linvo Mesh v1 met het netwerk.',
    button_title: 'Meer informatie',
  },
};
