import { cloudUrl } from '../../cloudUrl';

export default {
  rooms: {
    title: 'Cômodos',
    description1: {
      text: `# Cômodos
Cada dispositivo faz parte de um cômodo. No modo de controle, a página inicial mostra seus cômodos: toque no ícone de um cômodo para ligar ou desligar todas as luzes dele, ou abra o cômodo para regulá-las.

# Colocar um dispositivo em outro cômodo
1: Mude para o modo de instalação e abra a aba **Dispositivos**.
2: Abra o dispositivo e o menu no topo.
3: Toque em **Mover para outro cômodo** e escolha o cômodo.

Para mover vários dispositivos de uma vez, abra as configurações no modo de instalação. Toque em **Configurações da rede** e depois em **Cômodos**. Abra o cômodo e escolha **Mover dispositivos** no menu dele.

A página **Criar cômodo** explica como adicionar um cômodo.

# Favoritos
Seus grupos, cenas e dispositivos favoritos estão na página inicial. Para adicionar um, mude para o modo de controle, abra-o e toque na estrela no topo. Toque de novo na estrela para removê-lo.`,
    },
  },
  groups: {
    title: 'Grupos',
    description1: {
      text: `# Grupos
Com um grupo, você controla vários dispositivos de uma vez, até em cômodos diferentes. Um dispositivo pode fazer parte de vários grupos.

1: Abra a aba **Grupos** e toque em **Criar grupo** ou no sinal de mais.
2: Escolha os dispositivos.
3: Dê um nome e um ícone ao grupo.
4: Toque em **Criar grupo** ou **Adicionar** e aguarde até o grupo ser salvo nos dispositivos.

# Alterar um grupo
Abra o grupo e o menu dele. **Renomear** muda o nome e o ícone, **Editar** os dispositivos.

# Um dispositivo não pode ser escolhido?
Cada dispositivo tem espaço para um número fixo de grupos. Remova-o primeiro de outro grupo.`,
    },
  },
  scenes: {
    title: 'Cenas',
    description1: {
      text: `# Cenas
Uma cena lembra como você ajustou suas luzes. Um toque, e tudo fica como você quer.

1: Abra a aba **Cenas** e toque em **Criar cena** ou no sinal de mais.
2: Escolha os dispositivos.
3: Ajuste cada dispositivo como você quiser.
4: Dê um nome e um ícone à cena e toque em **Criar cena** ou **Avançar**.

Você também pode ativar cenas com os botões de interruptores e controles remotos, com um agendamento ou por voz.

# Predefinições
Toda rede tem quatro predefinições para todas as luzes: **Claro**, **Suave**, **Noite** e **Aconchegante**. Para alterá-las, abra as configurações e toque em **Configurações da rede** e depois em **Predefinições**.`,
    },
  },
  scheduling: {
    title: 'Controle por horário',
    description1: {
      text: `# Controle por horário
Com um agendamento, seus dispositivos ligam e desligam sozinhos.

1: Mude para o modo de controle e abra a aba **Agenda**.
2: Toque em **Criar agendamento** ou no sinal de mais e digite um nome.
3: Escolha um cômodo, um grupo, uma cena ou todos os dispositivos.
4: Escolha o que deve acontecer e quando. Você também pode definir quando termina.
5: Escolha os dias em que o agendamento se repete e toque em **Criar** ou **Salvar**.

O agendamento fica salvo nos dispositivos. Ele funciona mesmo com o telefone desligado ou fora de casa.

# Bom saber
- Sem dias de repetição, um agendamento roda só uma vez.
- Os dispositivos Jung precisam de pelo menos um dia de repetição.
- Após uma falta de energia, abra o aplicativo e conecte-se à rede para que os dispositivos voltem a ter a hora certa.
- Abra o aplicativo em casa pelo menos a cada seis meses. Os dispositivos só conhecem o próximo início ou fim do horário de verão.`,
    },
  },
  poweroff_behaviour: {
    title: 'Após falta de energia',
    description1: {
      text: `# Após falta de energia
Você escolhe o que suas luzes fazem quando a energia volta:

- **Desligado:** as luzes ficam desligadas.
- **Último estado:** as luzes ficam como estavam antes.
- **Estado personalizado:** cada luz liga com o brilho e a cor que você definiu para ela.

# Para todas as luzes
Abra as configurações e toque em **Configurações da rede** e depois em **Após falta de energia**. Sua escolha vale para as luzes que você adicionar a partir de agora. Para alterar também as que você já tem, toque em **Definir para todos os dispositivos**.

# Para uma só luz
1: Ajuste o brilho e a cor com que a luz deve ligar.
2: Abra o menu dela, toque em **Configurações** e depois em **Após falta de energia**.
3: Escolha **Estado personalizado** e toque em **Usar ajustes atuais**.`,
    },
  },
  lock_mode: {
    title: 'Bloquear o aplicativo',
    description1: {
      text: `# Bloquear o aplicativo
Bloqueie o aplicativo para proteger sua rede contra alterações indesejadas, por exemplo de crianças ou visitas. Todos ainda podem controlar os dispositivos, mas ninguém pode adicionar, alterar ou excluir nada.

1: Mude para o modo de controle e abra as configurações.
2: Toque em **Bloquear** e depois em **Ativar**.
3: Digite um PIN de quatro dígitos e digite-o de novo para confirmar.

# Desbloquear o aplicativo
Abra as configurações, toque em **Desbloquear** e digite seu PIN. Isso também apaga o PIN: na próxima vez você escolhe um novo.

**Importante:** lembre-se do seu PIN. O aplicativo não pode mostrá-lo a você.

**Esqueceu o PIN?** Exclua o aplicativo e instale-o novamente. Isso também exclui suas redes deste telefone; por isso, verifique antes se elas estão em outro telefone ou na nuvem.`,
    },
  },
  network_management: {
    title: 'Gerenciar redes',
    description1: {
      text: `# Gerenciar redes
Você pode ter várias redes, por exemplo para a casa e para o escritório. O aplicativo controla uma de cada vez.

Para ver todas as suas redes, abra as configurações e toque em **Sair**. Depois toque em uma rede:

- **Conectar** abre a rede. Antes disso, escolha o modo de instalação ou o modo de controle.
- **Compartilhar** a envia a outra pessoa.
- **Arquivar** a coloca nas redes arquivadas. Toque em **Desarquivar** para usá-la de novo.
- **Esquecer** a remove deste telefone. Os dispositivos continuam funcionando, mas este telefone não pode mais controlá-los.

**Importante:** sem o arquivo, uma rede esquecida se perde para sempre, e você precisa resetar e adicionar de novo todos os dispositivos. Compartilhe-a antes e guarde o arquivo em um lugar seguro.

# Redes na nuvem
Uma rede com gateway também fica salva na sua conta do Linvo Cloud. Para carregá-la em outro telefone, abra ali as configurações e toque no símbolo de conta no topo. Faça login, toque em **Redes sincronizadas** e depois no símbolo de download ao lado da rede.

Se esse telefone ainda não tiver nenhuma rede, crie primeiro uma nova nele. Depois você pode removê-la com **Esquecer**.`,
    },
  },
  webapi: {
    title: 'WebAPI',
    description1: {
      text: `# WebAPI
Desenvolvedores podem acessar as redes da conta do Linvo Cloud por uma API web. O endereço dela é ${cloudUrl}/api/core.`,
    },
  },
  veriviruvav: {
    title: 'VeriViruvav',
    description1: {
      text: `# VeriViruvav
O conteúdo será adicionado em breve.`,
    },
  },
  app20: {
    title: 'Novidades do app 2.0',
    description1: {
      text: `# Novidades do app 2.0
A versão 2 é um aplicativo novo do começo ao fim:

- **Modo de instalação e modo de controle:** um para montar a rede, outro para o dia a dia.
- **Página inicial:** seus favoritos e cômodos de relance.
- As **cenas** podem incluir dispositivos de todos os cômodos.
- Os **agendamentos** ligam e desligam os dispositivos sozinhos.
- **Linvo Cloud:** controle seus dispositivos por voz com a Amazon Alexa.
- **Escuro e claro:** escolha o tema de que você gosta ou deixe-o seguir o telefone.

Você tem uma rede do primeiro aplicativo? A página **Migração do app 1.x para o 2.x** mostra como trazê-la.`,
    },
  },
  mesh_network: {
    title: 'O que é uma rede Mesh?',
    description1: {
      text: `# O que é uma rede Mesh?
Em uma rede Mesh, cada dispositivo pode encaminhar mensagens aos outros. Seu telefone só precisa alcançar um dispositivo, e a mensagem encontra o caminho pela casa.

- **Sem internet:** seus dispositivos conversam por Bluetooth.
- **Grande alcance:** cada dispositivo ligado à energia aumenta a rede.
- **Confiável:** se um dispositivo falhar, as mensagens tomam outro caminho.
- **Segura:** todas as mensagens são criptografadas. Só telefones com a sua rede podem controlar os dispositivos.`,
    },
  },
  network_range: {
    title: 'Alcance',
    description1: {
      text: `# Alcance
Até onde um dispositivo chega depende da sua casa. Paredes, tetos e metal enfraquecem o sinal, o espaço aberto não.

Dispositivos ligados à energia encaminham mensagens. Cada um a mais aumenta sua rede.

# Se um dispositivo está inacessível
- Verifique se todos os dispositivos ligados à energia têm energia. Não corte a energia das luzes para desligá-las. Use o aplicativo ou um interruptor da rede.
- Adicione um dispositivo ligado à energia entre ele e o próximo.
- Chegue mais perto dos dispositivos com o telefone.

Há mais dicas na página **Posicionar bem o dispositivo**.`,
    },
  },
  supported_langauges: {
    title: 'Idiomas disponíveis',
    description1: {
      text: `# Idiomas disponíveis
O aplicativo fala:

- Čeština
- Dansk
- Deutsch
- English
- Español
- Français
- Italiano
- Nederlands
- Norsk
- Polski
- Português
- Română
- Slovenčina
- Suomi
- Svenska
- Türkçe
- Русский
- 日本語
- 한국어
- 简体中文
- 繁體中文

Ele segue o idioma do telefone. Se ainda não falar esse idioma, usa o próximo da lista de idiomas do telefone e, se nenhum servir, o inglês.

Para mudar o idioma, altere-o nas configurações do telefone e abra o aplicativo de novo.`,
    },
  },
  supported_os: {
    title: 'Sistemas operacionais compatíveis',
    description1: {
      text: `# Sistemas operacionais compatíveis
- **Android:** versão 7 ou mais recente
- **iPhone e iPad:** iOS ou iPadOS 16.4 ou mais recente

Seu telefone ou tablet precisa de Bluetooth. Mantenha o sistema atualizado para ter a melhor conexão.

# Por que o Android pede minha localização?
Até o Android 11, os aplicativos precisam de acesso à localização para encontrar dispositivos Bluetooth. Este aplicativo não usa sua localização para mais nada.`,
    },
  },
  mainspowered_devices: {
    title: 'Dispositivos ligados à energia',
    description1: {
      text: `# Dispositivos ligados à energia
Luzes, caixas, tomadas e o gateway sempre têm energia. Eles fazem dois trabalhos: o próprio e encaminhar mensagens a outros dispositivos. Quanto mais deles você tiver, melhor a rede funciona.

Não corte a energia deles para desligar as luzes. Use o aplicativo, um interruptor ou um sensor. Um dispositivo sem energia não pode

- ser controlado,
- encaminhar mensagens,
- iniciar um agendamento.

**Atenção:** peça a um eletricista qualificado para instalar dispositivos ligados à rede elétrica.`,
    },
  },
  batteypowered_devices: {
    title: 'Dispositivos a pilha',
    description1: {
      text: `# Dispositivos a pilha
Interruptores de parede, controles remotos e alguns sensores funcionam com pilhas. Para economizar energia, eles dormem quase o tempo todo e só acordam quando você os usa. Eles não encaminham mensagens.

# Acordar um dispositivo
Quando você altera as configurações de um dispositivo, o aplicativo pede para acordá-lo:

- **Interruptores e controles remotos:** mantenha qualquer botão pressionado até o dispositivo se conectar.
- **Sensores:** mova a mão na frente do sensor.

# Verificar a pilha
Mude para o modo de instalação e abra a aba **Dispositivos**. Abra o dispositivo e o menu dele e toque em **Verificar pilha**. O aplicativo também avisa na página inicial quando uma pilha está acabando.`,
    },
  },
  group_management: {
    title: 'Gerenciar grupos',
    description1: {
      text: `Abra a aba **Grupos** para criar um grupo e alterar os dispositivos dele.`,
    },
  },
  reset_update: {
    title: 'Resetar e atualizar',
    subtitle: 'Resete ou atualize seus dispositivos',
    description1: {
      title: 'Resetar ou atualizar um dispositivo',
      text: `Exclua um dispositivo no aplicativo para resetá-lo. Para atualizar seus dispositivos, abra o **Painel** e toque em **Atualizar firmware**.`,
    },
  },
  time_based_functionality: {
    title: 'Agendamentos',
    subtitle: 'Deixe seus dispositivos ligarem e desligarem sozinhos',
    description1: {
      title: 'Criar um agendamento',
      text: `Abra a aba **Agenda** no modo de controle para ligar e desligar dispositivos em certas horas.`,
    },
  },
  supported: {
    langauges: {
      title: 'Idiomas',
      subtitle: 'Idiomas do aplicativo',
      description1: {
        title: 'Mudar o idioma',
        text: `O aplicativo fala o idioma do telefone, ou inglês se não conhecer esse idioma.`,
      },
    },
    devices: {
      title: 'Dispositivos',
      subtitle: 'Dispositivos que funcionam com o aplicativo',
      description1: {
        title: 'Dispositivos compatíveis',
        text: `O aplicativo funciona com dispositivos Orvanta para Linvo Mesh e com alguns dispositivos de outros fabricantes.`,
      },
    },
  },
  mesh: {
    network: {
      title: 'Rede Mesh',
      subtitle: 'Como seus dispositivos conversam',
      description1: {
        title: 'O que é uma rede Mesh?',
        text: `Em uma rede Mesh, os dispositivos encaminham mensagens uns aos outros. Seu telefone só precisa alcançar um deles.`,
      },
    },
    provisioning: {
      title: 'Adicionar dispositivos',
      subtitle: 'Como um dispositivo entra na sua rede',
      description1: {
        title: 'O que acontece quando você adiciona um dispositivo?',
        text: `Quando você adiciona um dispositivo, ele recebe as chaves da sua rede. A partir daí, ele só escuta a sua rede.`,
      },
    },
  },
};
