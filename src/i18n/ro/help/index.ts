import config from './config';
import device from './device';
import network from './network';
import setup from './setup';
import topics from './topics';
import trouble from './trouble';

export default {
  title: 'Ajutor și manual de utilizare',
  general_title: 'Configurare',
  network_title: 'Funcții Mesh',
  devices_title: 'Dispozitive Mesh',
  groups_title: 'Grupuri',
  app_title: 'Aplicația Linvo Mesh',
  provisioning_title: 'Adăugare de dispozitive',
  faq_title: 'Întrebări frecvente',
  related_title: 'Citește mai departe',
  search: {
    placeholder: 'Caută în ajutor',
    empty: {
      title: 'Niciun rezultat',
      description: 'Încearcă alt cuvânt, de exemplu „întrerupător” sau „resetare”.',
    },
  },
  trouble,
  setup,
  device,
  config,
  network,
  ...topics,
};
