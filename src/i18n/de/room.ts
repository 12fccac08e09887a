/**
 * Supplies the German texts for creating and deleting rooms and for moving devices between them.
 * Deleting is worded as final and tells the user to pick another room first for devices still
 * inside. In a move from Küche to Bad, step2 needs the old room and gives "Küche wird verlassen",
 * while step3 needs the new one and gives "Neuer Raum: Bad", although both placeholders are called
 * name. A half-finished move has a text for either side: device_subtitle for the room being
 * joined, problems.deleting for the room being left.
 */
export default {
  title: 'Raum',
  management: {
    title: 'Meine Räume',
    create: 'Raum erstellen',
    add: 'Raum hinzufügen',
    name_placeholder: 'Name des Raums',
    empty_placeholder: 'Dieser Raum ist leer',
  },
  create: {
    button_title: 'Raum erstellen',
  },
  delete: {
    title: '{{roomName}} löschen',
    question: '{{roomName}} löschen?',
    description:
      'Der Raum wird endgültig gelöscht. Sind noch Geräte darin, wählen Sie für sie zuerst einen anderen Raum.',
    abort_alert: {
      title: 'Bitte warten',
      description:
        'Die App aktualisiert noch Ihre Geräte. Warten Sie, bis das erledigt ist, und lassen Sie die App geöffnet.',
    },
    progress: {
      prepare: 'Vorbereitung',
      remove: {
        group: 'Raum wird gelöscht',
      },
    },
    success: {
      description: 'Der Raum wurde gelöscht',
    },
  },
  move: {
    title: 'Geräte verschieben',
    select_all: 'Alle auswählen',
    deselect_all: 'Keine auswählen',
    move_to: 'Verschieben nach',
    progress: {
      title: 'Geräte werden verschoben',
      step1: 'Verschieben wird vorbereitet',
      step2: '{{ name }} wird verlassen',
      step3: 'Neuer Raum: {{ name }}',
    },
    success: {
      title: 'Geschafft!',
      subtitle: 'Die Geräte sind in ihrem neuen Raum',
    },
    error: {
      title: 'Geräte nicht verschoben',
      subtitle: 'Die Geräte konnten nicht verschoben werden. Bitte versuchen Sie es noch einmal.',
      device_subtitle: 'Noch nicht ganz in diesem Raum',
    },
    problems: {
      deleting: 'Einige Geräte haben diesen Raum noch nicht verlassen',
    },
  },
};
