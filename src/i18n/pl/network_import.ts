export default {
  qr: {
    loading_title: 'Pobieranie sieci',
    success_description: 'Sieć została pobrana i jest gotowa do użycia',
    permissions: {
      title: 'Dostęp do aparatu',
      description: 'Aplikacja potrzebuje aparatu, aby zeskanować kod QR sieci.',
      description_extension: 'Możesz to zmienić w każdej chwili w ustawieniach telefonu.',
    },
    scanner: {
      title: 'Zeskanuj kod QR sieci',
      invalid_url: 'Ten kod QR nie zawiera sieci. Spróbuj z innym.',
    },
    error: {
      download: {
        title: 'Pobieranie nie powiodło się',
        subtitle: 'Nie udało się pobrać sieci. Sprawdź połączenie z internetem i spróbuj ponownie.',
      },
      import: {
        title: 'Import nie powiódł się',
        subtitle: 'Sieć nie została zaimportowana. Sprawdź plik lub kod QR i spróbuj ponownie.',
      },
    },
    abort_alert: {
      title: 'Poczekaj',
      description:
        'Jeśli teraz przerwiesz, sieć może przestać działać. Poczekaj na koniec importu i nie zamykaj aplikacji.',
    },
  },
  incompatible_alert: {
    title: 'Sieć nieobsługiwana',
    description: 'Ta sieć powstała w nowszej wersji aplikacji. Aby jej używać, zaktualizuj aplikację.',
    button: {
      update: 'Zaktualizuj aplikację',
      cancel: 'Anuluj',
    },
  },
  import: {
    loading_title: 'Importowanie sieci',
    unlock_description: 'Aplikacja jest zablokowana. Wpisz PIN, aby zaimportować sieć.',
    success_description: 'Sieć została zaimportowana i jest gotowa do użycia',
    left_out:
      'Części nie udało się odczytać i jej brakuje. Urządzenia z tej listy trzeba zresetować przed ponownym dodaniem:',
  },
  replace_alert: {
    title: 'Zastąpić sieć?',
    description:
      'Ta sieć jest już w twoim telefonie. Jeśli ją zastąpisz, stracisz wszystkie zmiany wprowadzone na tym telefonie.',
    missing:
      'Ta sieć jest już w twoim telefonie i tylko on zna: {{names}}.\nJeśli połączysz obie sieci, wszystko z tej listy zostanie, a reszta będzie jak w nowej sieci. Jeśli zastąpisz sieć, stracisz to, a urządzenia z tej listy trzeba będzie zresetować przed ponownym dodaniem.',
    returning:
      'Usunięte w twoim telefonie, ale nadal w nowej sieci: {{names}}.\nJeśli zastąpisz sieć, to wróci. Jeśli połączysz obie sieci, pozostanie to usunięte.',
    ending:
      'Przepadnie w każdym przypadku, bo wymaga sceny, która została usunięta w nowej sieci: {{names}}.',
    clash:
      '{{here}} i {{there}} mają ten sam adres i zawsze działałyby razem. Wybierz Anuluj, usuń na tym telefonie {{here}}, a potem otwórz plik ponownie.',
    left: 'Według nowej sieci te urządzenia zostały usunięte lub dodane ponownie: {{names}}.\nJeśli to nieprawda, wybierz Anuluj. Inaczej twój telefon nie będzie mógł już nimi sterować.',
    replace: 'Zastąp',
    combine: 'Połącz',
  },
  error: {
    stranger: {
      title: 'To jest inna sieć',
      subtitle:
        'Podaje się za {{name}}, ale jej klucze nie pasują do twoich urządzeń. {{name}} pozostaje bez zmian.',
    },
    version: {
      title: 'Wersja nieobsługiwana',
      subtitle: `Ta sieć powstała w nowszej wersji aplikacji. Zaktualizuj aplikację, a potem zaimportuj sieć ponownie.

Wersja sieci: {{version}}
Najwyższa obsługiwana wersja: {{maxSupportedVersion}}`,
    },
  },
};
