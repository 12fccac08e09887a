export default {
  add_title: 'EnOcean-schakelaar toevoegen',
  add_button: 'EnOcean-schakelaar toevoegen',
  selection: {
    title: 'EnOcean',
    description:
      'EnOcean-schakelaars werken zonder kabels en batterijen. Een dubbele schakelaar heeft twee wippen naast elkaar.',
    single: 'EnOcean-schakelaar',
    double: 'Dubbele EnOcean-schakelaar',
    manufacturer: 'EnOcean',
  },
  naming: {
    placeholder: 'Naam van de schakelaar',
  },
  position: {
    title: 'Positie',
    instructions:
      'Leg de schakelaar waar je hem wilt gebruiken.\nHij moet dicht bij het apparaat zijn dat zijn signaal ontvangt.',
  },
  parent: {
    title: 'Ontvanger',
    description: 'Welk apparaat moet het signaal van de schakelaar ontvangen? Kies er een in de buurt.',
    config_error: 'Dit apparaat kan geen EnOcean-schakelaar opnemen',
    almost: 'Bijna klaar',
    ready:
      'Het apparaat kan nu het signaal van een schakelaar ontvangen. Vertel het daarna welke schakelaar van jou is.',
    count: 'EnOcean-schakelaars: {{enocean}}/{{slot}}',
  },
  scan: {
    title: 'QR-code scannen',
    instructions: 'Scan de QR-code op de achterkant van de schakelaar',
    teach_in_instead: 'Geen QR-code? Gebruik de knoppen',
    teaching: 'Schakelaar toevoegen...',
    wrong_code: 'Deze code hoort bij iets anders. Scan de code op de achterkant van de schakelaar.',
    no_answer: 'De ontvanger heeft niet geantwoord. Scan de code nog een keer.',
  },
  teach_in: {
    title: 'Aanleren',
    instructions_single:
      'Houd de bovenste knop twee keer ingedrukt, zo lang als hier staat. Gaat de app niet verder? Doe het dan nog een keer.',
    instructions_double:
      'Houd de knop linksboven twee keer ingedrukt, zo lang als hier staat. Gaat de app niet verder? Doe het dan nog een keer.',
    seconds: '{{seconds}} seconden',
    second: '1 seconde',
    scan_instead: 'Toch QR-code scannen',
  },
  orientation: {
    title: 'Richting',
    missing: 'De schakelaar heeft nog één druk op de knop nodig',
    instructions: 'Druk op de gemarkeerde knop, zodat de schakelaar weet wat boven is',
  },
  room: {
    title: 'Kamer',
  },
};
