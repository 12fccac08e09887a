/**
 * Supplies the Portuguese texts for the start page: favourites, rooms, notices that lead to a
 * pending task, and the installation checklist. Checklist entries pair a title with texts for the
 * possible results, so one title serves both the finished and the open state. For rooms without
 * devices the wording depends on the count: 0 takes none, which has no number and says every room
 * has devices; 1 takes single, "1 cômodo não tem dispositivos"; 3 takes multiple, "3 cômodos não
 * têm dispositivos". Noun and verb both change, so single and multiple cannot share one text.
 */
export default {
  room_title: 'Cômodos',
  empty_hint:
    'Ainda não há favoritos.\nMarque grupos, cenas e dispositivos como favoritos para reuni-los aqui',
  finish_installation: 'Concluir instalação',
  room_title_all: 'Todos os cômodos',
  unconfigured_gateway: {
    title: 'Configurar gateway',
    description: 'Um gateway foi adicionado à rede. O proprietário da rede já pode configurá-lo',
    button: 'Iniciar configuração',
  },
  unlinked: {
    title: 'Vincular skill da Alexa',
    description: 'Vincule sua conta do Linvo Cloud à Alexa para controlar seus dispositivos por voz',
    button: 'Vincular skill da Alexa',
  },
  checklist: {
    unfinished: {
      title: 'Terminar de configurar dispositivos',
    },
    sensors: {
      title: 'Conectar sensores',
      connected: 'Todos os sensores estão conectados',
      not_connected: 'Alguns sensores não estão conectados',
    },
    batteries: {
      title: 'Verificar pilhas',
      good_condition: 'Todas as pilhas estão boas',
      bad_condition: 'Algumas pilhas precisam ser trocadas',
      no_warning: 'Nenhum aviso de pilha',
    },
    firmware: {
      title: 'Atualizar firmware',
      updated: 'Todos os dispositivos estão atualizados',
      update_required: 'Alguns dispositivos precisam de atualização',
    },
    rooms: {
      title: 'Adicionar dispositivos aos cômodos',
      empty: {
        none: 'Todos os cômodos têm dispositivos',
        single: '{{count}} cômodo não tem dispositivos',
        multiple: '{{count}} cômodos não têm dispositivos',
      },
    },
  },
  unfinished_device: {
    title: 'Configuração não concluída',
    description: 'Um dos seus dispositivos ainda não funciona, porque a configuração foi interrompida.',
  },
  battery_infobox: {
    title: 'Trocar a pilha',
    description:
      'A pilha de um dos seus dispositivos está acabando.\nTroque-a assim que possível para que tudo continue funcionando.',
    goto: 'Ir para o dispositivo',
  },
  empty: {
    hint: 'Seus grupos, cenas e dispositivos favoritos aparecerão aqui.',
    button: 'Gerenciar favoritos',
  },
  migration: {
    title: 'A migração ainda não terminou',
    description: 'Nem todos os dispositivos foram migrados. Termine a migração para usar todas as novidades.',
    button: 'Continuar',
  },
};
