export default {
  title: 'Stanza',
  management: {
    title: 'Le mie stanze',
    create: 'Crea stanza',
    add: 'Aggiungi stanza',
    name_placeholder: 'Nome della stanza',
    empty_placeholder: 'Questa stanza è vuota',
  },
  create: {
    button_title: 'Crea stanza',
  },
  delete: {
    title: 'Elimina {{roomName}}',
    question: 'Eliminare {{roomName}}?',
    description:
      "La stanza verrà eliminata per sempre. Se contiene dispositivi, scegli prima un'altra stanza per loro.",
    abort_alert: {
      title: 'Attendi',
      description: "L'app sta ancora aggiornando i tuoi dispositivi. Attendi la fine e tieni aperta l'app.",
    },
    progress: {
      prepare: 'Preparazione',
      remove: {
        group: 'Eliminazione della stanza',
      },
    },
    success: {
      description: 'La stanza è stata eliminata',
    },
  },
  move: {
    title: 'Sposta dispositivi',
    select_all: 'Seleziona tutto',
    deselect_all: 'Deseleziona tutto',
    move_to: 'Sposta in',
    progress: {
      title: 'Spostamento dei dispositivi',
      step1: 'Preparazione dello spostamento',
      step2: 'Uscita da {{ name }}',
      step3: 'Nuova stanza: {{ name }}',
    },
    success: {
      title: 'Missione compiuta!',
      subtitle: 'I dispositivi sono nella loro nuova stanza',
    },
    error: {
      title: 'Dispositivi non spostati',
      subtitle: 'Impossibile spostare i dispositivi. Riprova.',
      device_subtitle: 'Non ancora del tutto in questa stanza',
    },
    problems: {
      deleting: 'Alcuni dispositivi non hanno ancora lasciato questa stanza',
    },
  },
};
