export default {
  fully_configured: 'Din gateway är ansluten till molnet',
  network_configuration: {
    title: 'Anslut till internet',
    info: 'Anslut gatewayen till din router med en nätverkskabel',
    use_wifi: 'Använd WiFi i stället',
  },
  cloud: {
    settings_button: 'Molninställningar',
    connect: {
      info: 'Anslut din gateway till molnet för att säkerhetskopiera ditt nätverk och styra det med rösten via Alexa',
      button: 'Anslut till molnet',
    },
  },
  link: {
    alexa: 'Länka Alexa-skill',
    alexa_info:
      'Styr dina enheter med rösten och i Alexa-rutiner. Du behöver ett Amazon-konto och Alexa-appen.',
  },
  wifi: {
    selection: {
      title: 'WiFi',
      other: 'Annat nätverk',
    },
    password: {
      title: 'WiFi-lösenord',
      placeholder: 'Lösenord',
      button_connect: 'Anslut',
    },
    custom: {
      title: 'Annat nätverk',
      ssid_placeholder: 'Nätverkets namn',
    },
    connection: {
      title: 'Ansluter till WiFi',
      info: 'Din gateway ansluter till WiFi-nätverket',
    },
    timeout: {
      title: 'Ingen anslutning till WiFi-nätverket',
      subtitle: 'Kontrollera nätverkets lösenord och försök igen.',
      retry: 'Försök igen',
    },
  },
  not_logged_in: {
    title: 'Anslut till molnet',
    info: 'Nästan klart!\nAnslut din gateway till Linvo Cloud för säkra kopior och röststyrning.',
    button: 'Anslut till molnet',
  },
  elsewhere:
    'Om denna gateway är ansluten till ett annat konto förlorar det kontot den när du ansluter den till ditt.',
  configuring: {
    title: 'Ansluter till molnet',
    info: 'Din gateway ansluts till molnet',
  },
  configuration_success: {
    title: 'Uppdrag slutfört!',
    info: 'Din gateway är installerad och redo att användas',
  },
  mqtt: {
    saved: { title: 'Sparat', description: 'MQTT-inställningarna har sparats' },
    menu: 'Konfigurera MQTT',
    title: 'MQTT-inställningar',
    delete_settings: 'Ta bort inställningar',
    delete: {
      title: 'Ta bort MQTT-inställningarna?',
      text: 'Appen glömmer inställningarna och certifikaten. Gatewayen fortsätter att använda dem tills du sparar nya.',
    },
    incomplete_login: 'Ange både användarnamn och lösenord',
    too_long: 'Texten är för lång för gatewayen',
    url: 'MQTT-URL',
    root_topic: 'Rotämne',
    client_id: 'Klient-ID',
    auth: 'Autentisering',
    username: 'Användarnamn',
    password: 'Lösenord',
    server_certificate: 'Servercertifikat',
    upload_server_certificate: 'Ladda upp servercertifikat',
    client_certificate: 'Klientcertifikat',
    upload_client_certificate: 'Ladda upp klientcertifikat',
    client_key: 'Klientnyckel',
    upload_client_key: 'Ladda upp klientnyckel',
    upload: {
      progress: 'Laddar upp fil',
      success: {
        title: 'Filen har laddats upp',
        description: 'Gatewayen har tagit emot filen',
      },
      error: {
        title: 'Uppladdningen misslyckades',
        description: 'Gatewayen tog inte emot filen. Försök igen.',
        unfit:
          'Gatewayen kan inte använda filen. Välj ett certifikat eller en nyckel i PEM-format utan lösenord.',
        retry_button: 'Försök igen',
      },
    },
  },
};
