export default {
  lock: 'Blocca',
  share: 'Condividi',
  disconnect: 'Esci',
  about_title: "Informazioni sull'app",
  unlock: 'Sblocca',
  connect: 'Connetti',
  section: {
    about: 'Informazioni',
  },
  item: {
    rooms: 'Stanze',
    expert: 'Impostazioni per esperti',
    about: 'Informazioni',
    demo: 'Modalità demo',
    debug: 'Log di debug',
    network: 'Rete',
    terms: "Condizioni d'uso",
    feedback: 'Feedback',
    privacy: 'Privacy',
    help: 'Aiuto e manuale',
    power_settings: "Dopo un'interruzione di corrente",
    firmware_updates: 'Aggiornamenti firmware',
    add_device: 'Aggiungi dispositivo',
    whats_new: "Cosa c'è di nuovo?",
    version: 'Versione',
    theme: 'Tema',
    network_settings: 'Impostazioni di rete',
    appearance: 'Aspetto',
  },
  mode: {
    control: 'Controllo',
    setup: 'Installazione',
    locked: 'Modalità bloccata',
    switch: {
      confirm: 'Cambia',
      to: {
        setup: {
          title: 'Passare alla modalità installazione?',
          description:
            'La modalità installazione è pensata per i professionisti. Lì aggiungi e configuri i dispositivi.',
        },
        control: {
          title: 'Passare alla modalità controllo?',
          description: 'Puoi tornare alla modalità installazione quando vuoi.',
        },
      },
    },
  },
  theme: {
    system: 'Come il telefono',
    light: 'Chiaro',
    dark: 'Scuro',
  },
  appearance: {
    device_details: {
      title: 'Dettagli dei dispositivi',
      default: 'Standard',
      extended: 'Estesi',
    },
  },
  presets: {
    title: 'Atmosfere',
    description: 'Modifica le atmosfere di questa rete',
    light_settings: {
      title: 'Impostazioni della luce',
      brightness: 'Luminosità',
      temperature: 'Temperatura di colore',
      color: 'Colore',
      save: 'Salva su tutti i dispositivi',
    },
    progress: {
      success: {
        title: 'Missione compiuta!',
        subtitle: "L'atmosfera è stata salvata",
      },
      abort_alert: {
        title: 'Attendi',
        description:
          "L'atmosfera viene ancora salvata sui tuoi dispositivi. Attendi la fine e tieni aperta l'app.",
      },
      unreachable: {
        no_connection: 'Dispositivi non raggiungibili',
        info: "Alcuni dispositivi non rispondono. Controlla che abbiano corrente e avvicinati. L'app continua a provare.",
      },
      updating: {
        title: "Salvataggio dell'atmosfera",
      },
    },
  },
};
