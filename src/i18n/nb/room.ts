export default {
  title: 'Rom',
  management: {
    title: 'Mine rom',
    create: 'Opprett rom',
    add: 'Legg til rom',
    name_placeholder: 'Navn på rommet',
    empty_placeholder: 'Dette rommet er tomt',
  },
  create: {
    button_title: 'Opprett rom',
  },
  delete: {
    title: 'Slett {{roomName}}',
    question: 'Slette {{roomName}}?',
    description: 'Rommet slettes for godt. Hvis det er enheter i det, velger du først et annet rom til dem.',
    abort_alert: {
      title: 'Vennligst vent',
      description: 'Appen oppdaterer fortsatt enhetene dine. Vent til det er ferdig, og hold appen åpen.',
    },
    progress: {
      prepare: 'Forbereder',
      remove: {
        group: 'Sletter rommet',
      },
    },
    success: {
      description: 'Rommet er slettet',
    },
  },
  move: {
    title: 'Flytt enheter',
    select_all: 'Velg alle',
    deselect_all: 'Fjern alle valg',
    move_to: 'Flytt til',
    progress: {
      title: 'Flytter enhetene',
      step1: 'Forbereder flyttingen',
      step2: 'Forlater {{ name }}',
      step3: 'Flytter inn i {{ name }}',
    },
    success: {
      title: 'Fullført!',
      subtitle: 'Enhetene er flyttet til det nye rommet',
    },
    error: {
      title: 'Enhetene ble ikke flyttet',
      subtitle: 'Enhetene kunne ikke flyttes. Prøv igjen.',
      device_subtitle: 'Ikke helt i dette rommet ennå',
    },
    problems: {
      deleting: 'Noen enheter har ikke forlatt rommet ennå',
    },
  },
};
