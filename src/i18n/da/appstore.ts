/**
 * Supplies the Danish text for the app's store listing: long and short descriptions, release notes
 * and captions for eight images. The long description is a template literal, so its blank lines
 * and dashes reach the reader as written, and indenting the lines would add spaces to the text.
 * Its section headings are set in capitals, without any markup. The release notes refer to
 * "Nyheder" in the app by name, so that wording has to follow the label used there. The captions
 * are numbered, so each must stay with the picture of its number.
 */
export default {
  description: `Orvanta Linvo Mesh samler dine lamper, møbler og kontakter i én app.

STYR ALT MED ÉT TRYK
- Tænd, sluk og dæmp lamper, og vælg deres hvidtone og farve
- Styr hele rum og grupper på én gang
- Gem dine yndlingsstemninger som scenarier
- Lad tidsplaner tænde og slukke dine enheder

HJEMMET KLAR PÅ FÅ MINUTTER
- Tilføj enheder trin for trin, helt uden værktøj
- Vælg, hvad dine vægkontakter, fjernbetjeninger og sensorer styrer
- Del netværket med familien

PÅLIDELIGT OG SIKKERT
- Virker via Bluetooth Mesh, uden internet og sky
- Alle meddelelser er krypterede
- Lås appen med en PIN-kode for at beskytte netværket mod ændringer

MERE MED GATEWAYEN
Forbind dit netværk til Linvo Cloud med Linvo Mesh Gateway, og styr dine enheder med stemmen via Amazon Alexa.

For at bruge appen skal du have enheder fra ORVANTA eller en af vores partnere.`,
  description_short: 'Styr lamper, møbler og kontakter med én app',
  release_notes:
    'Hej!\nTak, fordi du bruger Orvanta Linvo Mesh. Denne version gør appen hurtigere og mere pålidelig.\nAlt det nye står under "Nyheder" i appen.',
  images: {
    img1: 'Styr dit hjem med ét tryk',
    img2: 'Den rette stemning til hvert øjeblik',
    img3: 'Alle dine rum på ét sted',
    img4: 'Farver og hvidtoner, som du vil have dem',
    img5: 'Tidsplaner gør arbejdet for dig',
    img6: 'Tilføj enheder trin for trin',
    img7: 'Kontakter og sensorer, der gør, hvad du vil',
    img8: 'Stemmestyring med Amazon Alexa',
  },
};
