import config from './config';
import device from './device';
import network from './network';
import setup from './setup';
import topics from './topics';
import trouble from './trouble';

export default {
  title: 'Ayuda y manual',
  general_title: 'Instalación',
  network_title: 'Funciones Mesh',
  devices_title: 'Dispositivos Mesh',
  groups_title: 'Grupos',
  app_title: 'App Linvo Mesh',
  provisioning_title: 'Añadir dispositivos',
  faq_title: 'Preguntas frecuentes',
  related_title: 'Leer más',
  search: {
    placeholder: 'Buscar en la ayuda',
    empty: {
      title: 'Sin resultados',
      description: 'Prueba con otra palabra, por ejemplo «interruptor» o «restablecer».',
    },
  },
  trouble,
  setup,
  device,
  config,
  network,
  ...topics,
};
