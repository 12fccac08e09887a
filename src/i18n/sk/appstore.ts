/**
 * Contains the Slovak store listing: long and short description, release notes and eight image
 * captions. The long description is a template literal, so its line breaks and blank lines are
 * part of the value, and indenting those lines to match the code would put spaces into the
 * published text. The release notes use escaped newlines in an ordinary string instead; the two
 * escapes there produce three lines. A backtick or a dollar sign followed by an opening brace
 * inside the long description would need escaping.
 */
export default {
  description: `Orvanta Linvo Mesh spája vaše svetlá, nábytok a vypínače v jednej aplikácii.

VŠETKO OVLÁDATE JEDNÝM ŤUKNUTÍM
- Zapínajte, vypínajte a stmievajte svetlá, vyberajte odtieň bielej aj farbu
- Ovládajte celé miestnosti a skupiny naraz
- Uložte si obľúbené nálady ako scény
- Nechajte zariadenia zapínať a vypínať podľa plánov

DOMÁCNOSŤ NASTAVÍTE ZA PÁR MINÚT
- Pridávajte zariadenia krok za krokom, bez náradia
- Vyberte, čo majú ovládať nástenné vypínače, ovládače a senzory
- Zdieľajte sieť s rodinou

SPOĽAHLIVO A BEZPEČNE
- Funguje cez Bluetooth Mesh, bez internetu a cloudu
- Všetky správy sú šifrované
- Zamknite aplikáciu PIN kódom a chráňte sieť pred zmenami

S BRÁNOU DOKÁŽETE VIAC
Pripojte sieť cez bránu Linvo Mesh Gateway k službe Linvo Cloud a ovládajte zariadenia hlasom s Amazon Alexa.

Na používanie aplikácie potrebujete zariadenia ORVANTA alebo niektorého z našich partnerov.`,
  description_short: 'Svetlá, nábytok a vypínače v jednej aplikácii',
  release_notes:
    'Dobrý deň!\nĎakujeme, že používate Orvanta Linvo Mesh. Táto verzia je rýchlejšia a spoľahlivejšia.\nVšetky novinky nájdete v aplikácii v časti „História verzií“.',
  images: {
    img1: 'Celá domácnosť jedným ťuknutím',
    img2: 'Správna nálada pre každú chvíľu',
    img3: 'Všetky miestnosti na jednom mieste',
    img4: 'Farby a odtiene bielej podľa vás',
    img5: 'Plány pracujú za vás',
    img6: 'Zariadenia pridáte krok za krokom',
    img7: 'Vypínače a senzory robia, čo chcete',
    img8: 'Ovládanie hlasom s Amazon Alexa',
  },
};
