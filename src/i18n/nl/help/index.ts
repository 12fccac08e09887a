import config from './config';
import device from './device';
import network from './network';
import setup from './setup';
import topics from './topics';
import trouble from './trouble';

export default {
  title: 'Help en handleiding',
  general_title: 'Installatie',
  network_title: 'Mesh-functies',
  devices_title: 'Mesh-apparaten',
  groups_title: 'Groepen',
  app_title: 'Linvo Mesh-app',
  provisioning_title: 'Apparaten toevoegen',
  faq_title: 'Veelgestelde vragen',
  related_title: 'Meer lezen',
  search: {
    placeholder: 'Zoeken in help',
    empty: {
      title: 'Niets gevonden',
      description: 'Probeer een ander woord, bijvoorbeeld "schakelaar" of "resetten".',
    },
  },
  trouble,
  setup,
  device,
  config,
  network,
  ...topics,
};
