/**
 * Holds the Romanian store listing: a long description, a one-line summary, release notes and
 * captions for eight images. The long description is a template literal, so its line breaks, blank
 * lines and leading dashes are part of the text. Its lines start at the left margin because any
 * indentation added to match the code would end up in the listing. The release notes use \n
 * escapes for the same purpose, which lets that string be indented freely. The captions are keyed
 * by position, img1 to img8, so reordering the pictures means moving the texts as well.
 */
export default {
  description: `Orvanta Linvo Mesh îți aduce luminile, mobila și întrerupătoarele într-o singură aplicație.

CONTROLEAZĂ TOTUL DINTR-O ATINGERE
- Aprinde, stinge și reglează luminile, alege tonul de alb și culoarea
- Controlează camere și grupuri întregi deodată
- Salvează atmosfera preferată ca scenă
- Lasă programele să pornească și să oprească dispozitivele

CONFIGUREAZĂ-ȚI CASA ÎN CÂTEVA MINUTE
- Adaugă dispozitive pas cu pas, fără scule
- Alege ce controlează întrerupătoarele de perete, telecomenzile și senzorii
- Partajează rețeaua cu familia

SIGUR ȘI DE ÎNCREDERE
- Funcționează prin Bluetooth Mesh, fără internet sau cloud
- Toate mesajele sunt criptate
- Blochează aplicația cu un PIN ca să îți protejezi rețeaua de modificări

MAI MULT CU GATEWAY-UL
Conectează-ți rețeaua la Linvo Cloud prin Linvo Mesh Gateway și controlează-ți dispozitivele vocal cu Amazon Alexa.

Ca să folosești aplicația, ai nevoie de dispozitive ORVANTA sau ale unuia dintre partenerii noștri.`,
  description_short: 'Lumini, mobilă și întrerupătoare în aceeași aplicație',
  release_notes:
    'Salut!\nÎți mulțumim că folosești Orvanta Linvo Mesh. Această versiune este mai rapidă și mai fiabilă.\nGăsești toate noutățile în aplicație, la „Ce este nou?”.',
  images: {
    img1: 'Toată casa dintr-o atingere',
    img2: 'Atmosfera potrivită pentru fiecare moment',
    img3: 'Toate camerele dintr-o privire',
    img4: 'Culori și tonuri de alb după gustul tău',
    img5: 'Programele lucrează pentru tine',
    img6: 'Adaugă dispozitive pas cu pas',
    img7: 'Întrerupătoare și senzori care fac ce vrei tu',
    img8: 'Control vocal cu Amazon Alexa',
  },
};
