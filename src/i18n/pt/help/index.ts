import config from './config';
import device from './device';
import network from './network';
import setup from './setup';
import topics from './topics';
import trouble from './trouble';

export default {
  title: 'Ajuda e manual',
  general_title: 'Instalação',
  network_title: 'Funções Mesh',
  devices_title: 'Dispositivos Mesh',
  groups_title: 'Grupos',
  app_title: 'Aplicativo Linvo Mesh',
  provisioning_title: 'Adicionar dispositivos',
  faq_title: 'Perguntas frequentes',
  related_title: 'Leia também',
  search: {
    placeholder: 'Pesquisar na ajuda',
    empty: {
      title: 'Nada encontrado',
      description: 'Tente outra palavra, por exemplo interruptor ou resetar.',
    },
  },
  trouble,
  setup,
  device,
  config,
  network,
  ...topics,
};
