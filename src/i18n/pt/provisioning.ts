export default {
  title: 'Adicionar dispositivo',
  error_retry_button: 'Tentar novamente',
  connection_error: {
    title: 'Erro de conexão',
    instructions: `Verifique:
- Seu telefone está perto do dispositivo? Não o mova.
- O dispositivo tem energia?
- Ele usa pilhas? Pressione um dos botões para acordá-lo.
- O LED dele pisca regularmente?`,
  },
  configuration_error: {
    title: 'Erro de configuração',
    instructions:
      'Não foi possível concluir a configuração. Tente novamente. Se não ajudar, resete o dispositivo.',
    unconfigured:
      'A configuração deste dispositivo não foi concluída. Tente novamente ou exclua o dispositivo.',
  },
  v3: {
    naming: {
      placeholder: 'Nome: {{deviceDefaultName}}',
      unique_warning_label: 'Já existe um dispositivo com este nome',
    },
    room: {
      title: 'Escolher um cômodo',
      button: 'Adicionar à rede',
    },
  },
  device: {
    notification_complete: 'Dispositivo adicionado',
  },
  loading: {
    step_1: 'Conectando ao dispositivo',
    step_2: 'Recebendo informações do dispositivo',
    step_3: 'Configurando o dispositivo',
    abort_alert: {
      title: 'Aguarde',
      description:
        'Se você parar agora, o dispositivo pode ficar inutilizável. Aguarde até terminar e mantenha o aplicativo aberto.',
    },
  },
  provisioning_error: {
    title: 'Dispositivo não adicionado',
    instructions:
      'Não foi possível adicionar o dispositivo à sua rede. Aproxime o telefone e tente novamente. Se não ajudar, resete o dispositivo.',
  },
  returning: {
    title: 'Este dispositivo é seu?',
    description:
      'Parece que {{deviceName}} voltou, mas com uma nova identidade. Responda que sim só se ninguém mais por perto estiver configurando um dispositivo agora: ele receberá as chaves da sua rede. A resposta vale para todos os dispositivos que voltarem agora.',
    own: 'Sim, é meu',
    foreign: 'Não',
    waiting: 'Aguarda sua resposta',
    waiting_hint: 'O dispositivo pode ter voltado. Diga se ele é seu, para que o aplicativo possa continuar.',
  },
};
