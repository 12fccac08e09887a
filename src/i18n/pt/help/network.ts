export default {
  management: {
    title: 'Gerenciar redes',
    subtitle: 'Todas as suas redes',
    description1: {
      title: 'Abrir, compartilhar e esquecer redes',
      text: `Para ver todas as suas redes, abra as configurações e toque em **Sair**. Ali você pode abri-las, compartilhá-las, arquivá-las e esquecê-las.`,
    },
  },
  share: {
    title: 'Compartilhar rede',
    subtitle: 'Use sua rede em vários telefones',
    description1: {
      title: 'Compartilhe sua rede',
      text: `# Compartilhar uma rede
Compartilhe sua rede com todos que devem controlar seus dispositivos.

1: Abra as configurações e toque em **Compartilhar**.
2: Escolha como enviar o arquivo, por exemplo por mensagem ou e-mail.

# Abrir uma rede compartilhada
Toque no arquivo no outro telefone e abra-o com este aplicativo.

## Se não funcionar
Salve primeiro o arquivo. Depois importe-o como descrito na página **Criar/importar rede Mesh**.

# Manter os telefones atualizados
Uma rede compartilhada é uma cópia. Se você adicionar dispositivos ou alterar grupos depois, compartilhe-a de novo. Abra o novo arquivo no outro telefone. O aplicativo diz o que será perdido se você tocar em **Substituir** e o que será mantido se você tocar em **Combinar**. Se você não vir este botão, toque em **Substituir**.

# Antes de trocar de telefone
O backup do telefone não inclui suas redes. Compartilhe antes cada rede e abra o arquivo dela no novo telefone.`,
    },
  },
  backup: {
    title: 'Backup de redes',
    subtitle: 'Mantenha suas redes seguras',
    description1: {
      title: 'Arquivos e nuvem',
      text: `Compartilhe uma rede e guarde o arquivo em um lugar seguro. Uma rede com gateway também fica salva na sua conta do Linvo Cloud.`,
    },
  },
  range: {
    title: 'Alcance',
    subtitle: 'Até onde sua rede chega',
    description1: {
      title: 'Aumente sua rede',
      text: `Dispositivos ligados à energia encaminham mensagens. Cada um deles aumenta sua rede.`,
    },
  },
};
