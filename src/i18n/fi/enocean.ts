export default {
  add_title: 'Lisää EnOcean-kytkin',
  add_button: 'Lisää EnOcean-kytkin',
  selection: {
    title: 'EnOcean',
    description:
      'EnOcean-kytkimet toimivat ilman johtoja ja paristoja. Kaksoiskytkimessä on kaksi keinupainiketta vierekkäin.',
    single: 'EnOcean-kytkin',
    double: 'EnOcean-kaksoiskytkin',
    manufacturer: 'EnOcean',
  },
  naming: {
    placeholder: 'Kytkimen nimi',
  },
  position: {
    title: 'Paikka',
    instructions:
      'Laita kytkin paikkaan, jossa käytät sitä.\nSen pitää olla lähellä laitetta, joka vastaanottaa sen signaalin.',
  },
  parent: {
    title: 'Vastaanottava laite',
    description: 'Mikä laite vastaanottaa kytkimen signaalin? Valitse lähellä oleva laite.',
    config_error: 'Tähän laitteeseen ei voi lisätä EnOcean-kytkintä',
    almost: 'Melkein valmista',
    ready: 'Laite voi nyt vastaanottaa kytkimen signaalin. Näytä sille seuraavaksi, mikä kytkin on sinun.',
    count: 'EnOcean-kytkimet: {{enocean}}/{{slot}}',
  },
  scan: {
    title: 'Skannaa QR-koodi',
    instructions: 'Skannaa QR-koodi kytkimen takaa',
    teach_in_instead: 'Ei QR-koodia? Käytä painikkeita',
    teaching: 'Lisätään kytkintä...',
    wrong_code: 'Tämä koodi kuuluu johonkin muuhun. Skannaa koodi kytkimen takaa.',
    no_answer: 'Vastaanottava laite ei vastannut. Skannaa koodi uudelleen.',
  },
  teach_in: {
    title: 'Opetus',
    instructions_single:
      'Pidä yläpainiketta painettuna kaksi kertaa niin kauan kuin tässä näytetään. Jos sovellus ei jatka, tee se uudelleen.',
    instructions_double:
      'Pidä vasenta yläpainiketta painettuna kaksi kertaa niin kauan kuin tässä näytetään. Jos sovellus ei jatka, tee se uudelleen.',
    seconds: '{{seconds}} sekuntia',
    second: '1 sekunti',
    scan_instead: 'Skannaa QR-koodi',
  },
  orientation: {
    title: 'Suunta',
    missing: 'Kytkin tarvitsee toimiakseen vielä yhden painalluksen',
    instructions: 'Paina korostettua painiketta, jotta kytkin tietää, kumpi puoli on ylöspäin',
  },
  room: {
    title: 'Huone',
  },
};
