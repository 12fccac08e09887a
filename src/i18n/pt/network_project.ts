export default {
  export: {
    title: 'Concluir instalação',
    share: {
      headline: 'Compartilhar rede',
      description: 'Envie a rede a outras pessoas para que elas também possam usá-la',
    },
    control: {
      headline: 'Mudar para o modo de controle',
      description: 'Fique nesta rede para testá-la e usá-la',
    },
    leave: {
      headline: 'Sair da rede',
      description: 'Abra outra rede ou crie uma nova',
    },
  },
  empty: {
    title: 'Ainda não há dispositivos.\nAdicione o primeiro!',
    add: 'Adicionar dispositivo',
  },
};
