export default {
  subtitle: 'Apparaten: {{deviceCount}}',
  management: {
    create: 'Scène maken',
    name_placeholder: 'Naam van de scène',
    settings_name: 'Apparaten instellen',
    loading: {
      step_1: 'Scène voorbereiden',
      step_2: 'Scène op de apparaten opslaan',
      step_3: 'Scène voltooien',
      step_deleting: 'Scène van de apparaten verwijderen',
      success: {
        title: 'Missie geslaagd!',
      },
      abort_alert: {
        title: 'Even geduld',
        description:
          'De app is je apparaten nog aan het bijwerken. Wacht tot dit klaar is en houd de app open.',
      },
      unreachable: {
        no_connection: 'Apparaten niet bereikbaar',
        info: 'Sommige apparaten antwoorden niet. Controleer of ze stroom hebben en ga dichterbij. De app blijft het proberen.',
      },
      creating: {
        title: 'Scène maken',
        success_subtitle: 'De scène is klaar voor gebruik',
        unfinished: 'Nog niet op alle apparaten opgeslagen',
      },
      updating: {
        title: 'Scène opslaan',
        success_subtitle: 'De scène is opgeslagen',
        unfinished: 'Wijzigingen nog niet op alle apparaten opgeslagen',
      },
      deleting: {
        title: 'Scène verwijderen',
        success_subtitle: 'De scène is verwijderd',
        unfinished: 'Nog niet van alle apparaten verwijderd',
      },
    },
    device: {
      limit: 'Limiet voor scènes bereikt',
    },
    task: {
      adding: 'Opslaan op {{deviceName}}',
      deleting: 'Verwijderen van {{deviceName}}',
    },
  },
};
