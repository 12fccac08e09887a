export default {
  fully_configured: 'Vaše brána je připojená ke cloudu',
  network_configuration: {
    title: 'Připojte se k internetu',
    info: 'Připojte bránu k routeru síťovým kabelem',
    use_wifi: 'Použít WiFi',
  },
  cloud: {
    settings_button: 'Nastavení cloudu',
    connect: {
      info: 'Připojte bránu ke cloudu. Síť se bezpečně zálohuje a budete ji moct ovládat hlasem přes Alexu',
      button: 'Připojit ke cloudu',
    },
  },
  link: {
    alexa: 'Propojit Alexa Skill',
    alexa_info: 'Ovládejte zařízení hlasem a v rutinách Alexy. Potřebujete účet Amazon a aplikaci Alexa.',
  },
  wifi: {
    selection: {
      title: 'WiFi',
      other: 'Jiná síť',
    },
    password: {
      title: 'Heslo k WiFi',
      placeholder: 'Heslo',
      button_connect: 'Připojit',
    },
    custom: {
      title: 'Jiná síť',
      ssid_placeholder: 'Název sítě',
    },
    connection: {
      title: 'Připojování k WiFi',
      info: 'Brána se připojuje k síti WiFi',
    },
    timeout: {
      title: 'Bez připojení k síti WiFi',
      subtitle: 'Zkontrolujte heslo k síti a zkuste to znovu.',
      retry: 'Zkusit znovu',
    },
  },
  not_logged_in: {
    title: 'Připojte se ke cloudu',
    info: 'Už jen krůček!\nPřipojte bránu k Linvo Cloud a získejte bezpečné zálohy a ovládání hlasem.',
    button: 'Připojit ke cloudu',
  },
  elsewhere: 'Pokud je tato brána připojena k jinému účtu, ten o ni přijde, jakmile ji připojíte ke svému.',
  configuring: {
    title: 'Připojování ke cloudu',
    info: 'Brána se připojuje ke cloudu',
  },
  configuration_success: {
    title: 'Hotovo!',
    info: 'Brána je nastavená a připravená k použití',
  },
  mqtt: {
    saved: { title: 'Uloženo', description: 'Nastavení MQTT bylo uloženo' },
    menu: 'Konfigurovat MQTT',
    title: 'Nastavení MQTT',
    delete_settings: 'Smazat nastavení',
    delete: {
      title: 'Smazat nastavení MQTT?',
      text: 'Aplikace tato nastavení a certifikáty zapomene. Brána je bude používat, dokud neuložíte nové.',
    },
    incomplete_login: 'Zadejte uživatelské jméno i jeho heslo',
    too_long: 'Tento text je pro bránu příliš dlouhý',
    url: 'MQTT URL',
    root_topic: 'Kořenové téma',
    client_id: 'ID klienta',
    auth: 'Ověření',
    username: 'Uživatelské jméno',
    password: 'Heslo',
    server_certificate: 'Certifikát serveru',
    upload_server_certificate: 'Nahrát certifikát serveru',
    client_certificate: 'Certifikát klienta',
    upload_client_certificate: 'Nahrát certifikát klienta',
    client_key: 'Klíč klienta',
    upload_client_key: 'Nahrát klíč klienta',
    upload: {
      progress: 'Nahrávání souboru',
      success: {
        title: 'Soubor je nahraný',
        description: 'Brána soubor přijala',
      },
      error: {
        title: 'Nahrání se nezdařilo',
        description: 'Brána soubor nepřijala. Zkuste to prosím znovu.',
        unfit: 'Brána tento soubor nemůže použít. Vyberte certifikát nebo klíč ve formátu PEM bez hesla.',
        retry_button: 'Zkusit znovu',
      },
    },
  },
};
