import config from './config';
import device from './device';
import network from './network';
import setup from './setup';
import topics from './topics';
import trouble from './trouble';

export default {
  title: 'Hjälp och bruksanvisning',
  general_title: 'Installation',
  network_title: 'Mesh-funktioner',
  devices_title: 'Mesh-enheter',
  groups_title: 'Grupper',
  app_title: 'Linvo Mesh-appen',
  provisioning_title: 'Lägga till enheter',
  faq_title: 'Vanliga frågor',
  related_title: 'Läs mer',
  search: {
    placeholder: 'Sök i hjälpen',
    empty: {
      title: 'Inga träffar',
      description: 'Prova ett annat ord, till exempel "brytare" eller "återställa".',
    },
  },
  trouble,
  setup,
  device,
  config,
  network,
  ...topics,
};
