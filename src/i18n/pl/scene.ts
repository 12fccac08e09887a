export default {
  subtitle: 'Urządzenia: {{deviceCount}}',
  management: {
    create: 'Utwórz scenę',
    name_placeholder: 'Nazwa sceny',
    settings_name: 'Ustaw urządzenia',
    loading: {
      step_1: 'Przygotowanie sceny',
      step_2: 'Zapisywanie sceny w urządzeniach',
      step_3: 'Kończenie sceny',
      step_deleting: 'Usuwanie sceny z urządzeń',
      success: {
        title: 'Gotowe!',
      },
      abort_alert: {
        title: 'Poczekaj',
        description:
          'Aplikacja jeszcze aktualizuje twoje urządzenia. Poczekaj, aż to się skończy, i nie zamykaj jej.',
      },
      unreachable: {
        no_connection: 'Urządzenia nieosiągalne',
        info: 'Niektóre urządzenia nie odpowiadają. Sprawdź, czy mają zasilanie, i podejdź bliżej. Aplikacja próbuje dalej.',
      },
      creating: {
        title: 'Tworzenie sceny',
        success_subtitle: 'Scena jest gotowa do użycia',
        unfinished: 'Jeszcze niezapisana we wszystkich urządzeniach',
      },
      updating: {
        title: 'Zapisywanie sceny',
        success_subtitle: 'Scena została zapisana',
        unfinished: 'Zmian nie ma jeszcze we wszystkich urządzeniach',
      },
      deleting: {
        title: 'Usuwanie sceny',
        success_subtitle: 'Scena została usunięta',
        unfinished: 'Jeszcze nieusunięta ze wszystkich urządzeń',
      },
    },
    device: {
      limit: 'Osiągnięto limit scen',
    },
    task: {
      adding: 'Zapisywanie: {{deviceName}}',
      deleting: 'Usuwanie z urządzenia {{deviceName}}',
    },
  },
};
