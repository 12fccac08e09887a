export default {
  device_placement: {
    title: 'Właściwe miejsce dla urządzenia',
    description1: {
      text: `# Właściwe miejsce dla urządzenia
Urządzenia porozumiewają się drogą radiową. Od ich miejsca zależy, jak dobrze to działa.

- Umieszczaj każde urządzenie blisko następnego ze stałym zasilaniem: w tym samym lub sąsiednim pomieszczeniu.
- Na drodze nie powinno być metalu, luster ani grubego betonu. Nie montuj urządzenia w zamkniętej metalowej szafce.
- Trzymaj urządzenia z dala od routerów WiFi i kuchenek mikrofalowych.
- Jedno z pomieszczeń jest daleko od innych? Umieść w połowie drogi urządzenie ze stałym zasilaniem. Przekaże ono wiadomości dalej.

_Wskazówka_: Zanim zamocujesz urządzenie na stałe, dodaj je do sieci i wypróbuj w docelowym miejscu.

# Gdy urządzenie odpowiada powoli
Przesuń je trochę lub dodaj między nim a następnym urządzenie ze stałym zasilaniem. Więcej przeczytasz na stronie **Zasięg**.`,
    },
  },
  setup_order: {
    title: 'Kolejność konfiguracji',
    description1: {
      text: `# Kolejność konfiguracji
Najszybciej pójdzie w tej kolejności:

1: Utwórz sieć i wybierz jej pomieszczenia.
2: Dodaj wszystkie urządzenia ze stałym zasilaniem, na przykład światła i sterowniki. Dzięki nim sieć jest większa i pewniejsza.
3: Otwórz sterowniki i wybierz, które urządzenia są podłączone.
4: Utwórz grupy dla świateł, które do siebie pasują.
5: Dodaj włączniki, piloty i czujniki i wybierz, czym sterują.
6: Utwórz sceny na ulubione nastroje.
7: Otwórz **Przegląd** i wykonaj listę zadań.
8: Wybierz **Zakończ instalację**, aby udostępnić sieć lub samemu jej używać.`,
    },
  },
  setup_mode: {
    title: 'Tryb konfiguracji',
    description1: {
      text: `# Tryb konfiguracji
Aplikacja ma dwa tryby. Przełączasz je na górze ustawień.

**Tryb konfiguracji** służy do budowania sieci: dodajesz urządzenia, przypisujesz je do pomieszczeń i grup i wybierasz, czym sterują włączniki. Przegląd pokazuje, co jeszcze zostało do zrobienia.

**Tryb sterowania** jest na co dzień: na stronie głównej masz ulubione i pomieszczenia, a plany same włączają i wyłączają światła.

Tryb możesz zmienić w każdej chwili. Urządzenia i ustawienia zostają bez zmian.`,
    },
  },
  network_create: {
    title: 'Tworzenie i import sieci mesh',
    description1: {
      text: `# Utwórz sieć
1: Otwórz ustawienia i wybierz **Opuść**. Zobaczysz wszystkie swoje sieci.
2: Wybierz **Dodaj sieć** lub znak plus, a potem **Utwórz sieć**.
3: Nadaj sieci nazwę.
4: Wybierz potrzebne pomieszczenia. Następne możesz dodać później.
5: Wybierz **Utwórz sieć** lub **Utwórz**.

# Zaimportuj sieć
1: Otwórz ustawienia i wybierz **Opuść**. Zobaczysz wszystkie swoje sieci.
2: Wybierz **Dodaj sieć** lub znak plus.
3: Masz plik? Wybierz **Importuj sieć** i wskaż plik .linvo. Masz kod QR? Wybierz **Zeskanuj kod QR**.

Możesz też dotknąć pliku .linvo w wiadomościach i otworzyć go w tej aplikacji.`,
    },
  },
  room: {
    title: 'Tworzenie pomieszczenia',
    description1: {
      text: `# Tworzenie pomieszczenia
Pomieszczenia porządkują urządzenia, a wszystkimi światłami w pomieszczeniu możesz sterować naraz.

1: Otwórz ustawienia i przejdź w tryb konfiguracji.
2: Wybierz **Ustawienia sieci**, a potem **Pomieszczenia**.
3: Wybierz **Dodaj pomieszczenie** lub znak plus.
4: Wpisz nazwę i wybierz symbol.
5: Wybierz **Utwórz pomieszczenie** lub **Gotowe**.

Pomieszczenie możesz też utworzyć podczas dodawania urządzenia.

# Zmień lub usuń pomieszczenie
Otwórz pomieszczenie. W menu na górze możesz zmienić jego nazwę, przenieść urządzenia lub je usunąć. W każdej sieci zostaje co najmniej jedno pomieszczenie.`,
    },
  },
  led_status: {
    title: 'Dioda stanu urządzenia',
    description1: {
      text: `# Dioda stanu urządzenia
Wiele urządzeń ma małą diodę LED, która pokazuje, co właśnie robią.

- **Dioda miga równomiernie:** urządzenie czeka na dodanie do sieci.
- **Dioda nie miga:** urządzenie może już należeć do jakiejś sieci albo nie ma zasilania.

Inne sygnały zależą od urządzenia. Znajdziesz je w jego instrukcji.

# Które to urządzenie?
Widzisz na liście kilka urządzeń, gdy dodajesz nowe? Dotknij ikony na początku wiersza. Urządzenie pokaże ci wtedy, że to ono, na przykład miganiem. Dotknij ikony ponownie, aby je zatrzymać.`,
    },
  },
  device_add: {
    title: 'Dodawanie urządzenia',
    description1: {
      text: `# Dodawanie urządzenia
1: Włącz zasilanie urządzenia i zostań blisko niego.
2: Przejdź w tryb konfiguracji, otwórz kartę **Urządzenia** i wybierz **Dodaj urządzenie** lub znak plus.
3: Poczekaj, aż urządzenie pojawi się na liście, a potem go dotknij.
4: Nadaj mu nazwę i wybierz pomieszczenie.
5: Wybierz **Dodaj do sieci** lub **Dodaj** i poczekaj, aż aplikacja skończy. Nie zamykaj jej.

Urządzenia na baterie: gdy aplikacja poprosi o wybudzenie urządzenia, przytrzymaj dowolny przycisk.

# Urządzenia nie ma na liście?
- Sprawdź, czy ma zasilanie i czy Bluetooth jest włączony.
- Podejdź bliżej i wybierz **Szukaj ponownie**.
- Urządzenie było już używane? Może jeszcze należeć do innej sieci. Najpierw je zresetuj, jak opisuje strona **Resetowanie urządzenia**.

# Dodawanie nie powiodło się?
Wybierz **Spróbuj ponownie**. Jeśli to nie pomoże, zresetuj urządzenie i zacznij od nowa.`,
    },
  },
  device_configure: {
    title: 'Konfiguracja urządzenia',
    description1: {
      text: `# Konfiguracja urządzenia
Większość świateł działa od razu po dodaniu. Niektóre urządzenia muszą wiedzieć więcej. Przejdź w tryb konfiguracji i otwórz kartę **Urządzenia**.

- **Sterowniki:** otwórz sterownik i wybierz **Dodaj urządzenia**. Wskaż, co jest podłączone do każdego portu.
- **Włączniki ścienne:** otwórz włącznik i wybierz **Szybka konfiguracja**. Wskaż, czym ma sterować.
- **Piloty i czujniki:** otwórz urządzenie i wybierz **Połącz**. Wskaż, czym ma sterować.
- **Bramka:** wykonaj kroki ze strony **Bramka i Amazon Alexa**.

Które czujniki nie są jeszcze połączone, pokazuje lista zadań na karcie **Przegląd**.

# Późniejsze zmiany
Otwórz urządzenie i menu na górze. Możesz tam zmienić nazwę urządzenia, przenieść je do innego pomieszczenia, otworzyć jego ustawienia lub, w sterowniku, wybrać **Zmień konfigurację**.`,
    },
  },
  device_reset: {
    title: 'Resetowanie urządzenia',
    description1: {
      text: `# Resetowanie urządzenia
Urządzenie może należeć tylko do jednej sieci. Zresetuj je, zanim dodasz je do innej.

# Urządzenie jest w twojej sieci
1: Przejdź w tryb konfiguracji i otwórz kartę **Urządzenia**.
2: Otwórz urządzenie i menu na górze.
3: Wybierz **Usuń** i potwierdź.

Aplikacja usuwa urządzenie i je resetuje. Bez połączenia z siecią możesz je tylko zapomnieć. Wtedy musisz zresetować je samodzielnie.

# Urządzenie jest w innej sieci
1: Otwórz ustawienia i przejdź w tryb konfiguracji.
2: Wybierz **Ustawienia eksperckie**, a potem **Zresetuj urządzenia w aplikacji**.
3: Wyłącz i włącz zasilanie urządzenia.
4: Poczekaj, aż będzie na liście od co najmniej trzech sekund, a potem go dotknij.

Urządzenia na baterie: trzymaj dowolny przycisk, aż urządzenie się zresetuje.

# Reset ręczny
Wiele urządzeń ma przycisk resetowania. Instrukcja urządzenia pokazuje, gdzie jest i jak długo go trzymać.`,
    },
  },
  device_ota: {
    title: 'Aktualizacja oprogramowania urządzeń',
    description1: {
      text: `# Aktualizacja oprogramowania urządzeń
Aktualizacje przynoszą nowe funkcje i sprawiają, że urządzenia działają pewniej. Są częścią aplikacji, więc nie musisz nic pobierać.

1: Przejdź w tryb konfiguracji, otwórz **Przegląd** i wybierz **Zaktualizuj oprogramowanie**.
2: Wybierz pomieszczenie, idź do niego i wybierz **Jestem na miejscu**.
3: Dotknij urządzenia, aby je zaktualizować. Zostań blisko niego i nie zamykaj aplikacji.

Aby zaktualizować jedno urządzenie, otwórz je i jego menu. Wybierz **Ustawienia**, **Wersja oprogramowania**, a potem **Aktualizuj**.

Urządzenia na baterie: trzymaj jeden z przycisków, aż aktualizacja się zakończy.

# Aktualizacja nie powiodła się?
Najpierw spróbuj jeszcze raz. Jeśli urządzenie już nie odpowiada, przełącz je w tryb aktualizacji:

1: W trybie konfiguracji otwórz ustawienia i wybierz **Ustawienia eksperckie**, a potem **Tryb aktualizacji w aplikacji**.
2: Wyłącz i włącz zasilanie urządzenia.
3: Poczekaj, aż będzie na liście od co najmniej trzech sekund, a potem go dotknij.
4: Otworzy się lista **Urządzenia w trybie aktualizacji**. Dotknij na niej urządzenia, aby je zaktualizować.`,
    },
  },
  migration: {
    title: 'Migracja z aplikacji 1.x do 2.x',
    description1: {
      text: `# Migracja z aplikacji 1.x do 2.x
W sieciach z pierwszej aplikacji trzeba zaktualizować wszystkie urządzenia. Aplikacja robi to po kolei w każdym pomieszczeniu.

1: Udostępnij sieć ze starej aplikacji i zaimportuj ją do tej.
2: Przejdź w tryb konfiguracji, otwórz **Przegląd** i wybierz **Zaktualizuj oprogramowanie**.
3: Wybierz pomieszczenie, idź do niego i wybierz **Jestem na miejscu**.
4: Wybierz **Aktualizuj wszystko** lub dotykaj urządzeń jedno po drugim. Aplikacja powie, kiedy trzeba wybudzić włącznik.

Aplikacja odczytuje ustawienia każdego urządzenia, resetuje je, aktualizuje oprogramowanie i w miarę możliwości przywraca ustawienia. Jedno urządzenie zajmuje do dwóch minut.

**Ważne:** gdy już zaczniesz, nie używaj dla tej sieci starej aplikacji. Zamknij ją na wszystkich telefonach.

# Jeśli coś się nie uda
- Zostań blisko urządzenia i spróbuj ponownie.
- Jeśli z którymś urządzeniem wciąż się nie udaje, zresetuj je, dodaj ponownie i ustaw od nowa.

# To jeszcze nie pora?
Możesz nadal sterować urządzeniami w tej aplikacji. Aby coś zmienić w sieci, najpierw dokończ migrację.`,
    },
  },
  compatibility: {
    title: 'Zgodność',
    description1: {
      text: `# Zgodność
Aplikacja działa z urządzeniami Orvanta dla Linvo Mesh i z wybranymi urządzeniami innych producentów:

- **Jung:** włączniki ścienne, gniazdka i czujniki ruchu JUNG HOME
- **Rozize:** Modul Q, Cubic, Q Four, ZEN, Lighting Pad Lounge, Leggera, światła LSC i R One
- **Steinel:** światła i czujniki z Bluetooth Mesh
- **Ledvance:** gniazdko z Bluetooth Mesh
- **Kesseboehmer:** okucie klapy Plindo
- **EnOcean:** włączniki Bluetooth z jednym lub dwoma klawiszami

Jakich telefonów możesz używać, przeczytasz na stronie **Obsługiwane systemy operacyjne**.`,
    },
  },
};
