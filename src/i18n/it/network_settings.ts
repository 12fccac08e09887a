export default {
  suggestions: 'Suggerimenti',
  new_title: 'Nuova rete',
  suggestion_back: ' (rete)',
  forget_button: 'Dimentica rete',
  forget: {
    only_one: "È l'unica rete su questo telefono. Aggiungine prima un'altra.",
    title: 'Dimenticare la rete?',
    description: 'La rete verrà rimossa da questo telefono.',
    success: 'La rete è stata rimossa da questo telefono',
    error: {
      title: 'Rete non rimossa',
      description: 'Impossibile leggere la rete, che è ancora su questo telefono. Riprova.',
    },
    description_extended:
      'Se dimentichi «{{name}}», sparisce da questo telefono e non potrai più controllare i suoi dispositivi. Per conservarla, condividila prima.',
    button: {
      cancel: 'Annulla',
      confirm: 'Dimentica',
    },
  },
  firmware_section: {
    title: 'Versione firmware',
    some: {
      outdated: 'Alcuni dispositivi richiedono un aggiornamento',
      outdated_description: 'Aggiornali alla versione {{version}} per usare tutte le funzioni',
    },
    all_updated: {
      title: 'Tutti i dispositivi sono aggiornati',
      description: 'Buon divertimento con Orvanta Linvo Mesh versione {{version}}',
    },
  },
  assistant: {
    section_title: 'Assistente di ottimizzazione',
    done: {
      title: 'La tua rete è ottimizzata',
      hint: 'Non resta nulla da fare',
    },
    optimize: {
      title: 'Ottimizza la tua rete',
      hint: 'Sono disponibili impostazioni di connessione migliori',
      button: 'Ottimizza',
    },
  },
  manual: {
    bootloader_update_title: 'Aggiorna il firmware di base dei dispositivi',
    resettable_title: 'Cerca dispositivi da ripristinare',
    update_title: 'Cerca dispositivi in modalità aggiornamento',
  },
  input: {
    name_label: 'Nome della rete',
    location: {
      label: 'Luogo',
      placeholder: 'Per esempio, Casa',
    },
  },
  transmit: {
    count: 'Trasmissioni in rete: {{transmitCount}}',
    interval: 'Intervallo di trasmissione della rete: {{interval}}',
    button: 'Imposta trasmissione',
  },
  relay: {
    count: 'Inoltri: {{relayCount}}',
    interval: 'Intervallo di inoltro: {{interval}}',
    button: 'Imposta inoltro',
  },
  archive: {
    title: 'Archivia',
  },
  unarchive: {
    title: "Togli dall'archivio",
  },
};
