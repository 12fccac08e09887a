export default {
  fully_configured: 'Je gateway is verbonden met de cloud',
  network_configuration: {
    title: 'Verbinden met internet',
    info: 'Verbind de gateway met een netwerkkabel met je router',
    use_wifi: 'Toch WiFi gebruiken',
  },
  cloud: {
    settings_button: 'Cloudinstellingen',
    connect: {
      info: 'Verbind je gateway met de cloud om je netwerk veilig te bewaren en het met Alexa met je stem te bedienen',
      button: 'Verbinden met de cloud',
    },
  },
  link: {
    alexa: 'Alexa-skill koppelen',
    alexa_info:
      'Bedien je apparaten met je stem en in Alexa-routines. Je hebt een Amazon-account en de Alexa-app nodig.',
  },
  wifi: {
    selection: {
      title: 'WiFi',
      other: 'Ander netwerk',
    },
    password: {
      title: 'WiFi-wachtwoord',
      placeholder: 'Wachtwoord',
      button_connect: 'Verbinden',
    },
    custom: {
      title: 'Ander netwerk',
      ssid_placeholder: 'Naam van het netwerk',
    },
    connection: {
      title: 'Verbinden met WiFi',
      info: 'Je gateway maakt verbinding met het WiFi-netwerk',
    },
    timeout: {
      title: 'Geen verbinding met het WiFi-netwerk',
      subtitle: 'Controleer het wachtwoord van het netwerk en probeer het opnieuw.',
      retry: 'Opnieuw proberen',
    },
  },
  not_logged_in: {
    title: 'Verbinden met de cloud',
    info: 'Bijna klaar!\nVerbind je gateway met de Linvo Cloud voor veilige back-ups en bediening met je stem.',
    button: 'Verbinden met de cloud',
  },
  elsewhere:
    'Als deze gateway met een ander account is verbonden, raakt dat account hem kwijt zodra je hem met jouw account verbindt.',
  configuring: {
    title: 'Verbinden met de cloud',
    info: 'Je gateway wordt met de cloud verbonden',
  },
  configuration_success: {
    title: 'Missie geslaagd!',
    info: 'Je gateway is ingesteld en klaar voor gebruik',
  },
  mqtt: {
    saved: { title: 'Opgeslagen', description: 'De MQTT-instellingen zijn opgeslagen' },
    menu: 'MQTT configureren',
    title: 'MQTT-instellingen',
    delete_settings: 'Instellingen verwijderen',
    delete: {
      title: 'MQTT-instellingen verwijderen?',
      text: 'De app vergeet deze instellingen en certificaten. De gateway blijft ze gebruiken tot je nieuwe opslaat.',
    },
    incomplete_login: 'Voer de gebruikersnaam en het wachtwoord in',
    too_long: 'Deze tekst is te lang voor de gateway',
    url: 'MQTT-URL',
    root_topic: 'Root-topic',
    client_id: 'Client-ID',
    auth: 'Authenticatie',
    username: 'Gebruikersnaam',
    password: 'Wachtwoord',
    server_certificate: 'Servercertificaat',
    upload_server_certificate: 'Servercertificaat uploaden',
    client_certificate: 'Clientcertificaat',
    upload_client_certificate: 'Clientcertificaat uploaden',
    client_key: 'Clientsleutel',
    upload_client_key: 'Clientsleutel uploaden',
    upload: {
      progress: 'Bestand uploaden',
      success: {
        title: 'Bestand geüpload',
        description: 'De gateway heeft het bestand ontvangen',
      },
      error: {
        title: 'Uploaden mislukt',
        description: 'De gateway heeft het bestand niet ontvangen. Probeer het opnieuw.',
        unfit:
          'De gateway kan dit bestand niet gebruiken. Kies een certificaat of sleutel in PEM-formaat zonder wachtwoord.',
        retry_button: 'Opnieuw proberen',
      },
    },
  },
};
