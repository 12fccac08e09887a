import { cloudUrl } from '../../cloudUrl';

export default {
  rooms: {
    title: 'Pomieszczenia',
    description1: {
      text: `# Pomieszczenia
Każde urządzenie należy do jednego pomieszczenia. W trybie sterowania pomieszczenia są na stronie głównej: dotknij ikony pomieszczenia, aby włączyć lub wyłączyć wszystkie jego światła, albo otwórz pomieszczenie, aby je ściemnić.

# Przenieś urządzenie do innego pomieszczenia
1: Przejdź w tryb konfiguracji i otwórz kartę **Urządzenia**.
2: Otwórz urządzenie i menu na górze.
3: Wybierz **Przenieś do innego pomieszczenia** i wskaż pomieszczenie.

Aby przenieść kilka urządzeń naraz, otwórz ustawienia w trybie konfiguracji. Wybierz **Ustawienia sieci**, a potem **Pomieszczenia**. Otwórz pomieszczenie i wybierz w jego menu **Przenieś urządzenia**.

Jak dodać pomieszczenie, przeczytasz na stronie **Tworzenie pomieszczenia**.

# Ulubione
Ulubione grupy, sceny i urządzenia są na stronie głównej. Aby coś dodać, przejdź w tryb sterowania, otwórz to i dotknij gwiazdki na górze. Dotknij gwiazdki ponownie, aby to usunąć z ulubionych.`,
    },
  },
  groups: {
    title: 'Grupy',
    description1: {
      text: `# Grupy
Dzięki grupie sterujesz kilkoma urządzeniami naraz, nawet w różnych pomieszczeniach. Urządzenie może należeć do kilku grup.

1: Otwórz kartę **Grupy** i wybierz **Utwórz grupę** lub znak plus.
2: Wybierz urządzenia.
3: Nadaj grupie nazwę i symbol.
4: Wybierz **Utwórz grupę** lub **Dodaj** i poczekaj, aż grupa zapisze się w urządzeniach.

# Zmień grupę
Otwórz grupę i jej menu. **Zmień nazwę** zmienia nazwę i symbol, a **Edytuj** urządzenia.

# Nie można wybrać urządzenia?
Każde urządzenie ma miejsce na określoną liczbę grup. Najpierw usuń je z innej grupy.`,
    },
  },
  scenes: {
    title: 'Sceny',
    description1: {
      text: `# Sceny
Scena pamięta, jak ustawiłeś światła. Jedno dotknięcie i wszystko gotowe.

1: Otwórz kartę **Sceny** i wybierz **Utwórz scenę** lub znak plus.
2: Wybierz urządzenia.
3: Ustaw każde urządzenie tak, jak chcesz.
4: Nadaj scenie nazwę i symbol, a potem wybierz **Utwórz scenę** lub **Dalej**.

Sceny możesz też aktywować przyciskami włączników i pilotów, planem lub głosem.

# Presety
Każda sieć ma cztery presety dla wszystkich świateł: **Jasno**, **Półmrok**, **Noc** i **Przytulnie**. Aby je zmienić, otwórz ustawienia i wybierz **Ustawienia sieci**, a potem **Presety**.`,
    },
  },
  scheduling: {
    title: 'Sterowanie czasowe',
    description1: {
      text: `# Sterowanie czasowe
Dzięki planom urządzenia same się włączają i wyłączają.

1: Przejdź w tryb sterowania i otwórz kartę **Plany**.
2: Wybierz **Utwórz plan** lub znak plus i wpisz nazwę.
3: Wybierz pomieszczenie, grupę, scenę lub wszystkie urządzenia.
4: Wybierz, co ma się stać i kiedy. Możesz też ustawić koniec.
5: Wybierz dni, w które plan się powtarza, a potem **Utwórz** lub **Zapisz**.

Plan jest zapisany w urządzeniach. Działa nawet wtedy, gdy telefon jest wyłączony lub poza domem.

# Warto wiedzieć
- Bez dni powtarzania plan działa tylko raz.
- Urządzenia Jung potrzebują co najmniej jednego dnia powtarzania.
- Po awarii prądu otwórz aplikację i połącz się z siecią, aby urządzenia znów miały właściwy czas.
- Otwieraj aplikację w domu co najmniej raz na pół roku. Urządzenia znają tylko najbliższą zmianę czasu na letni lub zimowy.`,
    },
  },
  poweroff_behaviour: {
    title: 'Zachowanie po awarii prądu',
    description1: {
      text: `# Zachowanie po awarii prądu
Wybierasz, co robią światła, gdy wraca prąd:

- **Wyłączone:** światła pozostają wyłączone.
- **Ostatni stan:** światła są takie jak przedtem.
- **Własny stan:** każde światło włącza się z jasnością i kolorem, które mu ustawisz.

# Dla wszystkich świateł
Otwórz ustawienia i wybierz **Ustawienia sieci**, a potem **Zachowanie po awarii prądu**. Twój wybór dotyczy świateł, które dopiero dodasz. Aby zmienić też obecne światła, wybierz **Ustaw dla wszystkich urządzeń**.

# Dla jednego światła
1: Ustaw jasność i kolor, z jakimi światło ma się włączać.
2: Otwórz jego menu, wybierz **Ustawienia**, a potem **Zachowanie po awarii prądu**.
3: Wybierz **Własny stan**, a potem **Użyj obecnych ustawień**.`,
    },
  },
  lock_mode: {
    title: 'Blokowanie aplikacji',
    description1: {
      text: `# Blokowanie aplikacji
Zablokuj aplikację, aby chronić sieć przed niechcianymi zmianami, na przykład przez dzieci lub gości. Każdy może nadal sterować urządzeniami, ale nikt nie może niczego dodać, zmienić ani usunąć.

1: Przejdź w tryb sterowania i otwórz ustawienia.
2: Wybierz **Zablokuj**, a potem **Aktywuj**.
3: Wpisz czterocyfrowy PIN i powtórz go, aby potwierdzić.

# Odblokuj aplikację
Otwórz ustawienia, wybierz **Odblokuj** i wpisz PIN. To usuwa też PIN, więc następnym razem wybierzesz nowy.

**Ważne:** zapamiętaj swój PIN. Aplikacja nie może ci go pokazać.

**Nie pamiętasz kodu PIN?** Usuń aplikację i zainstaluj ją ponownie. Spowoduje to też usunięcie twoich sieci z tego telefonu, więc najpierw upewnij się, że są w innym telefonie lub w chmurze.`,
    },
  },
  network_management: {
    title: 'Zarządzanie sieciami',
    description1: {
      text: `# Zarządzanie sieciami
Możesz mieć kilka sieci, na przykład w domu i w biurze. Aplikacja steruje jedną z nich naraz.

Aby zobaczyć wszystkie sieci, otwórz ustawienia i wybierz **Opuść**. Potem dotknij sieci:

- **Połącz** ją otwiera. Przedtem wybierz tryb konfiguracji lub tryb sterowania.
- **Udostępnij** wysyła ją komuś innemu.
- **Archiwizuj** przenosi ją do zarchiwizowanych sieci. Wybierz **Przywróć z archiwum**, aby znów jej używać.
- **Zapomnij** usuwa ją z tego telefonu. Urządzenia działają dalej, ale ten telefon nie może już nimi sterować.

**Ważne:** bez pliku zapomniana sieć znika na dobre, a wszystkie urządzenia trzeba zresetować i dodać od nowa. Najpierw udostępnij sieć i przechowuj plik w bezpiecznym miejscu.

# Sieci w chmurze
Sieć z bramką jest też zapisywana na twoim koncie Linvo Cloud. Aby wczytać ją na innym telefonie, otwórz na nim ustawienia i dotknij symbolu konta na górze. Zaloguj się, wybierz **Zsynchronizowane sieci**, a potem symbol pobierania obok sieci.

Jeśli na tamtym telefonie nie ma jeszcze żadnej sieci, najpierw utwórz na nim nową. Później możesz ją usunąć przyciskiem **Zapomnij**.`,
    },
  },
  webapi: {
    title: 'WebAPI',
    description1: {
      text: `# WebAPI
Programiści mają dostęp do sieci na swoim koncie Linvo Cloud przez interfejs web API. Jego adres to ${cloudUrl}/api/core.`,
    },
  },
  veriviruvav: {
    title: 'VeriViruvav',
    description1: {
      text: `# VeriViruvav
Treść pojawi się wkrótce.`,
    },
  },
  app20: {
    title: 'Nowości w aplikacji 2.0',
    description1: {
      text: `# Nowości w aplikacji 2.0
Wersja 2 to całkiem nowa aplikacja:

- **Tryb konfiguracji i tryb sterowania:** jeden do budowania sieci, drugi na co dzień.
- **Strona główna:** ulubione i pomieszczenia w jednym miejscu.
- **Sceny** mogą obejmować urządzenia ze wszystkich pomieszczeń.
- **Plany** same włączają i wyłączają urządzenia.
- **Linvo Cloud:** steruj urządzeniami głosem z Amazon Alexa.
- **Ciemny i jasny:** wybierz motyw, który lubisz, albo taki jak w telefonie.

Masz sieć z pierwszej aplikacji? Jak ją przenieść, pokazuje strona **Migracja z aplikacji 1.x do 2.x**.`,
    },
  },
  mesh_network: {
    title: 'Co to jest „sieć mesh”?',
    description1: {
      text: `# Co to jest sieć mesh?
W sieci mesh każde urządzenie może przekazywać wiadomości innym. Telefon musi dosięgnąć tylko jednego z nich, a wiadomość sama znajdzie drogę przez dom.

- **Bez internetu:** urządzenia porozumiewają się przez Bluetooth.
- **Duży zasięg:** każde urządzenie ze stałym zasilaniem powiększa sieć.
- **Pewność:** gdy jedno urządzenie zawiedzie, wiadomości idą inną drogą.
- **Bezpieczeństwo:** wszystkie wiadomości są szyfrowane. Urządzeniami mogą sterować tylko telefony z twoją siecią.`,
    },
  },
  network_range: {
    title: 'Zasięg',
    description1: {
      text: `# Zasięg
Jak daleko sięga urządzenie, zależy od domu. Ściany, stropy i metal osłabiają sygnał, wolna przestrzeń nie.

Urządzenia ze stałym zasilaniem przekazują wiadomości dalej. Każde kolejne powiększa sieć.

# Gdy urządzenie jest nieosiągalne
- Sprawdź, czy wszystkie urządzenia ze stałym zasilaniem mają prąd. Nie gaś świateł, odcinając im prąd. Użyj aplikacji lub włącznika dodanego w aplikacji.
- Dodaj między nim a następnym urządzenie ze stałym zasilaniem.
- Podejdź z telefonem bliżej urządzeń.

Więcej wskazówek znajdziesz na stronie **Właściwe miejsce dla urządzenia**.`,
    },
  },
  supported_langauges: {
    title: 'Obsługiwane języki',
    description1: {
      text: `# Obsługiwane języki
Aplikacja mówi w tych językach:

- Čeština
- Dansk
- Deutsch
- English
- Español
- Français
- Italiano
- Nederlands
- Norsk
- Polski
- Português
- Română
- Slovenčina
- Suomi
- Svenska
- Türkçe
- Русский
- 日本語
- 한국어
- 简体中文
- 繁體中文

Używa języka telefonu. Jeśli go jeszcze nie zna, bierze następny z listy języków w telefonie, a w ostateczności angielski.

Aby zmienić język, zmień go w ustawieniach telefonu i uruchom aplikację ponownie.`,
    },
  },
  supported_os: {
    title: 'Obsługiwane systemy operacyjne',
    description1: {
      text: `# Obsługiwane systemy operacyjne
- **Android:** wersja 7 lub nowsza
- **iPhone i iPad:** iOS lub iPadOS 16.4 lub nowszy

Telefon lub tablet musi mieć Bluetooth. Najlepsze połączenie daje aktualny system.

# Dlaczego Android pyta o lokalizację?
Do wersji Android 11 aplikacje potrzebują dostępu do lokalizacji, aby znaleźć urządzenia Bluetooth. Ta aplikacja nie używa lokalizacji do niczego innego.`,
    },
  },
  mainspowered_devices: {
    title: 'Urządzenia ze stałym zasilaniem',
    description1: {
      text: `# Urządzenia ze stałym zasilaniem
Światła, sterowniki, gniazdka i bramka zawsze mają prąd. Mają dwa zadania: własne i przekazywanie wiadomości innym urządzeniom. Im więcej ich masz, tym lepiej działa sieć.

Nie odcinaj im prądu, aby zgasić światła. Użyj aplikacji, włącznika lub czujnika. Urządzenie bez prądu

- nie reaguje na sterowanie,
- nie przekazuje wiadomości,
- nie uruchamia planu.

**Ostrzeżenie:** montaż urządzeń podłączanych do napięcia sieciowego zleć uprawnionemu elektrykowi.`,
    },
  },
  batteypowered_devices: {
    title: 'Urządzenia na baterie',
    description1: {
      text: `# Urządzenia na baterie
Włączniki ścienne, piloty i niektóre czujniki działają na baterie. Aby oszczędzać energię, zwykle śpią i budzą się tylko wtedy, gdy ich używasz. Nie przekazują wiadomości dalej.

# Wybudź urządzenie
Gdy zmieniasz ustawienia urządzenia, aplikacja prosi o jego wybudzenie:

- **Włączniki i piloty:** trzymaj dowolny przycisk, aż urządzenie się połączy.
- **Czujniki:** porusz dłonią przed czujnikiem.

# Sprawdź baterię
Przejdź w tryb konfiguracji i otwórz kartę **Urządzenia**. Otwórz urządzenie i jego menu, a potem wybierz **Sprawdź baterię**. Aplikacja ostrzega też na stronie głównej, gdy kończy się bateria.`,
    },
  },
  group_management: {
    title: 'Zarządzanie grupami',
    description1: {
      text: `Otwórz kartę **Grupy**, aby utworzyć grupę i zmienić jej urządzenia.`,
    },
  },
  reset_update: {
    title: 'Reset i aktualizacja',
    subtitle: 'Zresetuj lub zaktualizuj urządzenia',
    description1: {
      title: 'Zresetuj lub zaktualizuj urządzenie',
      text: `Usuń urządzenie w aplikacji, aby je zresetować. Aby zaktualizować urządzenia, otwórz **Przegląd** i wybierz **Zaktualizuj oprogramowanie**.`,
    },
  },
  time_based_functionality: {
    title: 'Plany',
    subtitle: 'Niech urządzenia same się włączają i wyłączają',
    description1: {
      title: 'Utwórz plan',
      text: `Otwórz kartę **Plany** w trybie sterowania, aby włączać i wyłączać urządzenia o określonych porach.`,
    },
  },
  supported: {
    langauges: {
      title: 'Języki',
      subtitle: 'Języki aplikacji',
      description1: {
        title: 'Zmień język',
        text: `Aplikacja używa języka telefonu lub angielskiego, jeśli nie zna tego języka.`,
      },
    },
    devices: {
      title: 'Urządzenia',
      subtitle: 'Urządzenia, które działają z aplikacją',
      description1: {
        title: 'Obsługiwane urządzenia',
        text: `Aplikacja działa z urządzeniami Orvanta dla Linvo Mesh i z wybranymi urządzeniami innych producentów.`,
      },
    },
  },
  mesh: {
    network: {
      title: 'Sieć mesh',
      subtitle: 'Jak porozumiewają się urządzenia',
      description1: {
        title: 'Co to jest sieć mesh?',
        text: `W sieci mesh urządzenia przekazują sobie wiadomości. Telefon musi dosięgnąć tylko jednego z nich.`,
      },
    },
    provisioning: {
      title: 'Dodawanie urządzeń',
      subtitle: 'Jak urządzenie dołącza do sieci',
      description1: {
        title: 'Co się dzieje, gdy dodajesz urządzenie?',
        text: `Gdy dodajesz urządzenie, dostaje ono klucze twojej sieci. Od tej chwili słucha tylko jej.`,
      },
    },
  },
};
