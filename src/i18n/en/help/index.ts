import config from './config';
import device from './device';
import network from './network';
import setup from './setup';
import topics from './topics';
import trouble from './trouble';

export default {
  title: 'Help and user manual',
  general_title: 'Setup',
  network_title: 'Mesh functions',
  devices_title: 'Mesh devices',
  groups_title: 'Groups',
  app_title: 'Linvo Mesh App',
  provisioning_title: 'Add devices',
  faq_title: 'FAQ',
  related_title: 'Read more',
  search: {
    placeholder: 'Search help',
    empty: {
      title: 'Nothing found',
      description: 'Try another word, for example "switch" or "reset".',
    },
  },
  trouble,
  setup,
  device,
  config,
  network,
  ...topics,
} as const;
