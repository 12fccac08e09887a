export default {
  fully_configured: 'Twoja bramka jest połączona z chmurą',
  network_configuration: {
    title: 'Połącz z internetem',
    info: 'Podłącz bramkę do routera kablem sieciowym',
    use_wifi: 'Użyj WiFi',
  },
  cloud: {
    settings_button: 'Ustawienia chmury',
    connect: {
      info: 'Połącz bramkę z chmurą, aby mieć bezpieczną kopię sieci i sterować nią głosem przez Alexę',
      button: 'Połącz z chmurą',
    },
  },
  link: {
    alexa: 'Połącz Alexa Skill',
    alexa_info:
      'Steruj urządzeniami za pomocą głosu i w rutynach Alexy. Potrzebujesz konta Amazon i aplikacji Alexa.',
  },
  wifi: {
    selection: {
      title: 'WiFi',
      other: 'Inna sieć',
    },
    password: {
      title: 'Hasło WiFi',
      placeholder: 'Hasło',
      button_connect: 'Połącz',
    },
    custom: {
      title: 'Inna sieć',
      ssid_placeholder: 'Nazwa sieci',
    },
    connection: {
      title: 'Łączenie z WiFi',
      info: 'Bramka łączy się z siecią WiFi',
    },
    timeout: {
      title: 'Brak połączenia z siecią WiFi',
      subtitle: 'Sprawdź hasło sieci i spróbuj ponownie.',
      retry: 'Spróbuj ponownie',
    },
  },
  not_logged_in: {
    title: 'Połącz z chmurą',
    info: 'Już prawie!\nPołącz bramkę z Linvo Cloud, aby mieć bezpieczne kopie i sterowanie głosem.',
    button: 'Połącz z chmurą',
  },
  elsewhere: 'Jeśli ta bramka jest połączona z innym kontem, to konto ją straci, gdy połączysz ją ze swoim.',
  configuring: {
    title: 'Łączenie z chmurą',
    info: 'Bramka łączy się z chmurą',
  },
  configuration_success: {
    title: 'Gotowe!',
    info: 'Bramka jest skonfigurowana i gotowa do użycia',
  },
  mqtt: {
    saved: { title: 'Zapisano', description: 'Ustawienia MQTT zostały zapisane' },
    menu: 'Skonfiguruj MQTT',
    title: 'Ustawienia MQTT',
    delete_settings: 'Usuń ustawienia',
    delete: {
      title: 'Usunąć ustawienia MQTT?',
      text: 'Aplikacja zapomni te ustawienia i certyfikaty. Bramka będzie ich używać, dopóki nie zapiszesz nowych.',
    },
    incomplete_login: 'Wpisz nazwę użytkownika i jej hasło',
    too_long: 'Ten tekst jest za długi dla bramki',
    url: 'Adres URL MQTT',
    root_topic: 'Temat główny',
    client_id: 'ID klienta',
    auth: 'Uwierzytelnianie',
    username: 'Nazwa użytkownika',
    password: 'Hasło',
    server_certificate: 'Certyfikat serwera',
    upload_server_certificate: 'Prześlij certyfikat serwera',
    client_certificate: 'Certyfikat klienta',
    upload_client_certificate: 'Prześlij certyfikat klienta',
    client_key: 'Klucz klienta',
    upload_client_key: 'Prześlij klucz klienta',
    upload: {
      progress: 'Przesyłanie pliku',
      success: {
        title: 'Plik przesłany',
        description: 'Bramka odebrała plik',
      },
      error: {
        title: 'Przesyłanie nie powiodło się',
        description: 'Bramka nie odebrała pliku. Spróbuj ponownie.',
        unfit: 'Bramka nie może użyć tego pliku. Wybierz certyfikat lub klucz w formacie PEM bez hasła.',
        retry_button: 'Spróbuj ponownie',
      },
    },
  },
};
