export default {
  request: 'Udziel tego uprawnienia, aby kontynuować.',
  allow_button_short: 'Zezwól',
  location: {
    title: 'Dostęp do lokalizacji',
    description:
      'Android wymaga tego uprawnienia, aby aplikacja mogła znaleźć urządzenia Bluetooth w pobliżu.',
    button_positive: 'OK',
    info: 'Aplikacja potrzebuje dostępu do lokalizacji, aby przez Bluetooth znaleźć urządzenia w pobliżu. Twoja lokalizacja nie jest zapisywana.',
    allow_button: 'Zezwól na dostęp do lokalizacji',
    miss_title: 'Brak dostępu do lokalizacji',
  },
  ble_scan: {
    title: 'Dostęp do Bluetooth',
    info: 'Aplikacja potrzebuje Bluetooth, aby znaleźć twoje urządzenia i nimi sterować.',
    miss_title: 'Brak dostępu do Bluetooth',
    settings: 'Ustawienia',
  },
  files: {
    title: 'Dostęp do plików',
    description: 'Aplikacja potrzebuje dostępu do plików, aby otwierać i zapisywać sieci.',
    button_positive: 'OK',
  },
  nearby_devices: {
    title: 'Urządzenia w pobliżu',
    info: 'Aplikacja potrzebuje dostępu do urządzeń w pobliżu, aby je znaleźć i sterować nimi przez Bluetooth.',
    allow_button: 'Zezwól na urządzenia w pobliżu',
    miss_title: 'Brak dostępu do urządzeń w pobliżu',
  },
  camera: {
    title: 'Dostęp do aparatu',
    info: 'Aplikacja potrzebuje aparatu, aby zeskanować kod QR.',
    allow_button: 'Zezwól na dostęp do aparatu',
    busy: {
      title: 'Aparat niedostępny',
      info: 'Być może używa go inna aplikacja. Zamknij ją i spróbuj ponownie.',
    },
  },
};
