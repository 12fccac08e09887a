export default {
  naming_button_next: 'Dalej',
  edition_success: 'Grupa została zapisana',
  image_selection_title: 'Wybierz obraz',
  device_count: 'Urządzenia: {{deviceCount}}',
  settings_controls: {
    on: 'Wł.',
    off: 'Wył.',
  },
  creation: {
    success: 'Grupa jest gotowa do użycia',
    success_title: 'Gotowe!',
    loading_abort_alert_description:
      'Grupa jest jeszcze zapisywana w urządzeniach. Poczekaj, aż to się skończy, i nie zamykaj aplikacji.',
    unreachable: {
      no_connection: 'Urządzenia nieosiągalne',
      info: 'Niektóre urządzenia nie odpowiadają. Sprawdź, czy mają zasilanie, i podejdź bliżej.',
    },
  },
  deletion: {
    title: 'Usuwanie grupy',
    success: 'Grupa została usunięta',
    success_title: 'Gotowe!',
    loading_abort_alert_description:
      'Grupa jest jeszcze usuwana z urządzeń. Poczekaj, aż to się skończy, i nie zamykaj aplikacji.',
    progress: {
      prepare: 'Przygotowanie',
      remove: {
        devices: 'Usuwanie urządzeń z grupy',
        group: 'Usuwanie grupy',
      },
    },
  },
  problems: {
    processing: 'Niektóre urządzenia przegapiły zmianę',
  },
  existing: {
    title: 'Ta grupa już istnieje',
    description: 'Masz już grupę z dokładnie tymi urządzeniami. Chcesz jej użyć?',
    create: 'Utwórz nową grupę',
    connect: 'Użyj tej grupy',
  },
};
