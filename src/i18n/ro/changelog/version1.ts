/**
 * Keeps the Romanian release notes of the 1.x app, one string per release, newest first. Keys
 * write the version with underscores because a dot cannot stand in an unquoted key. From 1.14.1
 * upwards they carry three numbers, while the four oldest carry two, and the heading gives the
 * full version: v1_11 is headed 1.11.1. Plain text sorting would break the order, since "v1_19_10"
 * sorts before "v1_19_9". Some numbers have no entry, for example 1.19.5, so a lookup by version
 * can find nothing. Line breaks and the two-space indents under a bullet belong to the text.
 */
export default {
  v1_19_10: `## Actualizarea aplicației (versiunea 1.19.10)
- Îți pregătește rețelele pentru versiunea 2 a aplicației`,
  v1_19_9: `## Actualizarea aplicației (versiunea 1.19.9)
- Aplicația găsește dispozitivele mai repede`,
  v1_19_8: `## Actualizarea aplicației (versiunea 1.19.8)
- Suport pentru Android 12`,
  v1_19_7: `## Actualizarea aplicației (versiunea 1.19.7)
- Suport pentru senzori de mobilă

## Actualizare de firmware
- Întrerupătoarele de perete consumă mai puțină energie`,
  v1_19_4: `## Actualizarea aplicației (versiunea 1.19.4)
- Întrerupătoarele EnOcean se adaugă mai sigur`,
  v1_19_3: `## Actualizarea aplicației (versiunea 1.19.3)
- Suport pentru întrerupătoare EnOcean`,
  v1_19_2: `## Actualizarea aplicației (versiunea 1.19.2)
- Comportamentul luminilor după o pană de curent

## Actualizare de firmware
- Luminile își amintesc ultima stare`,
  v1_19_1: `## Actualizarea aplicației (versiunea 1.19.1)
- Aplicația pornește mai repede`,
  v1_19_0: `## Actualizarea aplicației (versiunea 1.19.0)
Cu această actualizare, aplicația este mai ușor de folosit și mai sigură:
- Pagini de ajutor în aplicație
- Blocarea aplicației cu un PIN`,
  v1_18_2: `## Actualizarea aplicației (versiunea 1.18.2)
- Actualizarea dispozitivelor cameră cu cameră

## Actualizare de firmware
- Luminozitatea se schimbă mai lin`,
  v1_18_1: `## Actualizarea aplicației (versiunea 1.18.1)
- Dispozitivele noi se adaugă mai sigur`,
  v1_18_0: `## Actualizarea aplicației (versiunea 1.18.0)
- Suport pentru dispozitive noi:
  Lighting Pad Lounge
  Q Four
  CUBIC
  ZEN
  Priza Ledvance`,
  v1_17_0: `## Actualizarea aplicației (versiunea 1.17.0)
- Scanarea codului QR al unei rețele`,
  v1_16_1: `## Actualizarea aplicației (versiunea 1.16.1)
- Configurația unui controler se citește mai sigur`,
  v1_16_0: `## Actualizarea aplicației (versiunea 1.16.0)
- Configurarea porturilor unui controler în aplicație
  Alege ce lumini sunt conectate
  Salvează configurația în controler

## Actualizare de firmware
- Controlerele pot fi configurate`,
  v1_15_3: `## Actualizarea aplicației (versiunea 1.15.3)
- Scenele se salvează mai repede`,
  v1_15_0: `## Actualizarea aplicației (versiunea 1.15.0)
- Scene pentru grupuri
- Suport pentru lumini Rozize`,
  v1_14_1: `## Actualizarea aplicației (versiunea 1.14.1)
- Rețelele se importă mai sigur`,
  v1_14: `## Actualizarea aplicației (versiunea 1.14.0)
- Partajarea unei rețele ca fișier`,
  v1_13: `## Actualizarea aplicației (versiunea 1.13.0)
- Suport pentru telecomandă

## Actualizare de firmware (versiunea 1.0.10)
- Conectare mai rapidă la rețea`,
  v1_12: `## Actualizarea aplicației (versiunea 1.12.0)
- Grupurile pot avea o imagine`,
  v1_11: `## Actualizarea aplicației (versiunea 1.11.1)
- Suport pentru întrerupătoare de perete`,
};
