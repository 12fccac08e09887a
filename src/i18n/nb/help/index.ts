import config from './config';
import device from './device';
import network from './network';
import setup from './setup';
import topics from './topics';
import trouble from './trouble';

export default {
  title: 'Hjelp og bruksanvisning',
  general_title: 'Oppsett',
  network_title: 'Mesh-funksjoner',
  devices_title: 'Mesh-enheter',
  groups_title: 'Grupper',
  app_title: 'Linvo Mesh-appen',
  provisioning_title: 'Legge til enheter',
  faq_title: 'Vanlige spørsmål',
  related_title: 'Les mer',
  search: {
    placeholder: 'Søk i hjelpen',
    empty: {
      title: 'Ingen treff',
      description: 'Prøv et annet ord, for eksempel «bryter» eller «tilbakestill».',
    },
  },
  trouble,
  setup,
  device,
  config,
  network,
  ...topics,
};
