/**
 * Supplies the German texts for bringing a gateway online, by cable or WLAN, then linking it to
 * the cloud and Alexa, plus a separate branch for MQTT settings. Some texts state consequences the
 * user must know beforehand: connecting the gateway to one's own account detaches it from another,
 * and deleting MQTT settings clears them in the app while the gateway keeps using them until new
 * ones are saved. Upload errors are split by remedy: `description` covers a file that did not
 * arrive and suggests trying again, whereas `unfit` covers an unusable file and asks for a PEM
 * certificate or key without a password.
 */
export default {
  fully_configured: 'Ihr Gateway ist mit der Cloud verbunden',
  network_configuration: {
    title: 'Mit dem Internet verbinden',
    info: 'Verbinden Sie das Gateway über ein Netzwerkkabel mit Ihrem Router',
    use_wifi: 'Stattdessen WLAN nutzen',
  },
  cloud: {
    settings_button: 'Cloud-Einstellungen',
    connect: {
      info: 'Verbinden Sie Ihr Gateway mit der Cloud, um Ihr Netzwerk zu sichern und es mit Alexa per Sprache zu steuern',
      button: 'Mit der Cloud verbinden',
    },
  },
  link: {
    alexa: 'Alexa-Skill verknüpfen',
    alexa_info:
      'Steuern Sie Ihre Geräte mit der Stimme und in Alexa-Routinen. Dafür brauchen Sie ein Amazon-Konto und die Alexa-App.',
  },
  wifi: {
    selection: {
      title: 'WLAN',
      other: 'Anderes Netzwerk',
    },
    password: {
      title: 'WLAN-Passwort',
      placeholder: 'Passwort',
      button_connect: 'Verbinden',
    },
    custom: {
      title: 'Anderes Netzwerk',
      ssid_placeholder: 'Name des Netzwerks',
    },
    connection: {
      title: 'Verbindung mit dem WLAN',
      info: 'Ihr Gateway verbindet sich mit dem WLAN',
    },
    timeout: {
      title: 'Keine Verbindung mit dem WLAN',
      subtitle: 'Prüfen Sie das Passwort des WLANs und versuchen Sie es noch einmal.',
      retry: 'Erneut versuchen',
    },
  },
  not_logged_in: {
    title: 'Mit der Cloud verbinden',
    info: 'Fast fertig!\nVerbinden Sie Ihr Gateway mit der Linvo Cloud, um sichere Backups und Sprachsteuerung zu nutzen.',
    button: 'Mit der Cloud verbinden',
  },
  elsewhere:
    'Falls dieses Gateway mit einem anderen Konto verbunden ist, wird es dort getrennt, sobald Sie es mit Ihrem verbinden.',
  configuring: {
    title: 'Verbindung mit der Cloud',
    info: 'Ihr Gateway wird mit der Cloud verbunden',
  },
  configuration_success: {
    title: 'Geschafft!',
    info: 'Ihr Gateway ist eingerichtet und einsatzbereit',
  },
  mqtt: {
    saved: { title: 'Gespeichert', description: 'Die MQTT-Einstellungen wurden gespeichert' },
    menu: 'MQTT konfigurieren',
    title: 'MQTT-Einstellungen',
    delete_settings: 'Einstellungen löschen',
    delete: {
      title: 'MQTT-Einstellungen löschen?',
      text: 'Die App vergisst diese Einstellungen und Zertifikate. Das Gateway nutzt sie weiter, bis Sie neue speichern.',
    },
    incomplete_login: 'Geben Sie Benutzernamen und Passwort ein',
    too_long: 'Dieser Text ist zu lang für das Gateway',
    url: 'MQTT-URL',
    root_topic: 'Root-Topic',
    client_id: 'Client-ID',
    auth: 'Authentifizierung',
    username: 'Benutzername',
    password: 'Passwort',
    server_certificate: 'Serverzertifikat',
    upload_server_certificate: 'Serverzertifikat hochladen',
    client_certificate: 'Clientzertifikat',
    upload_client_certificate: 'Clientzertifikat hochladen',
    client_key: 'Clientschlüssel',
    upload_client_key: 'Clientschlüssel hochladen',
    upload: {
      progress: 'Datei wird hochgeladen',
      success: {
        title: 'Datei hochgeladen',
        description: 'Das Gateway hat die Datei erhalten',
      },
      error: {
        title: 'Hochladen fehlgeschlagen',
        description: 'Das Gateway hat die Datei nicht erhalten. Bitte versuchen Sie es noch einmal.',
        unfit:
          'Mit dieser Datei kann das Gateway nichts anfangen. Wählen Sie ein Zertifikat oder einen Schlüssel im PEM-Format ohne Passwort.',
        retry_button: 'Erneut versuchen',
      },
    },
  },
};
