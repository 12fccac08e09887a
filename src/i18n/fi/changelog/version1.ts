/**
 * Stores the Finnish release notes of the 1.x versions as Markdown, one string per release, newest
 * first. Keys use underscores because a dot is not allowed in an unquoted property name. The key
 * does not yield the version reliably: v1_14 is headed 1.14.0, but v1_11 is headed 1.11.1, so the
 * heading is what counts. Sorting the keys as text would also go wrong, since v1_19_10 would land
 * before v1_19_2. Firmware changes get their own heading after a blank line. Lines inside the
 * template literals stay unindented, as leading spaces would become part of the Markdown.
 */
export default {
  v1_19_10: `## Sovelluspäivitys (versio 1.19.10)
- Valmistelee verkkosi sovelluksen versiota 2 varten`,
  v1_19_9: `## Sovelluspäivitys (versio 1.19.9)
- Sovellus löytää laitteet nopeammin`,
  v1_19_8: `## Sovelluspäivitys (versio 1.19.8)
- Tuki Android 12:lle`,
  v1_19_7: `## Sovelluspäivitys (versio 1.19.7)
- Tuki kalusteantureille

## Firmware-päivitys
- Seinäkytkimet kuluttavat vähemmän virtaa`,
  v1_19_4: `## Sovelluspäivitys (versio 1.19.4)
- EnOcean-kytkinten opetus on luotettavampaa`,
  v1_19_3: `## Sovelluspäivitys (versio 1.19.3)
- Tuki EnOcean-kytkimille`,
  v1_19_2: `## Sovelluspäivitys (versio 1.19.2)
- Valitse, mitä valot tekevät sähkökatkon jälkeen

## Firmware-päivitys
- Valot muistavat viimeisimmän tilansa`,
  v1_19_1: `## Sovelluspäivitys (versio 1.19.1)
- Sovellus käynnistyy nopeammin`,
  v1_19_0: `## Sovelluspäivitys (versio 1.19.0)
Päivitys tekee sovelluksesta helpomman ja turvallisemman:
- Ohjesivut sovelluksessa
- Lukitse sovellus PIN-koodilla`,
  v1_18_2: `## Sovelluspäivitys (versio 1.18.2)
- Päivitä laitteet huone kerrallaan

## Firmware-päivitys
- Himmennys on pehmeämpi`,
  v1_18_1: `## Sovelluspäivitys (versio 1.18.1)
- Uusien laitteiden lisääminen on luotettavampaa`,
  v1_18_0: `## Sovelluspäivitys (versio 1.18.0)
- Tuki uusille laitteille:
Lighting Pad Lounge
Q Four
CUBIC
ZEN
Ledvance-pistorasia`,
  v1_17_0: `## Sovelluspäivitys (versio 1.17.0)
- Skannaa verkon QR-koodi`,
  v1_16_1: `## Sovelluspäivitys (versio 1.16.1)
- Yksikön määritysten lukeminen on luotettavampaa`,
  v1_16_0: `## Sovelluspäivitys (versio 1.16.0)
- Määritä yksikön portit sovelluksessa
Valitse, mitkä valot on kytketty
Tallenna määritykset yksikköön

## Firmware-päivitys
- Yksiköt voi määrittää`,
  v1_15_3: `## Sovelluspäivitys (versio 1.15.3)
- Tilanteet tallentuvat nopeammin`,
  v1_15_0: `## Sovelluspäivitys (versio 1.15.0)
- Tilanteet ryhmille
- Tuki Rozizen valoille`,
  v1_14_1: `## Sovelluspäivitys (versio 1.14.1)
- Verkon tuonti on luotettavampaa`,
  v1_14: `## Sovelluspäivitys (versio 1.14.0)
- Jaa verkko tiedostona`,
  v1_13: `## Sovelluspäivitys (versio 1.13.0)
- Tuki kaukosäätimelle

## Firmware-päivitys (versio 1.0.10)
- Nopeampi yhteys verkkoon`,
  v1_12: `## Sovelluspäivitys (versio 1.12.0)
- Ryhmillä voi olla kuva`,
  v1_11: `## Sovelluspäivitys (versio 1.11.1)
- Tuki seinäkytkimille`,
};
