import config from './config';
import device from './device';
import network from './network';
import setup from './setup';
import topics from './topics';
import trouble from './trouble';

export default {
  title: 'Aiuto e manuale',
  general_title: 'Installazione',
  network_title: 'Funzioni Mesh',
  devices_title: 'Dispositivi Mesh',
  groups_title: 'Gruppi',
  app_title: 'App Linvo Mesh',
  provisioning_title: 'Aggiungere dispositivi',
  faq_title: 'Domande frequenti',
  related_title: 'Leggi anche',
  search: {
    placeholder: "Cerca nell'aiuto",
    empty: {
      title: 'Nessun risultato',
      description: "Prova un'altra parola, per esempio «interruttore» o «ripristinare».",
    },
  },
  trouble,
  setup,
  device,
  config,
  network,
  ...topics,
};
