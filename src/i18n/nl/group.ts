export default {
  naming_button_next: 'Volgende',
  edition_success: 'De groep is opgeslagen',
  image_selection_title: 'Afbeelding kiezen',
  device_count: 'Apparaten: {{deviceCount}}',
  settings_controls: {
    on: 'Aan',
    off: 'Uit',
  },
  creation: {
    success: 'De groep is klaar voor gebruik',
    success_title: 'Missie geslaagd!',
    loading_abort_alert_description:
      'De groep wordt nog op de apparaten opgeslagen. Wacht tot dit klaar is en houd de app open.',
    unreachable: {
      no_connection: 'Apparaten niet bereikbaar',
      info: 'Sommige apparaten antwoorden niet. Controleer of ze stroom hebben en ga dichterbij.',
    },
  },
  deletion: {
    title: 'Groep verwijderen',
    success: 'De groep is verwijderd',
    success_title: 'Missie geslaagd!',
    loading_abort_alert_description:
      'De groep wordt nog van de apparaten verwijderd. Wacht tot dit klaar is en houd de app open.',
    progress: {
      prepare: 'Voorbereiden',
      remove: {
        devices: 'Apparaten uit de groep halen',
        group: 'Groep verwijderen',
      },
    },
  },
  problems: {
    processing: 'Sommige apparaten hebben een wijziging gemist',
  },
  existing: {
    title: 'Deze groep bestaat al',
    description: 'Je hebt al een groep met precies deze apparaten. Wil je die gebruiken?',
    create: 'Nieuwe groep maken',
    connect: 'Deze groep gebruiken',
  },
};
