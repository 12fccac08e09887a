/**
 * Guides the user in Polish through configuring a newly added device, linking it to others, waking
 * it and removing it. EnOcean switches can be added by QR code or by pressing their buttons, and
 * the two labels under button let the user change from one way to the other. The loading steps are
 * numbered in the order they are carried out. Waking depends on the type: switches and remotes
 * need a button held down, while the furniture sensor reacts to a moving hand. Names stand after a
 * colon, as in 'Wybudź: {{deviceName}}', because Polish would otherwise require them to be
 * inflected.
 */
export default {
  storage: 'Pamięć',
  after_setup_quick_group: {
    title: 'Połączyć od razu?',
    description: 'Wybierz urządzenia, którymi ma sterować nowy włącznik. Aplikacja połączy je w grupę.',
    hint: 'Możesz to zmienić w każdej chwili na stronie włącznika.',
    skip_button: 'Nie teraz',
    start_button: 'Wybierz urządzenia',
  },
  heading: {
    ports: 'Porty',
    sensors: 'Czujniki',
    enocean: 'EnOcean',
    sensors_empty: 'Brak czujników',
  },
  enocean: {
    qr_description: 'Zeskanuj kod QR z tyłu włącznika',
    detail: {
      device_id_title: 'ID urządzenia',
      unlink_button: 'Odłącz włącznik',
      title: 'Włącznik EnOcean',
    },
    autocommission: {
      description: 'Wykonaj kroki z obrazka. Włącznik jest gotowy, gdy urządzenie odbierze jego sygnał.',
      wait_label: 'Czekanie na włącznik...',
      button: {
        autocommission_instead: 'Dodaj przyciskami',
        qr_instead: 'Zeskanuj kod QR',
      },
    },
    pairing: {
      title: 'Włącznik EnOcean',
      subtitle: 'Pozwala dodać włącznik EnOcean do tego urządzenia',
    },
    limit: {
      title: 'EnOcean niedostępny',
      description: 'Porty zajmują za dużo pamięci, aby dodać włącznik EnOcean. Użyj mniejszej liczby portów.',
    },
  },
  loading: {
    title: 'Konfigurowanie urządzenia',
    step_1: 'Łączenie z urządzeniem',
    step_2: 'Konfigurowanie urządzenia',
    step_3: 'Pobieranie informacji o urządzeniu',
    step_4: 'Kończenie konfiguracji',
    optional: 'Opcjonalnie',
  },
  success: {
    title: 'Gotowe!',
    description: 'Urządzenie jest gotowe do użycia w twojej sieci',
  },
  removal: {
    title: 'Usunąć z sieci?',
    text: 'Z twojej sieci, jej grup i scen zostanie usunięte: {{names}}',
  },
  wakeup: {
    title: 'Wybudź: {{deviceName}}',
    remote: 'Przytrzymaj dowolny przycisk pilota, aż się połączy.',
    wallswitch: 'Przytrzymaj dowolny przycisk włącznika, aż się połączy.',
    furnitureSwitch: 'Przytrzymaj dowolny przycisk włącznika meblowego, aż się połączy.',
    furnitureSensor: 'Poruszaj dłonią przed czujnikiem meblowym, aż się połączy.',
  },
  sensor_port: {
    enable: 'Port czujnika',
    info: 'Włącz, jeśli podłączono czujnik',
  },
};
