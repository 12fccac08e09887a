export default {
  title: 'Coś nie działa?',
  subtitle: 'Światło nie świeci, włącznik nic nie robi',
  description1: {
    text: `# Światło nie świeci
1: **Czy ma prąd?** Sprawdź, czy nie jest wyłączony zwykły włącznik ścienny lub gniazdko, i sprawdź bezpiecznik. Światło potrzebuje prądu cały czas.
2: **Włącz je w aplikacji.** Jeśli teraz świeci, nic się nie zepsuło: było wyłączone lub ściemnione.
3: **Aplikacja pokazuje, że jest nieosiągalne?** Podejdź do światła. Jeśli to pomoże, jest za daleko od innych urządzeń, jak opisuje strona **Zasięg**.
4: **Aplikacja pokazuje, że jest włączone?** Sprawdź żarówkę lub wtyczkę światła w sterowniku.

Nadal nie świeci? Wyłącz i włącz jego zasilanie i odczekaj kilka sekund.

# Włącznik lub pilot nic nie robi
1: Przejdź w tryb konfiguracji i otwórz kartę **Urządzenia**.
2: Otwórz włącznik lub pilota. Jeśli nie jest jeszcze z niczym połączony, wybierz, czym ma sterować.
3: Otwórz jego menu i wybierz **Sprawdź baterię**.
4: Podejdź z nim bliżej świateł i spróbuj ponownie.

# Wszystkie urządzenia są nieosiągalne
- Włącz Bluetooth w telefonie i pozwól aplikacji go używać.
- Sprawdź, czy co najmniej jedno pobliskie urządzenie ze stałym zasilaniem ma prąd.
- Zamknij aplikację i otwórz ją ponownie.

# Nowego urządzenia nie ma na liście
Co sprawdzić, przeczytasz na stronie **Dodawanie urządzenia**. Urządzenie, które było już używane, trzeba najpierw zresetować, jak opisuje strona **Resetowanie urządzenia**.`,
  },
};
