export default {
  request: 'Concedi questa autorizzazione per continuare.',
  allow_button_short: 'Consenti',
  location: {
    title: 'Accesso alla posizione',
    description:
      "Android richiede questa autorizzazione perché l'app possa trovare i dispositivi Bluetooth vicino a te.",
    button_positive: 'OK',
    info: "L'app ha bisogno di accedere alla tua posizione per trovare i dispositivi vicini via Bluetooth. La posizione non viene salvata.",
    allow_button: 'Consenti accesso alla posizione',
    miss_title: "Manca l'accesso alla posizione",
  },
  ble_scan: {
    title: 'Accesso al Bluetooth',
    info: "L'app ha bisogno del Bluetooth per trovare e controllare i tuoi dispositivi.",
    miss_title: "Manca l'accesso al Bluetooth",
    settings: 'Impostazioni',
  },
  files: {
    title: 'Accesso ai file',
    description: "L'app ha bisogno di accedere ai tuoi file per aprire e salvare le reti.",
    button_positive: 'OK',
  },
  nearby_devices: {
    title: 'Dispositivi nelle vicinanze',
    info: "L'app ha bisogno di accedere ai dispositivi nelle vicinanze per trovare e controllare i tuoi dispositivi via Bluetooth.",
    allow_button: 'Consenti dispositivi vicini',
    miss_title: "Manca l'accesso ai dispositivi nelle vicinanze",
  },
  camera: {
    title: 'Accesso alla fotocamera',
    info: "L'app ha bisogno della fotocamera per scansionare un codice QR.",
    allow_button: 'Consenti accesso alla fotocamera',
    busy: {
      title: 'Fotocamera non disponibile',
      info: 'Forse la sta usando un’altra app. Chiudila e riprova.',
    },
  },
};
