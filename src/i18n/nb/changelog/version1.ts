/**
 * Holds the Norwegian release notes for the 1.x versions, newest first, as markdown in template
 * literals. The tests compare each entry with English line by line: v1_16_0 has to give '## ', '-
 * ', then three plain or blank lines, then '## ' and '- '. Adding a bullet, dropping a blank line
 * or indenting a line therefore fails, while the wording is free. A key doesn't always spell out
 * the whole version: v1_14 is headed 1.14.0 and v1_11 is headed 1.11.1. Existing keys have to stay
 * as they are in English, since texts are matched by key.
 */
export default {
  v1_19_10: `## Appoppdatering (versjon 1.19.10)
- Forbereder nettverkene dine på versjon 2 av appen`,
  v1_19_9: `## Appoppdatering (versjon 1.19.9)
- Appen finner enheter raskere`,
  v1_19_8: `## Appoppdatering (versjon 1.19.8)
- Støtte for Android 12`,
  v1_19_7: `## Appoppdatering (versjon 1.19.7)
- Støtte for møbelsensorer

## Firmwareoppdatering
- Veggbrytere bruker mindre strøm`,
  v1_19_4: `## Appoppdatering (versjon 1.19.4)
- Innlæring av EnOcean-brytere er mer pålitelig`,
  v1_19_3: `## Appoppdatering (versjon 1.19.3)
- Støtte for EnOcean-brytere`,
  v1_19_2: `## Appoppdatering (versjon 1.19.2)
- Velg hva lysene gjør etter strømbrudd

## Firmwareoppdatering
- Lysene husker den siste tilstanden`,
  v1_19_1: `## Appoppdatering (versjon 1.19.1)
- Appen starter raskere`,
  v1_19_0: `## Appoppdatering (versjon 1.19.0)
Oppdateringen gjør appen enklere og tryggere å bruke:
- Hjelpesider i appen
- Lås appen med en PIN-kode`,
  v1_18_2: `## Appoppdatering (versjon 1.18.2)
- Oppdater enheter rom for rom

## Firmwareoppdatering
- Mykere dimming`,
  v1_18_1: `## Appoppdatering (versjon 1.18.1)
- Det er mer pålitelig å legge til nye enheter`,
  v1_18_0: `## Appoppdatering (versjon 1.18.0)
- Støtte for nye enheter:
Lighting Pad Lounge
Q Four
CUBIC
ZEN
Ledvance-stikkontakt`,
  v1_17_0: `## Appoppdatering (versjon 1.17.0)
- Skann QR-koden til et nettverk`,
  v1_16_1: `## Appoppdatering (versjon 1.16.1)
- Konfigurasjonen av en boks leses mer pålitelig`,
  v1_16_0: `## Appoppdatering (versjon 1.16.0)
- Konfigurer portene på en boks i appen
Velg hvilke lys som er plugget inn
Lagre konfigurasjonen i boksen

## Firmwareoppdatering
- Bokser kan konfigureres`,
  v1_15_3: `## Appoppdatering (versjon 1.15.3)
- Scener lagres raskere`,
  v1_15_0: `## Appoppdatering (versjon 1.15.0)
- Scener for grupper
- Støtte for lys fra Rozize`,
  v1_14_1: `## Appoppdatering (versjon 1.14.1)
- Det er mer pålitelig å importere et nettverk`,
  v1_14: `## Appoppdatering (versjon 1.14.0)
- Del et nettverk som fil`,
  v1_13: `## Appoppdatering (versjon 1.13.0)
- Støtte for fjernkontrollen

## Firmwareoppdatering (versjon 1.0.10)
- Raskere tilkobling til nettverket`,
  v1_12: `## Appoppdatering (versjon 1.12.0)
- Grupper kan ha et bilde`,
  v1_11: `## Appoppdatering (versjon 1.11.1)
- Støtte for veggbrytere`,
};
