import config from './config';
import device from './device';
import network from './network';
import setup from './setup';
import topics from './topics';
import trouble from './trouble';

export default {
  title: 'Pomoc a návod na používanie',
  general_title: 'Nastavenie',
  network_title: 'Funkcie siete Mesh',
  devices_title: 'Zariadenia Mesh',
  groups_title: 'Skupiny',
  app_title: 'Aplikácia Linvo Mesh',
  provisioning_title: 'Pridávanie zariadení',
  faq_title: 'Časté otázky',
  related_title: 'Čítajte ďalej',
  search: {
    placeholder: 'Hľadať v pomoci',
    empty: {
      title: 'Nič sa nenašlo',
      description: 'Skúste iné slovo, napríklad „vypínač“ alebo „reset“.',
    },
  },
  trouble,
  setup,
  device,
  config,
  network,
  ...topics,
};
