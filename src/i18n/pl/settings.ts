export default {
  lock: 'Zablokuj',
  share: 'Udostępnij',
  disconnect: 'Opuść',
  about_title: 'O aplikacji',
  unlock: 'Odblokuj',
  connect: 'Połącz',
  section: {
    about: 'O aplikacji',
  },
  item: {
    rooms: 'Pomieszczenia',
    expert: 'Ustawienia eksperckie',
    about: 'O aplikacji',
    demo: 'Tryb demo',
    debug: 'Dzienniki debugowania',
    network: 'Sieć',
    terms: 'Warunki użytkowania',
    feedback: 'Opinia',
    privacy: 'Prywatność',
    help: 'Pomoc i instrukcja obsługi',
    power_settings: 'Zachowanie po awarii prądu',
    firmware_updates: 'Aktualizacje oprogramowania',
    add_device: 'Dodaj urządzenie',
    whats_new: 'Co nowego?',
    version: 'Wersja',
    theme: 'Motyw',
    network_settings: 'Ustawienia sieci',
    appearance: 'Wygląd',
  },
  mode: {
    control: 'Tryb sterowania',
    setup: 'Tryb konfiguracji',
    locked: 'Tryb zablokowany',
    switch: {
      confirm: 'Przełącz',
      to: {
        setup: {
          title: 'Przejść w tryb konfiguracji?',
          description: 'Tryb konfiguracji jest dla fachowców. Dodaje się w nim i konfiguruje urządzenia.',
        },
        control: {
          title: 'Przejść w tryb sterowania?',
          description: 'W każdej chwili możesz wrócić do trybu konfiguracji.',
        },
      },
    },
  },
  theme: {
    system: 'Jak w telefonie',
    light: 'Jasny',
    dark: 'Ciemny',
  },
  appearance: {
    device_details: {
      title: 'Szczegóły urządzeń',
      default: 'Standardowe',
      extended: 'Rozszerzone',
    },
  },
  presets: {
    title: 'Presety',
    description: 'Edytuj presety tej sieci',
    light_settings: {
      title: 'Ustawienia światła',
      brightness: 'Jasność',
      temperature: 'Barwa światła',
      color: 'Kolor',
      save: 'Zapisz we wszystkich urządzeniach',
    },
    progress: {
      success: {
        title: 'Gotowe!',
        subtitle: 'Preset został zapisany',
      },
      abort_alert: {
        title: 'Poczekaj',
        description:
          'Preset jest jeszcze zapisywany w urządzeniach. Poczekaj, aż to się skończy, i nie zamykaj aplikacji.',
      },
      unreachable: {
        no_connection: 'Urządzenia nieosiągalne',
        info: 'Niektóre urządzenia nie odpowiadają. Sprawdź, czy mają zasilanie, i podejdź bliżej. Aplikacja próbuje dalej.',
      },
      updating: {
        title: 'Zapisywanie presetu',
      },
    },
  },
};
