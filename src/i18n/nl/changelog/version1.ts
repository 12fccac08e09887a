/**
 * Supplies the Dutch release notes for the 1.x app, one Markdown text per version, newest first.
 * The heading carries the version to show, because a key may be shorter: `v1_14` shows 1.14.0 and
 * `v1_11` shows 1.11.1. JavaScript keeps these keys in written order, but sorting them as plain
 * text would put `v1_19_10` between `v1_19_1` and `v1_19_2`. Lines start at the left margin
 * because spaces inside a template literal become part of the text. The two-space lines in
 * `v1_18_0` and `v1_16_0` are deliberate input: Markdown reads them as a continuation of the
 * bullet above. Firmware changes get a second heading after a blank line.
 */
export default {
  v1_19_10: `## App update (1.19.10)
- Bereidt je netwerken voor op versie 2 van de app`,
  v1_19_9: `## App update (versie 1.19.9)
- De app vindt apparaten sneller`,
  v1_19_8: `## App update (versie 1.19.8)
- Ondersteuning voor Android 12`,
  v1_19_7: `## App update (versie 1.19.7)
- Ondersteuning voor meubelsensoren

## Firmware update
- Wandschakelaars gebruiken minder energie`,
  v1_19_4: `## App update (versie 1.19.4)
- EnOcean-schakelaars aanleren werkt betrouwbaarder`,
  v1_19_3: `## App update (versie 1.19.3)
- Ondersteuning voor EnOcean-schakelaars`,
  v1_19_2: `## App update (versie 1.19.2)
- Gedrag van lampen na stroomuitval

## Firmware update
- Lampen onthouden hun laatste stand`,
  v1_19_1: `## App update (versie 1.19.1)
- De app start sneller`,
  v1_19_0: `## App update (versie 1.19.0)
Deze update maakt de app makkelijker en veiliger:
- Helppagina's in de app
- De app met een pincode vergrendelen`,
  v1_18_2: `## App update (versie 1.18.2)
- Apparaten kamer voor kamer bijwerken

## Firmware update
- Dimmen gaat vloeiender`,
  v1_18_1: `## App update (versie 1.18.1)
- Nieuwe apparaten toevoegen werkt betrouwbaarder`,
  v1_18_0: `## App update (versie 1.18.0)
- Ondersteuning voor nieuwe apparaten:
  Lighting Pad Lounge
  Q Four
  CUBIC
  ZEN
  Ledvance-stopcontact`,
  v1_17_0: `## App update (versie 1.17.0)
- De QR-code van een netwerk scannen`,
  v1_16_1: `## App update (versie 1.16.1)
- De configuratie van een box wordt betrouwbaarder gelezen`,
  v1_16_0: `## App update (versie 1.16.0)
- De poorten van een box in de app configureren
  Kiezen welke lampen zijn aangesloten
  De configuratie op de box opslaan

## Firmware update
- Boxen kunnen worden geconfigureerd`,
  v1_15_3: `## App update (versie 1.15.3)
- Scènes worden sneller opgeslagen`,
  v1_15_0: `## App update (versie 1.15.0)
- Scènes voor groepen
- Ondersteuning voor lampen van Rozize`,
  v1_14_1: `## App update (versie 1.14.1)
- Een netwerk importeren werkt betrouwbaarder`,
  v1_14: `## App update (versie 1.14.0)
- Een netwerk als bestand delen`,
  v1_13: `## App update (versie 1.13.0)
- Ondersteuning voor de afstandsbediening

## Firmware update (versie 1.0.10)
- Snellere verbinding met het netwerk`,
  v1_12: `## App update (versie 1.12.0)
- Groepen kunnen een afbeelding hebben`,
  v1_11: `## App update (versie 1.11.1)
- Ondersteuning voor wandschakelaars`,
};
