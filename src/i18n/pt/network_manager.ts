export default {
  activate_button_label: 'Ativar',
  export_popup_label: 'Compartilhar rede',
  active_label: 'Ativa',
  local: 'Minhas redes',
  archived: 'Redes arquivadas',
  reset: {
    button_label: 'Resetar aplicativo',
    alert: {
      title: 'Resetar o aplicativo?',
      description:
        'Todas as redes deste telefone serão excluídas. Isso não pode ser desfeito. Para manter uma rede, compartilhe-a antes.',
    },
  },
  device: {
    update: {
      device_button: 'Atualizar dispositivos',
    },
  },
  empty: {
    placeholder: 'Ainda não há redes',
  },
  options: {
    create: {
      title: 'Criar rede',
      description: 'Começar com uma nova rede',
    },
    import: {
      title: 'Importar rede',
      description: 'Abrir um arquivo .linvo',
    },
    scan: {
      title: 'Escanear código QR',
      description: 'Baixar uma rede preparada',
    },
    synchronize: {
      title: 'Sincronizar rede',
      description: 'Carregar uma rede da nuvem',
    },
  },
  rooms: {
    common: 'Cômodos comuns',
    others: 'Outros cômodos',
    custom: {
      title: 'Seus próprios cômodos',
      create: 'Adicionar um cômodo próprio',
    },
  },
  create: {
    button: 'Criar rede',
    success_description: 'Sua rede está pronta. Agora adicione o primeiro dispositivo.',
    error: {
      title: 'Rede não criada',
      description: 'O telefone não conseguiu salvar a rede. Libere espaço e tente novamente.',
    },
  },
  share_error: {
    title: 'Rede não compartilhada',
    description: 'Não foi possível compartilhar o arquivo. Libere espaço no telefone e tente novamente.',
  },
  open_error: {
    title: 'Rede não aberta',
    description:
      'Não foi possível ler esta rede. Se alguém a compartilhou com você ou se você tem um arquivo dela, importe-a novamente.',
  },
};
