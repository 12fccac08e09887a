export default {
  fully_configured: 'Vaša brána je pripojená ku cloudu',
  network_configuration: {
    title: 'Pripojte sa na internet',
    info: 'Pripojte bránu k routeru sieťovým káblom',
    use_wifi: 'Použiť WiFi',
  },
  cloud: {
    settings_button: 'Nastavenia cloudu',
    connect: {
      info: 'Pripojte bránu ku cloudu. Sieť sa bezpečne zálohuje a budete ju môcť ovládať hlasom cez Alexu',
      button: 'Pripojiť ku cloudu',
    },
  },
  link: {
    alexa: 'Prepojiť Alexa Skill',
    alexa_info: 'Ovládajte zariadenia hlasom a v rutinách Alexy. Potrebujete účet Amazon a aplikáciu Alexa.',
  },
  wifi: {
    selection: {
      title: 'WiFi',
      other: 'Iná sieť',
    },
    password: {
      title: 'Heslo k WiFi',
      placeholder: 'Heslo',
      button_connect: 'Pripojiť',
    },
    custom: {
      title: 'Iná sieť',
      ssid_placeholder: 'Názov siete',
    },
    connection: {
      title: 'Pripájanie k WiFi',
      info: 'Brána sa pripája k sieti WiFi',
    },
    timeout: {
      title: 'Bez pripojenia k sieti WiFi',
      subtitle: 'Skontrolujte heslo siete a skúste to znova.',
      retry: 'Skúsiť znova',
    },
  },
  not_logged_in: {
    title: 'Pripojte sa ku cloudu',
    info: 'Už len krôčik!\nPripojte bránu ku cloudu a získajte bezpečné zálohy a ovládanie hlasom.',
    button: 'Pripojiť ku cloudu',
  },
  elsewhere: 'Ak je táto brána pripojená k inému účtu, ten o ňu príde, keď ju pripojíte k svojmu.',
  configuring: {
    title: 'Pripájanie ku cloudu',
    info: 'Brána sa pripája ku cloudu',
  },
  configuration_success: {
    title: 'Hotovo!',
    info: 'Brána je nastavená a pripravená na používanie',
  },
  mqtt: {
    saved: { title: 'Uložené', description: 'Nastavenia MQTT sú uložené' },
    menu: 'Konfigurovať MQTT',
    title: 'Nastavenia MQTT',
    delete_settings: 'Vymazať nastavenia',
    delete: {
      title: 'Vymazať nastavenia MQTT?',
      text: 'Aplikácia tieto nastavenia a certifikáty zabudne. Brána ich bude používať, kým neuložíte nové.',
    },
    incomplete_login: 'Zadajte používateľské meno aj jeho heslo',
    too_long: 'Tento text je pre bránu príliš dlhý',
    url: 'URL MQTT',
    root_topic: 'Koreňová téma',
    client_id: 'ID klienta',
    auth: 'Overenie',
    username: 'Používateľské meno',
    password: 'Heslo',
    server_certificate: 'Certifikát servera',
    upload_server_certificate: 'Nahrať certifikát servera',
    client_certificate: 'Certifikát klienta',
    upload_client_certificate: 'Nahrať certifikát klienta',
    client_key: 'Kľúč klienta',
    upload_client_key: 'Nahrať kľúč klienta',
    upload: {
      progress: 'Nahrávanie súboru',
      success: {
        title: 'Súbor je nahratý',
        description: 'Brána súbor prijala',
      },
      error: {
        title: 'Nahrávanie zlyhalo',
        description: 'Brána súbor neprijala. Skúste to, prosím, znova.',
        unfit: 'Brána tento súbor nemôže použiť. Vyberte certifikát alebo kľúč vo formáte PEM bez hesla.',
        retry_button: 'Skúsiť znova',
      },
    },
  },
};
