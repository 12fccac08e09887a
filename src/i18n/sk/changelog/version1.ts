/**
 * Maps 1.x app versions to Slovak release notes, newest first. Underscores replace dots so the
 * keys are valid identifiers, and JavaScript keeps such string keys in insertion order, so a new
 * entry belongs at its place in the sequence. Sorting the keys as text would break that order,
 * because v1_19_10 comes before v1_19_9. The version to display stands in the heading and can't be
 * rebuilt from the key: v1_14 is headed 1.14.0 but v1_11 is headed 1.11.1. Values use
 * Markdown-style headings and bullets, a second heading separates firmware notes, and lines
 * indented by two spaces belong to the bullet above.
 */
export default {
  v1_19_10: `## Aktualizácia aplikácie (1.19.10)
- Pripraví vaše siete na verziu 2 aplikácie`,
  v1_19_9: `## App - aktualizácia (verzia 1.19.9)
- Aplikácia nájde zariadenia rýchlejšie`,
  v1_19_8: `## App - aktualizácia (verzia 1.19.8)
- Podpora systému Android 12`,
  v1_19_7: `## App - aktualizácia (verzia 1.19.7)
- Podpora nábytkových senzorov

## Aktualizácia firmvéru
- Nástenné vypínače majú nižšiu spotrebu`,
  v1_19_4: `## App - aktualizácia (verzia 1.19.4)
- Párovanie vypínačov EnOcean je spoľahlivejšie`,
  v1_19_3: `## App - aktualizácia (verzia 1.19.3)
- Podpora vypínačov EnOcean`,
  v1_19_2: `## App - aktualizácia (verzia 1.19.2)
- Správanie svetiel po výpadku prúdu

## Aktualizácia firmvéru
- Svetlá si pamätajú posledný stav`,
  v1_19_1: `## Aktualizácia aplikácie (verzia 1.19.1)
- Aplikácia sa rýchlejšie spúšťa`,
  v1_19_0: `## Aktualizácia aplikácie (verzia 1.19.0)
S touto aktualizáciou je aplikácia jednoduchšia a bezpečnejšia:
- Stránky pomoci priamo v aplikácii
- Zamknutie aplikácie PIN kódom`,
  v1_18_2: `## App - aktualizácia (verzia 1.18.2)
- Aktualizácia zariadení po miestnostiach

## Aktualizácia firmvéru
- Plynulejšie stmievanie`,
  v1_18_1: `## App - aktualizácia (verzia 1.18.1)
- Pridávanie nových zariadení je spoľahlivejšie`,
  v1_18_0: `## App - aktualizácia (verzia 1.18.0)
- Podpora nových zariadení:
  Lighting Pad Lounge
  Q Four
  CUBIC
  ZEN
  Zásuvka Ledvance`,
  v1_17_0: `## App - aktualizácia (verzia 1.17.0)
- Skenovanie QR kódu siete`,
  v1_16_1: `## App - aktualizácia (verzia 1.16.1)
- Načítanie konfigurácie boxu je spoľahlivejšie`,
  v1_16_0: `## App - aktualizácia (verzia 1.16.0)
- Konfigurácia portov boxu v aplikácii
  Vyberte, ktoré svetlá sú zapojené
  Uložte konfiguráciu do boxu

## Aktualizácia firmvéru
- Boxy možno konfigurovať`,
  v1_15_3: `## Aktualizácia aplikácie (verzia 1.15.3)
- Scény sa ukladajú rýchlejšie`,
  v1_15_0: `## App - aktualizácia (verzia 1.15.0)
- Scény pre skupiny
- Podpora svetiel Rozize`,
  v1_14_1: `## App - aktualizácia (verzia 1.14.1)
- Import siete je spoľahlivejší`,
  v1_14: `## App - aktualizácia (verzia 1.14.0)
- Zdieľanie siete ako súboru`,
  v1_13: `## App - aktualizácia (verzia 1.13.0)
- Podpora diaľkového ovládača

## Aktualizácia firmvéru (verzia 1.0.10)
- Rýchlejšie pripojenie k sieti`,
  v1_12: `## App - aktualizácia (verzia 1.12.0)
- Skupiny môžu mať obrázok`,
  v1_11: `## App - aktualizácia (verzia 1.11.1)
- Podpora nástenných vypínačov`,
};
