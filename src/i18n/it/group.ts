export default {
  naming_button_next: 'Avanti',
  edition_success: 'Il gruppo è stato salvato',
  image_selection_title: "Scegli un'immagine",
  device_count: 'Dispositivi: {{deviceCount}}',
  settings_controls: {
    on: 'Acceso',
    off: 'Spento',
  },
  creation: {
    success: "Il gruppo è pronto all'uso",
    success_title: 'Missione compiuta!',
    loading_abort_alert_description:
      "Il gruppo viene ancora salvato sui suoi dispositivi. Attendi la fine e tieni aperta l'app.",
    unreachable: {
      no_connection: 'Dispositivi non raggiungibili',
      info: 'Alcuni dispositivi non rispondono. Controlla che abbiano corrente e avvicinati.',
    },
  },
  deletion: {
    title: 'Eliminazione del gruppo',
    success: 'Il gruppo è stato eliminato',
    success_title: 'Missione compiuta!',
    loading_abort_alert_description:
      "Il gruppo viene ancora rimosso dai suoi dispositivi. Attendi la fine e tieni aperta l'app.",
    progress: {
      prepare: 'Preparazione',
      remove: {
        devices: 'Rimozione dei dispositivi dal gruppo',
        group: 'Eliminazione del gruppo',
      },
    },
  },
  problems: {
    processing: 'Ad alcuni dispositivi manca una modifica',
  },
  existing: {
    title: 'Questo gruppo esiste già',
    description: 'Hai già un gruppo con esattamente questi dispositivi. Vuoi usarlo?',
    create: 'Crea nuovo gruppo',
    connect: 'Usa questo gruppo',
  },
};
