/**
 * Holds the Italian texts for setting up a device and for the steps around it, from waking it to
 * removing it. Setup runs through four numbered steps in a fixed order: connect, configure,
 * receive the device's data, finish. The wake-up hints depend on the device, since a remote or
 * switch needs a button held down while the furniture sensor needs a hand moved in front of it. An
 * EnOcean switch can be added by QR code or by learning its signal, and each way has a button text
 * leading to the other. The limit text applies when the ports leave too little memory for such a
 * switch.
 */
export default {
  storage: 'Memoria',
  after_setup_quick_group: {
    title: 'Collegarlo subito?',
    description:
      "Scegli i dispositivi che il nuovo interruttore deve controllare. L'app li riunisce in un gruppo.",
    hint: "Puoi cambiare la scelta quando vuoi nella pagina dell'interruttore.",
    skip_button: 'Non ora',
    start_button: 'Scegli dispositivi',
  },
  heading: {
    ports: 'Porte',
    sensors: 'Sensori',
    enocean: 'EnOcean',
    sensors_empty: 'Nessun sensore',
  },
  enocean: {
    qr_description: "Scansiona il codice QR sul retro dell'interruttore",
    detail: {
      device_id_title: 'ID dispositivo',
      unlink_button: 'Scollega interruttore',
      title: 'Interruttore EnOcean',
    },
    autocommission: {
      description:
        "Segui i passi nell'immagine. L'interruttore è pronto appena il dispositivo ha ricevuto il suo segnale.",
      wait_label: "In attesa dell'interruttore...",
      button: {
        autocommission_instead: "Usa l'apprendimento",
        qr_instead: 'Scansiona il codice QR',
      },
    },
    pairing: {
      title: 'Interruttore EnOcean',
      subtitle: 'Permette di aggiungere un interruttore EnOcean a questo dispositivo',
    },
    limit: {
      title: 'EnOcean non disponibile',
      description:
        'Le porte occupano troppa memoria per aggiungere un interruttore EnOcean. Usa meno porte per fargli spazio.',
    },
  },
  loading: {
    title: 'Configurazione del dispositivo',
    step_1: 'Connessione al dispositivo',
    step_2: 'Configurazione del dispositivo',
    step_3: 'Ricezione dei dati del dispositivo',
    step_4: 'Conclusione della configurazione',
    optional: 'Facoltativo',
  },
  success: {
    title: 'Missione compiuta!',
    description: "Il dispositivo è pronto all'uso nella tua rete",
  },
  removal: {
    title: 'Eliminare dalla rete?',
    text: 'Questo verrà eliminato dalla tua rete, dai suoi gruppi e dalle sue scene: {{names}}',
  },
  wakeup: {
    title: 'Risveglia {{deviceName}}',
    remote: 'Tieni premuto un pulsante del telecomando finché non è connesso.',
    wallswitch: "Tieni premuto un pulsante dell'interruttore finché non è connesso.",
    furnitureSwitch: "Tieni premuto un pulsante dell'interruttore per mobili finché non è connesso.",
    furnitureSensor: 'Muovi la mano davanti al sensore per mobili finché non è connesso.',
  },
  sensor_port: {
    enable: 'Porta sensore',
    info: 'Attivala se è collegato un sensore',
  },
};
