/**
 * Supplies the Portuguese texts for setting up a device, from pairing and progress to success,
 * removal and waking it. The four loading steps are worded as a sequence: connect, configure,
 * receive information, finish. The two buttons in enocean.autocommission name the method being
 * switched to, so qr_instead leaves learning for the QR code. A wakeup message joins the shared
 * title with one instruction by device kind; three ask for a held button, but furnitureSensor asks
 * for a hand movement. removal.text puts {{names}} after a colon, so one name or several fit
 * without changing the sentence.
 */
export default {
  storage: 'Memória',
  after_setup_quick_group: {
    title: 'Conectar agora?',
    description:
      'Escolha os dispositivos que o novo interruptor deve controlar. O aplicativo os reúne em um grupo.',
    hint: 'Você pode mudar isso quando quiser na página do interruptor.',
    skip_button: 'Agora não',
    start_button: 'Escolher dispositivos',
  },
  heading: {
    ports: 'Portas',
    sensors: 'Sensores',
    enocean: 'EnOcean',
    sensors_empty: 'Nenhum sensor',
  },
  enocean: {
    qr_description: 'Escaneie o código QR na parte de trás do interruptor',
    detail: {
      device_id_title: 'ID do dispositivo',
      unlink_button: 'Desconectar interruptor',
      title: 'Interruptor EnOcean',
    },
    autocommission: {
      description:
        'Siga os passos da imagem. O interruptor fica pronto assim que o dispositivo receber o sinal dele.',
      wait_label: 'Aguardando o interruptor...',
      button: {
        autocommission_instead: 'Usar o aprendizado',
        qr_instead: 'Escanear o código QR',
      },
    },
    pairing: {
      title: 'Interruptor EnOcean',
      subtitle: 'Permite adicionar um interruptor EnOcean a este dispositivo',
    },
    limit: {
      title: 'EnOcean não disponível',
      description:
        'As portas ocupam memória demais para adicionar um interruptor EnOcean. Use menos portas para abrir espaço.',
    },
  },
  loading: {
    title: 'Configurando o dispositivo',
    step_1: 'Conectando ao dispositivo',
    step_2: 'Configurando o dispositivo',
    step_3: 'Recebendo informações do dispositivo',
    step_4: 'Concluindo a configuração',
    optional: 'Opcional',
  },
  success: {
    title: 'Missão cumprida!',
    description: 'O dispositivo está pronto para usar na sua rede',
  },
  removal: {
    title: 'Excluir da sua rede?',
    text: 'Isto será excluído da sua rede, dos grupos e das cenas dela: {{names}}',
  },
  wakeup: {
    title: 'Acordar {{deviceName}}',
    remote: 'Mantenha qualquer botão do controle remoto pressionado até ele se conectar.',
    wallswitch: 'Mantenha qualquer botão do interruptor pressionado até ele se conectar.',
    furnitureSwitch: 'Mantenha qualquer botão do interruptor de móvel pressionado até ele se conectar.',
    furnitureSensor: 'Mova a mão na frente do sensor de móvel até ele se conectar.',
  },
  sensor_port: {
    enable: 'Porta de sensor',
    info: 'Ligue se houver um sensor conectado',
  },
};
