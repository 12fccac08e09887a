/**
 * Holds the Swedish store listing: long and short description, release notes and eight image
 * captions. The description is a template literal, so each line break and blank line in it becomes
 * part of the text; its lines start at column zero because any indentation would show up as
 * leading spaces. release_notes is an ordinary quoted string and needs the \n escape for the same
 * effect. It also quotes the title "Versionshistorik", which has to match the heading users see in
 * the app.
 */
export default {
  description: `Orvanta Linvo Mesh samlar dina lampor, möbler och strömbrytare i en app.

STYR ALLT MED ETT TRYCK
- Tänd, släck och dimra lampor och välj deras vitton och färg
- Styr hela rum och grupper på en gång
- Spara dina favoritstämningar som scener
- Låt scheman sätta på och stänga av dina enheter

HEMMET KLART PÅ NÅGRA MINUTER
- Lägg till enheter steg för steg, utan verktyg
- Välj vad dina väggbrytare, fjärrkontroller och sensorer styr
- Dela nätverket med familjen

TILLFÖRLITLIGT OCH SÄKERT
- Fungerar via Bluetooth Mesh, utan internet och moln
- Alla meddelanden är krypterade
- Lås appen med en PIN-kod för att skydda nätverket mot ändringar

MER MED GATEWAYEN
Anslut ditt nätverk till Linvo Cloud med Linvo Mesh Gateway och styr dina enheter med rösten via Amazon Alexa.

För att använda appen behöver du enheter från ORVANTA eller någon av våra partner.`,
  description_short: 'Lampor, möbler och strömbrytare i en app',
  release_notes:
    'Hej!\nTack för att du använder Orvanta Linvo Mesh. Den här versionen gör appen snabbare och mer tillförlitlig.\nAlla nyheter finns i appen under "Versionshistorik".',
  images: {
    img1: 'Styr hemmet med ett tryck',
    img2: 'Rätt stämning för varje stund',
    img3: 'Alla dina rum med en blick',
    img4: 'Färger och vittoner som du vill ha dem',
    img5: 'Scheman gör jobbet åt dig',
    img6: 'Lägg till enheter steg för steg',
    img7: 'Brytare och sensorer som gör som du vill',
    img8: 'Röststyrning med Amazon Alexa',
  },
};
