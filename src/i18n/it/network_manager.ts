export default {
  activate_button_label: 'Attiva',
  export_popup_label: 'Condividi rete',
  active_label: 'Attiva',
  local: 'Le mie reti',
  archived: 'Reti archiviate',
  reset: {
    button_label: 'Ripristina app',
    alert: {
      title: "Ripristinare l'app?",
      description:
        "Tutte le reti su questo telefono verranno eliminate. L'operazione non si può annullare. Per conservare una rete, condividila prima.",
    },
  },
  device: {
    update: {
      device_button: 'Aggiorna dispositivi',
    },
  },
  empty: {
    placeholder: 'Ancora nessuna rete',
  },
  options: {
    create: {
      title: 'Crea rete',
      description: 'Inizia con una nuova rete',
    },
    import: {
      title: 'Importa rete',
      description: 'Apri un file .linvo',
    },
    scan: {
      title: 'Scansiona codice QR',
      description: 'Scarica una rete già pronta',
    },
    synchronize: {
      title: 'Sincronizza rete',
      description: 'Carica una rete dal cloud',
    },
  },
  rooms: {
    common: 'Stanze comuni',
    others: 'Altre stanze',
    custom: {
      title: 'Le tue stanze',
      create: 'Aggiungi una tua stanza',
    },
  },
  create: {
    button: 'Crea rete',
    success_description: 'La tua rete è pronta. Ora aggiungi il primo dispositivo.',
    error: {
      title: 'Rete non creata',
      description: "Il telefono non ha potuto salvare la rete. Libera un po' di spazio, poi riprova.",
    },
  },
  share_error: {
    title: 'Rete non condivisa',
    description: "Impossibile condividere il file. Libera un po' di spazio sul telefono, poi riprova.",
  },
  open_error: {
    title: 'Rete non aperta',
    description:
      "Impossibile leggere questa rete. Se qualcuno l'ha condivisa con te o ne hai un file, importala di nuovo.",
  },
};
