export default {
  update_devices_header: 'Atualize os dispositivos',
  advanced_section_header: 'Configurações avançadas do aplicativo',
  device_list_info: {
    header: 'Ativar informações do dispositivo',
    description: 'Mostrar o nome do Zentrio correspondente',
  },
  group_publish: {
    header: 'Sincronizar dispositivos do grupo',
    description: 'Todos os dispositivos publicam suas mudanças de estado',
  },
  enable: {
    header: 'Ativar configuração de parâmetros',
    description: 'Ajustes técnicos dos parâmetros',
    info: {
      header: 'Importante',
      description:
        'Use estas configurações somente se você conhece os parâmetros do Bluetooth Mesh. Caso contrário, podem surgir problemas!',
    },
  },
  global: {
    parameter_header: 'Parâmetros globais',
    network_paramerters: {
      header: 'Transmissão dos nós',
      description: 'Alterar os parâmetros da rede',
    },
    process: {
      title: 'Atualizando os parâmetros da rede',
      done: 'Parâmetros da rede atualizados',
      info: 'Os parâmetros agora valem para todos os dispositivos da rede',
      info_without:
        'Os dispositivos que estão sempre ativos têm os novos parâmetros. Sem alteração: {{names}}',
      description: 'Configurando {{deviceName}}',
    },
  },
  parameter: {
    time: { header: 'Consultar a hora', description: 'Os dispositivos perguntam a hora uns aos outros' },
    time_reach: {
      header: 'Alcance da consulta da hora (TTL)',
      description: 'Por quantos dispositivos uma consulta é encaminhada',
    },
    presets_header: 'Parâmetros predefinidos da rede',
    set_all: 'Definir para todos os dispositivos',
    preset: {
      description: 'Tamanho da rede',
      default: 'Padrão',
      small: 'Pequena',
    },
    network: {
      retransmissions_count: {
        header: 'Número de mensagens enviadas',
        description: 'Quantas vezes cada mensagem é enviada',
      },
      transmissions_interval: {
        header: 'Intervalo das mensagens enviadas',
        description: 'Tempo entre duas mensagens (em ms)',
      },
    },
    relay: {
      count: {
        header: 'Número de mensagens encaminhadas',
        description: 'Quantas vezes cada mensagem é encaminhada',
      },
      interval: {
        header: 'Intervalo das mensagens encaminhadas',
        description: 'Tempo entre duas mensagens encaminhadas (em ms)',
      },
    },
  },
  generic: {
    progress: 'Progresso',
    configured: 'Dispositivos configurados',
    failed: 'Dispositivos com falha',
    retry: 'Repetir',
    minutes_remaining: 'min. restante',
    seconds_remaining: 'seg. restante',
  },
  reset: {
    header: 'Resetar dispositivos',
    title: 'Resetar dispositivos via app',
    description: 'Procurar dispositivos que podem ser resetados',
  },
  expert: {
    activate: 'Ativar configurações de especialista',
  },
  provisioner: {
    title: 'Provisionador',
    address: 'Endereço atual do provisionador',
    alert: {
      title: 'Alterar o endereço do provisionador?',
      description: 'O endereço unicast do provisionador atual (telefone ou tablet) será modificado',
      change: 'Alterar',
    },
  },
  gateway: {
    title: 'Linvo Gateway',
    wifi: {
      title: 'Ativar a opção WiFi',
      subtitle: 'Suporte experimental a WiFi',
    },
  },
  ota: {
    title: 'Modo de atualização',
    item: {
      title: 'Modo de atualização via app',
      description: 'Colocar dispositivos em modo de atualização',
    },
    help: {
      title: 'Ajuda',
      description:
        'Corte e religue a energia do dispositivo que você quer colocar em modo de atualização. Aguarde pelo menos três segundos depois que ele aparecer na lista e toque nele. Se ele usa pilhas, mantenha um botão pressionado para que continue acordado.',
      button_title: 'Saiba mais',
    },
  },
};
