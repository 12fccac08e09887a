import config from './config';
import device from './device';
import network from './network';
import setup from './setup';
import topics from './topics';
import trouble from './trouble';

export default {
  title: 'Nápověda a návod k použití',
  general_title: 'Nastavení',
  network_title: 'Funkce sítě Mesh',
  devices_title: 'Mesh zařízení',
  groups_title: 'Skupiny',
  app_title: 'Aplikace Linvo Mesh',
  provisioning_title: 'Přidávání zařízení',
  faq_title: 'Časté otázky',
  related_title: 'Další čtení',
  search: {
    placeholder: 'Hledat v nápovědě',
    empty: {
      title: 'Nic nenalezeno',
      description: 'Zkuste jiné slovo, například „vypínač“ nebo „reset“.',
    },
  },
  trouble,
  setup,
  device,
  config,
  network,
  ...topics,
};
