export default {
  title: 'Cômodo',
  management: {
    title: 'Meus cômodos',
    create: 'Criar cômodo',
    add: 'Adicionar cômodo',
    name_placeholder: 'Nome do cômodo',
    empty_placeholder: 'Este cômodo está vazio',
  },
  create: {
    button_title: 'Criar cômodo',
  },
  delete: {
    title: 'Excluir {{roomName}}',
    question: 'Excluir {{roomName}}?',
    description:
      'O cômodo será excluído para sempre. Se houver dispositivos nele, você escolhe antes outro cômodo para eles.',
    abort_alert: {
      title: 'Aguarde',
      description:
        'O aplicativo ainda está atualizando seus dispositivos. Aguarde até terminar e mantenha o aplicativo aberto.',
    },
    progress: {
      prepare: 'Preparando',
      remove: {
        group: 'Excluindo o cômodo',
      },
    },
    success: {
      description: 'O cômodo foi excluído',
    },
  },
  move: {
    title: 'Mover dispositivos',
    select_all: 'Selecionar tudo',
    deselect_all: 'Não selecionar nada',
    move_to: 'Mover para',
    progress: {
      title: 'Movendo os dispositivos',
      step1: 'Preparando a mudança',
      step2: 'Saindo de {{ name }}',
      step3: 'Entrando em {{ name }}',
    },
    success: {
      title: 'Missão cumprida!',
      subtitle: 'Os dispositivos estão no novo cômodo',
    },
    error: {
      title: 'Dispositivos não movidos',
      subtitle: 'Não foi possível mover os dispositivos. Tente novamente.',
      device_subtitle: 'Ainda não totalmente neste cômodo',
    },
    problems: {
      deleting: 'Alguns dispositivos ainda não saíram deste cômodo',
    },
  },
};
