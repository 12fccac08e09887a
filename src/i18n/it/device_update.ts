export default {
  title: 'Aggiorna dispositivo',
  search: 'Ricerca del dispositivo',
  successful: 'Aggiornamento riuscito',
  failure: 'Aggiornamento non riuscito',
  location: 'Vai al dispositivo',
  time: "Attendi l'aggiornamento",
  procedure_overview: 'Come funziona',
  search_hint: 'Attendi che sia connesso',
  successful_hint: 'Buon divertimento con il dispositivo aggiornato!',
  failure_hint: 'Il dispositivo non è stato aggiornato. Riprova.',
  toast_progress: 'Aggiornamento...',
  location_hint: 'Il tuo dispositivo è qui: ',
  time_hint:
    "Ci vogliono circa due minuti. Nel frattempo il dispositivo può spegnersi e riaccendersi e non reagisce. Tieni aperta l'app.",
  news: {
    title: 'Novità',
    hint: 'La versione {{to}} sostituisce la {{from}} e rende il dispositivo più affidabile. Le sue impostazioni restano invariate.',
  },
  prepare: {
    title: 'Prepara il dispositivo',
    hint: 'Il dispositivo passa da solo in modalità aggiornamento',
  },
  found: {
    title: 'Dispositivo trovato',
    hint: 'Resta vicino al dispositivo',
    unknown_name: 'Dispositivo sconosciuto',
  },
  execute: {
    title: 'Aggiorna firmware',
    bootloader: 'Aggiorna firmware di base',
    hint: 'Attendi che il firmware sia aggiornato',
    bootloader_hint: 'Attendi che il firmware di base sia aggiornato',
  },
  placeholder: {
    title: 'Nessun dispositivo trovato',
    description: 'Non ci sono dispositivi vicino a te.',
  },
  complete_multiple: {
    room: 'Fatto!',
    button: 'Fatto',
    room_hint: 'Tutto aggiornato: {{room}}',
    battery: {
      devices: 'Dispositivi a batteria',
      devices_hint: '{{done}} di {{total}} aggiornati',
    },
    power: {
      devices: 'Dispositivi a corrente',
    },
  },
  fast: {
    successful: 'Già aggiornato',
    successful_hint: 'Il dispositivo ha il firmware più recente',
  },
  restore: {
    config: 'Recupera configurazione',
    config_hint: 'Il dispositivo riprende la configurazione precedente',
  },
  migrate: {
    config: 'Aggiorna configurazione',
    config_hint: 'La configurazione viene adattata al nuovo firmware',
  },
  total: {
    title: 'Passo attuale',
    progress: 'Avanzamento totale: {{percent}}',
    label: 'Dispositivi aggiornati: {{done}} di {{total}}',
    update: {
      prepare_step: 'Prepara il dispositivo',
      bootloader_step: 'Aggiorna firmware di base',
      firmware_step: 'Aggiorna firmware',
    },
  },
  battery_label: {
    title: 'Dispositivi a batteria',
    description:
      "Tieni sveglio il dispositivo: tieni premuto uno dei suoi pulsanti fino alla fine dell'aggiornamento.",
  },
  button: {
    start: 'Avvia aggiornamento',
  },
  provisioning: {
    title: 'Aggiornamento necessario',
    subtitle: 'Aggiorna ora il dispositivo, così funziona bene e in modo affidabile nella tua rete.',
    button: 'Aggiorna dispositivo',
  },
  settings: {
    title: 'Dispositivi in modalità aggiornamento',
  },
  loading: {
    title: 'Aggiornamento del dispositivo',
    step1: 'Connessione al dispositivo',
    step2: 'Aggiornamento del dispositivo',
    step3: "Controllo dell'aggiornamento",
  },
  success: {
    title: 'Aggiornamento completato!',
    description: 'Il dispositivo è stato aggiornato',
  },
};
