export default {
  management: {
    title: 'Zarządzanie sieciami',
    subtitle: 'Wszystkie twoje sieci',
    description1: {
      title: 'Otwieranie, udostępnianie i zapominanie sieci',
      text: `Aby zobaczyć wszystkie sieci, otwórz ustawienia i wybierz **Opuść**. Możesz je tam otwierać, udostępniać, archiwizować i zapominać.`,
    },
  },
  share: {
    title: 'Udostępnianie sieci',
    subtitle: 'Używaj sieci na kilku telefonach',
    description1: {
      title: 'Udostępnij swoją sieć',
      text: `# Udostępnij sieć
Udostępnij sieć każdemu, kto ma sterować urządzeniami.

1: Otwórz ustawienia i wybierz **Udostępnij**.
2: Wybierz, jak wysłać plik, na przykład wiadomością lub e-mailem.

# Otwórz udostępnioną sieć
Dotknij pliku na drugim telefonie i otwórz go w tej aplikacji.

## Jeśli to nie działa
Najpierw zapisz plik. Potem zaimportuj go zgodnie ze stroną **Tworzenie i import sieci mesh**.

# Dbaj o aktualność telefonów
Udostępniona sieć to kopia. Gdy później dodasz urządzenia lub zmienisz grupy, udostępnij ją ponownie. Otwórz nowy plik na drugim telefonie. Aplikacja pokaże, co stracisz, jeśli wybierzesz **Zastąp**, i co zostanie, jeśli wybierzesz **Połącz**. Jeśli nie widzisz tego przycisku, wybierz **Zastąp**.

# Zanim zmienisz telefon
Kopia zapasowa telefonu nie zawiera twoich sieci. Najpierw udostępnij każdą sieć i otwórz jej plik na nowym telefonie.`,
    },
  },
  backup: {
    title: 'Kopie zapasowe sieci',
    subtitle: 'Zadbaj o bezpieczeństwo sieci',
    description1: {
      title: 'Pliki i chmura',
      text: `Udostępnij sieć i przechowuj jej plik w bezpiecznym miejscu. Sieć z bramką jest też zapisywana na twoim koncie Linvo Cloud.`,
    },
  },
  range: {
    title: 'Zasięg',
    subtitle: 'Jak daleko sięga sieć',
    description1: {
      title: 'Powiększ sieć',
      text: `Urządzenia ze stałym zasilaniem przekazują wiadomości dalej. Każde z nich powiększa sieć.`,
    },
  },
};
