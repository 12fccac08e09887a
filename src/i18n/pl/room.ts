export default {
  title: 'Pomieszczenie',
  management: {
    title: 'Moje pomieszczenia',
    create: 'Utwórz pomieszczenie',
    add: 'Dodaj pomieszczenie',
    name_placeholder: 'Nazwa pomieszczenia',
    empty_placeholder: 'To pomieszczenie jest puste',
  },
  create: {
    button_title: 'Utwórz pomieszczenie',
  },
  delete: {
    title: 'Usuń pomieszczenie {{roomName}}',
    question: 'Usunąć pomieszczenie {{roomName}}?',
    description:
      'Pomieszczenie zostanie trwale usunięte. Jeśli są w nim urządzenia, najpierw wybierzesz dla nich inne.',
    abort_alert: {
      title: 'Poczekaj',
      description:
        'Aplikacja jeszcze aktualizuje twoje urządzenia. Poczekaj, aż to się skończy, i nie zamykaj jej.',
    },
    progress: {
      prepare: 'Przygotowanie',
      remove: {
        group: 'Usuwanie pomieszczenia',
      },
    },
    success: {
      description: 'Pomieszczenie zostało usunięte',
    },
  },
  move: {
    title: 'Przenieś urządzenia',
    select_all: 'Zaznacz wszystko',
    deselect_all: 'Odznacz wszystko',
    move_to: 'Przenieś do',
    progress: {
      title: 'Przenoszenie urządzeń',
      step1: 'Przygotowanie',
      step2: 'Poprzednie pomieszczenie: {{ name }}',
      step3: 'Nowe pomieszczenie: {{ name }}',
    },
    success: {
      title: 'Gotowe!',
      subtitle: 'Urządzenia są w nowym pomieszczeniu',
    },
    error: {
      title: 'Urządzenia nie zostały przeniesione',
      subtitle: 'Nie udało się przenieść urządzeń. Spróbuj ponownie.',
      device_subtitle: 'Jeszcze nie całkiem w tym pomieszczeniu',
    },
    problems: {
      deleting: 'Niektóre urządzenia jeszcze nie opuściły tego pomieszczenia',
    },
  },
};
