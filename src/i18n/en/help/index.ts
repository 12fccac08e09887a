import config from './config';
import device from './device';
import network from './network';
import setup from './setup';
import topics from './topics';

export default {
  title: 'Help',
  general_title: 'General title',
  network_title: 'Network title',
  devices_title: 'Devices title',
  groups_title: 'Groups title',
  app_title: 'App title',
  provisioning_title: 'Provisioning title',
  faq_title: 'Faq title',
  setup,
  device,
  config,
  network,
  ...topics,
} as const;
