/**
 * Czech texts for the app's store page: a long and a short description, release notes and eight
 * picture captions. The long description is a template literal, so its line breaks, blank lines
 * and hyphens are part of the text, and indenting it to fit the code would add spaces to it. The
 * release notes get their breaks from `\n` instead. They also quote the title of a section in the
 * app, which has to be changed here too if it changes there.
 */
export default {
  description: `Orvanta Linvo Mesh spojí vaše světla, nábytek a vypínače v jedné aplikaci.

VŠE OVLÁDÁTE JEDNÍM KLEPNUTÍM
- Zapínejte, vypínejte a stmívejte světla, volte teplotu bílé i barvu
- Ovládejte celé místnosti a skupiny najednou
- Uložte si oblíbené nálady jako scény
- Nechte zařízení zapínat a vypínat podle plánů

DOMÁCNOST NASTAVÍTE ZA PÁR MINUT
- Přidávejte zařízení krok za krokem, bez nářadí
- Vyberte, co mají ovládat nástěnné vypínače, ovladače a senzory
- Sdílejte síť s rodinou

SPOLEHLIVÉ A BEZPEČNÉ
- Funguje přes Bluetooth Mesh, bez internetu a cloudu
- Všechny zprávy jsou šifrované
- Zamkněte aplikaci PIN kódem a chraňte síť před změnami

S BRÁNOU UMÍ JEŠTĚ VÍC
Připojte síť přes Linvo Mesh gateway k Linvo Cloud a ovládejte zařízení hlasem s Amazon Alexa.

K používání aplikace potřebujete zařízení ORVANTA nebo některého z našich partnerů.`,
  description_short: 'Světla, nábytek a vypínače v jedné aplikaci',
  release_notes:
    'Dobrý den!\nDěkujeme, že používáte Orvanta Linvo Mesh. Tato verze je rychlejší a spolehlivější.\nVšechny novinky najdete v aplikaci v části „Historie verzí“.',
  images: {
    img1: 'Celá domácnost jedním klepnutím',
    img2: 'Správná atmosféra pro každou chvíli',
    img3: 'Všechny místnosti na jednom místě',
    img4: 'Barvy a odstíny bílé podle vás',
    img5: 'Plány pracují za vás',
    img6: 'Zařízení přidáte krok za krokem',
    img7: 'Vypínače a senzory dělají, co chcete',
    img8: 'Ovládání hlasem s Amazon Alexa',
  },
};
