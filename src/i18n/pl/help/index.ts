import config from './config';
import device from './device';
import network from './network';
import setup from './setup';
import topics from './topics';
import trouble from './trouble';

export default {
  title: 'Pomoc i instrukcja obsługi',
  general_title: 'Konfiguracja',
  network_title: 'Funkcje Mesh',
  devices_title: 'Urządzenia Mesh',
  groups_title: 'Grupy',
  app_title: 'Aplikacja Linvo Mesh',
  provisioning_title: 'Dodawanie urządzeń',
  faq_title: 'Częste pytania',
  related_title: 'Czytaj dalej',
  search: {
    placeholder: 'Szukaj w pomocy',
    empty: {
      title: 'Nic nie znaleziono',
      description: 'Spróbuj innego słowa, na przykład „włącznik” lub „reset”.',
    },
  },
  trouble,
  setup,
  device,
  config,
  network,
  ...topics,
};
