export default {
  title: 'Migrazione',
  info: {
    title:
      "Per questa versione dell'app i tuoi dispositivi hanno bisogno di un aggiornamento. Poi potrai usare tutte le novità.",
    hint: "A seconda delle dimensioni della rete può volerci un po' di tempo.",
    features: {
      look: "Un'app più bella e più comoda",
      cloud: 'Linvo Cloud e Alexa',
      scheduling: 'Programmi e cicli di colori',
      scenes: 'Scene con dispositivi di tutte le tue stanze',
    },
  },
  wallswitch: {
    title: 'Novità per gli interruttori da parete',
    subtitle:
      "Finora la stessa pressione accendeva e spegneva un gruppo. Dopo l'aggiornamento ci sono due azioni separate: una accende il gruppo, l'altra lo spegne.\nCosì le tue luci fanno sempre ciò che ti aspetti.",
  },
  location: {
    title: 'Vai nella stanza',
    room: 'Stanza: {{roomName}}',
    subtitle: 'Entra in questa stanza, così il telefono ha la connessione migliore con i suoi dispositivi.',
    confirm: 'Ci sono',
  },
  room: {
    title: 'Scegli una stanza',
    updated: 'Aggiornata',
    updated_count: 'Aggiornati ({{updatedDeviceCount}}/{{deviceCount}})',
  },
  task: {
    not_updated: 'Non ancora aggiornato',
    progress: 'Aggiornamento...',
    error: 'Aggiornamento non riuscito. Tocca per riprovare.',
    low_battery: 'Batteria troppo scarica',
  },
  loading: {
    title: 'Aggiornamento: {{roomName}}',
    all: 'Aggiorna tutto',
    stop: 'Fermati dopo questo dispositivo',
    tasks: {
      prepare: "Preparazione dell'aggiornamento",
      update: 'Aggiornamento del dispositivo',
      migrate: 'Recupero della configurazione',
    },
    abort_alert: {
      title: 'Attendi',
      description:
        "Se interrompi ora, la rete può diventare inutilizzabile. Attendi la fine dell'aggiornamento e tieni aperta l'app.",
    },
  },
  success: {
    title: 'Missione compiuta!',
    subtitle: 'Tutti i dispositivi di questa stanza sono aggiornati: {{roomName}}',
    configuration: 'La configurazione di tutti i dispositivi di questa stanza è aggiornata: {{roomName}}',
  },
  onboarding: {
    app: {
      title: "Ti diamo il benvenuto nella nuova app!\nLa tua rete è aggiornata. Dai un'occhiata alle novità.",
      button: 'Scopri le novità',
    },
    scenes: {
      title: 'Scene',
      description:
        'Le scene non appartengono più a un gruppo. Ora hanno una scheda propria e possono contenere dispositivi di tutte le tue stanze.',
    },
    home: {
      title: 'Home',
      description:
        'La pagina iniziale ti porta alle stanze e ai dispositivi. Segna gruppi, scene e dispositivi come preferiti per trovarli lì.',
    },
    schedules: {
      title: 'Programmi',
      description: 'Lascia che le luci si accendano e si spengano da sole, agli orari che scegli tu.',
    },
  },
  configuration: {
    title: 'Alcune configurazioni cambiano',
    description:
      'Per fare spazio a novità come i programmi, ora un dispositivo può avere meno funzioni insieme. Per questo EnOcean verrà disattivato qui:',
    info: 'Per aggiungere di nuovo un interruttore EnOcean più avanti, usa meno porte.',
    device_subtitle: 'Limite di configurazione raggiunto',
  },
  furniture_sensor: {
    title: 'Novità per i sensori per mobili',
    description: "Il sensore non può più attivare una scena.\nScegli invece un'atmosfera.",
  },
  help: {
    title: 'Aiuto',
    description:
      'Resta vicino al dispositivo che stai aggiornando, controlla che abbia corrente e disconnetti dalla rete altre app come Orvanta Linvo Mesh v1.',
    button_title: 'Scopri di più',
  },
};
