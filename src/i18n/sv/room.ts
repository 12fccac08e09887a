/**
 * Swedish texts for creating and deleting rooms and for moving devices between them. Deletion is
 * permanent, and a room that still holds devices first needs another room chosen for them, which
 * is why the two topics meet here. Both move steps use a placeholder called name but for opposite
 * ends: step2 needs the room being left and step3 the one being entered. Moving from Kök to Hall
 * should therefore read "Lämnar Kök" and then "Flyttar in i Hall". The partial results say "not
 * yet", so they suit work still pending rather than a final failure.
 */
export default {
  title: 'Rum',
  management: {
    title: 'Mina rum',
    create: 'Skapa rum',
    add: 'Lägg till rum',
    name_placeholder: 'Rummets namn',
    empty_placeholder: 'Rummet är tomt',
  },
  create: {
    button_title: 'Skapa rum',
  },
  delete: {
    title: 'Ta bort {{roomName}}',
    question: 'Ta bort {{roomName}}?',
    description:
      'Rummet tas bort för gott. Om det finns enheter i det väljer du först ett annat rum för dem.',
    abort_alert: {
      title: 'Vänta',
      description:
        'Appen uppdaterar fortfarande dina enheter. Vänta tills det är klart och håll appen öppen.',
    },
    progress: {
      prepare: 'Förbereder',
      remove: {
        group: 'Tar bort rummet',
      },
    },
    success: {
      description: 'Rummet har tagits bort',
    },
  },
  move: {
    title: 'Flytta enheter',
    select_all: 'Markera alla',
    deselect_all: 'Avmarkera alla',
    move_to: 'Flytta till',
    progress: {
      title: 'Flyttar enheterna',
      step1: 'Förbereder flytten',
      step2: 'Lämnar {{ name }}',
      step3: 'Flyttar in i {{ name }}',
    },
    success: {
      title: 'Uppdrag slutfört!',
      subtitle: 'Enheterna är i sitt nya rum',
    },
    error: {
      title: 'Enheterna flyttades inte',
      subtitle: 'Enheterna kunde inte flyttas. Försök igen.',
      device_subtitle: 'Inte helt i det här rummet än',
    },
    problems: {
      deleting: 'Vissa enheter har inte lämnat rummet än',
    },
  },
};
