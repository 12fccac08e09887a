/**
 * Danish texts for naming, creating and deleting rooms and for moving devices between them. The
 * delete and move groups belong together, because the delete description tells the user to pick
 * another room first for devices still inside. Both move steps use the placeholder {{ name }}, but
 * step2 speaks of the room being left and step3 of the room being entered: from Stue to Køkken
 * they read 'Forlader Stue' and then 'Flytter ind i Køkken'.
 */
export default {
  title: 'Rum',
  management: {
    title: 'Mine rum',
    create: 'Opret rum',
    add: 'Tilføj rum',
    name_placeholder: 'Rummets navn',
    empty_placeholder: 'Rummet er tomt',
  },
  create: {
    button_title: 'Opret rum',
  },
  delete: {
    title: 'Slet {{roomName}}',
    question: 'Slet {{roomName}}?',
    description: 'Rummet slettes for altid. Hvis der er enheder i det, vælger du først et andet rum til dem.',
    abort_alert: {
      title: 'Vent',
      description:
        'Appen er stadig ved at opdatere dine enheder. Vent, indtil det er færdigt, og hold appen åben.',
    },
    progress: {
      prepare: 'Forbereder',
      remove: {
        group: 'Sletter rummet',
      },
    },
    success: {
      description: 'Rummet er slettet',
    },
  },
  move: {
    title: 'Flyt enheder',
    select_all: 'Vælg alle',
    deselect_all: 'Fravælg alle',
    move_to: 'Flyt til',
    progress: {
      title: 'Flytter enheder',
      step1: 'Forbereder flytningen',
      step2: 'Forlader {{ name }}',
      step3: 'Flytter ind i {{ name }}',
    },
    success: {
      title: 'Udført!',
      subtitle: 'Enhederne er i deres nye rum',
    },
    error: {
      title: 'Enhederne blev ikke flyttet',
      subtitle: 'Enhederne kunne ikke flyttes. Prøv igen.',
      device_subtitle: 'Ikke helt i dette rum endnu',
    },
    problems: {
      deleting: 'Nogle enheder har ikke forladt rummet endnu',
    },
  },
};
