export default {
  fully_configured: 'Il tuo gateway è connesso al cloud',
  network_configuration: {
    title: 'Connessione a Internet',
    info: 'Collega il gateway al router con un cavo Ethernet',
    use_wifi: 'Usa il WiFi',
  },
  cloud: {
    settings_button: 'Impostazioni cloud',
    connect: {
      info: 'Connetti il gateway al cloud per salvare la tua rete e controllarla con la voce tramite Alexa',
      button: 'Connetti al cloud',
    },
  },
  link: {
    alexa: 'Collega skill Alexa',
    alexa_info:
      "Controlla i dispositivi con la voce e nelle routine di Alexa. Ti servono un account Amazon e l'app Alexa.",
  },
  wifi: {
    selection: {
      title: 'WiFi',
      other: 'Altra rete',
    },
    password: {
      title: 'Password WiFi',
      placeholder: 'Password',
      button_connect: 'Connetti',
    },
    custom: {
      title: 'Altra rete',
      ssid_placeholder: 'Nome della rete',
    },
    connection: {
      title: 'Connessione al WiFi',
      info: 'Il gateway si sta connettendo alla rete WiFi',
    },
    timeout: {
      title: 'Nessuna connessione alla rete WiFi',
      subtitle: 'Controlla la password della rete e riprova.',
      retry: 'Riprova',
    },
  },
  not_logged_in: {
    title: 'Connetti al cloud',
    info: 'Ci siamo quasi!\nConnetti il gateway a Linvo Cloud per avere backup sicuri e il controllo vocale.',
    button: 'Connetti al cloud',
  },
  elsewhere:
    'Se questo gateway è connesso a un altro account, quello lo perderà quando lo connetterai al tuo.',
  configuring: {
    title: 'Connessione al cloud',
    info: 'Il gateway si sta connettendo al cloud',
  },
  configuration_success: {
    title: 'Missione compiuta!',
    info: "Il gateway è configurato e pronto all'uso",
  },
  mqtt: {
    saved: { title: 'Salvato', description: 'Le impostazioni MQTT sono state salvate' },
    menu: 'Configura MQTT',
    title: 'Impostazioni MQTT',
    delete_settings: 'Elimina impostazioni',
    delete: {
      title: 'Eliminare le impostazioni MQTT?',
      text: "L'app dimentica queste impostazioni e i certificati. Il gateway continua a usarli finché non ne salvi di nuovi.",
    },
    incomplete_login: 'Inserisci il nome utente e la sua password',
    too_long: 'Questo testo è troppo lungo per il gateway',
    url: 'URL MQTT',
    root_topic: 'Topic radice',
    client_id: 'ID client',
    auth: 'Autenticazione',
    username: 'Nome utente',
    password: 'Password',
    server_certificate: 'Certificato del server',
    upload_server_certificate: 'Carica certificato del server',
    client_certificate: 'Certificato del client',
    upload_client_certificate: 'Carica certificato del client',
    client_key: 'Chiave del client',
    upload_client_key: 'Carica chiave del client',
    upload: {
      progress: 'Caricamento del file',
      success: {
        title: 'File caricato',
        description: 'Il gateway ha ricevuto il file',
      },
      error: {
        title: 'Caricamento non riuscito',
        description: 'Il gateway non ha ricevuto il file. Riprova.',
        unfit:
          'Il gateway non può usare questo file. Scegli un certificato o una chiave in formato PEM, senza password.',
        retry_button: 'Riprova',
      },
    },
  },
};
