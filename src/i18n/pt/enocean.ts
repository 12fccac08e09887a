export default {
  add_title: 'Adicionar interruptor EnOcean',
  add_button: 'Adicionar interruptor EnOcean',
  selection: {
    title: 'EnOcean',
    description:
      'Os interruptores EnOcean funcionam sem fios e sem pilhas. Um interruptor duplo tem duas teclas lado a lado.',
    single: 'Interruptor EnOcean',
    double: 'Interruptor duplo EnOcean',
    manufacturer: 'EnOcean',
  },
  naming: {
    placeholder: 'Nome do interruptor',
  },
  position: {
    title: 'Posição',
    instructions:
      'Coloque o interruptor onde você quer usá-lo.\nEle precisa ficar perto do dispositivo que recebe o sinal dele.',
  },
  parent: {
    title: 'Dispositivo receptor',
    description: 'Qual dispositivo deve receber o sinal do interruptor? Escolha um que esteja perto.',
    config_error: 'Este dispositivo não aceita interruptores EnOcean',
    almost: 'Quase lá',
    ready: 'O dispositivo já pode receber o sinal de um interruptor. Agora indique qual é o seu.',
    count: 'Interruptores EnOcean: {{enocean}}/{{slot}}',
  },
  scan: {
    title: 'Escanear código QR',
    instructions: 'Escaneie o código QR na parte de trás do interruptor',
    teach_in_instead: 'Sem código QR? Use os botões',
    teaching: 'Adicionando o interruptor...',
    wrong_code: 'Este código é de outra coisa. Escaneie o que está na parte de trás do interruptor.',
    no_answer: 'O dispositivo receptor não respondeu. Escaneie o código novamente.',
  },
  teach_in: {
    title: 'Aprendizado',
    instructions_single:
      'Pressione e segure o botão de cima duas vezes, pelo tempo mostrado aqui. Se o aplicativo não avançar, repita.',
    instructions_double:
      'Pressione e segure o botão de cima à esquerda duas vezes, pelo tempo mostrado aqui. Se o aplicativo não avançar, repita.',
    seconds: '{{seconds}} segundos',
    second: '1 segundo',
    scan_instead: 'Escanear o código QR',
  },
  orientation: {
    title: 'Orientação',
    missing: 'Falta pressionar o interruptor mais uma vez para ele funcionar',
    instructions: 'Pressione o botão destacado para que o interruptor saiba qual lado fica para cima',
  },
  room: {
    title: 'Cômodo',
  },
};
