/**
 * Holds the Norwegian store listing: a long and a short description, release notes and captions
 * for eight pictures. The long description is a template literal, so its line breaks, blank lines
 * and dashes are part of the text, and its lines start at the margin because indentation would
 * show up in it too. Headings are set in capitals instead of markup. The release notes quote «Hva
 * er nytt?», which is the title in changelog/index.ts, so the two have to be changed together.
 */
export default {
  description: `Orvanta Linvo Mesh samler lys, møbler og brytere i én app.

STYR ALT MED ETT TRYKK
- Slå lys på og av, demp dem, og velg hvittone og farge
- Styr hele rom og grupper samtidig
- Lagre favorittstemningene dine som scener
- La tidsplaner slå enhetene på og av

HJEMMET KLART PÅ FÅ MINUTTER
- Legg til enheter trinn for trinn, uten verktøy
- Velg hva veggbrytere, fjernkontroller og sensorer styrer
- Del nettverket med familien

PÅLITELIG OG SIKKERT
- Virker via Bluetooth Mesh, uten internett og sky
- Alle meldinger er kryptert
- Lås appen med en PIN-kode for å beskytte nettverket mot endringer

MER MED GATEWAYEN
Koble nettverket til Linvo Cloud med Linvo Mesh Gateway, og styr enhetene med stemmen via Amazon Alexa.

For å bruke appen trenger du enheter fra ORVANTA eller en av partnerne våre.`,
  description_short: 'Styr lys, møbler og brytere med én app',
  release_notes:
    'Hei!\nTakk for at du bruker Orvanta Linvo Mesh. Denne versjonen gjør appen raskere og mer pålitelig.\nAlt det nye står under «Hva er nytt?» i appen.',
  images: {
    img1: 'Styr hjemmet med ett trykk',
    img2: 'Riktig stemning til hver stund',
    img3: 'Alle rommene dine på ett sted',
    img4: 'Farger og hvittoner slik du vil ha dem',
    img5: 'Tidsplaner gjør jobben for deg',
    img6: 'Legg til enheter trinn for trinn',
    img7: 'Brytere og sensorer som gjør det du vil',
    img8: 'Talestyring med Amazon Alexa',
  },
};
