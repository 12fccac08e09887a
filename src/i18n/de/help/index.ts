import config from './config';
import device from './device';
import network from './network';
import setup from './setup';
import topics from './topics';
import trouble from './trouble';

export default {
  title: 'Hilfe und Handbuch',
  general_title: 'Einrichtung',
  network_title: 'Mesh-Funktionen',
  devices_title: 'Mesh-Geräte',
  groups_title: 'Gruppen',
  app_title: 'Linvo Mesh App',
  provisioning_title: 'Geräte hinzufügen',
  faq_title: 'Häufige Fragen',
  related_title: 'Mehr dazu',
  search: {
    placeholder: 'Hilfe durchsuchen',
    empty: {
      title: 'Nichts gefunden',
      description: 'Versuchen Sie ein anderes Wort, zum Beispiel „Schalter“ oder „zurücksetzen“.',
    },
  },
  trouble,
  setup,
  device,
  config,
  network,
  ...topics,
};
