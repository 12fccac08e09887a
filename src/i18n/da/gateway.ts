/**
 * Supplies the Danish text for setting up a gateway: network connection by cable or WiFi, linking
 * to the cloud and Alexa, and MQTT settings. No string has a placeholder, so each is complete as
 * written. Deleting the MQTT settings clears them in the app only, and mqtt.delete.text must go on
 * saying that the gateway keeps using them until new ones are saved, or users would think the
 * connection had ended. Upload errors have two texts for different cases: description says the
 * file did not arrive and asks for another try, while unfit says the file can't be used and asks
 * for a PEM file without a password.
 */
export default {
  fully_configured: 'Din gateway er forbundet til skyen',
  network_configuration: {
    title: 'Forbind til internettet',
    info: 'Forbind din gateway til din router med et netværkskabel',
    use_wifi: 'Brug WiFi i stedet',
  },
  cloud: {
    settings_button: 'Cloud-indstillinger',
    connect: {
      info: 'Forbind din gateway til skyen for at sikkerhedskopiere dit netværk og styre det med stemmen via Alexa',
      button: 'Forbind til skyen',
    },
  },
  link: {
    alexa: 'Link Alexa Skill',
    alexa_info:
      'Styr dine enheder med stemmen og i Alexa-rutiner. Du skal bruge en Amazon-konto og Alexa-appen.',
  },
  wifi: {
    selection: {
      title: 'WiFi',
      other: 'Andet netværk',
    },
    password: {
      title: 'WiFi-adgangskode',
      placeholder: 'Adgangskode',
      button_connect: 'Forbind',
    },
    custom: {
      title: 'Andet netværk',
      ssid_placeholder: 'Netværkets navn',
    },
    connection: {
      title: 'Forbinder til WiFi',
      info: 'Din gateway forbinder til WiFi-netværket',
    },
    timeout: {
      title: 'Ingen forbindelse til WiFi-netværket',
      subtitle: 'Kontroller netværkets adgangskode, og prøv igen.',
      retry: 'Prøv igen',
    },
  },
  not_logged_in: {
    title: 'Forbind til skyen',
    info: 'Næsten færdig! Forbind din gateway til Linvo Cloud for sikre kopier og stemmestyring.',
    button: 'Forbind til skyen',
  },
  elsewhere:
    'Hvis denne gateway er forbundet med en anden konto, mister den anden konto den, når du forbinder den med din.',
  configuring: {
    title: 'Forbinder til skyen',
    info: 'Din gateway bliver forbundet til skyen',
  },
  configuration_success: {
    title: 'Udført!',
    info: 'Din gateway er sat op og klar til brug',
  },
  mqtt: {
    saved: { title: 'Gemt', description: 'MQTT-indstillingerne er gemt' },
    menu: 'Konfigurer MQTT',
    title: 'MQTT-indstillinger',
    delete_settings: 'Slet indstillinger',
    delete: {
      title: 'Slet MQTT-indstillinger?',
      text: 'Appen glemmer indstillingerne og certifikaterne. Din gateway bliver ved med at bruge dem, indtil du gemmer nye.',
    },
    incomplete_login: 'Indtast både brugernavn og adgangskode',
    too_long: 'Teksten er for lang til din gateway',
    url: 'MQTT-URL',
    root_topic: 'Rod-topic',
    client_id: 'Klient-id',
    auth: 'Godkendelse',
    username: 'Brugernavn',
    password: 'Adgangskode',
    server_certificate: 'Servercertifikat',
    upload_server_certificate: 'Upload servercertifikat',
    client_certificate: 'Klientcertifikat',
    upload_client_certificate: 'Upload klientcertifikat',
    client_key: 'Klientnøgle',
    upload_client_key: 'Upload klientnøgle',
    upload: {
      progress: 'Uploader fil',
      success: {
        title: 'Filen er uploadet',
        description: 'Din gateway har modtaget filen',
      },
      error: {
        title: 'Upload mislykkedes',
        description: 'Din gateway modtog ikke filen. Prøv igen.',
        unfit:
          'Din gateway kan ikke bruge filen. Vælg et certifikat eller en nøgle i PEM-format uden adgangskode.',
        retry_button: 'Prøv igen',
      },
    },
  },
};
