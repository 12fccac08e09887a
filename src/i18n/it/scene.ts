export default {
  subtitle: 'Dispositivi: {{deviceCount}}',
  management: {
    create: 'Crea scena',
    name_placeholder: 'Nome della scena',
    settings_name: 'Regola dispositivi',
    loading: {
      step_1: 'Preparazione della scena',
      step_2: 'Salvataggio della scena sui suoi dispositivi',
      step_3: 'Conclusione della scena',
      step_deleting: 'Rimozione della scena dai suoi dispositivi',
      success: {
        title: 'Missione compiuta!',
      },
      abort_alert: {
        title: 'Attendi',
        description: "L'app sta ancora aggiornando i tuoi dispositivi. Attendi la fine e tieni aperta l'app.",
      },
      unreachable: {
        no_connection: 'Dispositivi non raggiungibili',
        info: "Alcuni dispositivi non rispondono. Controlla che abbiano corrente e avvicinati. L'app continua a provare.",
      },
      creating: {
        title: 'Creazione della scena',
        success_subtitle: "La scena è pronta all'uso",
        unfinished: 'Non ancora salvata su tutti i dispositivi',
      },
      updating: {
        title: 'Salvataggio della scena',
        success_subtitle: 'La scena è stata salvata',
        unfinished: 'Modifiche non ancora salvate su tutti i dispositivi',
      },
      deleting: {
        title: 'Eliminazione della scena',
        success_subtitle: 'La scena è stata eliminata',
        unfinished: 'Non ancora rimossa da tutti i dispositivi',
      },
    },
    device: {
      limit: 'Limite di scene raggiunto',
    },
    task: {
      adding: 'Salvataggio su {{deviceName}}',
      deleting: 'Rimozione da {{deviceName}}',
    },
  },
};
