export default {
  compatibility: {
    title: 'Compatibility',
    description1: {
      text: `Description1`,
    },
  },
  device_add: {
    title: 'Device add',
    description1: {
      text: `Description1`,
    },
  },
  device_ota: {
    title: 'Device ota',
    description1: {
      text: `Description1`,
    },
  },
  device_configure: {
    title: 'Device configure',
    description1: {
      text: `Description1`,
    },
  },
  device_reset: {
    title: 'Device reset',
    description1: {
      text: `Description1`,
    },
  },
  device_placement: {
    title: 'Device placement',
    description1: {
      text: `Description1`,
    },
  },
  network_create: {
    title: 'Network create',
    description1: {
      text: `Description1`,
    },
  },
  migration: {
    title: 'Migration',
    description1: {
      text: `Description1`,
    },
  },
  led_status: {
    title: 'Led status',
    description1: {
      text: `Description1`,
    },
  },
  setup_order: {
    title: 'Setup order',
    description1: {
      text: `Description1`,
    },
  },
  setup_mode: {
    title: 'Setup mode',
    description1: {
      text: `Description1`,
    },
  },
  room: {
    title: 'Room',
    description1: {
      text: `Description1`,
    },
  },
} as const;
