import config from './config';
import device from './device';
import network from './network';
import setup from './setup';
import topics from './topics';
import trouble from './trouble';

export default {
  title: 'Ohje ja käyttöopas',
  general_title: 'Käyttöönotto',
  network_title: 'Mesh-toiminnot',
  devices_title: 'Mesh-laitteet',
  groups_title: 'Ryhmät',
  app_title: 'Linvo Mesh -sovellus',
  provisioning_title: 'Lisää laitteita',
  faq_title: 'Usein kysyttyä',
  related_title: 'Lue lisää',
  search: {
    placeholder: 'Hae ohjeesta',
    empty: {
      title: 'Mitään ei löytynyt',
      description: 'Kokeile toista sanaa, esimerkiksi ”kytkin” tai ”nollaa”.',
    },
  },
  trouble,
  setup,
  device,
  config,
  network,
  ...topics,
};
