export default {
  title: 'Migração',
  info: {
    title:
      'Seus dispositivos precisam de uma atualização para esta versão do aplicativo. Depois disso, você pode usar todas as novidades.',
    hint: 'Dependendo do tamanho da sua rede, isso pode levar algum tempo.',
    features: {
      look: 'Mais bonito e mais agradável de usar',
      cloud: 'Linvo Cloud e Alexa',
      scheduling: 'Agendamentos e ciclos de cores',
      scenes: 'Cenas com dispositivos de todos os cômodos',
    },
  },
  wallswitch: {
    title: 'Mudança nos interruptores de parede',
    subtitle:
      'Até agora, o mesmo toque ligava e desligava um grupo. Depois da atualização, há duas ações separadas: uma liga o grupo, a outra o desliga.\nAssim, suas luzes sempre fazem o que você espera.',
  },
  location: {
    title: 'Vá até o cômodo',
    room: 'Cômodo: {{roomName}}',
    subtitle: 'Entre neste cômodo para que seu telefone tenha a melhor conexão com os dispositivos dele.',
    confirm: 'Estou aqui',
  },
  room: {
    title: 'Escolher um cômodo',
    updated: 'Atualizado',
    updated_count: 'Atualizados ({{updatedDeviceCount}}/{{deviceCount}})',
  },
  task: {
    not_updated: 'Ainda não atualizado',
    progress: 'Atualizando...',
    error: 'Falha na atualização. Toque para tentar novamente.',
    low_battery: 'Pilha fraca demais',
  },
  loading: {
    title: 'Atualizando {{roomName}}',
    all: 'Atualizar tudo',
    stop: 'Parar após este dispositivo',
    tasks: {
      prepare: 'Preparando a atualização',
      update: 'Atualizando o dispositivo',
      migrate: 'Restaurando a configuração',
    },
    abort_alert: {
      title: 'Aguarde',
      description:
        'Se você parar agora, a rede pode ficar inutilizável. Aguarde até a atualização terminar e mantenha o aplicativo aberto.',
    },
  },
  success: {
    title: 'Missão cumprida!',
    subtitle: 'Todos os dispositivos foram atualizados neste cômodo: {{roomName}}',
    configuration: 'A configuração de todos os dispositivos foi atualizada neste cômodo: {{roomName}}',
  },
  onboarding: {
    app: {
      title: 'Boas-vindas ao novo aplicativo!\nSua rede está atualizada. Dê uma olhada rápida nas novidades.',
      button: 'Ver as novidades',
    },
    scenes: {
      title: 'Cenas',
      description:
        'As cenas não pertencem mais a um grupo. Agora elas têm uma aba própria e podem incluir dispositivos de todos os cômodos.',
    },
    home: {
      title: 'Início',
      description:
        'A página inicial leva você aos cômodos e dispositivos. Marque grupos, cenas e dispositivos como favoritos para encontrá-los ali.',
    },
    schedules: {
      title: 'Agendamentos',
      description: 'Deixe suas luzes ligarem e desligarem sozinhas, nas horas que você escolher.',
    },
  },
  configuration: {
    title: 'Algumas configurações mudam',
    description:
      'Para abrir espaço para novidades como os agendamentos, um dispositivo agora pode ter menos funções ao mesmo tempo. Por isso, o EnOcean será desligado aqui:',
    info: 'Para adicionar um interruptor EnOcean de novo mais tarde, use menos portas.',
    device_subtitle: 'Limite de configuração atingido',
  },
  furniture_sensor: {
    title: 'Mudança nos sensores de móvel',
    description: 'O sensor não pode mais ativar uma cena.\nEscolha uma predefinição no lugar dela.',
  },
  help: {
    title: 'Ajuda',
    description:
      'Fique perto do dispositivo que está atualizando, verifique se ele tem energia e desconecte da rede outros aplicativos como o Orvanta Linvo Mesh v1.',
    button_title: 'Saiba mais',
  },
};
