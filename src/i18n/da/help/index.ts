import config from './config';
import device from './device';
import network from './network';
import setup from './setup';
import topics from './topics';
import trouble from './trouble';

export default {
  title: 'Hjælp og brugervejledning',
  general_title: 'Opsætning',
  network_title: 'Mesh-funktioner',
  devices_title: 'Mesh-enheder',
  groups_title: 'Grupper',
  app_title: 'Linvo Mesh-appen',
  provisioning_title: 'Tilføj enheder',
  faq_title: 'FAQ',
  related_title: 'Læs mere',
  search: {
    placeholder: 'Søg i hjælpen',
    empty: {
      title: 'Intet fundet',
      description: 'Prøv et andet ord, for eksempel "kontakt" eller "nulstil".',
    },
  },
  trouble,
  setup,
  device,
  config,
  network,
  ...topics,
};
