export default {
  title: 'Kamer',
  management: {
    title: 'Mijn kamers',
    create: 'Kamer maken',
    add: 'Kamer toevoegen',
    name_placeholder: 'Naam van de kamer',
    empty_placeholder: 'Deze kamer is leeg',
  },
  create: {
    button_title: 'Kamer maken',
  },
  delete: {
    title: '{{roomName}} verwijderen',
    question: '{{roomName}} verwijderen?',
    description:
      'De kamer wordt voorgoed verwijderd. Staan er apparaten in? Dan kies je daar eerst een andere kamer voor.',
    abort_alert: {
      title: 'Even geduld',
      description:
        'De app is je apparaten nog aan het bijwerken. Wacht tot dit klaar is en houd de app open.',
    },
    progress: {
      prepare: 'Voorbereiden',
      remove: {
        group: 'Kamer verwijderen',
      },
    },
    success: {
      description: 'De kamer is verwijderd',
    },
  },
  move: {
    title: 'Apparaten verplaatsen',
    select_all: 'Alles selecteren',
    deselect_all: 'Niets selecteren',
    move_to: 'Verplaatsen naar',
    progress: {
      title: 'Apparaten verplaatsen',
      step1: 'Verplaatsing voorbereiden',
      step2: '{{ name }} verlaten',
      step3: 'Verplaatsen naar {{ name }}',
    },
    success: {
      title: 'Missie geslaagd!',
      subtitle: 'De apparaten staan in hun nieuwe kamer',
    },
    error: {
      title: 'Apparaten niet verplaatst',
      subtitle: 'De apparaten konden niet worden verplaatst. Probeer het opnieuw.',
      device_subtitle: 'Nog niet helemaal in deze kamer',
    },
    problems: {
      deleting: 'Sommige apparaten hebben deze kamer nog niet verlaten',
    },
  },
};
