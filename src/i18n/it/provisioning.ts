export default {
  title: 'Aggiungi dispositivo',
  error_retry_button: 'Riprova',
  connection_error: {
    title: 'Errore di connessione',
    instructions: `Controlla:
- Il telefono è vicino al dispositivo? Tienilo fermo.
- Il dispositivo ha corrente?
- Funziona a batteria? Premi uno dei suoi pulsanti per risvegliarlo.
- Il suo LED lampeggia regolarmente?`,
  },
  configuration_error: {
    title: 'Errore di configurazione',
    instructions:
      'Impossibile concludere la configurazione. Riprova. Se non basta, ripristina il dispositivo.',
    unconfigured:
      'La configurazione di questo dispositivo non è stata conclusa. Riprova o elimina il dispositivo.',
  },
  v3: {
    naming: {
      placeholder: 'Nome: {{deviceDefaultName}}',
      unique_warning_label: 'Esiste già un dispositivo con questo nome',
    },
    room: {
      title: 'Scegli una stanza',
      button: 'Aggiungi alla rete',
    },
  },
  device: {
    notification_complete: 'Dispositivo aggiunto',
  },
  loading: {
    step_1: 'Connessione al dispositivo',
    step_2: 'Ricezione dei dati del dispositivo',
    step_3: 'Configurazione del dispositivo',
    abort_alert: {
      title: 'Attendi',
      description:
        "Se interrompi ora, il dispositivo può diventare inutilizzabile. Attendi la fine e tieni aperta l'app.",
    },
  },
  provisioning_error: {
    title: 'Dispositivo non aggiunto',
    instructions:
      'Impossibile aggiungere il dispositivo alla tua rete. Avvicina il telefono e riprova. Se non basta, ripristina il dispositivo.',
  },
  returning: {
    title: 'È il tuo dispositivo?',
    description:
      'Sembra che {{deviceName}} sia di nuovo qui, ma con una nuova identità. Rispondi di sì solo se nessun altro nelle vicinanze sta configurando un dispositivo in questo momento: riceverà le chiavi della tua rete. La risposta vale per tutti i dispositivi che tornano adesso.',
    own: 'Sì, è mio',
    foreign: 'No',
    waiting: 'Attende la tua risposta',
    waiting_hint: "Forse il dispositivo è tornato. Di' se è tuo, così l'app può continuare.",
  },
};
