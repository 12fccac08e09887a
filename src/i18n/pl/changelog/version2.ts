/**
 * Stores the Polish release notes of the 2.x app as Markdown, newest first, from 2.1.6 down to
 * 2.0.0. Here each key maps directly to its heading: drop the v and turn underscores into dots, so
 * v2_0_15 gives 2.0.15. Sorting keys as text would break the order, because v2_0_9 would rank
 * above v2_0_15. Smaller releases label each bullet as a feature or a fix, while 2.1.0 and 2.0.0
 * list their changes without labels. Only 2.1.0 has a separate firmware section, which gives one
 * version per device family. Line breaks inside the template literals are content, since each
 * bullet needs its own line.
 */
export default {
  v2_1_6: `## 2.1.6
- Naprawa: Pilot zachowuje przyciski scen, gdy połączysz kanał z inną grupą
- Naprawa: Urządzenia ze słabą baterią znów są widoczne na stronie głównej`,
  v2_1_5: `## 2.1.5
- Funkcja: Sprawdź baterię urządzenia w jego menu
- Poprawka: Plany z własnym przejściem pokazują właściwy czas`,
  v2_1_4: `## 2.1.4
- Funkcja: Prześlij własne certyfikaty do połączenia bramki przez MQTT
- Poprawka: Bramka łączy się ponownie po zmianie hasła WiFi
- Poprawka: Teksty w ustawieniach urządzeń nie są już ucinane`,
  v2_1_3: `## 2.1.3
- Funkcja: Wybierz układ swojego włącznika ściennego JUNG HOME
- Poprawka: Przenoszenie kilku urządzeń do innego pomieszczenia działa pewniej`,
  v2_1_2: `## 2.1.2
- Poprawka: Dwukrotne zeskanowanie kodu QR nie pobiera już sieci dwa razy
- Poprawka: Kolory presetów wyglądają tak samo na wszystkich urządzeniach`,
  v2_1_1: `## 2.1.1
- Funkcja: Zobacz, na ile grup, scen i planów urządzenie ma miejsce
- Naprawa: Dodawanie urządzenia nie przerywa się już, gdy telefon blokuje ekran
- Naprawa: Grupy zaimportowanej sieci pojawiają się od razu`,
  v2_1_0: `## 2.1.0
- Nowy przegląd z listą zadań do instalacji
- Podsumowanie wszystkich urządzeń i pomieszczeń sieci
- Szybka konfiguracja włączników ściennych
- Osobne akcje dla naciśnięcia, przytrzymania i podwójnego naciśnięcia przycisku
- Obsługa pilota Eco z czterema przyciskami scen
- Obsługa włącznika meblowego
- Obsługa czujników meblowych na baterię i na zasilanie sieciowe
- Obsługa włączników ściennych, gniazdek i czujników ruchu JUNG HOME
- Obsługa okucia klapy Plindo
- Obsługa zasilaczy LED Quorell Mono i Quorell TW
- Zmiana kolorów z trzema szybkościami
- Edycja presetów sieci
- Wybór wszystkich ulubionych na jednej stronie
- Plany z początkiem i końcem
- Plany, które płynnie rozjaśniają i wygaszają światła
- Przenoszenie urządzeń do innego pomieszczenia
- Aktualizacja wszystkich urządzeń w pomieszczeniu jedno po drugim
- Blokada aplikacji PIN-em
- Połączenie MQTT dla bramki
- Nowe strony pomocy

## Firmware 
- Wersja 5.1.15 dla urządzeń Orvanta
- Wersja 1.6.2 dla urządzeń z ESP32`,
  v2_0_15: `## 2.0.15
- Naprawa: Włączniki ścienne szybciej się wybudzają przy zapisywaniu ustawień
- Naprawa: Usunięte sceny znikają z ulubionych`,
  v2_0_14: `## 2.0.14
- Nowość: Zapisuj ulubione kolory i barwy światła
- Naprawiono: Koło kolorów dokładniej podąża za palcem`,
  v2_0_13: `## 2.0.13
- Funkcja: Skonfiguruj czujniki lampy Lighting Pad Lounge
- Naprawa: Urządzenia po zmianie nazwy wszędzie mają nową nazwę`,
  v2_0_12: `## 2.0.12
- Funkcja: Archiwizuj sieci, których teraz nie potrzebujesz
- Naprawa: Po włączeniu Bluetooth aplikacja łączy się szybciej`,
  v2_0_11: `## 2.0.11
- Funkcja: Zobacz barwę świateł na liście urządzeń
- Naprawa: Plany około północy działają we właściwe dni`,
  v2_0_10: `## 2.0.10
- Funkcja: Włącz port czujnika sterownika Zentrio w aplikacji
- Naprawa: Zmiana konfiguracji sterownika Zentrio zachowuje nazwy jego urządzeń`,
  v2_0_9: `## 2.0.9
- Funkcja: Wybierz, co światła robią po awarii prądu
- Poprawka: Aplikacja pyta, zanim zastąpi ponownie importowaną sieć`,
  v2_0_8: `## 2.0.8
- Funkcja: Połącz bramkę przez WiFi
- Naprawa: Pasek postępu aktualizacji już się nie cofa`,
  v2_0_7: `## 2.0.7
- Funkcja: Dodawaj włączniki EnOcean kodem QR
- Naprawa: Grupy z wieloma urządzeniami włączają się i wyłączają jednocześnie`,
  v2_0_6: `## 2.0.6
- Funkcja: Nowe logo Orvanta lighting na stronie startowej
- Naprawa: Udostępnianie sieci działa na wszystkich telefonach z Androidem`,
  v2_0_5: `## 2.0.5
- Funkcja: Obsługa lamp sufitowych Rozize z regulowaną bielą
- Naprawa: Sceny zapisują się w urządzeniach, które wcześniej były nieosiągalne`,
  v2_0_4: `## 2.0.4
- Funkcja: Nowe logo Orvanta lighting jako ikona aplikacji
- Naprawa: Pomieszczenia pokazują właściwą liczbę urządzeń`,
  v2_0_3: `## 2.0.3
- Funkcja: Obsługa żarówek Tirsa
- Naprawa: Ściemnianie pokrętłem jest płynniejsze`,
  v2_0_2: `## 2.0.2
- Funkcja: Wybierz jasny lub ciemny motyw
- Naprawa: Klawiatura nie zasłania już nazwy urządzenia`,
  v2_0_1: `## 2.0.1
- Funkcja: Rozpoznaj urządzenie, zanim je dodasz
- Naprawa: Sieci z pierwszej aplikacji zachowują symbole pomieszczeń`,
  v2_0_0: `## 2.0.0
- Całkiem nowa aplikacja o świeżym wyglądzie
- Tryb konfiguracji dla instalatorów i tryb sterowania na co dzień
- Sceny z urządzeniami ze wszystkich pomieszczeń
- Plany, które same włączają i wyłączają urządzenia
- Sterowanie głosem z Amazon Alexa i Linvo Mesh Gateway`,
};
