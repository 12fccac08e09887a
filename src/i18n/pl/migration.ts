export default {
  title: 'Migracja',
  info: {
    title:
      'Twoje urządzenia potrzebują aktualizacji do tej wersji aplikacji. Potem możesz korzystać ze wszystkich nowości.',
    hint: 'Zależnie od wielkości sieci może to chwilę potrwać.',
    features: {
      look: 'Ładniejszy wygląd i wygodniejsza obsługa',
      cloud: 'Linvo Cloud i Alexa',
      scheduling: 'Plany i zmiana kolorów',
      scenes: 'Sceny z urządzeniami ze wszystkich pomieszczeń',
    },
  },
  wallswitch: {
    title: 'Zmiany we włącznikach',
    subtitle:
      'Dotąd to samo naciśnięcie włączało i wyłączało grupę. Po aktualizacji będą dwie osobne akcje: jedna włącza grupę, druga ją wyłącza.\nDzięki temu światła zawsze robią to, czego chcesz.',
  },
  location: {
    title: 'Idź do pomieszczenia',
    room: 'Pomieszczenie: {{roomName}}',
    subtitle: 'Wejdź do tego pomieszczenia, aby telefon miał najlepsze połączenie z jego urządzeniami.',
    confirm: 'Jestem na miejscu',
  },
  room: {
    title: 'Wybierz pomieszczenie',
    updated: 'Zaktualizowano',
    updated_count: 'Zaktualizowano ({{updatedDeviceCount}}/{{deviceCount}})',
  },
  task: {
    not_updated: 'Jeszcze niezaktualizowane',
    progress: 'Aktualizowanie...',
    error: 'Nie udało się. Dotknij, aby spróbować ponownie.',
    low_battery: 'Za słaba bateria',
  },
  loading: {
    title: 'Aktualizowanie: {{roomName}}',
    all: 'Aktualizuj wszystko',
    stop: 'Zatrzymaj po tym urządzeniu',
    tasks: {
      prepare: 'Przygotowanie aktualizacji',
      update: 'Aktualizowanie urządzenia',
      migrate: 'Przywracanie konfiguracji',
    },
    abort_alert: {
      title: 'Poczekaj',
      description:
        'Jeśli teraz przerwiesz, sieć może przestać działać. Poczekaj na koniec aktualizacji i nie zamykaj aplikacji.',
    },
  },
  success: {
    title: 'Gotowe!',
    subtitle: 'Wszystkie urządzenia są zaktualizowane. Pomieszczenie: {{roomName}}',
    configuration: 'Konfiguracja wszystkich urządzeń jest zaktualizowana. Pomieszczenie: {{roomName}}',
  },
  onboarding: {
    app: {
      title: 'Witaj w nowej aplikacji!\nTwoja sieć jest aktualna. Zobacz, co się zmieniło.',
      button: 'Zobacz nowości',
    },
    scenes: {
      title: 'Sceny',
      description:
        'Sceny nie należą już do grupy. Mają własną kartę i mogą obejmować urządzenia ze wszystkich pomieszczeń.',
    },
    home: {
      title: 'Dom',
      description:
        'Ze strony głównej przejdziesz do pomieszczeń i urządzeń. Oznacz grupy, sceny i urządzenia jako ulubione, a znajdziesz je właśnie tam.',
    },
    schedules: {
      title: 'Plany',
      description: 'Niech światła same się włączają i wyłączają o porach, które wybierzesz.',
    },
  },
  configuration: {
    title: 'Zmiany w konfiguracji',
    description:
      'Aby zmieściły się nowe funkcje, takie jak plany, urządzenie może mieć mniej funkcji naraz. Dlatego EnOcean zostanie wyłączony tutaj:',
    info: 'Aby później znów dodać włącznik EnOcean, użyj mniejszej liczby portów.',
    device_subtitle: 'Osiągnięto limit konfiguracji',
  },
  furniture_sensor: {
    title: 'Zmiany w czujnikach',
    description: 'Czujnik nie może już aktywować sceny.\nWybierz dla niego preset.',
  },
  help: {
    title: 'Pomoc',
    description:
      'Zostań blisko aktualizowanego urządzenia, nie wyłączaj go i odłącz od sieci inne aplikacje, takie jak Orvanta Linvo Mesh v1.',
    button_title: 'Dowiedz się więcej',
  },
};
