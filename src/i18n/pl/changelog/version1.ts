/**
 * Stores the Polish release notes of the 1.x app as Markdown, one entry per version and newest
 * first. Order follows the numbers, so v1_19_10 stands above v1_19_9, which a plain text sort
 * would not give. A key can't be turned into a version reliably: v1_14 belongs to 1.14.0 and v1_11
 * to 1.11.1, so the heading holds the exact number. A second heading separates firmware changes
 * from app changes where a release has both. Text lines start at the left margin because template
 * literals keep leading spaces; the two-space indents are deliberate and continue the bullet
 * above.
 */
export default {
  v1_19_10: `## Aktualizacja aplikacji (1.19.10)
- Przygotowuje sieci do wersji 2 aplikacji`,
  v1_19_9: `## Aktualizacja aplikacji (wersja 1.19.9)
- Aplikacja szybciej znajduje urządzenia`,
  v1_19_8: `## Aktualizacja aplikacji (wersja 1.19.8)
- Obsługa Androida 12`,
  v1_19_7: `## Aktualizacja aplikacji (wersja 1.19.7)
- Obsługa czujników meblowych

## Aktualizacja oprogramowania
- Włączniki ścienne zużywają mniej energii`,
  v1_19_4: `## Aktualizacja aplikacji (wersja 1.19.4)
- Pewniejsze dodawanie włączników EnOcean`,
  v1_19_3: `## Aktualizacja aplikacji (wersja 1.19.3)
- Obsługa włączników EnOcean`,
  v1_19_2: `## Aktualizacja aplikacji (wersja 1.19.2)
- Zachowanie świateł po awarii prądu

## Aktualizacja oprogramowania
- Światła pamiętają ostatni stan`,
  v1_19_1: `## Aktualizacja aplikacji (wersja 1.19.1)
- Aplikacja szybciej się uruchamia`,
  v1_19_0: `## Aktualizacja aplikacji (wersja 1.19.0)
Dzięki tej aktualizacji aplikacja jest łatwiejsza i bezpieczniejsza:
- Strony pomocy w aplikacji
- Blokada aplikacji PIN-em`,
  v1_18_2: `## Aktualizacja aplikacji (wersja 1.18.2)
- Aktualizacja urządzeń po kolei w pomieszczeniach

## Aktualizacja oprogramowania
- Płynniejsze ściemnianie`,
  v1_18_1: `## Aktualizacja aplikacji (wersja 1.18.1)
- Pewniejsze dodawanie nowych urządzeń`,
  v1_18_0: `## Aktualizacja aplikacji (wersja 1.18.0)
- Obsługa nowych urządzeń:
  Lighting Pad Lounge
  Q Four
  CUBIC
  ZEN
  Gniazdko Ledvance`,
  v1_17_0: `## Aktualizacja aplikacji (wersja 1.17.0)
- Skanowanie kodu QR sieci`,
  v1_16_1: `## Aktualizacja aplikacji (wersja 1.16.1)
- Pewniejsze odczytywanie konfiguracji sterownika`,
  v1_16_0: `## Aktualizacja aplikacji (wersja 1.16.0)
- Konfiguracja portów sterownika w aplikacji
  Wybierz, które światła są podłączone
  Zapisz konfigurację w sterowniku

## Aktualizacja oprogramowania
- Sterowniki można konfigurować`,
  v1_15_3: `## Aktualizacja aplikacji (wersja 1.15.3)
- Sceny zapisują się szybciej`,
  v1_15_0: `## Aktualizacja aplikacji (wersja 1.15.0)
- Sceny dla grup
- Obsługa świateł Rozize`,
  v1_14_1: `## Aktualizacja aplikacji (wersja 1.14.1)
- Pewniejszy import sieci`,
  v1_14: `## Aktualizacja aplikacji (wersja 1.14.0)
- Udostępnianie sieci jako pliku`,
  v1_13: `## Aktualizacja aplikacji (wersja 1.13.0)
- Obsługa pilota

## Aktualizacja oprogramowania (wersja 1.0.10)
- Szybsze połączenie z siecią`,
  v1_12: `## Aktualizacja aplikacji (wersja 1.12.0)
- Grupy mogą mieć zdjęcie`,
  v1_11: `## Aktualizacja aplikacji (wersja 1.11.1)
- Obsługa włączników ściennych`,
};
