export default {
  zentrio: {
    title: 'Configurare Zentrio',
    subtitle: 'Zentrio',
    description1: {
      title: 'Scegliere che cosa è collegato',
      text: `# Che cosa è collegato?
1. Apri il box e tocca **Aggiungi dispositivi**.
2. Scegli che cosa è collegato a ogni porta.
3. Tocca **Avanti**.`,
    },
  },
  wallswitch: {
    title: "Configurare l'interruttore da parete",
    subtitle: 'Interruttore da parete',
    description1: {
      title: 'Scegliere che cosa controlla',
      text: `# Che cosa deve controllare l'interruttore?
1. Apri l'interruttore e tocca **Configurazione rapida**.
2. Scegli un gruppo o una stanza.
3. Tieni premuto un pulsante per risvegliare l'interruttore.`,
    },
  },
  two_channel_interface: {
    title: "Configurare l'interfaccia a 2 canali",
    subtitle: 'Interfaccia a 2 canali',
    description1: {
      title: 'Scegliere che cosa controlla',
      text: `# Che cosa devono controllare i tuoi interruttori?
1. Apri la voce dei due ingressi.
2. Tocca **Configurazione rapida** e scegli un gruppo o una stanza.`,
    },
  },
  four_channel_interface: {
    title: "Configurare l'interfaccia a 4 canali",
    subtitle: 'Interfaccia a 4 canali',
    description1: {
      title: 'Scegliere che cosa controlla',
      text: `# Che cosa devono controllare i tuoi pulsanti?
1. Apri l'interfaccia e tocca **Configurazione rapida**.
2. Scegli un gruppo o una stanza.
3. Tieni premuto un pulsante per risvegliare l'interfaccia.`,
    },
  },
  remote: {
    title: 'Configurare il telecomando',
    subtitle: 'Telecomando',
    description1: {
      title: 'Scegliere che cosa controlla',
      text: `# Che cosa deve controllare il telecomando?
1. Apri il telecomando e scegli un canale.
2. Tocca **Collega** e scegli un gruppo o una stanza.
3. Tieni premuto un pulsante per risvegliare il telecomando.`,
    },
  },
  sensors: {
    title: 'Configurare i sensori',
    subtitle: 'Sensori',
    description1: {
      title: 'Scegliere che cosa controllano',
      text: `# Che cosa deve controllare il sensore?
1. Apri il sensore e tocca **Collega**.
2. Scegli un gruppo, una stanza o alcuni dispositivi.`,
    },
  },
  furniture_switch: {
    title: "Configurare l'interruttore per mobili",
    subtitle: 'Interruttore per mobili',
    description1: {
      title: 'Scegliere che cosa controlla',
      text: `# Che cosa deve controllare l'interruttore per mobili?
1. Apri l'interruttore per mobili e tocca **Collega**.
2. Scegli un gruppo o una stanza.
3. Tieni premuto un pulsante per risvegliare l'interruttore per mobili.`,
    },
  },
  motion_sensor: {
    title: 'Configurare il sensore di movimento',
    subtitle: 'Sensore di movimento',
    description1: {
      title: 'Scegliere che cosa controlla',
      text: `# Che cosa deve controllare il sensore di movimento?
1. Apri il sensore e tocca **Collega**.
2. Scegli un gruppo o una stanza.
3. Muovi la mano davanti al sensore per risvegliarlo.`,
    },
  },
  enocean_switch: {
    title: 'Interruttore EnOcean',
    subtitle: 'Aggiungere un interruttore EnOcean',
    description1: {
      title: "Apprendimento dell'interruttore",
      text: `Gli interruttori EnOcean non hanno bisogno di batterie: premere un pulsante produce abbastanza energia per inviare un segnale. Non possono entrare da soli nella rete Mesh. Un dispositivo a corrente nelle vicinanze, per esempio un box, riceve il loro segnale e lo inoltra.

Per aggiungere un interruttore, apri la scheda **Dispositivi** in modalità installazione. Tocca **Aggiungi dispositivo** o il segno più, poi **Aggiungi interruttore EnOcean**. Vedi questo pulsante appena la tua rete ha un dispositivo che può ricevere il segnale. Scegli l'interruttore, il suo nome e la sua stanza, poi il dispositivo che deve ricevere il segnale. Metti l'interruttore vicino a questo dispositivo.

Ora scansiona il codice QR sul retro dell'interruttore. Se non è possibile, tocca **Nessun codice QR? Usa i pulsanti** e premi il pulsante come indicato. Alla fine premi il pulsante evidenziato, così l'interruttore sa qual è l'alto.

L'interruttore è ora nell'elenco dei dispositivi. Aprilo e scegli che cosa controllano i suoi pulsanti, come per un interruttore da parete.`,
    },
  },
  quendra: {
    title: 'Configurare Quendra',
    subtitle: 'Quendra',
    description1: {
      title: 'Scegliere che cosa è collegato',
      text: `# Che cosa è collegato?
1. Apri il box e tocca **Aggiungi dispositivi**.
2. Scegli che cosa è collegato a ogni porta.
3. Tocca **Avanti**.`,
    },
  },
};
