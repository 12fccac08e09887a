export default {
  subtitle: 'Dispositivos: {{deviceCount}}',
  management: {
    create: 'Criar cena',
    name_placeholder: 'Nome da cena',
    settings_name: 'Ajustar dispositivos',
    loading: {
      step_1: 'Preparando a cena',
      step_2: 'Salvando a cena nos dispositivos',
      step_3: 'Concluindo a cena',
      step_deleting: 'Removendo a cena dos dispositivos',
      success: {
        title: 'Missão cumprida!',
      },
      abort_alert: {
        title: 'Aguarde',
        description:
          'O aplicativo ainda está atualizando seus dispositivos. Aguarde até terminar e mantenha o aplicativo aberto.',
      },
      unreachable: {
        no_connection: 'Dispositivos inacessíveis',
        info: 'Alguns dispositivos não respondem. Verifique se eles têm energia e chegue mais perto. O aplicativo continua tentando.',
      },
      creating: {
        title: 'Criando cena',
        success_subtitle: 'A cena está pronta para usar',
        unfinished: 'Ainda não salva em todos os dispositivos',
      },
      updating: {
        title: 'Salvando cena',
        success_subtitle: 'A cena foi salva',
        unfinished: 'Alterações ainda não salvas em todos os dispositivos',
      },
      deleting: {
        title: 'Excluindo cena',
        success_subtitle: 'A cena foi excluída',
        unfinished: 'Ainda não removida de todos os dispositivos',
      },
    },
    device: {
      limit: 'Limite de cenas atingido',
    },
    task: {
      adding: 'Salvando em {{deviceName}}',
      deleting: 'Removendo de {{deviceName}}',
    },
  },
};
