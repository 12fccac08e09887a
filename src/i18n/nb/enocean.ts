export default {
  add_title: 'Legg til EnOcean-bryter',
  add_button: 'Legg til EnOcean-bryter',
  selection: {
    title: 'EnOcean',
    description:
      'EnOcean-brytere virker uten kabler og batterier. En dobbel bryter har to vipper ved siden av hverandre.',
    single: 'EnOcean-bryter',
    double: 'EnOcean-dobbeltbryter',
    manufacturer: 'EnOcean',
  },
  naming: {
    placeholder: 'Navn på bryteren',
  },
  position: {
    title: 'Plassering',
    instructions: 'Legg bryteren der du vil bruke den.\nDen må være nær enheten som mottar signalet.',
  },
  parent: {
    title: 'Mottakerenhet',
    description: 'Hvilken enhet skal motta signalet fra bryteren? Velg en som er i nærheten.',
    config_error: 'Denne enheten kan ikke ta imot en EnOcean-bryter',
    almost: 'Nesten ferdig',
    ready: 'Enheten kan nå motta signalet fra en bryter. Vis den nå hvilken bryter som er din.',
    count: 'EnOcean-brytere: {{enocean}}/{{slot}}',
  },
  scan: {
    title: 'Skann QR-kode',
    instructions: 'Skann QR-koden på baksiden av bryteren',
    teach_in_instead: 'Ingen QR-kode? Bruk knappene',
    teaching: 'Legger til bryteren...',
    wrong_code: 'Denne koden hører til noe annet. Skann den på baksiden av bryteren.',
    no_answer: 'Mottakerenheten svarte ikke. Skann koden på nytt.',
  },
  teach_in: {
    title: 'Innlæring',
    instructions_single:
      'Hold inne den øverste knappen to ganger, så lenge som vist her. Gjør det en gang til hvis appen ikke går videre.',
    instructions_double:
      'Hold inne den øverste venstre knappen to ganger, så lenge som vist her. Gjør det en gang til hvis appen ikke går videre.',
    seconds: '{{seconds}} sekunder',
    second: '1 sekund',
    scan_instead: 'Skann QR-kode i stedet',
  },
  orientation: {
    title: 'Retning',
    missing: 'Bryteren trenger ett trykk til for å virke',
    instructions: 'Trykk på den markerte knappen, så bryteren vet hva som er opp',
  },
  room: {
    title: 'Rom',
  },
};
