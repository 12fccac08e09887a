export default {
  add_title: 'Lägg till EnOcean-brytare',
  add_button: 'Lägg till EnOcean-brytare',
  selection: {
    title: 'EnOcean',
    description:
      'EnOcean-brytare fungerar utan kablar och batterier. En dubbelbrytare har två vippor bredvid varandra.',
    single: 'EnOcean-brytare',
    double: 'EnOcean-dubbelbrytare',
    manufacturer: 'EnOcean',
  },
  naming: {
    placeholder: 'Brytarens namn',
  },
  position: {
    title: 'Placering',
    instructions:
      'Lägg brytaren där du vill använda den.\nDen måste vara nära enheten som tar emot dess signal.',
  },
  parent: {
    title: 'Mottagande enhet',
    description: 'Vilken enhet ska ta emot brytarens signal? Välj en som är nära.',
    config_error: 'Den här enheten kan inte ta emot en EnOcean-brytare',
    almost: 'Nästan klart',
    ready: 'Enheten kan nu ta emot en brytares signal. Visa den sedan vilken brytare som är din.',
    count: 'EnOcean-brytare: {{enocean}}/{{slot}}',
  },
  scan: {
    title: 'Skanna QR-kod',
    instructions: 'Skanna QR-koden på brytarens baksida',
    teach_in_instead: 'Ingen QR-kod? Använd knapparna',
    teaching: 'Lägger till brytaren...',
    wrong_code: 'Den här koden hör till något annat. Skanna den på brytarens baksida.',
    no_answer: 'Den mottagande enheten svarade inte. Skanna koden igen.',
  },
  teach_in: {
    title: 'Inlärning',
    instructions_single:
      'Håll den övre knappen intryckt två gånger, så länge som visas här. Om appen inte går vidare gör du om det.',
    instructions_double:
      'Håll den övre vänstra knappen intryckt två gånger, så länge som visas här. Om appen inte går vidare gör du om det.',
    seconds: '{{seconds}} sekunder',
    second: '1 sekund',
    scan_instead: 'Skanna QR-koden i stället',
  },
  orientation: {
    title: 'Riktning',
    missing: 'Brytaren behöver ett tryck till för att fungera',
    instructions: 'Tryck på den markerade knappen så att brytaren vet vad som är upp',
  },
  room: {
    title: 'Rum',
  },
};
