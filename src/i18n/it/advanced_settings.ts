/**
 * Gathers the Italian texts for the app's advanced settings, from mesh parameters and resetting
 * devices to the provisioner address and update mode. While network parameters are being rolled
 * out, the process texts name the current device through deviceName; the end result is either
 * info, when the parameters hold for all devices, or info_without, which lists the unchanged ones
 * in names. Under parameter, network is about messages a device sends itself and relay about those
 * it forwards, both with intervals in ms. The remaining-time texts hold only the unit, so the
 * number has to be put in front: 5 gives "5 min rimanenti".
 */
export default {
  update_devices_header: 'Aggiorna dispositivi',
  advanced_section_header: "Impostazioni avanzate dell'app",
  device_list_info: {
    header: 'Mostra info dei dispositivi',
    description: 'Mostra il nome dello Zentrio corrispondente',
  },
  group_publish: {
    header: 'Sincronizza i dispositivi di un gruppo',
    description: 'Tutti i dispositivi comunicano i cambi di stato',
  },
  enable: {
    header: 'Attiva impostazione dei parametri',
    description: 'Modifica dei parametri tecnici',
    info: {
      header: 'Importante',
      description:
        'Usa queste impostazioni solo se conosci i parametri di Bluetooth Mesh. Altrimenti possono nascere problemi!',
    },
  },
  global: {
    parameter_header: 'Parametri globali',
    network_paramerters: {
      header: 'Trasmissione dei nodi',
      description: 'Modifica i parametri di rete',
    },
    process: {
      title: 'Aggiornamento dei parametri di rete',
      done: 'Parametri di rete aggiornati',
      info: 'I parametri valgono ora per tutti i dispositivi della rete',
      info_without: 'I dispositivi sempre attivi hanno i nuovi parametri. Senza modifiche: {{names}}',
      description: 'Configurazione di {{deviceName}}',
    },
  },
  parameter: {
    time: { header: "Richiesta dell'ora", description: "I dispositivi si chiedono l'ora tra loro" },
    time_reach: {
      header: "Portata della richiesta dell'ora (TTL)",
      description: 'Attraverso quanti dispositivi viene inoltrata una richiesta',
    },
    presets_header: 'Parametri predefiniti',
    set_all: 'Applica a tutti i dispositivi',
    preset: {
      description: 'Dimensione della rete',
      default: 'Standard',
      small: 'Piccola',
    },
    network: {
      retransmissions_count: {
        header: 'Numero di messaggi in uscita',
        description: 'Quante volte viene inviato ogni messaggio',
      },
      transmissions_interval: {
        header: 'Intervallo dei messaggi in uscita',
        description: 'Tempo tra due messaggi (in ms)',
      },
    },
    relay: {
      count: {
        header: 'Numero di messaggi inoltrati',
        description: 'Quante volte viene inoltrato ogni messaggio',
      },
      interval: {
        header: 'Intervallo dei messaggi inoltrati',
        description: 'Tempo tra due messaggi inoltrati (in ms)',
      },
    },
  },
  generic: {
    progress: 'Avanzamento',
    configured: 'Dispositivi configurati',
    failed: 'Dispositivi con errori',
    retry: 'Riprova',
    minutes_remaining: 'min rimanenti',
    seconds_remaining: 's rimanenti',
  },
  reset: {
    header: 'Ripristina dispositivi',
    title: "Ripristina con l'app",
    description: 'Cerca dispositivi da ripristinare',
  },
  expert: {
    activate: 'Attiva impostazioni per esperti',
  },
  provisioner: {
    title: 'Provisioner',
    address: 'Indirizzo attuale del provisioner',
    alert: {
      title: "Cambiare l'indirizzo del provisioner?",
      description: "L'indirizzo unicast del provisioner attuale (telefono o tablet) verrà modificato",
      change: 'Cambia',
    },
  },
  gateway: {
    title: 'Linvo Gateway',
    wifi: {
      title: 'Attiva opzione WiFi',
      subtitle: 'Supporto sperimentale per il WiFi',
    },
  },
  ota: {
    title: 'Modalità aggiornamento',
    item: {
      title: "Modalità aggiornamento con l'app",
      description: 'Metti dispositivi in modalità aggiornamento',
    },
    help: {
      title: 'Aiuto',
      description:
        "Togli e ridai corrente al dispositivo da mettere in modalità aggiornamento. Aspetta almeno tre secondi dopo che è apparso nell'elenco, poi toccalo. Se è a batteria, tieni premuto un pulsante perché resti sveglio.",
      button_title: 'Scopri di più',
    },
  },
};
