/**
 * Supplies the Portuguese texts for a device's page: controls, updates, sensors, ports and
 * removal. Deleting and forgetting differ: delete also resets the device, so it can be added
 * again, while forget leaves its configuration in place and asks for a manual reset first. The
 * remote hints differ too: alternate switches on successive presses, but v2.alternate_hint uses a
 * short press for on and a long one for off. Brightness ranges are fixed text meeting at 20, 75
 * and 90%, so change neighbours together. With seconds at 30, time_label reads "30 segundos por
 * ciclo de cores". Keys are case-sensitive, including unreachable_popup.Button.
 */
export default {
  title: 'Dispositivo',
  brightness: 'Brilho',
  temperature: 'Temperatura de cor',
  color: 'Cor',
  forget: 'Esquecer dispositivo',
  firmware: 'Firmware',
  bootloader: 'Firmware básico',
  default_device_name: 'Novo dispositivo',
  edit_config: 'Reconfigurar',
  closet_activate: 'Ligar motor',
  color_run: 'Ciclo de cores',
  upgrade: {
    title: 'Atualizar dispositivo',
    not_reachable: {
      title: 'Dispositivo inacessível',
      hint: 'Verifique se o dispositivo tem energia e chegue mais perto.',
    },
    indirect: {
      title: 'Sem conexão direta',
      hint: 'O dispositivo só responde por meio de outros. Chegue mais perto e tente novamente. Se não adiantar, talvez outro telefone esteja conectado a ele: feche o aplicativo nesse telefone.',
    },
    low_battery: {
      title: 'Pilha fraca demais',
      hint: 'Troque ou recarregue a pilha e tente novamente.',
    },
    not_possible: {
      title: 'Atualização impossível',
      hint: 'O aplicativo não consegue atualizar este dispositivo. Você pode continuar a usá-lo como está.',
    },
  },
  header_device: {
    name: 'Nome do dispositivo',
  },
  controls: {
    on: 'Ligado',
    off: 'Desligado',
    unreachable: 'Inacessível',
    unreachable_hint:
      'Verifique se o dispositivo tem energia. Se ele foi resetado, adicione-o novamente. Se ele foi alterado em outro telefone, compartilhe a rede novamente a partir desse telefone.',
  },
  check: {
    battery: {
      default: 'Verificar pilha',
      status: {
        title: 'Estado da pilha',
        description: {
          full: 'A pilha está boa',
          empty: 'A pilha está fraca. Troque-a em breve.',
        },
      },
    },
  },
  delete: {
    popup: {
      title: 'Excluir {{type}}?',
      text: 'O dispositivo será removido da sua rede e resetado. Depois disso, você pode adicioná-lo novamente.\n\nUsa pilhas? Mantenha um dos botões pressionado para acordá-lo.',
    },
    unreachable_popup: {
      Button: 'Excluir mesmo assim',
      title: 'Dispositivo inacessível',
      text: 'Verifique se o dispositivo tem energia e chegue mais perto. Usa pilhas? Mantenha um dos botões pressionado.\nSe preferir esquecer o dispositivo, resete-o manualmente.',
    },
  },
  not_controllable:
    'O aplicativo não pode controlar este dispositivo. Você pode mudar o nome e as configurações dele no menu no alto da tela.',
  curtain_position: 'Posição',
  forget_popup: {
    title: 'Esquecer {{type}}?',
    text: 'O dispositivo será removido do aplicativo, mas mantém a configuração. Resete-o manualmente antes de adicioná-lo de novo: o manual dele explica como.',
    confirm: 'Esquecer',
  },
  lift: {
    up: 'Subir TV',
    down: 'Descer TV',
  },
  quendra: {
    title: 'Zentrio',
    ports: 'Portas',
    channel: 'Canal',
    save_config_button: 'Salvar configuração',
    which_devices: 'Quais dispositivos estão conectados?',
    firmware_to_low: 'Atualize o firmware para configurar este dispositivo',
    update_device_version: 'Atualizar dispositivo',
    sensor: {
      title: 'Sensor',
      button: 'Conectar sensor',
      button_no_sensor: 'Nenhum sensor',
      port: 'Porta de sensor',
      port_no_sensor: 'Porta de sensor sem uso',
    },
    empty: {
      hint: 'Ainda não há dispositivos configurados aqui.\nVamos adicioná-los!',
      slot: 'Livre',
      add_button: 'Adicionar dispositivos',
      enocean_slot: 'Nenhum interruptor EnOcean',
      config: {
        title: 'Ainda não configurado',
        description: 'Adicione os dispositivos conectados às portas.',
      },
    },
    no_config: {
      title: 'Ainda não configurado',
      description: 'Configurar',
    },
    enocean: {
      port: 'EnOcean',
      port_unconfigured_warning: 'Falta o aprendizado',
    },
  },
  device_no_config: {
    title: 'Ainda não configurado',
    description: 'Configure este dispositivo antes de usá-lo.',
  },
  alert_not_provisioned: {
    title: 'Este dispositivo ainda não faz parte da sua rede',
    button: 'Adicionar dispositivo',
  },
  battery_powered: {
    error: 'A pilha acabou. Troque-a.',
    warning: 'Pilha fraca. Troque-a em breve.',
    selection: {
      default: 'O que controlar?',
      none: 'Nada',
      none_description: 'O interruptor não controla nenhum dispositivo',
      group: {
        title: 'Grupo',
        description: 'O interruptor controla um grupo',
        on: 'Ligar',
        off: 'Desligar',
        on_description: 'Liga o grupo',
        off_description: 'Desliga o grupo',
      },
    },
    select: {
      group: {
        default: 'Escolher um grupo',
        title: 'Grupo',
        description: 'Os dispositivos que o interruptor controla',
      },
    },
  },
  lighting_pad_selection: {
    none: 'Nada',
    group: 'Grupo',
    self: 'Este Lighting Pad',
    none_description: 'O sensor não controla nenhuma luz',
    group_description: 'O sensor controla um grupo',
    self_description: 'O sensor controla as próprias luzes',
    disable_sensor: 'Desligar sensores',
    enable_sensor: 'Ligar sensores',
    control_replacement: 'Quer que ele controle outra coisa?\nUse o ícone de troca na seção Controla.',
  },
  remote: {
    behaviour: {
      scene_title: 'Comportamento do controle remoto',
      section_title: 'Botão central',
      toggle: {
        title: 'Alternar',
        hint: 'Luzes ligadas desligam e luzes desligadas ligam',
      },
      alternate: {
        title: 'Comutação fixa',
        hint: 'O primeiro toque liga o grupo, o próximo o desliga',
      },
      v2: {
        section_title: 'Botão central',
        alternate_hint: 'Um toque curto liga o grupo, um toque longo o desliga',
      },
    },
  },
  furniture_sensor: {
    settings_section_label: 'Configurações',
    action: 'Ação',
    after_run_time: 'Após o atraso para desligar',
    motion_detected: 'Ao detectar movimento',
    selection: {
      group_description: 'O sensor controla um grupo',
    },
    brightness: {
      title: 'Limite de luminosidade',
      subtitle_active: 'Liga somente quando está escuro o bastante',
      subtitle_inactive: 'Liga com qualquer luminosidade',
      range_night: 'Noite, 1–20%',
      range_dusk: 'Crepúsculo, 20–75%',
      range_roomlight: 'Luz interna, 75–90%',
      range_daylight: 'Luz do dia, acima de 90%',
    },
    runtime: {
      title: 'Atraso para desligar',
      description: 'Por quanto tempo os dispositivos ficam ligados após o último movimento',
    },
    fadeOff: {
      title: 'Tempo de escurecimento',
      description: 'Quanto tempo as luzes levam para escurecer ao desligar',
    },
    onDelay: {
      title: 'Atraso para ligar',
      description: 'Quanto tempo o sensor espera antes de ligar os dispositivos',
    },
  },
  color_effects: {
    title: 'Efeitos de cor',
    start_button: 'Iniciar ciclo de cores',
    stop_button: 'Parar ciclo de cores',
    speed: {
      slow: 'Lento',
      fast: 'Rápido',
      time_label: '{{seconds}} segundos por ciclo de cores',
      default: 'Normal',
      description: 'Velocidade',
    },
  },
  gateway: {
    setup:
      'O gateway faz parte desta rede.\n\nQuando você entregar a rede, o proprietário muda para o modo de controle e conclui ali a configuração, vinculando uma conta da Amazon.',
    limitation: {
      title: 'Um gateway por rede',
      description: 'Esta rede já tem um gateway. Exclua-o antes de adicionar outro.',
    },
  },
  shutter: {
    up: 'Subir',
    down: 'Descer',
  },
  socket: {
    power: 'Ligar ou desligar',
  },
  information: {
    title: 'Informações do dispositivo',
    up_to_date: 'Seu dispositivo está atualizado',
    update_available: 'Há uma atualização para seu dispositivo',
    version_unknown: 'A versão do firmware ainda não é conhecida',
    firmware: 'Versão do firmware {{version}}',
    bootloader: 'Versão do firmware básico {{version}}',
  },
  settings: {
    title: 'Configurações',
    settings_section: 'Configurações',
    information_section: 'Informações',
    ble: {
      title: 'Conexão Bluetooth',
      connected: 'Conectado',
      not_connected: 'Não conectado',
      connect: 'Conectar',
      disconnect: 'Desconectar',
    },
    limits: {
      title: 'Limites',
      help: 'Cada dispositivo tem espaço para um número fixo de grupos, cenas e agendamentos. Quando um limite é atingido, remova o dispositivo de um deles antes de adicioná-lo a outro.',
    },
  },
  enocean: {
    add: 'Adicionar interruptor EnOcean',
  },
  move: {
    title: 'Mover para outro cômodo',
  },
  flap_fitting: {
    unconfigured: 'Esta porta basculante ainda não está configurada.\nVamos começar!',
    door_type: {
      title: 'Tipo de porta',
      wood: 'Madeira',
      glass: 'Vidro',
    },
    settings: {
      title: 'Configurações do dispositivo',
      blocking_time: {
        title: 'Tempo de bloqueio',
        description: 'Por quanto tempo a ferragem fica bloqueada',
      },
      hold_open_time: {
        title: 'Tempo de abertura',
        description: 'Por quanto tempo a ferragem mantém a porta aberta',
      },
    },
  },
  jung_button: {
    layout: {
      change_layout: 'Alterar disposição',
      title: 'Disposição',
      configure: 'Configurar',
      reconnect: 'Com outra disposição, você precisa conectar os botões de novo.',
      singleGangButtons: '2 botões',
      singleGangRocker: 'Tecla',
      doubleGangButtonsButtons: '2 botões + 2 botões',
      doubleGangRockerButtons: 'Tecla + 2 botões',
      doubleGangButtonsRocker: '2 botões + tecla',
      doubleGangRockerRocker: 'Tecla + tecla',
    },
  },
  jung_sensor: {
    run_time_active: 'Desliga a luz após o último movimento',
    run_time_inactive: 'Somente liga a luz',
    advanced_section: 'Configurações avançadas',
    sensitivity: {
      title: 'Sensibilidade',
      description: 'Com que facilidade o sensor reage a movimentos',
    },
    advanced: {
      testMode: {
        description: 'Teste onde o sensor vê você. O modo de teste termina sozinho após 5 minutos.',
        activate: 'Iniciar modo de teste',
        stop: 'Parar modo de teste',
      },
      alarmMode: {
        description: 'Liga as luzes repetidamente enquanto o sensor detectar movimento.',
        activate: 'Iniciar modo de alarme',
        stop: 'Parar modo de alarme',
      },
    },
  },
  debug_device: {
    title: 'Depurar dispositivo',
  },
  debug_node: {
    title: 'Depurar nó',
  },
  debug_model: {
    title: 'Depurar modelo',
  },
  permanent_power: {
    state: 'Sempre ligado',
    label: 'Energia',
  },
};
