/**
 * Supplies the Dutch store listing: long and short description, release notes and eight image
 * captions. The long description is a template literal, so its line breaks, blank lines and
 * hyphens are part of the text, and indenting its lines to match the code would put those spaces
 * in the listing. The release notes use `\n` for the same purpose in a quoted string. They also
 * quote the name "Versiegeschiedenis", which has to match the wording users see in the app. The
 * caption with "Schema's" is in double quotes because of its apostrophe.
 */
export default {
  description: `Orvanta Linvo Mesh brengt je lampen, meubels en schakelaars samen in één app.

ALLES MET ÉÉN TIK
- Schakel lampen in en uit, dim ze en kies hun wittint en kleur
- Bedien hele kamers en groepen tegelijk
- Bewaar je favoriete lichtstanden als scènes
- Laat schema's je apparaten in- en uitschakelen

JE HUIS IN EEN PAAR MINUTEN INGESTELD
- Voeg apparaten stap voor stap toe, zonder gereedschap
- Kies wat je wandschakelaars, afstandsbedieningen en sensoren bedienen
- Deel je netwerk met je gezin

BETROUWBAAR EN VEILIG
- Werkt via Bluetooth Mesh, zonder internet of cloud
- Alle berichten zijn versleuteld
- Vergrendel de app met een pincode om je netwerk tegen wijzigingen te beschermen

MEER MET DE GATEWAY
Verbind je netwerk via de Linvo Mesh Gateway met de Linvo Cloud en bedien je apparaten met je stem via Amazon Alexa.

Voor deze app heb je apparaten van ORVANTA of een van onze partners nodig.`,
  description_short: 'Lampen, meubels en schakelaars in één app',
  release_notes:
    'Hallo!\nBedankt dat je Orvanta Linvo Mesh gebruikt. Deze versie maakt de app sneller en betrouwbaarder.\nAlles wat nieuw is, staat in de app onder "Versiegeschiedenis".',
  images: {
    img1: 'Bedien je huis met één tik',
    img2: 'De juiste sfeer voor elk moment',
    img3: 'Al je kamers in één oogopslag',
    img4: 'Kleuren en wittinten zoals jij ze wilt',
    img5: "Schema's doen het werk voor je",
    img6: 'Apparaten stap voor stap toevoegen',
    img7: 'Schakelaars en sensoren die doen wat jij wilt',
    img8: 'Bediening met je stem via Amazon Alexa',
  },
};
