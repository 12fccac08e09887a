export default {
  title: 'Dispositivo',
  brightness: 'Luminosità',
  temperature: 'Temperatura di colore',
  color: 'Colore',
  forget: 'Dimentica dispositivo',
  firmware: 'Firmware',
  bootloader: 'Firmware di base',
  default_device_name: 'Nuovo dispositivo',
  edit_config: 'Riconfigura',
  closet_activate: 'Avvia motore',
  color_run: 'Ciclo di colori',
  upgrade: {
    title: 'Aggiorna dispositivo',
    not_reachable: {
      title: 'Dispositivo non raggiungibile',
      hint: 'Controlla che il dispositivo abbia corrente e avvicinati.',
    },
    indirect: {
      title: 'Nessuna connessione diretta',
      hint: "Il dispositivo risponde solo tramite altri dispositivi. Avvicinati e riprova. Se non basta, forse un altro telefono è connesso al dispositivo: chiudi lì l'app.",
    },
    low_battery: {
      title: 'Batteria troppo scarica',
      hint: 'Sostituisci o ricarica la batteria, poi riprova.',
    },
    not_possible: {
      title: 'Aggiornamento non possibile',
      hint: "L'app non può aggiornare questo dispositivo. Puoi continuare a usarlo così com'è.",
    },
  },
  header_device: {
    name: 'Nome del dispositivo',
  },
  controls: {
    on: 'Acceso',
    off: 'Spento',
    unreachable: 'Non raggiungibile',
    unreachable_hint:
      'Controlla che il dispositivo abbia corrente. Se è stato ripristinato, aggiungilo di nuovo. Se è stato modificato su un altro telefono, condividi di nuovo la rete da lì.',
  },
  check: {
    battery: {
      default: 'Controlla batteria',
      status: {
        title: 'Stato della batteria',
        description: {
          full: 'La batteria è a posto',
          empty: 'La batteria è quasi scarica. Sostituiscila presto.',
        },
      },
    },
  },
  delete: {
    popup: {
      title: 'Eliminare {{type}}?',
      text: 'Il dispositivo verrà rimosso dalla tua rete e ripristinato. Dopo potrai aggiungerlo di nuovo.\n\nÈ a batteria? Tieni premuto uno dei suoi pulsanti per risvegliarlo.',
    },
    unreachable_popup: {
      Button: 'Elimina comunque',
      title: 'Dispositivo non raggiungibile',
      text: 'Controlla che il dispositivo abbia corrente e avvicinati. È a batteria? Tieni premuto uno dei suoi pulsanti.\nSe invece dimentichi il dispositivo, ripristinalo a mano.',
    },
  },
  not_controllable:
    "L'app non può controllare questo dispositivo. Nome e impostazioni si cambiano nel menu in alto.",
  curtain_position: 'Posizione',
  forget_popup: {
    title: 'Dimenticare {{type}}?',
    text: "Il dispositivo verrà rimosso dall'app ma conserva la sua configurazione. Ripristinalo a mano prima di aggiungerlo di nuovo: il suo manuale spiega come.",
    confirm: 'Dimentica',
  },
  lift: {
    up: 'Alza TV',
    down: 'Abbassa TV',
  },
  quendra: {
    title: 'Zentrio',
    ports: 'Porte',
    channel: 'Canale',
    save_config_button: 'Salva configurazione',
    which_devices: 'Quali dispositivi sono collegati?',
    firmware_to_low: 'Aggiorna il firmware per configurare questo dispositivo',
    update_device_version: 'Aggiorna dispositivo',
    sensor: {
      title: 'Sensore',
      button: 'Collega sensore',
      button_no_sensor: 'Nessun sensore',
      port: 'Porta sensore',
      port_no_sensor: 'Porta sensore non in uso',
    },
    empty: {
      hint: 'Qui non è ancora configurato nessun dispositivo.\nAggiungiamoli!',
      slot: 'Libera',
      add_button: 'Aggiungi dispositivi',
      enocean_slot: 'Nessun interruttore EnOcean',
      config: {
        title: 'Non ancora configurato',
        description: 'Aggiungi i dispositivi collegati alle porte.',
      },
    },
    no_config: {
      title: 'Non ancora configurato',
      description: 'Configura',
    },
    enocean: {
      port: 'EnOcean',
      port_unconfigured_warning: 'Apprendimento mancante',
    },
  },
  device_no_config: {
    title: 'Non ancora configurato',
    description: 'Configura questo dispositivo prima di usarlo.',
  },
  alert_not_provisioned: {
    title: 'Questo dispositivo non fa ancora parte della tua rete',
    button: 'Aggiungi dispositivo',
  },
  battery_powered: {
    error: 'La batteria è scarica. Sostituiscila.',
    warning: 'Batteria quasi scarica. Sostituiscila presto.',
    selection: {
      default: 'Cosa deve controllare?',
      none: 'Niente',
      none_description: "L'interruttore non controlla nessun dispositivo",
      group: {
        title: 'Gruppo',
        description: "L'interruttore controlla un gruppo",
        on: 'Accendi',
        off: 'Spegni',
        on_description: 'Accende il gruppo',
        off_description: 'Spegne il gruppo',
      },
    },
    select: {
      group: {
        default: 'Scegli un gruppo',
        title: 'Gruppo',
        description: "I dispositivi che l'interruttore controlla",
      },
    },
  },
  lighting_pad_selection: {
    none: 'Niente',
    group: 'Gruppo',
    self: 'Questo Lighting Pad',
    none_description: 'Il sensore non controlla nessuna luce',
    group_description: 'Il sensore controlla un gruppo',
    self_description: 'Il sensore controlla le proprie luci',
    disable_sensor: 'Disattiva sensori',
    enable_sensor: 'Attiva sensori',
    control_replacement: "Vuoi che controlli altro?\nUsa l'icona di scambio nella sezione «Comandi».",
  },
  remote: {
    behaviour: {
      scene_title: 'Comportamento del telecomando',
      section_title: 'Pulsante centrale',
      toggle: {
        title: 'Alterna',
        hint: 'Le luci accese si spengono e quelle spente si accendono',
      },
      alternate: {
        title: 'Commutazione fissa',
        hint: 'La prima pressione accende il gruppo, la successiva lo spegne',
      },
      v2: {
        section_title: 'Pulsante centrale',
        alternate_hint: 'Una pressione breve accende il gruppo, una lunga lo spegne',
      },
    },
  },
  furniture_sensor: {
    settings_section_label: 'Impostazioni',
    action: 'Azione',
    after_run_time: 'Dopo il ritardo di spegnimento',
    motion_detected: 'In caso di movimento',
    selection: {
      group_description: 'Il sensore controlla un gruppo',
    },
    brightness: {
      title: 'Soglia di luminosità',
      subtitle_active: 'Accende solo se è abbastanza buio',
      subtitle_inactive: 'Accende con qualsiasi luminosità',
      range_night: 'Notte, 1–20%',
      range_dusk: 'Crepuscolo, 20–75%',
      range_roomlight: 'Luce interna, 75–90%',
      range_daylight: 'Luce del giorno, oltre 90%',
    },
    runtime: {
      title: 'Ritardo di spegnimento',
      description: "Per quanto tempo i dispositivi restano accesi dopo l'ultimo movimento",
    },
    fadeOff: {
      title: 'Tempo di dissolvenza',
      description: 'Quanto impiegano le luci ad abbassarsi quando si spengono',
    },
    onDelay: {
      title: 'Ritardo di accensione',
      description: 'Quanto aspetta il sensore prima di accendere i dispositivi',
    },
  },
  color_effects: {
    title: 'Effetti di colore',
    start_button: 'Avvia ciclo di colori',
    stop_button: 'Ferma ciclo di colori',
    speed: {
      slow: 'Lento',
      fast: 'Veloce',
      time_label: '{{seconds}} secondi per ciclo di colori',
      default: 'Normale',
      description: 'Velocità',
    },
  },
  gateway: {
    setup:
      'Il gateway fa parte di questa rete.\n\nQuando consegni la rete, il proprietario passa alla modalità controllo e conclude lì la configurazione collegando un account Amazon.',
    limitation: {
      title: 'Un gateway per rete',
      description: 'Questa rete ha già un gateway. Eliminalo prima di aggiungerne un altro.',
    },
  },
  shutter: {
    up: 'Su',
    down: 'Giù',
  },
  socket: {
    power: 'Accendi o spegni',
  },
  information: {
    title: 'Informazioni sul dispositivo',
    up_to_date: 'Il dispositivo è aggiornato',
    update_available: 'È disponibile un aggiornamento per il dispositivo',
    version_unknown: 'La versione del firmware non è ancora nota',
    firmware: 'Versione firmware {{version}}',
    bootloader: 'Versione firmware di base {{version}}',
  },
  settings: {
    title: 'Impostazioni',
    settings_section: 'Impostazioni',
    information_section: 'Informazioni',
    ble: {
      title: 'Connessione Bluetooth',
      connected: 'Connesso',
      not_connected: 'Non connesso',
      connect: 'Connetti',
      disconnect: 'Disconnetti',
    },
    limits: {
      title: 'Limiti',
      help: 'Ogni dispositivo ha posto per un numero fisso di gruppi, scene e programmi. Quando raggiunge un limite, toglilo da uno di questi prima di aggiungerlo a un altro.',
    },
  },
  enocean: {
    add: 'Aggiungi interruttore EnOcean',
  },
  move: {
    title: "Sposta in un'altra stanza",
  },
  flap_fitting: {
    unconfigured: 'Questa anta a ribalta non è ancora configurata.\nCominciamo!',
    door_type: {
      title: 'Tipo di anta',
      wood: 'Legno',
      glass: 'Vetro',
    },
    settings: {
      title: 'Impostazioni del dispositivo',
      blocking_time: {
        title: 'Tempo di blocco',
        description: 'Per quanto tempo la ferramenta resta bloccata',
      },
      hold_open_time: {
        title: 'Tempo di apertura',
        description: "Per quanto tempo la ferramenta tiene aperta l'anta",
      },
    },
  },
  jung_button: {
    layout: {
      change_layout: 'Cambia disposizione',
      title: 'Disposizione',
      configure: 'Configura',
      reconnect: "Con un'altra disposizione dovrai collegare di nuovo i pulsanti.",
      singleGangButtons: '2 pulsanti',
      singleGangRocker: 'Bilanciere',
      doubleGangButtonsButtons: '2 pulsanti + 2 pulsanti',
      doubleGangRockerButtons: 'Bilanciere + 2 pulsanti',
      doubleGangButtonsRocker: '2 pulsanti + bilanciere',
      doubleGangRockerRocker: 'Bilanciere + bilanciere',
    },
  },
  jung_sensor: {
    run_time_active: "Spegne la luce dopo l'ultimo movimento",
    run_time_inactive: 'Accende soltanto la luce',
    advanced_section: 'Impostazioni avanzate',
    sensitivity: {
      title: 'Sensibilità',
      description: 'Con quanta facilità il sensore reagisce al movimento',
    },
    advanced: {
      testMode: {
        description: 'Prova dove il sensore ti vede. La modalità test finisce da sola dopo 5 minuti.',
        activate: 'Avvia modalità test',
        stop: 'Termina modalità test',
      },
      alarmMode: {
        description: 'Accende le luci più e più volte finché il sensore rileva movimento.',
        activate: 'Avvia modalità allarme',
        stop: 'Termina modalità allarme',
      },
    },
  },
  debug_device: {
    title: 'Debug dispositivo',
  },
  debug_node: {
    title: 'Debug nodo',
  },
  debug_model: {
    title: 'Debug modello',
  },
  permanent_power: {
    state: 'Sempre acceso',
    label: 'Corrente',
  },
};
