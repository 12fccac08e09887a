export default {
  add_title: 'Aggiungi interruttore EnOcean',
  add_button: 'Aggiungi interruttore EnOcean',
  selection: {
    title: 'EnOcean',
    description:
      'Gli interruttori EnOcean funzionano senza cavi e senza batterie. Un interruttore doppio ha due bilancieri affiancati.',
    single: 'Interruttore EnOcean',
    double: 'Interruttore doppio EnOcean',
    manufacturer: 'EnOcean',
  },
  naming: {
    placeholder: "Nome dell'interruttore",
  },
  position: {
    title: 'Posizione',
    instructions:
      "Metti l'interruttore dove vuoi usarlo.\nDeve essere vicino al dispositivo che riceve il suo segnale.",
  },
  parent: {
    title: 'Dispositivo ricevente',
    description: "Quale dispositivo deve ricevere il segnale dell'interruttore? Scegline uno vicino.",
    config_error: 'Questo dispositivo non accetta interruttori EnOcean',
    almost: 'Ci siamo quasi',
    ready: 'Ora il dispositivo può ricevere il segnale di un interruttore. Indicagli poi qual è il tuo.',
    count: 'Interruttori EnOcean: {{enocean}}/{{slot}}',
  },
  scan: {
    title: 'Scansiona codice QR',
    instructions: "Scansiona il codice QR sul retro dell'interruttore",
    teach_in_instead: 'Nessun codice QR? Usa i pulsanti',
    teaching: "Aggiunta dell'interruttore...",
    wrong_code: "Questo codice appartiene ad altro. Scansiona quello sul retro dell'interruttore.",
    no_answer: 'Il dispositivo ricevente non ha risposto. Scansiona di nuovo il codice.',
  },
  teach_in: {
    title: 'Apprendimento',
    instructions_single:
      "Tieni premuto due volte il pulsante in alto, per i tempi indicati qui. Se l'app non va avanti, ripeti.",
    instructions_double:
      "Tieni premuto due volte il pulsante in alto a sinistra, per i tempi indicati qui. Se l'app non va avanti, ripeti.",
    seconds: '{{seconds}} secondi',
    second: '1 secondo',
    scan_instead: 'Scansiona il codice QR',
  },
  orientation: {
    title: 'Orientamento',
    missing: "All'interruttore manca ancora una pressione per funzionare",
    instructions: "Premi il pulsante evidenziato, così l'interruttore sa qual è l'alto",
  },
  room: {
    title: 'Stanza',
  },
};
