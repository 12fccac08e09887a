export default {
  suggestions: 'Sugestões',
  new_title: 'Nova rede',
  suggestion_back: ' (rede)',
  forget_button: 'Esquecer rede',
  forget: {
    only_one: 'Esta é a única rede neste telefone. Adicione outra primeiro.',
    title: 'Esquecer a rede?',
    description: 'A rede será removida deste telefone.',
    success: 'A rede foi removida deste telefone',
    error: {
      title: 'Rede não removida',
      description: 'Não foi possível ler a rede, e ela continua neste telefone. Tente novamente.',
    },
    description_extended:
      'Se você esquecer a rede {{name}}, ela some deste telefone e você não pode mais controlar os dispositivos dela. Para mantê-la, compartilhe-a antes.',
    button: {
      cancel: 'Cancelar',
      confirm: 'Esquecer',
    },
  },
  firmware_section: {
    title: 'Versão do firmware',
    some: {
      outdated: 'Alguns dispositivos precisam de atualização',
      outdated_description: 'Atualize-os para a versão {{version}} para usar todas as funções',
    },
    all_updated: {
      title: 'Todos os dispositivos estão atualizados',
      description: 'Aproveite o Orvanta Linvo Mesh versão {{version}}',
    },
  },
  assistant: {
    section_title: 'Assistente de otimização',
    done: {
      title: 'Sua rede está otimizada',
      hint: 'Não há mais nada a fazer',
    },
    optimize: {
      title: 'Otimize sua rede',
      hint: 'Há configurações de conexão melhores',
      button: 'Otimizar',
    },
  },
  manual: {
    bootloader_update_title: 'Atualizar o firmware básico dos dispositivos',
    resettable_title: 'Procurar dispositivos que podem ser resetados',
    update_title: 'Procurar dispositivos em modo de atualização',
  },
  input: {
    name_label: 'Nome da rede',
    location: {
      label: 'Local',
      placeholder: 'Por exemplo, Casa',
    },
  },
  transmit: {
    count: 'Transmissões na rede: {{transmitCount}}',
    interval: 'Intervalo de transmissão da rede: {{interval}}',
    button: 'Definir transmissão',
  },
  relay: {
    count: 'Encaminhamentos: {{relayCount}}',
    interval: 'Intervalo de encaminhamento: {{interval}}',
    button: 'Definir encaminhamento',
  },
  archive: {
    title: 'Arquivar',
  },
  unarchive: {
    title: 'Desarquivar',
  },
};
