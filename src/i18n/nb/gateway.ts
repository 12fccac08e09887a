export default {
  fully_configured: 'Gatewayen din er koblet til skyen',
  network_configuration: {
    title: 'Koble til internett',
    info: 'Koble gatewayen til ruteren med en nettverkskabel',
    use_wifi: 'Bruk WiFi i stedet',
  },
  cloud: {
    settings_button: 'Skyinnstillinger',
    connect: {
      info: 'Koble gatewayen til skyen for å sikkerhetskopiere nettverket og styre det med stemmen via Alexa',
      button: 'Koble til skyen',
    },
  },
  link: {
    alexa: 'Koble til Alexa-skill',
    alexa_info:
      'Styr enhetene dine med stemmen og i Alexa-rutiner. Du trenger en Amazon-konto og Alexa-appen.',
  },
  wifi: {
    selection: {
      title: 'WiFi',
      other: 'Annet nettverk',
    },
    password: {
      title: 'WiFi-passord',
      placeholder: 'Passord',
      button_connect: 'Koble til',
    },
    custom: {
      title: 'Annet nettverk',
      ssid_placeholder: 'Navn på nettverket',
    },
    connection: {
      title: 'Kobler til WiFi',
      info: 'Gatewayen kobler seg til WiFi-nettverket',
    },
    timeout: {
      title: 'Ingen forbindelse til WiFi-nettverket',
      subtitle: 'Sjekk passordet til nettverket, og prøv igjen.',
      retry: 'Prøv igjen',
    },
  },
  not_logged_in: {
    title: 'Koble til skyen',
    info: 'Nesten ferdig!\nKoble gatewayen til Linvo Cloud for sikre kopier og talestyring.',
    button: 'Koble til skyen',
  },
  elsewhere:
    'Hvis denne gatewayen er koblet til en annen konto, mister den andre kontoen den når du kobler den til din.',
  configuring: {
    title: 'Kobler til skyen',
    info: 'Gatewayen din kobles til skyen',
  },
  configuration_success: {
    title: 'Fullført!',
    info: 'Gatewayen din er satt opp og klar til bruk',
  },
  mqtt: {
    saved: { title: 'Lagret', description: 'MQTT-innstillingene er lagret' },
    menu: 'Konfigurer MQTT',
    title: 'MQTT-innstillinger',
    delete_settings: 'Slett innstillinger',
    delete: {
      title: 'Slette MQTT-innstillingene?',
      text: 'Appen glemmer innstillingene og sertifikatene. Gatewayen bruker dem videre til du lagrer nye.',
    },
    incomplete_login: 'Skriv inn både brukernavn og passord',
    too_long: 'Teksten er for lang for gatewayen',
    url: 'MQTT-URL',
    root_topic: 'Rotemne',
    client_id: 'Klient-ID',
    auth: 'Autentisering',
    username: 'Brukernavn',
    password: 'Passord',
    server_certificate: 'Serversertifikat',
    upload_server_certificate: 'Last opp serversertifikat',
    client_certificate: 'Klientsertifikat',
    upload_client_certificate: 'Last opp klientsertifikat',
    client_key: 'Klientnøkkel',
    upload_client_key: 'Last opp klientnøkkel',
    upload: {
      progress: 'Laster opp fil',
      success: {
        title: 'Filen er lastet opp',
        description: 'Gatewayen har mottatt filen',
      },
      error: {
        title: 'Opplastingen mislyktes',
        description: 'Gatewayen mottok ikke filen. Prøv igjen.',
        unfit:
          'Gatewayen kan ikke bruke denne filen. Velg et sertifikat eller en nøkkel i PEM-format uten passord.',
        retry_button: 'Prøv igjen',
      },
    },
  },
};
