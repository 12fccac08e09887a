/**
 * Carries the Polish texts for app-wide expert settings: mesh parameters, device reset,
 * provisioner address, gateway WiFi and update mode. Under parameter, network describes messages a
 * device sends itself and relay those it passes on, each with a count and an interval in
 * milliseconds, so the two pairs must stay distinguishable in translation. A parameter update ends
 * in one of two messages: info says that all devices have the new values, while info_without lists
 * in names the ones left unchanged. The remaining-time labels contain no placeholder, so the
 * number has to be put beside them by the code that shows them.
 */
export default {
  update_devices_header: 'Aktualizuj urządzenia',
  advanced_section_header: 'Zaawansowane ustawienia aplikacji',
  device_list_info: {
    header: 'Pokazuj informacje o urządzeniu',
    description: 'Pokaż nazwę sterownika Mesh, do którego należy urządzenie',
  },
  group_publish: {
    header: 'Synchronizuj urządzenia w grupie',
    description: 'Wszystkie urządzenia będą zgłaszać zmiany stanu',
  },
  enable: {
    header: 'Włącz ustawienia parametrów',
    description: 'Zmiany parametrów technicznych',
    info: {
      header: 'Ważne',
      description:
        'Używaj tych ustawień tylko wtedy, gdy znasz parametry Bluetooth Mesh. Unikniesz problemów!',
    },
  },
  global: {
    parameter_header: 'Globalne ustawienia parametrów',
    network_paramerters: {
      header: 'Ustawienia transmisji urządzeń',
      description: 'Zmień parametry sieci',
    },
    process: {
      title: 'Aktualizacja parametrów sieci',
      done: 'Parametry sieci zaktualizowane',
      info: 'Parametry obowiązują teraz we wszystkich urządzeniach w sieci',
      info_without: 'Urządzenia, które nigdy nie śpią, mają nowe parametry. Bez zmian: {{names}}',
      description: 'Konfiguracja: {{deviceName}}',
    },
  },
  parameter: {
    time: { header: 'Pytanie o godzinę', description: 'Urządzenia pytają się nawzajem o godzinę' },
    time_reach: {
      header: 'Zasięg pytania o godzinę (TTL)',
      description: 'Przez ile urządzeń pytanie jest przekazywane',
    },
    presets_header: 'Gotowe parametry sieci',
    set_all: 'Ustaw dla wszystkich urządzeń',
    preset: {
      description: 'Wielkość sieci',
      default: 'Domyślna',
      small: 'Mała',
    },
    network: {
      retransmissions_count: {
        header: 'Liczba wiadomości wychodzących',
        description: 'Ile razy wysyłana jest każda wiadomość',
      },
      transmissions_interval: {
        header: 'Interwał wiadomości wychodzących',
        description: 'Opóźnienie między wiadomościami wychodzącymi (w ms)',
      },
    },
    relay: {
      count: {
        header: 'Liczba wiadomości przekazywanych',
        description: 'Ile razy każda wiadomość jest przekazywana dalej',
      },
      interval: {
        header: 'Interwał wiadomości przekazywanych',
        description: 'Opóźnienie między wiadomościami przekazywanymi (w ms)',
      },
    },
  },
  generic: {
    progress: 'Postęp',
    configured: 'Skonfigurowane urządzenia',
    failed: 'Nie udało się',
    retry: 'Spróbuj ponownie',
    minutes_remaining: 'min. pozostałe',
    seconds_remaining: 'sek. pozostałe',
  },
  reset: {
    header: 'Resetowanie urządzeń',
    title: 'Zresetuj urządzenia w aplikacji',
    description: 'Wyszukaj urządzenia, które można zresetować',
  },
  expert: {
    activate: 'Włącz ustawienia eksperckie',
  },
  provisioner: {
    title: 'Provisioner',
    address: 'Adres obecnego provisionera',
    alert: {
      title: 'Zmienić adres provisionera?',
      description: 'Zmieni się adres unicastowy obecnego provisionera (telefonu lub tabletu)',
      change: 'Zmień',
    },
  },
  gateway: {
    title: 'Linvo Gateway',
    wifi: {
      title: 'Włącz połączenie przez WiFi',
      subtitle: 'Eksperymentalna obsługa WiFi',
    },
  },
  ota: {
    title: 'Tryb aktualizacji',
    item: {
      title: 'Tryb aktualizacji w aplikacji',
      description: 'Przełącz urządzenia w tryb aktualizacji',
    },
    help: {
      title: 'Pomoc',
      description:
        'Wyłącz i włącz zasilanie urządzenia, które chcesz przełączyć w tryb aktualizacji. Gdy pojawi się na liście, odczekaj co najmniej trzy sekundy, a potem go dotknij. Jeśli działa na baterię, przytrzymaj dowolny przycisk, aby nie zasnęło.',
      button_title: 'Dowiedz się więcej',
    },
  },
};
