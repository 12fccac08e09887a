export default {
  device_placement: {
    title: 'Posicionar bem o dispositivo',
    description1: {
      text: `# Posicionar bem o dispositivo
Seus dispositivos conversam por rádio. O lugar em que você os coloca decide se isso funciona bem.

- Mantenha cada dispositivo perto de outro ligado à energia: no mesmo cômodo ou no cômodo ao lado.
- Evite metal, espelhos e concreto grosso no caminho. Não instale um dispositivo dentro de um armário de metal fechado.
- Mantenha os dispositivos longe de roteadores WiFi e fornos de micro-ondas.
- Um cômodo fica longe de todos os outros? Coloque um dispositivo ligado à energia no meio do caminho. Ele encaminha as mensagens.

_Dica_: Antes de fixar um dispositivo, adicione-o à rede e teste-o no lugar definitivo.

# Se um dispositivo responde devagar
Mude-o um pouco de lugar, ou adicione um dispositivo ligado à energia entre ele e o próximo. Leia mais na página **Alcance**.`,
    },
  },
  setup_order: {
    title: 'Ordem de instalação',
    description1: {
      text: `# Ordem de instalação
A ordem mais rápida é:

1: Crie uma rede e escolha os cômodos dela.
2: Adicione todos os dispositivos ligados à energia, como luzes e caixas. Eles deixam a rede maior e mais confiável.
3: Abra as caixas e escolha quais dispositivos estão conectados.
4: Crie grupos para luzes que devem funcionar juntas.
5: Adicione interruptores, controles remotos e sensores, e escolha o que eles controlam.
6: Crie cenas para seus momentos favoritos.
7: Abra o **Painel** e siga a lista de tarefas.
8: Toque em **Concluir instalação** para compartilhar a rede ou usá-la.`,
    },
  },
  setup_mode: {
    title: 'Modo de instalação',
    description1: {
      text: `# Modo de instalação
O aplicativo tem dois modos. Você muda entre eles no topo das configurações.

**O modo de instalação** serve para montar uma rede: adicione dispositivos, coloque-os em cômodos e grupos e escolha o que os interruptores controlam. O painel mostra o que falta fazer.

**O modo de controle** é para o dia a dia: seus favoritos e cômodos estão na página inicial, e os agendamentos ligam e desligam as luzes sozinhos.

Você pode mudar quando quiser. Seus dispositivos e configurações ficam como estão.`,
    },
  },
  network_create: {
    title: 'Criar/importar rede Mesh',
    description1: {
      text: `# Criar uma rede
1: Abra as configurações e toque em **Sair**. Agora você vê todas as suas redes.
2: Toque em **Adicionar rede** ou no sinal de mais e depois em **Criar rede**.
3: Dê um nome à rede.
4: Escolha os cômodos de que você precisa. Você pode adicionar mais depois.
5: Toque em **Criar rede** ou **Criar**.

# Importar uma rede
1: Abra as configurações e toque em **Sair**. Agora você vê todas as suas redes.
2: Toque em **Adicionar rede** ou no sinal de mais.
3: Tem um arquivo? Toque em **Importar rede** e escolha o arquivo .linvo. Tem um código QR? Toque em **Escanear código QR**.

Você também pode tocar em um arquivo .linvo nas suas mensagens e abri-lo com este aplicativo.`,
    },
  },
  room: {
    title: 'Criar cômodo',
    description1: {
      text: `# Criar cômodo
Os cômodos mantêm os dispositivos em ordem, e você pode controlar todas as luzes de um cômodo de uma vez.

1: Abra as configurações e mude para o modo de instalação.
2: Toque em **Configurações da rede** e depois em **Cômodos**.
3: Toque em **Adicionar cômodo** ou no sinal de mais.
4: Digite um nome e escolha um ícone.
5: Toque em **Criar cômodo** ou **Concluído**.

Você também pode criar um cômodo enquanto adiciona um dispositivo.

# Alterar ou excluir um cômodo
Abra o cômodo e use o menu no topo para renomeá-lo, mover os dispositivos ou excluí-lo. Toda rede mantém pelo menos um cômodo.`,
    },
  },
  led_status: {
    title: 'LED de estado do dispositivo',
    description1: {
      text: `# LED de estado do dispositivo
Muitos dispositivos têm um pequeno LED que mostra o que estão fazendo.

- **O LED pisca regularmente:** o dispositivo espera ser adicionado a uma rede.
- **O LED não pisca:** talvez o dispositivo já faça parte de uma rede, ou ele está sem energia.

O significado de outros sinais depende do dispositivo. Você o encontra no manual dele.

# Qual dispositivo é?
Você vê vários dispositivos na lista ao adicionar um? Toque no ícone no início de uma linha. O dispositivo então mostra qual é, por exemplo piscando. Toque de novo no ícone para parar.`,
    },
  },
  device_add: {
    title: 'Adicionar dispositivo',
    description1: {
      text: `# Adicionar dispositivo
1: Verifique se o dispositivo tem energia e fique perto dele.
2: Mude para o modo de instalação, abra a aba **Dispositivos** e toque em **Adicionar dispositivo** ou no sinal de mais.
3: Aguarde até o dispositivo aparecer na lista e toque nele.
4: Dê um nome a ele e escolha o cômodo.
5: Toque em **Adicionar à rede** ou **Adicionar** e aguarde até o aplicativo terminar. Mantenha o aplicativo aberto.

Para dispositivos a pilha: mantenha qualquer botão pressionado quando o aplicativo pedir para acordar o dispositivo.

# O dispositivo não está na lista?
- Verifique se ele tem energia e se o Bluetooth está ligado.
- Chegue mais perto e toque em **Procurar novamente**.
- O dispositivo já foi usado? Talvez ele ainda faça parte de outra rede. Resete-o primeiro, como descrito na página **Resetar dispositivo**.

# Não foi possível adicionar?
Toque em **Tentar novamente**. Se não ajudar, resete o dispositivo e comece de novo.`,
    },
  },
  device_configure: {
    title: 'Configurar dispositivo',
    description1: {
      text: `# Configurar dispositivo
A maioria das luzes funciona logo depois de adicionada. Alguns dispositivos precisam saber mais. Mude para o modo de instalação e abra a aba **Dispositivos**.

- **Caixas:** abra a caixa e toque em **Adicionar dispositivos**. Escolha o que está conectado a cada porta.
- **Interruptores de parede:** abra o interruptor e toque em **Configuração rápida**. Escolha o que ele controla.
- **Controles remotos e sensores:** abra o dispositivo e toque em **Conectar**. Escolha o que ele controla.
- **Gateway:** siga os passos da página **Gateway e Amazon Alexa**.

A lista de tarefas no **Painel** mostra quais sensores ainda não estão conectados.

# Alterar depois
Abra o dispositivo e use o menu no topo. Ali você pode renomear o dispositivo, movê-lo para outro cômodo, abrir as configurações dele ou, nas caixas, tocar em **Reconfigurar**.`,
    },
  },
  device_reset: {
    title: 'Resetar dispositivo',
    description1: {
      text: `# Resetar dispositivo
Um dispositivo só pode fazer parte de uma rede. Resete-o antes de adicioná-lo a outra.

# O dispositivo está na sua rede
1: Mude para o modo de instalação e abra a aba **Dispositivos**.
2: Abra o dispositivo e o menu no topo.
3: Toque em **Excluir** e confirme.

O aplicativo remove o dispositivo e o reseta. Sem conexão com a rede, você só pode esquecer o dispositivo. Nesse caso, você mesmo precisa resetá-lo.

# O dispositivo está em outra rede
1: Abra as configurações e mude para o modo de instalação.
2: Toque em **Configurações de especialista** e depois em **Resetar dispositivos via app**.
3: Corte e religue a energia do dispositivo.
4: Aguarde até ele estar na lista há pelo menos três segundos e toque nele.

Para dispositivos a pilha: mantenha qualquer botão pressionado até o dispositivo ser resetado.

# Resetar manualmente
Muitos dispositivos têm um botão de reset. O manual do dispositivo mostra onde ele fica e por quanto tempo pressioná-lo.`,
    },
  },
  device_ota: {
    title: 'Atualizar firmware',
    description1: {
      text: `# Atualizar firmware
As atualizações trazem novas funções e deixam os dispositivos mais confiáveis. O aplicativo já as traz, então você não precisa baixar nada.

1: Mude para o modo de instalação, abra o **Painel** e toque em **Atualizar firmware**.
2: Escolha um cômodo, vá até lá e toque em **Estou aqui**.
3: Toque em um dispositivo para atualizá-lo. Fique perto dele e mantenha o aplicativo aberto.

Para atualizar um só dispositivo, abra-o e abra o menu dele. Toque em **Configurações**, **Versão do firmware** e depois em **Atualizar**.

Para dispositivos a pilha: mantenha um dos botões pressionado até a atualização terminar.

# A atualização falhou?
Primeiro tente de novo. Se o dispositivo não responder mais, coloque-o em modo de atualização:

1: Abra as configurações no modo de instalação e toque em **Configurações de especialista** e depois em **Modo de atualização via app**.
2: Corte e religue a energia do dispositivo.
3: Aguarde até ele estar na lista há pelo menos três segundos e toque nele.
4: A lista **Dispositivos em modo de atualização** se abre. Toque ali no dispositivo para atualizá-lo.`,
    },
  },
  migration: {
    title: 'Migração do app 1.x para o 2.x',
    description1: {
      text: `# Migração do app 1.x para o 2.x
Nas redes do primeiro aplicativo, todos os dispositivos precisam de uma atualização. O aplicativo faz isso cômodo por cômodo.

1: Compartilhe a rede a partir do aplicativo antigo e importe-a neste.
2: Mude para o modo de instalação, abra o **Painel** e toque em **Atualizar firmware**.
3: Escolha um cômodo, vá até lá e toque em **Estou aqui**.
4: Toque em **Atualizar tudo**, ou em um dispositivo após o outro. O aplicativo avisa quando um interruptor precisa ser acordado.

Em cada dispositivo, o aplicativo lê as configurações, reseta o dispositivo, atualiza o firmware e restaura as configurações na medida do possível. Isso leva até dois minutos por dispositivo.

**Importante:** depois de começar, não use mais o aplicativo antigo para esta rede. Feche-o em todos os telefones.

# Se algo der errado
- Fique perto do dispositivo e tente novamente.
- Se um dispositivo continuar falhando, resete-o, adicione-o de novo e refaça as configurações.

# Ainda não é a hora?
Você pode controlar seus dispositivos com este aplicativo mesmo assim. Para alterar algo na rede, termine primeiro a migração.`,
    },
  },
  compatibility: {
    title: 'Compatibilidade',
    description1: {
      text: `# Compatibilidade
O aplicativo funciona com dispositivos Orvanta para Linvo Mesh e com alguns dispositivos de outros fabricantes:

- **Jung:** interruptores de parede, tomadas e sensores de movimento JUNG HOME
- **Rozize:** Modul Q, Cubic, Q Four, ZEN, Lighting Pad Lounge, Leggera, luzes LSC e R One
- **Steinel:** luzes e sensores com Bluetooth Mesh
- **Ledvance:** tomada Bluetooth Mesh
- **Kesseboehmer:** ferragem para portas basculantes Plindo
- **EnOcean:** interruptores Bluetooth com uma ou duas teclas

A página **Sistemas operacionais compatíveis** mostra quais telefones você pode usar.`,
    },
  },
};
