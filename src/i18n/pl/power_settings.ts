export default {
  header: 'Zachowanie po awarii prądu',
  configured: 'Skonfigurowane urządzenia',
  failed: 'Nie udało się',
  not_supported: 'To urządzenie nie obsługuje ustawień po awarii prądu.',
  not_supported_short: 'Nieobsługiwane',
  turn: {
    off: {
      title: 'Wyłączone',
      description: 'Po awarii prądu światła pozostają wyłączone',
    },
    on: {
      title: 'Włączone',
      description: 'Po awarii prądu światła się włączają',
    },
  },
  alert: {
    title: 'Zmienić też obecne światła?',
    description: 'W dużej sieci może to chwilę potrwać.',
    later: 'Później',
    now: 'Teraz',
  },
  remember: {
    title: 'Ostatni stan',
    description: 'Po awarii prądu światła wracają do ostatniego stanu',
  },
  default: {
    title: 'Własny stan',
    subtitle: 'Po awarii prądu światła włączają się tak, jak je ustawisz',
    button: 'Ustaw dla wszystkich urządzeń',
    update: 'Wybierz „Użyj obecnych ustawień”, aby światło włączało się tak, jak świeci teraz',
    button_update: 'Użyj obecnych ustawień',
    description: {
      title: 'Własny stan',
      description:
        'Możesz też określić, jak światło się włącza. Zrób to dla każdego światła osobno: otwórz stronę światła, a potem jego ustawienia.',
    },
  },
  info: {
    title: 'Domyślne zachowanie po awarii prądu',
    description:
      'To ustawienie dotyczy urządzeń, które dopiero dodasz. Aby zmienić obecne urządzenia, wybierz „Ustaw dla wszystkich urządzeń”.',
  },
  process: {
    title: 'Aktualizowanie zachowania po awarii prądu',
    done: 'Zachowanie po awarii prądu zaktualizowane',
    info: 'Ustawienie obowiązuje we wszystkich urządzeniach w twojej sieci',
    info_without:
      'Ustawienie obowiązuje we wszystkich urządzeniach, które je obsługują. Bez zmian: {{names}}',
    description: 'Konfiguracja: {{deviceName}}',
  },
};
