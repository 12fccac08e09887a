export default {
  naming_button_next: 'Avançar',
  edition_success: 'O grupo foi salvo',
  image_selection_title: 'Escolher uma imagem',
  device_count: 'Dispositivos: {{deviceCount}}',
  settings_controls: {
    on: 'Ligado',
    off: 'Desligado',
  },
  creation: {
    success: 'O grupo está pronto para usar',
    success_title: 'Missão cumprida!',
    loading_abort_alert_description:
      'O grupo ainda está sendo salvo nos dispositivos. Aguarde até terminar e mantenha o aplicativo aberto.',
    unreachable: {
      no_connection: 'Dispositivos inacessíveis',
      info: 'Alguns dispositivos não respondem. Verifique se eles têm energia e chegue mais perto.',
    },
  },
  deletion: {
    title: 'Excluindo grupo',
    success: 'O grupo foi excluído',
    success_title: 'Missão cumprida!',
    loading_abort_alert_description:
      'O grupo ainda está sendo removido dos dispositivos. Aguarde até terminar e mantenha o aplicativo aberto.',
    progress: {
      prepare: 'Preparando',
      remove: {
        devices: 'Removendo os dispositivos do grupo',
        group: 'Excluindo o grupo',
      },
    },
  },
  problems: {
    processing: 'Falta uma alteração em alguns dispositivos',
  },
  existing: {
    title: 'Este grupo já existe',
    description: 'Você já tem um grupo com exatamente estes dispositivos. Deseja usá-lo?',
    create: 'Criar novo grupo',
    connect: 'Usar este grupo',
  },
};
