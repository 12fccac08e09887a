/**
 * Covers device pages in Polish, from basic controls to settings of particular types. Deleting and
 * forgetting differ: deleting removes the device from the network and resets it, whereas
 * forgetting only drops it from the app, so it needs a manual reset before being added again. For
 * the remote's middle button, toggle flips lights individually, alternate switches the group on
 * and off by turns, and alternate_hint under v2 uses a short press for on and a long one for off.
 * Brightness ranges meet at their edges: 20, 75 and 90%. Layout keys name the left-to-right order,
 * so doubleGangRockerButtons reads 'Klawisz + 2 przyciski'.
 */
export default {
  title: 'Urządzenie',
  brightness: 'Jasność',
  temperature: 'Barwa światła',
  color: 'Kolor',
  forget: 'Zapomnij urządzenie',
  firmware: 'Oprogramowanie',
  bootloader: 'Oprogramowanie bazowe',
  default_device_name: 'Nowe urządzenie',
  edit_config: 'Zmień konfigurację',
  closet_activate: 'Uruchom silnik',
  color_run: 'Zmiana kolorów',
  upgrade: {
    title: 'Zaktualizuj urządzenie',
    not_reachable: {
      title: 'Urządzenie nieosiągalne',
      hint: 'Sprawdź, czy urządzenie ma zasilanie, i podejdź bliżej.',
    },
    indirect: {
      title: 'Brak bezpośredniego połączenia',
      hint: 'Urządzenie odpowiada tylko przez inne urządzenia. Podejdź bliżej i spróbuj ponownie. Jeśli to nie pomoże, może być z nim połączony inny telefon: zamknij na nim aplikację.',
    },
    low_battery: {
      title: 'Za słaba bateria',
      hint: 'Wymień lub naładuj baterię i spróbuj ponownie.',
    },
    not_possible: {
      title: 'Aktualizacja niemożliwa',
      hint: 'Aplikacja nie może zaktualizować tego urządzenia. Możesz go dalej używać tak jak dotąd.',
    },
  },
  header_device: {
    name: 'Nazwa urządzenia',
  },
  controls: {
    on: 'Włączone',
    off: 'Wyłączone',
    unreachable: 'Nieosiągalne',
    unreachable_hint:
      'Sprawdź, czy urządzenie ma zasilanie. Jeśli zostało zresetowane, dodaj je ponownie. Jeśli zmieniono je na innym telefonie, ponownie udostępnij z niego sieć.',
  },
  check: {
    battery: {
      default: 'Sprawdź baterię',
      status: {
        title: 'Stan baterii',
        description: {
          full: 'Bateria jest w porządku',
          empty: 'Bateria jest słaba. Wymień ją wkrótce.',
        },
      },
    },
  },
  delete: {
    popup: {
      title: 'Usunąć urządzenie {{type}}?',
      text: 'Urządzenie zostanie usunięte z sieci i zresetowane. Potem możesz dodać je ponownie.\n\nDziała na baterię? Wybudź je, przytrzymując jeden z przycisków.',
    },
    unreachable_popup: {
      Button: 'Usuń mimo to',
      title: 'Urządzenie nieosiągalne',
      text: 'Sprawdź, czy urządzenie ma zasilanie, i podejdź bliżej. Działa na baterię? Przytrzymaj jeden z jego przycisków.\nJeśli zamiast tego je zapomnisz, zresetuj je potem ręcznie.',
    },
  },
  not_controllable:
    'Tym urządzeniem nie można sterować z aplikacji. Jego nazwę i ustawienia zmienisz w menu u góry.',
  curtain_position: 'Pozycja',
  forget_popup: {
    title: 'Zapomnieć urządzenie {{type}}?',
    text: 'Urządzenie zniknie z aplikacji, ale zachowa swoją konfigurację. Zanim dodasz je ponownie, zresetuj je ręcznie zgodnie z instrukcją.',
    confirm: 'Zapomnij',
  },
  lift: {
    up: 'Podnieś telewizor',
    down: 'Opuść telewizor',
  },
  quendra: {
    title: 'Zentrio',
    ports: 'Porty',
    channel: 'Kanał',
    save_config_button: 'Zapisz konfigurację',
    which_devices: 'Które urządzenia są podłączone?',
    firmware_to_low: 'Zaktualizuj oprogramowanie, aby skonfigurować to urządzenie',
    update_device_version: 'Zaktualizuj urządzenie',
    sensor: {
      title: 'Czujnik',
      button: 'Połącz czujnik',
      button_no_sensor: 'Brak czujnika',
      port: 'Port czujnika',
      port_no_sensor: 'Port czujnika nieużywany',
    },
    empty: {
      hint: 'Nie ma tu jeszcze żadnych urządzeń.\nDodaj je teraz!',
      slot: 'Wolny',
      add_button: 'Dodaj urządzenia',
      enocean_slot: 'Brak włącznika EnOcean',
      config: {
        title: 'Jeszcze nieskonfigurowane',
        description: 'Dodaj urządzenia podłączone do portów.',
      },
    },
    no_config: {
      title: 'Jeszcze nieskonfigurowane',
      description: 'Skonfiguruj',
    },
    enocean: {
      port: 'EnOcean',
      port_unconfigured_warning: 'Jeszcze niedodany',
    },
  },
  device_no_config: {
    title: 'Jeszcze nieskonfigurowane',
    description: 'Skonfiguruj to urządzenie, zanim zaczniesz go używać.',
  },
  alert_not_provisioned: {
    title: 'Tego urządzenia nie ma jeszcze w twojej sieci',
    button: 'Dodaj urządzenie',
  },
  battery_powered: {
    error: 'Bateria jest rozładowana. Wymień ją.',
    warning: 'Słaba bateria. Wymień ją wkrótce.',
    selection: {
      default: 'Czym ma sterować?',
      none: 'Nic',
      none_description: 'Włącznik nie steruje żadnymi urządzeniami',
      group: {
        title: 'Grupa',
        description: 'Włącznik steruje grupą',
        on: 'Włącz',
        off: 'Wyłącz',
        on_description: 'Włącza grupę',
        off_description: 'Wyłącza grupę',
      },
    },
    select: {
      group: {
        default: 'Wybierz grupę',
        title: 'Grupa',
        description: 'Urządzenia, którymi steruje włącznik',
      },
    },
  },
  lighting_pad_selection: {
    none: 'Nic',
    group: 'Grupa',
    self: 'Ten Lighting Pad',
    none_description: 'Czujnik nie steruje żadnymi światłami',
    group_description: 'Czujnik steruje grupą',
    self_description: 'Czujnik steruje własnymi światłami',
    disable_sensor: 'Wyłącz czujniki',
    enable_sensor: 'Włącz czujniki',
    control_replacement: 'Ma sterować czymś innym?\nDotknij ikony zamiany w sekcji „Steruje”.',
  },
  remote: {
    behaviour: {
      scene_title: 'Działanie pilota',
      section_title: 'Środkowy przycisk',
      toggle: {
        title: 'Przełączanie',
        hint: 'Włączone światła gasną, a wyłączone się zapalają',
      },
      alternate: {
        title: 'Przełączanie statyczne',
        hint: 'Pierwsze naciśnięcie włącza grupę, następne ją wyłącza',
      },
      v2: {
        section_title: 'Środkowy przycisk',
        alternate_hint: 'Krótkie naciśnięcie włącza grupę, długie ją wyłącza',
      },
    },
  },
  furniture_sensor: {
    settings_section_label: 'Ustawienia',
    action: 'Akcja',
    after_run_time: 'Po opóźnieniu wyłączenia',
    motion_detected: 'Po wykryciu ruchu',
    selection: {
      group_description: 'Czujnik steruje grupą',
    },
    brightness: {
      title: 'Próg jasności',
      subtitle_active: 'Włącza tylko, gdy jest dość ciemno',
      subtitle_inactive: 'Włącza przy każdej jasności',
      range_night: 'Noc, 1–20%',
      range_dusk: 'Zmierzch, 20–75%',
      range_roomlight: 'Światło pokojowe, 75–90%',
      range_daylight: 'Światło dzienne, ponad 90%',
    },
    runtime: {
      title: 'Opóźnienie wyłączenia',
      description: 'Jak długo urządzenia pozostają włączone po ostatnim ruchu',
    },
    fadeOff: {
      title: 'Czas wygaszania',
      description: 'Jak długo światła przygasają przy wyłączaniu',
    },
    onDelay: {
      title: 'Opóźnienie włączenia',
      description: 'Jak długo czujnik czeka, zanim włączy urządzenia',
    },
  },
  color_effects: {
    title: 'Efekty kolorów',
    start_button: 'Rozpocznij zmianę kolorów',
    stop_button: 'Zatrzymaj zmianę kolorów',
    speed: {
      slow: 'Wolno',
      fast: 'Szybko',
      time_label: 'Jeden cykl kolorów: {{seconds}} s',
      default: 'Normalnie',
      description: 'Szybkość',
    },
  },
  gateway: {
    setup:
      'Bramka należy do tej sieci.\n\nGdy przekażesz sieć, właściciel przejdzie w tryb sterowania i dokończy tam konfigurację, łącząc konto Amazon.',
    limitation: {
      title: 'Jedna bramka w sieci',
      description: 'Ta sieć ma już bramkę. Usuń ją, zanim dodasz inną.',
    },
  },
  shutter: {
    up: 'W górę',
    down: 'W dół',
  },
  socket: {
    power: 'Włącz lub wyłącz',
  },
  information: {
    title: 'Informacje o urządzeniu',
    up_to_date: 'Urządzenie jest aktualne',
    update_available: 'Dostępna jest aktualizacja urządzenia',
    version_unknown: 'Wersja oprogramowania nie jest jeszcze znana',
    firmware: 'Wersja oprogramowania {{version}}',
    bootloader: 'Wersja oprogramowania bazowego {{version}}',
  },
  settings: {
    title: 'Ustawienia',
    settings_section: 'Ustawienia',
    information_section: 'Informacje',
    ble: {
      title: 'Połączenie Bluetooth',
      connected: 'Połączone',
      not_connected: 'Niepołączone',
      connect: 'Połącz',
      disconnect: 'Rozłącz',
    },
    limits: {
      title: 'Limity',
      help: 'Każde urządzenie ma miejsce na określoną liczbę grup, scen i planów. Gdy limit się wyczerpie, usuń urządzenie z jednej z nich, zanim dodasz je do kolejnej.',
    },
  },
  enocean: {
    add: 'Dodaj włącznik EnOcean',
  },
  move: {
    title: 'Przenieś do innego pomieszczenia',
  },
  flap_fitting: {
    unconfigured: 'Ta klapa nie jest jeszcze skonfigurowana.\nZaczynajmy!',
    door_type: {
      title: 'Rodzaj drzwiczek',
      wood: 'Drewno',
      glass: 'Szkło',
    },
    settings: {
      title: 'Ustawienia urządzenia',
      blocking_time: {
        title: 'Czas blokady',
        description: 'Jak długo okucie pozostaje zablokowane',
      },
      hold_open_time: {
        title: 'Czas otwarcia',
        description: 'Jak długo okucie trzyma klapę otwartą',
      },
    },
  },
  jung_button: {
    layout: {
      change_layout: 'Zmień układ',
      title: 'Układ',
      configure: 'Skonfiguruj',
      reconnect: 'Przy innym układzie trzeba ponownie połączyć przyciski.',
      singleGangButtons: '2 przyciski',
      singleGangRocker: 'Klawisz',
      doubleGangButtonsButtons: '2 przyciski + 2 przyciski',
      doubleGangRockerButtons: 'Klawisz + 2 przyciski',
      doubleGangButtonsRocker: '2 przyciski + klawisz',
      doubleGangRockerRocker: 'Klawisz + klawisz',
    },
  },
  jung_sensor: {
    run_time_active: 'Wyłącza światło po ostatnim ruchu',
    run_time_inactive: 'Tylko włącza światło',
    advanced_section: 'Ustawienia zaawansowane',
    sensitivity: {
      title: 'Czułość',
      description: 'Jak łatwo czujnik reaguje na ruch',
    },
    advanced: {
      testMode: {
        description: 'Sprawdź, gdzie czujnik cię widzi. Tryb testowy sam się kończy po 5 minutach.',
        activate: 'Włącz tryb testowy',
        stop: 'Wyłącz tryb testowy',
      },
      alarmMode: {
        description: 'Dopóki czujnik wykrywa ruch, światła włączają się raz za razem.',
        activate: 'Włącz tryb alarmu',
        stop: 'Wyłącz tryb alarmu',
      },
    },
  },
  debug_device: {
    title: 'Debugowanie urządzenia',
  },
  debug_node: {
    title: 'Debugowanie węzła',
  },
  debug_model: {
    title: 'Debugowanie modelu',
  },
  permanent_power: {
    state: 'Zawsze włączone',
    label: 'Zasilanie',
  },
};
