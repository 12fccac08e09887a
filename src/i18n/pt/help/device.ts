export default {
  zentrio: {
    title: 'Zentrio',
    description1: {
      text: `# Informações gerais
As caixas Zentrio levam as luzes dos seus móveis para a rede. Você conecta luzes e outros dispositivos às portas da caixa e controla cada um no aplicativo.

1: Adicione a caixa como qualquer outro dispositivo.
2: Abra a caixa e toque em **Adicionar dispositivos**.
3: Escolha para cada porta o que está conectado e toque em **Avançar**.

Algumas caixas já conhecem suas luzes e ficam prontas na hora.

# Caixa com 6 portas
![Caixa com 6 portas](local://img1)
1: Entrada de energia
2: Saída de energia
3: Portas para luzes e outros dispositivos
4: Porta de sensor

# Caixa com 4 portas
![Caixa com 4 portas](local://img2)
1: Entrada de energia
2: Saída de energia
3: Portas para luzes e outros dispositivos

# Caixa com 2 portas
![Caixa com 2 portas](local://img3)
1: Entrada de energia
2: Saída de energia
3: Portas para luzes e outros dispositivos

# Funções da caixa
![Botão de reset e LED de estado](local://img4)
1: Botão de reset
2: LED de estado

- A caixa encaminha mensagens a outros dispositivos.
- Um sensor na porta de sensor pode controlar qualquer grupo.
- A caixa pode aprender um interruptor EnOcean.
- Você conectou outra coisa? Mude para o modo de instalação e abra a aba **Dispositivos**. Abra a caixa e o menu dela e toque em **Reconfigurar**.

A página **Posicionar bem o dispositivo** explica onde colocar a caixa.`,
    },
  },
  wallswitch: {
    title: 'Interruptor de parede',
    description1: {
      text: `# Interruptor de parede
O interruptor de parede funciona com pilha, então você pode colocá-lo onde quiser. Cada botão dele pode controlar um cômodo, um grupo ou uma cena.

# Conectar todos os botões de uma vez
1: Mude para o modo de instalação e abra a aba **Dispositivos**.
2: Abra o interruptor e toque em **Configuração rápida**.
3: Escolha um grupo, um cômodo ou alguns dispositivos.
4: Mantenha qualquer botão do interruptor pressionado quando o aplicativo pedir para acordá-lo.

# Conectar cada botão separadamente
1: Mude para o modo de instalação e abra a aba **Dispositivos**.
2: Abra o interruptor e toque em **Personalizar**.
3: Toque em um botão na imagem, depois em **Conectar**, e escolha o que ele controla.
4: Escolha o que acontece quando você pressiona o botão, segura ou pressiona duas vezes.
5: Toque em **Salvar** e acorde o interruptor.

# Conectar um botão a outra coisa
Toque no ícone de troca na seção **Controla**.

_Dica_: O interruptor reage devagar? Abra o menu dele e toque em **Verificar pilha**.`,
    },
  },
  wallswitch_us: {
    title: 'Interruptor de parede US',
    description1: {
      text: `# Interruptor de parede US
Este é o interruptor de parede para os Estados Unidos. Ele funciona com pilha. Cada botão dele pode controlar um cômodo, um grupo ou uma cena.

1: Mude para o modo de instalação e abra a aba **Dispositivos**.
2: Abra o interruptor e toque em **Configuração rápida**.
3: Escolha um grupo, um cômodo ou alguns dispositivos.
4: Mantenha qualquer botão do interruptor pressionado quando o aplicativo pedir para acordá-lo.

Para conectar cada botão separadamente, toque em **Personalizar** em vez de **Configuração rápida**.`,
    },
  },
  remote: {
    title: 'Controle remoto',
    description1: {
      text: `# Controle remoto
O controle remoto tem seis canais. Cada canal controla um grupo ou cômodo próprio.

![Os botões do controle remoto](local://img1)

1: **Botão central:** um toque curto liga o grupo, um toque longo o desliga.
2: **Roda de controle:** deixa as luzes mais claras ou mais escuras e muda o tom de branco e a cor.
3: **Botões A, B e C:** ativam suas cenas e predefinições.

# Conectar um canal
1: Mude para o modo de instalação e abra a aba **Dispositivos**.
2: Abra o controle remoto e escolha um canal de 1 a 6.
3: Toque em **Conectar** e escolha um grupo, um cômodo ou alguns dispositivos.
4: Mantenha qualquer botão do controle remoto pressionado quando o aplicativo pedir para acordá-lo.

# Escolher cenas para os botões
![Os canais e botões de cena do controle remoto](local://img2)
1: Canais 1 a 6
2: Botões de cena A, B e C

Abra o canal e toque em **Botão A**, **Botão B** ou **Botão C**. Depois escolha uma cena ou uma predefinição e toque em **Salvar** ou **Concluído**. Cada canal tem cenas próprias.

# Resetar o controle remoto
![O botão de reset do controle remoto](local://img3)

O melhor é excluir o controle remoto no aplicativo enquanto você está conectado à rede. Se não for possível, use o botão de reset como descrito no manual.`,
    },
  },
  remote_eco: {
    title: 'Controle Eco',
    description1: {
      text: `# Controle Eco
O controle Eco comanda um grupo ou um cômodo.

![O controle Eco](local://img1)

- **Roda de controle:** deixa as luzes mais claras ou mais escuras e muda o tom de branco e a cor.
- **Botões 1 a 4:** ativam suas cenas e predefinições.

# Conectar o controle remoto
1: Mude para o modo de instalação e abra a aba **Dispositivos**.
2: Abra o controle remoto e toque em **Conectar**.
3: Escolha um grupo, um cômodo ou alguns dispositivos.
4: Mantenha qualquer botão do controle remoto pressionado quando o aplicativo pedir para acordá-lo.

# Escolher cenas para os botões
Abra o controle remoto e toque em um dos botões. Depois escolha uma cena ou uma predefinição e toque em **Salvar** ou **Concluído**.`,
    },
  },
  furniture_switch: {
    title: 'Interruptor de móvel',
    description1: {
      text: `# Interruptor de móvel
O interruptor de móvel é um interruptor pequeno para seus móveis. Ele funciona com pilha e controla um grupo ou um cômodo.

1: Mude para o modo de instalação e abra a aba **Dispositivos**.
2: Abra o interruptor e toque em **Conectar**.
3: Escolha um grupo, um cômodo ou alguns dispositivos.
4: Mantenha qualquer botão do interruptor pressionado quando o aplicativo pedir para acordá-lo.

Agora você pode ligar, desligar e regular as luzes, e mudar o tom de branco e a cor.

Para conectar o interruptor a outra coisa, toque no ícone de troca na seção **Controla**.`,
    },
  },
  two_channel_interface: {
    title: 'Interface de 2 canais (80-230 V)',
    description1: {
      text: `# Interface de 2 canais (80-230 V)
A interface faz interruptores de parede comuns participarem da sua rede. Ela tem duas entradas para interruptores e uma saída para uma lâmpada. No aplicativo, ela se chama **Interr. 2 canais**.

**Atenção:** este dispositivo é ligado à rede elétrica. Peça a um eletricista qualificado para instalá-lo.

1: Adicione a interface como qualquer outro dispositivo. Ela aparece duas vezes na lista de dispositivos: o item com a lâmpada é a lâmpada na saída, o item com o interruptor representa as duas entradas.
2: Abra o item com o interruptor.
3: Toque em **Configuração rápida** e escolha o grupo ou cômodo que seus interruptores controlam.

Para dar uma tarefa própria a cada entrada, toque em **Personalizar**.`,
    },
  },
  four_channel_interface: {
    title: 'Interface de 4 canais (pilha)',
    description1: {
      text: `# Interface de 4 canais (pilha)
A interface faz até quatro pulsadores comuns participarem da sua rede. Ela funciona com pilha. No aplicativo, ela se chama **Interr. 4 canais**.

1: Conecte os pulsadores como mostrado no manual da interface.
2: Adicione a interface como qualquer outro dispositivo. Mantenha um dos pulsadores pressionado para que ela continue acordada.
3: Abra-a e toque em **Configuração rápida** para conectar todos os botões a um grupo ou cômodo, ou em **Personalizar** para conectar cada botão separadamente.`,
    },
  },
  motion_sensor: {
    title: 'Sensor de movimento',
    description1: {
      text: `# Sensor de movimento
O sensor de móvel liga as luzes quando detecta movimento e as desliga quando não há mais ninguém. Existe um com pilha e um ligado à energia.

1: Mude para o modo de instalação e abra a aba **Dispositivos**.
2: Abra o sensor e toque em **Conectar**.
3: Escolha um grupo, um cômodo ou alguns dispositivos.
4: No sensor com pilha: mova a mão na frente dele quando o aplicativo pedir para acordá-lo.

# Ajustar como ele reage
Mude para o modo de instalação e abra a aba **Dispositivos**. Abra o sensor e toque em **Configurações**:

- **Limite de luminosidade:** o sensor reage somente quando está escuro o bastante.
- **Atraso para desligar:** por quanto tempo as luzes ficam ligadas após o último movimento.
- **Tempo de escurecimento:** quão devagar as luzes se apagam.
- **Atraso para ligar:** quanto tempo o sensor espera antes de ligar as luzes.

Quer uma luz mais suave à noite? Toque em **Ao detectar movimento**, escolha uma predefinição e toque em **Conectar**.`,
    },
  },
  zentrio_sensors: {
    title: 'Sensores Zentrio',
    description1: {
      text: `# Sensores Zentrio
Algumas caixas têm uma porta de sensor para um interruptor, um dimmer ou um sensor de movimento nos seus móveis.

1: Conecte o sensor à porta de sensor da caixa.
2: Mude para o modo de instalação e abra a aba **Dispositivos**.
3: Abra a caixa e o menu dela e toque em **Reconfigurar**.
4: Ligue **Porta de sensor** e toque em **Avançar**.
5: Abra o sensor, que agora está na lista de dispositivos, e toque em **Conectar**.
6: Escolha o que o sensor controla. Pode ser qualquer grupo ou cômodo, não só as luzes desta caixa.`,
    },
  },
  modul_q: {
    title: 'Modul Q - Luminária de teto',
    description1: {
      text: `# Modul Q - Luminária de teto
Modul Q é uma luminária de teto da Rozize com branco ajustável: você escolhe entre luz quente e fria.

- **Brilho:** abra a página da luz e arraste o anel.
- **Tom de branco:** abra a página da luz e toque em **Temperatura de cor**.
- **Após falta de energia:** abra o menu da luz, toque em **Configurações** e escolha como ela liga.

**Atenção:** esta luminária é ligada à rede elétrica. Peça a um eletricista qualificado para instalá-la.`,
    },
  },
  cubic: {
    title: 'Cubic - Luminária de teto',
    description1: {
      text: `# Cubic - Luminária de teto
Cubic é uma luminária de teto da Rozize com branco ajustável: você escolhe entre luz quente e fria.

- **Brilho:** abra a página da luz e arraste o anel.
- **Tom de branco:** abra a página da luz e toque em **Temperatura de cor**.
- **Após falta de energia:** abra o menu da luz, toque em **Configurações** e escolha como ela liga.

**Atenção:** esta luminária é ligada à rede elétrica. Peça a um eletricista qualificado para instalá-la.`,
    },
  },
  q_four: {
    title: 'Q Four - Luminária de teto',
    description1: {
      text: `# Q Four - Luminária de teto
Q Four é uma luminária de teto da Rozize com branco ajustável: você escolhe entre luz quente e fria.

- **Brilho:** abra a página da luz e arraste o anel.
- **Tom de branco:** abra a página da luz e toque em **Temperatura de cor**.
- **Após falta de energia:** abra o menu da luz, toque em **Configurações** e escolha como ela liga.

**Atenção:** esta luminária é ligada à rede elétrica. Peça a um eletricista qualificado para instalá-la.`,
    },
  },
  zen: {
    title: 'ZEN - Luminária de chão',
    description1: {
      text: `# ZEN - Luminária de chão
ZEN é uma luminária da Rozize que fica no chão. Ela tem branco ajustável: você escolhe entre luz quente e fria.

- **Brilho:** abra a página da luz e arraste o anel.
- **Tom de branco:** abra a página da luz e toque em **Temperatura de cor**.
- **Após falta de energia:** abra o menu da luz, toque em **Configurações** e escolha como ela liga.

_Dica_: Desligue a luz no aplicativo ou com um interruptor e deixe-a na tomada. Sem energia, ela não pode encaminhar mensagens a outros dispositivos.`,
    },
  },
  lighting_pad_lounge: {
    title: 'Lighting Pad Lounge',
    description1: {
      text: `# Lighting Pad Lounge
O Lighting Pad Lounge da Rozize tem duas luzes, uma para baixo e uma para cima, e um sensor para cada uma. No aplicativo, você as encontra ao abrir o Lighting Pad:

- **Luz direta** e **Luz indireta:** ajuste o brilho e o tom de branco de cada luz.
- **Sensor direto** e **Sensor indireto:** no início, os sensores controlam as luzes do próprio Lighting Pad.

# Fazer um sensor controlar outra coisa
1: Mude para o modo de instalação e abra a aba **Dispositivos**.
2: Abra o sensor.
3: Toque no ícone de troca na seção **Controla**.
4: Escolha um grupo, um cômodo ou alguns dispositivos.

Se você não precisa dos sensores, toque em **Desligar sensores** na página do Lighting Pad.`,
    },
  },
  gateway: {
    title: 'Gateway e Amazon Alexa',
    description1: {
      text: `# Gateway e Amazon Alexa
O Linvo Mesh Gateway conecta sua rede à internet. Assim você pode controlar seus dispositivos por voz com a Amazon Alexa.

# Configurar o gateway
1: Adicione o gateway como qualquer outro dispositivo.
2: Conecte-o ao roteador com um cabo Ethernet.
3: Mude para o modo de controle. Na página inicial, em **Configurar gateway**, toque em **Iniciar configuração** e siga os passos. Você precisa de uma conta do Linvo Cloud, que pode criar no caminho.

# WiFi em vez de cabo
Abra as configurações no modo de instalação e toque em **Configurações de especialista**. Ligue **Ativar configurações de especialista** e depois **Ativar a opção WiFi**. A configuração do gateway agora mostra o botão **Usar WiFi**.

# Vincular a Alexa
1: Instale o aplicativo Alexa e entre com sua conta da Amazon.
2: Mude para o modo de controle. Abra as configurações e toque em **Gateway**.
3: Toque em **Vincular skill da Alexa**.
4: Permita que a Alexa controle seus dispositivos.
5: Deixe a Alexa procurar novos dispositivos.

Agora você pode dizer, por exemplo: Alexa, ligue a cozinha.`,
    },
  },
  ledvance_socket: {
    title: 'Tomada Ledvance',
    description1: {
      text: `# Tomada Ledvance
Com esta tomada, você liga e desliga qualquer lâmpada ou aparelho no aplicativo.

1: Encaixe a tomada e adicione-a como qualquer outro dispositivo.
2: Abra a página da tomada e toque no botão para ligá-la ou desligá-la.

Você pode colocar a tomada em cômodos e grupos junto com seus dispositivos Orvanta, mas não em cenas.`,
    },
  },
  jung_wallswitch: {
    title: 'Interruptor de parede JUNG HOME',
    description1: {
      text: `# Interruptor de parede JUNG HOME
_Nota_: Os produtos JUNG HOME não são fabricados pela ORVANTA. A ORVANTA não tem influência sobre o hardware e o firmware deles. O firmware deles só é atualizado no aplicativo da Jung.

**Atenção:** este produto é ligado à rede elétrica. Peça a um eletricista qualificado para instalá-lo.

## Configurar o interruptor
1: Adicione o interruptor como qualquer outro dispositivo. Se ele não estiver na lista, remova-o antes do aplicativo da Jung e resete-o.
2: Abra o interruptor. Se a imagem não corresponder ao seu interruptor, toque em **Alterar disposição** e escolha seus botões ou teclas.
3: Toque em **Configuração rápida** para conectar todos os botões de uma vez, ou em **Personalizar** para conectar cada botão separadamente.

## Bom saber
O interruptor conhece dois gestos: pressionar e segurar.`,
    },
  },
  jung_socket: {
    title: 'Tomada SCHUKO JUNG HOME',
    description1: {
      text: `# Tomada SCHUKO JUNG HOME
_Nota_: Os produtos JUNG HOME não são fabricados pela ORVANTA. A ORVANTA não tem influência sobre o hardware e o firmware deles. O firmware deles só é atualizado no aplicativo da Jung.

**Atenção:** este produto é ligado à rede elétrica. Peça a um eletricista qualificado para instalá-lo.

## Configurar a tomada
1: Adicione a tomada como qualquer outro dispositivo. Se ela não estiver na lista, remova-a antes do aplicativo da Jung e resete-a.
2: Abra a página da tomada. Se o aplicativo disser que ela ainda não está configurada, toque em **Configurar**.
3: Toque no botão para ligar ou desligar a tomada.

## Bom saber
Você pode colocar a tomada em cômodos e grupos, mas não em cenas. Os agendamentos dela precisam se repetir em pelo menos um dia da semana.`,
    },
  },
  steinel_devices: {
    title: 'Dispositivos Steinel',
    description1: {
      text: `# Dispositivos Steinel
Você pode usar luminárias e sensores de movimento Steinel com Bluetooth Mesh junto com seus outros dispositivos. Adicione-os como qualquer outro dispositivo.

- **Luzes:** abra a página da luz para ligá-la, desligá-la e regulá-la.
- **Luzes com sensor:** a luz e o sensor dela são dispositivos separados na lista.
- **Sensores:** abra o sensor, toque em **Conectar** e escolha o que ele controla.

**Atenção:** estes dispositivos são ligados à rede elétrica. Peça a um eletricista qualificado para instalá-los.`,
    },
  },
  enocean_switch: {
    description1: {
      text: `# Interruptor EnOcean
Um interruptor EnOcean não precisa de pilha. Um dispositivo próximo ligado à energia recebe o sinal dele e o encaminha.`,
    },
  },
};
