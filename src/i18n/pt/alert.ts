/**
 * Supplies the Portuguese texts for warnings and prompts about large groups, firmware, connections
 * and radios. The key path picks the text, so renaming a key breaks its lookup. network.connecting
 * ends open and takes a name after it: with connecting_default it reads "Conectando a sua rede",
 * so translate the two together. Under control_large.group, the plain pair advises separate on and
 * off buttons, while the remote pair advises "Comutação fixa", the same label that device_settings
 * gives remote.behaviour.alternate.title; change both at once.
 */
export default {
  missmatch: 'O banco de dados interno não corresponde',
  dismiss: 'Fechar',
  cancel: 'Cancelar',
  control_large: {
    group: {
      default: 'Atenção: grupo grande',
      description:
        'Grupos grandes respondem melhor se você usar botões separados para ligar e desligar o grupo.',
      remote: 'Atenção: grupo grande',
      remote_description: 'Grupos grandes respondem melhor com a opção Comutação fixa.',
    },
  },
  outdated_fw: {
    title: 'Atualização de firmware disponível',
    button: 'Atualizar agora',
  },
  network: {
    title: 'Sem conexão com a rede!',
    reconnect: 'Reconectar',
    searching: 'Procurando...',
    connecting: 'Conectando a',
    resetting: 'Resetando',
    connecting_default: 'sua rede',
  },
  ble: {
    title: 'Bluetooth desligado',
    settings: 'Ligar',
  },
  location: {
    title: 'Localização desligada',
    settings: 'Ligar',
  },
  no_ble: {
    title: 'Ligue o Bluetooth!',
    message: 'O Bluetooth está desligado. Ligue-o para continuar.',
  },
  device_module: {
    description: 'Tem certeza de que deseja remover a conexão atual?',
    remote: {
      title: 'Desconectar o canal?',
    },
    wall_switch: {
      title: 'Desconectar o botão?',
    },
  },
};
