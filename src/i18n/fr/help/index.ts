import config from './config';
import device from './device';
import network from './network';
import setup from './setup';
import topics from './topics';
import trouble from './trouble';

export default {
  title: "Aide et mode d'emploi",
  general_title: 'Installation',
  network_title: 'Fonctions Mesh',
  devices_title: 'Appareils Mesh',
  groups_title: 'Groupes',
  app_title: 'Appli Linvo Mesh',
  provisioning_title: 'Ajouter des appareils',
  faq_title: 'Questions fréquentes',
  related_title: 'En savoir plus',
  search: {
    placeholder: "Rechercher dans l'aide",
    empty: {
      title: 'Aucun résultat',
      description: 'Essayez un autre mot, par exemple « interrupteur » ou « réinitialiser ».',
    },
  },
  trouble,
  setup,
  device,
  config,
  network,
  ...topics,
};
