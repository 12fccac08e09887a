export default {
  header: "Dopo un'interruzione di corrente",
  configured: 'Dispositivi configurati',
  failed: 'Dispositivi con errori',
  not_supported: 'Questo dispositivo non ha impostazioni per le interruzioni di corrente.',
  not_supported_short: 'Non supportato',
  turn: {
    off: {
      title: 'Spento',
      description: 'Le luci restano spente',
    },
    on: {
      title: 'Acceso',
      description: 'Le luci si accendono',
    },
  },
  alert: {
    title: 'Cambiare anche le luci già presenti?',
    description: "In una rete grande può volerci un po'.",
    later: 'Più tardi',
    now: 'Ora',
  },
  remember: {
    title: 'Ultimo stato',
    description: 'Le luci tornano al loro ultimo stato',
  },
  default: {
    title: 'Stato personalizzato',
    subtitle: 'Le luci si accendono come le hai impostate',
    button: 'Applica a tutti i dispositivi',
    update: "Tocca «Usa impostazioni attuali» perché la luce si accenda com'è impostata ora",
    button_update: 'Usa impostazioni attuali',
    description: {
      title: 'Stato personalizzato',
      description:
        'Puoi anche definire come si accende una luce. Fallo per ogni luce separatamente: apri la pagina della luce, poi le sue impostazioni.',
    },
  },
  info: {
    title: "Standard dopo un'interruzione di corrente",
    description:
      'Questa impostazione vale per i dispositivi che aggiungi da ora in poi. Per cambiare quelli già presenti, tocca «Applica a tutti i dispositivi».',
  },
  process: {
    title: "Aggiornamento del comportamento dopo un'interruzione di corrente",
    done: "Comportamento dopo un'interruzione di corrente aggiornato",
    info: "L'impostazione vale ora per tutti i dispositivi della tua rete",
    info_without:
      "L'impostazione vale ora per tutti i dispositivi che la supportano. Senza modifiche: {{names}}",
    description: 'Configurazione di {{deviceName}}',
  },
};
