export default {
  title: 'Dodawanie urządzenia',
  error_retry_button: 'Spróbuj ponownie',
  connection_error: {
    title: 'Błąd połączenia',
    instructions: `Sprawdź:
- Czy telefon jest blisko urządzenia? Trzymaj go nieruchomo.
- Czy urządzenie ma zasilanie?
- Czy działa na baterię? Naciśnij dowolny przycisk, aby je wybudzić.
- Czy jego dioda LED miga równomiernie?`,
  },
  configuration_error: {
    title: 'Błąd konfiguracji',
    instructions:
      'Nie udało się dokończyć konfiguracji. Spróbuj ponownie. Jeśli to nie pomoże, zresetuj urządzenie.',
    unconfigured: 'Konfiguracja tego urządzenia nie została ukończona. Spróbuj ponownie lub usuń urządzenie.',
  },
  v3: {
    naming: {
      placeholder: 'Nazwa: {{deviceDefaultName}}',
      unique_warning_label: 'Urządzenie o tej nazwie już istnieje',
    },
    room: {
      title: 'Wybierz pomieszczenie',
      button: 'Dodaj do sieci',
    },
  },
  device: {
    notification_complete: 'Dodano urządzenie',
  },
  loading: {
    step_1: 'Łączenie z urządzeniem',
    step_2: 'Pobieranie informacji o urządzeniu',
    step_3: 'Konfigurowanie urządzenia',
    abort_alert: {
      title: 'Poczekaj',
      description:
        'Jeśli teraz przerwiesz, urządzenie może przestać działać. Poczekaj, aż to się skończy, i nie zamykaj aplikacji.',
    },
  },
  provisioning_error: {
    title: 'Urządzenie nie zostało dodane',
    instructions:
      'Nie udało się dodać urządzenia do sieci. Trzymaj telefon blisko niego i spróbuj ponownie. Jeśli to nie pomoże, zresetuj urządzenie.',
  },
  returning: {
    title: 'Czy to twoje urządzenie?',
    description:
      'Urządzenie {{deviceName}} chyba wróciło, ale z nowym identyfikatorem. Odpowiedz „tak” tylko wtedy, gdy nikt inny w pobliżu nie konfiguruje teraz urządzenia: otrzyma ono klucze twojej sieci. Odpowiedź dotyczy wszystkich urządzeń, które teraz wracają.',
    own: 'Tak, jest moje',
    foreign: 'Nie',
    waiting: 'Czeka na twoją odpowiedź',
    waiting_hint: 'Urządzenie mogło wrócić. Powiedz, czy jest twoje, aby aplikacja mogła działać dalej.',
  },
};
