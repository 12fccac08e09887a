export default {
  zentrio: {
    title: 'Zentrio',
    description1: {
      text: `# Informacje ogólne
Sterowniki Zentrio dołączają do sieci światła w meblach. Do portów sterownika podłączasz światła i inne urządzenia, a każdym z nich sterujesz w aplikacji.

1: Dodaj sterownik jak każde inne urządzenie.
2: Otwórz go i wybierz **Dodaj urządzenia**.
3: Dla każdego portu wybierz, co jest do niego podłączone, a potem wybierz **Dalej**.

Niektóre sterowniki znają już swoje światła i działają od razu.

# Sterownik z 6 portami
![Sterownik z 6 portami](local://img1)
1: Wejście zasilania
2: Wyjście zasilania
3: Porty na światła i inne urządzenia
4: Port czujnika

# Sterownik z 4 portami
![Sterownik z 4 portami](local://img2)
1: Wejście zasilania
2: Wyjście zasilania
3: Porty na światła i inne urządzenia

# Sterownik z 2 portami
![Sterownik z 2 portami](local://img3)
1: Wejście zasilania
2: Wyjście zasilania
3: Porty na światła i inne urządzenia

# Funkcje sterownika
![Przycisk resetowania i dioda stanu](local://img4)
1: Przycisk resetowania
2: Dioda stanu

- Sterownik przekazuje wiadomości innym urządzeniom.
- Czujnik w porcie czujnika może sterować dowolną grupą.
- Możesz dodać włącznik EnOcean.
- Podłączyłeś coś innego? Przejdź w tryb konfiguracji i otwórz kartę **Urządzenia**. Otwórz sterownik i jego menu, a potem wybierz **Zmień konfigurację**.

Gdzie umieścić sterownik, przeczytasz na stronie **Właściwe miejsce dla urządzenia**.`,
    },
  },
  wallswitch: {
    title: 'Włącznik ścienny',
    description1: {
      text: `# Włącznik ścienny
Włącznik ścienny działa na baterię, więc możesz go umieścić, gdzie chcesz. Każdy jego przycisk może sterować pomieszczeniem, grupą lub sceną.

# Połącz wszystkie przyciski naraz
1: Przejdź w tryb konfiguracji i otwórz kartę **Urządzenia**.
2: Otwórz włącznik i wybierz **Szybka konfiguracja**.
3: Wybierz grupę, pomieszczenie lub kilka urządzeń.
4: Gdy aplikacja poprosi o wybudzenie włącznika, przytrzymaj dowolny jego przycisk.

# Połącz każdy przycisk osobno
1: Przejdź w tryb konfiguracji i otwórz kartę **Urządzenia**.
2: Otwórz włącznik i wybierz **Dostosuj**.
3: Dotknij przycisku na obrazku, wybierz **Połącz** i wskaż, czym ma sterować.
4: Wybierz, co się stanie, gdy naciśniesz przycisk, przytrzymasz go lub naciśniesz dwa razy.
5: Wybierz **Zapisz** i wybudź włącznik.

# Połącz przycisk z czymś innym
Dotknij ikony zamiany w sekcji **Steruje**.

_Wskazówka_: Włącznik reaguje powoli? Otwórz jego menu i wybierz **Sprawdź baterię**.`,
    },
  },
  wallswitch_us: {
    title: 'Włącznik ścienny US',
    description1: {
      text: `# Włącznik ścienny US
To włącznik ścienny na rynek USA. Działa na baterię. Każdy jego przycisk może sterować pomieszczeniem, grupą lub sceną.

1: Przejdź w tryb konfiguracji i otwórz kartę **Urządzenia**.
2: Otwórz włącznik i wybierz **Szybka konfiguracja**.
3: Wybierz grupę, pomieszczenie lub kilka urządzeń.
4: Gdy aplikacja poprosi o wybudzenie włącznika, przytrzymaj dowolny jego przycisk.

Aby połączyć każdy przycisk osobno, zamiast **Szybka konfiguracja** wybierz **Dostosuj**.`,
    },
  },
  remote: {
    title: 'Pilot',
    description1: {
      text: `# Pilot
Pilot ma sześć kanałów. Każdy kanał steruje własną grupą lub pomieszczeniem.

![Elementy sterujące pilota](local://img1)

1: **Środkowy przycisk:** krótkie naciśnięcie włącza grupę, długie ją wyłącza.
2: **Pokrętło:** rozjaśnia i ściemnia światła oraz zmienia odcień bieli i kolor.
3: **Przyciski A, B i C:** aktywują twoje sceny i presety.

# Połącz kanał
1: Przejdź w tryb konfiguracji i otwórz kartę **Urządzenia**.
2: Otwórz pilota i wybierz kanał od 1 do 6.
3: Wybierz **Połącz**, a potem grupę, pomieszczenie lub kilka urządzeń.
4: Gdy aplikacja poprosi o wybudzenie pilota, przytrzymaj dowolny jego przycisk.

# Wybierz sceny dla przycisków
![Kanały i przyciski scen pilota](local://img2)
1: Kanały od 1 do 6
2: Przyciski scen A, B i C

Otwórz kanał i wybierz **Przycisk A**, **Przycisk B** lub **Przycisk C**. Następnie wybierz scenę lub preset i dotknij **Zapisz** lub **Gotowe**. Każdy kanał ma własne sceny.

# Zresetuj pilota
![Przycisk resetowania pilota](local://img3)

Najlepiej usuń pilota w aplikacji, gdy masz połączenie z siecią. Jeśli to niemożliwe, użyj przycisku resetowania zgodnie z instrukcją.`,
    },
  },
  remote_eco: {
    title: 'Pilot Eco',
    description1: {
      text: `# Pilot Eco
Pilot Eco steruje jedną grupą lub jednym pomieszczeniem.

![Pilot Eco](local://img1)

- **Pokrętło:** rozjaśnia i ściemnia światła oraz zmienia odcień bieli i kolor.
- **Przyciski od 1 do 4:** aktywują twoje sceny i presety.

# Połącz pilota
1: Przejdź w tryb konfiguracji i otwórz kartę **Urządzenia**.
2: Otwórz pilota i wybierz **Połącz**.
3: Wybierz grupę, pomieszczenie lub kilka urządzeń.
4: Gdy aplikacja poprosi o wybudzenie pilota, przytrzymaj dowolny jego przycisk.

# Wybierz sceny dla przycisków
Otwórz pilota i dotknij jednego z przycisków. Następnie wybierz scenę lub preset i dotknij **Zapisz** lub **Gotowe**.`,
    },
  },
  furniture_switch: {
    title: 'Włącznik meblowy',
    description1: {
      text: `# Włącznik meblowy
Włącznik meblowy to mały włącznik do twoich mebli. Działa na baterię i steruje jedną grupą lub jednym pomieszczeniem.

1: Przejdź w tryb konfiguracji i otwórz kartę **Urządzenia**.
2: Otwórz włącznik i wybierz **Połącz**.
3: Wybierz grupę, pomieszczenie lub kilka urządzeń.
4: Gdy aplikacja poprosi o wybudzenie włącznika, przytrzymaj dowolny jego przycisk.

Możesz teraz włączać, wyłączać i ściemniać światła oraz zmieniać ich odcień bieli i kolor.

Aby połączyć włącznik z czymś innym, dotknij ikony zamiany w sekcji **Steruje**.`,
    },
  },
  two_channel_interface: {
    title: 'Interfejs 2-kanałowy (80-230V)',
    description1: {
      text: `# Interfejs 2-kanałowy (80-230V)
Interfejs dołącza do sieci zwykłe włączniki ścienne. Ma dwa wejścia na włączniki i jedno wyjście na lampę. W aplikacji nazywa się **Włącznik 2-kan.**

**Ostrzeżenie:** to urządzenie podłącza się do napięcia sieciowego. Montaż zleć uprawnionemu elektrykowi.

1: Dodaj interfejs jak każde inne urządzenie. Na liście urządzeń znajdziesz go dwa razy: pozycja z żarówką to lampa na wyjściu, a pozycja z włącznikiem to oba wejścia.
2: Otwórz pozycję z włącznikiem.
3: Wybierz **Szybka konfiguracja**, a potem grupę lub pomieszczenie, którymi mają sterować włączniki.

Aby każde wejście miało własne zadanie, wybierz **Dostosuj**.`,
    },
  },
  four_channel_interface: {
    title: 'Interfejs 4-kanałowy (bateria)',
    description1: {
      text: `# Interfejs 4-kanałowy (bateria)
Interfejs dołącza do sieci do czterech zwykłych przycisków. Działa na baterię. W aplikacji nazywa się **Włącznik 4-kan.**

1: Podłącz przyciski zgodnie z instrukcją interfejsu.
2: Dodaj interfejs jak każde inne urządzenie. Trzymaj przy tym jeden z przycisków, aby interfejs nie zasnął.
3: Otwórz go i wybierz **Szybka konfiguracja**, aby połączyć wszystkie przyciski z jedną grupą lub jednym pomieszczeniem, albo **Dostosuj**, aby połączyć każdy przycisk osobno.`,
    },
  },
  motion_sensor: {
    title: 'Czujnik ruchu',
    description1: {
      text: `# Czujnik ruchu
Czujnik meblowy włącza światła, gdy wykryje ruch, i wyłącza je, gdy nikogo już nie ma. Jest dostępny na baterię i na zasilanie sieciowe.

1: Przejdź w tryb konfiguracji i otwórz kartę **Urządzenia**.
2: Otwórz czujnik i wybierz **Połącz**.
3: Wybierz grupę, pomieszczenie lub kilka urządzeń.
4: Czujnik na baterię: gdy aplikacja poprosi o jego wybudzenie, porusz przed nim dłonią.

# Ustaw, jak ma reagować
Przejdź w tryb konfiguracji i otwórz kartę **Urządzenia**. Otwórz czujnik i wybierz **Ustawienia**:

- **Próg jasności:** czujnik reaguje tylko wtedy, gdy jest dość ciemno.
- **Opóźnienie wyłączenia:** jak długo światła świecą po ostatnim ruchu.
- **Czas wygaszania:** jak powoli światła gasną.
- **Opóźnienie włączenia:** jak długo czujnik czeka, zanim włączy światła.

Chcesz w nocy łagodniejszego światła? Wybierz **Po wykryciu ruchu**, wskaż preset i wybierz **Połącz**.`,
    },
  },
  zentrio_sensors: {
    title: 'Czujniki Zentrio',
    description1: {
      text: `# Czujniki Zentrio
Niektóre sterowniki mają port czujnika na włącznik, ściemniacz lub czujnik ruchu w meblach.

1: Podłącz czujnik do portu czujnika w sterowniku.
2: Przejdź w tryb konfiguracji i otwórz kartę **Urządzenia**.
3: Otwórz sterownik i jego menu, a potem wybierz **Zmień konfigurację**.
4: Włącz **Port czujnika** i wybierz **Dalej**.
5: Otwórz czujnik, który jest teraz na liście urządzeń, i wybierz **Połącz**.
6: Wybierz, czym ma sterować. Może to być dowolna grupa lub pomieszczenie, nie tylko światła tego sterownika.`,
    },
  },
  modul_q: {
    title: 'Modul Q - lampa sufitowa',
    description1: {
      text: `# Modul Q - lampa sufitowa
Modul Q to lampa sufitowa Rozize z regulowaną bielą: wybierasz między ciepłym a chłodnym światłem.

- **Jasność:** otwórz lampę i przeciągnij palcem po pierścieniu.
- **Odcień bieli:** otwórz lampę i wybierz **Barwa światła**.
- **Po awarii prądu:** otwórz menu lampy, wybierz **Ustawienia** i wskaż, jak ma się włączyć.

**Ostrzeżenie:** tę lampę podłącza się do napięcia sieciowego. Montaż zleć uprawnionemu elektrykowi.`,
    },
  },
  cubic: {
    title: 'Cubic - lampa sufitowa',
    description1: {
      text: `# Cubic - lampa sufitowa
Cubic to lampa sufitowa Rozize z regulowaną bielą: wybierasz między ciepłym a chłodnym światłem.

- **Jasność:** otwórz lampę i przeciągnij palcem po pierścieniu.
- **Odcień bieli:** otwórz lampę i wybierz **Barwa światła**.
- **Po awarii prądu:** otwórz menu lampy, wybierz **Ustawienia** i wskaż, jak ma się włączyć.

**Ostrzeżenie:** tę lampę podłącza się do napięcia sieciowego. Montaż zleć uprawnionemu elektrykowi.`,
    },
  },
  q_four: {
    title: 'Q Four - lampa sufitowa',
    description1: {
      text: `# Q Four - lampa sufitowa
Q Four to lampa sufitowa Rozize z regulowaną bielą: wybierasz między ciepłym a chłodnym światłem.

- **Jasność:** otwórz lampę i przeciągnij palcem po pierścieniu.
- **Odcień bieli:** otwórz lampę i wybierz **Barwa światła**.
- **Po awarii prądu:** otwórz menu lampy, wybierz **Ustawienia** i wskaż, jak ma się włączyć.

**Ostrzeżenie:** tę lampę podłącza się do napięcia sieciowego. Montaż zleć uprawnionemu elektrykowi.`,
    },
  },
  zen: {
    title: 'ZEN - lampa podłogowa',
    description1: {
      text: `# ZEN - lampa podłogowa
ZEN to lampa Rozize, która stoi na podłodze. Ma regulowaną biel: wybierasz między ciepłym a chłodnym światłem.

- **Jasność:** otwórz lampę i przeciągnij palcem po pierścieniu.
- **Odcień bieli:** otwórz lampę i wybierz **Barwa światła**.
- **Po awarii prądu:** otwórz menu lampy, wybierz **Ustawienia** i wskaż, jak ma się włączyć.

_Wskazówka_: Wyłączaj lampę w aplikacji lub włącznikiem dodanym w aplikacji i zostaw ją podłączoną. Bez prądu nie może przekazywać wiadomości innym urządzeniom.`,
    },
  },
  lighting_pad_lounge: {
    title: 'Lighting Pad Lounge',
    description1: {
      text: `# Lighting Pad Lounge
Lighting Pad Lounge marki Rozize ma dwa światła, jedno świeci w dół, a drugie w górę, oraz czujnik dla każdego z nich. W aplikacji zobaczysz je, gdy otworzysz tę lampę:

- **Światło w dół** i **Światło w górę:** ustaw jasność i odcień bieli każdego światła.
- **Czujnik dolny** i **Czujnik górny:** na początku sterują światłami samej lampy.

# Niech czujnik steruje czymś innym
1: Przejdź w tryb konfiguracji i otwórz kartę **Urządzenia**.
2: Otwórz czujnik.
3: Dotknij ikony zamiany w sekcji **Steruje**.
4: Wybierz grupę, pomieszczenie lub kilka urządzeń.

Jeśli nie potrzebujesz czujników, wybierz na stronie lampy **Wyłącz czujniki**.`,
    },
  },
  gateway: {
    title: 'Bramka i Amazon Alexa',
    description1: {
      text: `# Bramka i Amazon Alexa
Linvo Mesh Gateway łączy twoją sieć z internetem. Możesz wtedy sterować urządzeniami głosem z Amazon Alexa.

# Skonfiguruj bramkę
1: Dodaj bramkę jak każde inne urządzenie.
2: Podłącz ją do routera kablem sieciowym.
3: Przejdź w tryb sterowania. Na stronie głównej w punkcie **Skonfiguruj bramkę** wybierz **Rozpocznij konfigurację** i wykonaj kolejne kroki. Potrzebujesz konta Linvo Cloud, które możesz utworzyć po drodze.

# Użyj WiFi zamiast kabla
W trybie konfiguracji otwórz ustawienia i wybierz **Ustawienia eksperckie**. Włącz **Włącz ustawienia eksperckie**, a potem **Włącz połączenie przez WiFi**. Podczas konfiguracji bramki pojawi się teraz przycisk **Użyj WiFi**.

# Połącz Alexę
1: Zainstaluj aplikację Alexa i zaloguj się kontem Amazon.
2: Przejdź w tryb sterowania. Otwórz ustawienia i wybierz **Bramka**.
3: Wybierz **Połącz Alexa Skill**.
4: Pozwól Alexie sterować urządzeniami.
5: Niech Alexa wyszuka nowe urządzenia.

Możesz teraz na przykład poprosić Alexę o włączenie świateł w kuchni.`,
    },
  },
  ledvance_socket: {
    title: 'Gniazdko Ledvance',
    description1: {
      text: `# Gniazdko Ledvance
Dzięki temu gniazdku włączysz i wyłączysz w aplikacji dowolną lampę lub sprzęt.

1: Podłącz gniazdko i dodaj je jak każde inne urządzenie.
2: Otwórz stronę gniazdka i włącz je lub wyłącz przyciskiem.

Gniazdko możesz dodać do pomieszczeń i grup razem z urządzeniami Orvanta, ale nie do scen.`,
    },
  },
  jung_wallswitch: {
    title: 'Włącznik ścienny JUNG HOME',
    description1: {
      text: `# Włącznik ścienny JUNG HOME
_Uwaga_: Produktów JUNG HOME nie wytwarza ORVANTA. ORVANTA nie ma wpływu na ich sprzęt i oprogramowanie. Ich oprogramowanie aktualizuje się tylko w aplikacji Jung.

**Ostrzeżenie:** ten produkt podłącza się do napięcia sieciowego. Montaż zleć uprawnionemu elektrykowi.

## Skonfiguruj włącznik
1: Dodaj włącznik jak każde inne urządzenie. Jeśli nie ma go na liście, najpierw usuń go z aplikacji Jung i zresetuj.
2: Otwórz włącznik. Jeśli obrazek się nie zgadza, wybierz **Zmień układ** i wskaż swoje przyciski lub klawisze.
3: Wybierz **Szybka konfiguracja**, aby połączyć wszystkie przyciski naraz, lub **Dostosuj**, aby połączyć każdy osobno.

## Warto wiedzieć
Włącznik zna dwa gesty: naciśnięcie i przytrzymanie.`,
    },
  },
  jung_socket: {
    title: 'Gniazdko JUNG HOME SCHUKO',
    description1: {
      text: `# Gniazdko JUNG HOME SCHUKO
_Uwaga_: Produktów JUNG HOME nie wytwarza ORVANTA. ORVANTA nie ma wpływu na ich sprzęt i oprogramowanie. Ich oprogramowanie aktualizuje się tylko w aplikacji Jung.

**Ostrzeżenie:** ten produkt podłącza się do napięcia sieciowego. Montaż zleć uprawnionemu elektrykowi.

## Skonfiguruj gniazdko
1: Dodaj gniazdko jak każde inne urządzenie. Jeśli nie ma go na liście, najpierw usuń je z aplikacji Jung i zresetuj.
2: Otwórz stronę gniazdka. Jeśli aplikacja informuje, że nie jest jeszcze skonfigurowane, wybierz **Skonfiguruj**.
3: Włącz lub wyłącz gniazdko przyciskiem.

## Warto wiedzieć
Gniazdko możesz dodać do pomieszczeń i grup, ale nie do scen. Jego plany muszą się powtarzać co najmniej w jeden dzień tygodnia.`,
    },
  },
  steinel_devices: {
    title: 'Urządzenia Steinel',
    description1: {
      text: `# Urządzenia Steinel
Światła i czujniki ruchu Steinel z Bluetooth Mesh działają razem z innymi urządzeniami. Dodaj je jak każde inne urządzenie.

- **Światła:** otwórz światło, aby je włączyć, wyłączyć lub ściemnić.
- **Światła z czujnikiem:** światło i jego czujnik są na liście osobnymi urządzeniami.
- **Czujniki:** otwórz czujnik, wybierz **Połącz** i wskaż, czym ma sterować.

**Ostrzeżenie:** te urządzenia podłącza się do napięcia sieciowego. Montaż zleć uprawnionemu elektrykowi.`,
    },
  },
  enocean_switch: {
    description1: {
      text: `# Włącznik EnOcean
Włącznik EnOcean nie potrzebuje baterii. Jego sygnał odbiera i przekazuje dalej pobliskie urządzenie ze stałym zasilaniem.`,
    },
  },
};
