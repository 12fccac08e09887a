/**
 * Holds the Danish release notes for version 1 of the app as Markdown, one string per release,
 * newest first. The order comes from the position in the object; sorting the keys as text would
 * break it, because v1_19_10 sorts before v1_19_9. A key does not always spell out the full
 * version: v1_14 is headed 1.14.0 and v1_11 is headed 1.11.1. Numbers are also skipped, such as
 * 1.19.5, so a lookup by version can yield undefined. Firmware changes get a second heading within
 * the same entry. Lines start at the left margin because indentation would become part of the
 * Markdown.
 */
export default {
  v1_19_10: `## Appopdatering (version 1.19.10)
- Forbereder dine netværk til version 2 af appen`,
  v1_19_9: `## Appopdatering (version 1.19.9)
- Appen finder enheder hurtigere`,
  v1_19_8: `## Appopdatering (version 1.19.8)
- Understøtter Android 12`,
  v1_19_7: `## Appopdatering (version 1.19.7)
- Understøtter møbelsensorer

## Firmwareopdatering
- Vægkontakter bruger mindre energi`,
  v1_19_4: `## Appopdatering (version 1.19.4)
- Det er mere pålideligt at tilføje EnOcean-kontakter`,
  v1_19_3: `## Appopdatering (version 1.19.3)
- Understøtter EnOcean-kontakter`,
  v1_19_2: `## Appopdatering (version 1.19.2)
- Vælg, hvad lamper gør efter en strømafbrydelse

## Firmwareopdatering
- Lamper husker deres seneste tilstand`,
  v1_19_1: `## Appopdatering (version 1.19.1)
- Appen starter hurtigere`,
  v1_19_0: `## Appopdatering (version 1.19.0)
Opdateringen gør appen nemmere og sikrere at bruge:
- Hjælpesider i appen
- Lås appen med en PIN-kode`,
  v1_18_2: `## Appopdatering (version 1.18.2)
- Opdater enheder rum for rum

## Firmwareopdatering
- Blødere dæmpning`,
  v1_18_1: `## Appopdatering (version 1.18.1)
- Det er mere pålideligt at tilføje nye enheder`,
  v1_18_0: `## Appopdatering (version 1.18.0)
- Understøtter nye enheder:
Lighting Pad Lounge
Q Four
CUBIC
ZEN
Ledvance-stikkontakt`,
  v1_17_0: `## Appopdatering (version 1.17.0)
- Scan et netværks QR-kode`,
  v1_16_1: `## Appopdatering (version 1.16.1)
- En boks' konfiguration læses mere pålideligt`,
  v1_16_0: `## Appopdatering (version 1.16.0)
- Konfigurer en boks' porte i appen
Vælg, hvilke lamper der er tilsluttet
Gem konfigurationen i boksen

## Firmwareopdatering
- Bokse kan konfigureres`,
  v1_15_3: `## Appopdatering (version 1.15.3)
- Scenarier gemmes hurtigere`,
  v1_15_0: `## Appopdatering (version 1.15.0)
- Scenarier til grupper
- Understøtter lamper fra Rozize`,
  v1_14_1: `## Appopdatering (version 1.14.1)
- Det er mere pålideligt at importere et netværk`,
  v1_14: `## Appopdatering (version 1.14.0)
- Del et netværk som en fil`,
  v1_13: `## Appopdatering (version 1.13.0)
- Understøtter fjernbetjeningen

## Firmwareopdatering (version 1.0.10)
- Hurtigere forbindelse til netværket`,
  v1_12: `## Appopdatering (version 1.12.0)
- Grupper kan have et billede`,
  v1_11: `## Appopdatering (version 1.11.1)
- Understøtter vægkontakter`,
};
