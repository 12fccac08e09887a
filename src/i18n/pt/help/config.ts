export default {
  zentrio: {
    title: 'Configurar Zentrio',
    subtitle: 'Zentrio',
    description1: {
      title: 'Escolher o que está conectado',
      text: `# O que está conectado?
1. Abra a caixa e toque em **Adicionar dispositivos**.
2. Escolha o que está conectado a cada porta.
3. Toque em **Avançar**.`,
    },
  },
  wallswitch: {
    title: 'Configurar interruptor de parede',
    subtitle: 'Interruptor de parede',
    description1: {
      title: 'Escolher o que ele controla',
      text: `# O que o interruptor deve controlar?
1. Abra o interruptor e toque em **Configuração rápida**.
2. Escolha um grupo ou um cômodo.
3. Mantenha qualquer botão pressionado para acordar o interruptor.`,
    },
  },
  two_channel_interface: {
    title: 'Configurar interface de 2 canais',
    subtitle: 'Interface de 2 canais',
    description1: {
      title: 'Escolher o que ela controla',
      text: `# O que seus interruptores devem controlar?
1. Abra o item das duas entradas.
2. Toque em **Configuração rápida** e escolha um grupo ou um cômodo.`,
    },
  },
  four_channel_interface: {
    title: 'Configurar interface de 4 canais',
    subtitle: 'Interface de 4 canais',
    description1: {
      title: 'Escolher o que ela controla',
      text: `# O que seus pulsadores devem controlar?
1. Abra a interface e toque em **Configuração rápida**.
2. Escolha um grupo ou um cômodo.
3. Mantenha um pulsador pressionado para acordar a interface.`,
    },
  },
  remote: {
    title: 'Configurar controle remoto',
    subtitle: 'Controle remoto',
    description1: {
      title: 'Escolher o que ele controla',
      text: `# O que o controle remoto deve controlar?
1. Abra o controle remoto e escolha um canal.
2. Toque em **Conectar** e escolha um grupo ou um cômodo.
3. Mantenha qualquer botão pressionado para acordar o controle remoto.`,
    },
  },
  sensors: {
    title: 'Configurar sensores',
    subtitle: 'Sensores',
    description1: {
      title: 'Escolher o que eles controlam',
      text: `# O que o sensor deve controlar?
1. Abra o sensor e toque em **Conectar**.
2. Escolha um grupo, um cômodo ou alguns dispositivos.`,
    },
  },
  furniture_switch: {
    title: 'Configurar interruptor de móvel',
    subtitle: 'Interruptor de móvel',
    description1: {
      title: 'Escolher o que ele controla',
      text: `# O que o interruptor de móvel deve controlar?
1. Abra o interruptor de móvel e toque em **Conectar**.
2. Escolha um grupo ou um cômodo.
3. Mantenha qualquer botão pressionado para acordar o interruptor de móvel.`,
    },
  },
  motion_sensor: {
    title: 'Configurar sensor de movimento',
    subtitle: 'Sensor de movimento',
    description1: {
      title: 'Escolher o que ele controla',
      text: `# O que o sensor de movimento deve controlar?
1. Abra o sensor e toque em **Conectar**.
2. Escolha um grupo ou um cômodo.
3. Mova a mão na frente do sensor para acordá-lo.`,
    },
  },
  enocean_switch: {
    title: 'Interruptor EnOcean',
    subtitle: 'Adicionar um interruptor EnOcean',
    description1: {
      title: 'Aprendizado do interruptor',
      text: `Os interruptores EnOcean não precisam de pilha: pressionar um botão gera energia suficiente para enviar um sinal. Eles não podem entrar sozinhos na rede Mesh. Um dispositivo próximo ligado à energia, como uma caixa, recebe o sinal deles e o encaminha.

Para adicionar um interruptor, abra a aba **Dispositivos** no modo de instalação. Toque em **Adicionar dispositivo** ou no sinal de mais e depois em **Adicionar interruptor EnOcean**. Você vê este botão assim que sua rede tem um dispositivo que pode receber o sinal. Escolha o interruptor, o nome e o cômodo dele, e depois o dispositivo que deve receber o sinal. Coloque o interruptor perto desse dispositivo.

Agora escaneie o código QR na parte de trás do interruptor. Se não for possível, toque em **Sem código QR? Use os botões** e pressione o botão como mostrado. No fim, pressione o botão destacado, para que o interruptor saiba qual lado fica para cima.

O interruptor já está na sua lista de dispositivos. Abra-o e escolha o que os botões dele controlam, como em um interruptor de parede.`,
    },
  },
  quendra: {
    title: 'Configurar Quendra',
    subtitle: 'Quendra',
    description1: {
      title: 'Escolher o que está conectado',
      text: `# O que está conectado?
1. Abra a caixa e toque em **Adicionar dispositivos**.
2. Escolha o que está conectado a cada porta.
3. Toque em **Avançar**.`,
    },
  },
};
