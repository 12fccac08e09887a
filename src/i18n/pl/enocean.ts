export default {
  add_title: 'Dodaj włącznik EnOcean',
  add_button: 'Dodaj włącznik EnOcean',
  selection: {
    title: 'EnOcean',
    description:
      'Włączniki EnOcean działają bez kabli i baterii. Włącznik podwójny ma dwa klawisze obok siebie.',
    single: 'Włącznik EnOcean',
    double: 'Podwójny włącznik EnOcean',
    manufacturer: 'EnOcean',
  },
  naming: {
    placeholder: 'Nazwa włącznika',
  },
  position: {
    title: 'Miejsce',
    instructions:
      'Umieść włącznik tam, gdzie chcesz go używać.\nMusi być blisko urządzenia, które odbiera jego sygnał.',
  },
  parent: {
    title: 'Urządzenie odbierające',
    description: 'Które urządzenie ma odbierać sygnał włącznika? Wybierz takie, które jest blisko.',
    config_error: 'To urządzenie nie może przyjąć włącznika EnOcean',
    almost: 'Prawie gotowe',
    ready: 'Urządzenie może już odbierać sygnał włącznika. Teraz wskaż mu, który włącznik jest twój.',
    count: 'Włączniki EnOcean: {{enocean}}/{{slot}}',
  },
  scan: {
    title: 'Zeskanuj kod QR',
    instructions: 'Zeskanuj kod QR z tyłu włącznika',
    teach_in_instead: 'Nie masz kodu QR? Użyj przycisków',
    teaching: 'Dodawanie włącznika...',
    wrong_code: 'Ten kod należy do czegoś innego. Zeskanuj kod z tyłu włącznika.',
    no_answer: 'Urządzenie odbierające nie odpowiedziało. Zeskanuj kod ponownie.',
  },
  teach_in: {
    title: 'Dodawanie przyciskami',
    instructions_single:
      'Dwa razy naciśnij i przytrzymaj górny przycisk, tak długo, jak tu pokazano. Jeśli aplikacja nie przejdzie dalej, powtórz.',
    instructions_double:
      'Dwa razy naciśnij i przytrzymaj lewy górny przycisk, tak długo, jak tu pokazano. Jeśli aplikacja nie przejdzie dalej, powtórz.',
    seconds: '{{seconds}} s',
    second: '1 s',
    scan_instead: 'Zeskanuj kod QR',
  },
  orientation: {
    title: 'Orientacja',
    missing: 'Włącznik wymaga jeszcze jednego naciśnięcia',
    instructions: 'Naciśnij wyróżniony przycisk, aby włącznik wiedział, gdzie ma górę',
  },
  room: {
    title: 'Pomieszczenie',
  },
};
