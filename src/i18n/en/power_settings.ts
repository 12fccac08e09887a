export default {
  header: 'Power settings',
  configured: 'Configured',
  failed: 'Failed',
  not_supported: 'Not supported',
  not_supported_short: 'Not supported short',
  turn: {
    off: {
      title: 'Off',
      description: 'Off',
    },
    on: {
      title: 'On',
      description: 'On',
    },
  },
  alert: {
    title: 'Alert',
    description: 'Alert',
    later: 'Later',
    now: 'Now',
  },
  remember: {
    title: 'Remember',
    description: 'Remember',
  },
  default: {
    title: 'Default',
    subtitle: 'Default',
    button: 'Default',
    update: 'Update',
    button_update: 'Button update',
    description: {
      title: 'Description',
      description: 'Description',
    },
  },
  info: {
    title: 'Info',
    description: 'Info',
  },
  process: {
    title: 'Process',
    done: 'Done',
    info: 'Process',
    description: 'Process {{deviceName}}',
  },
} as const;
