export default {
  reset_update: {
    title: 'Reset update',
    subtitle: 'Reset update',
    description1: {
      title: 'Description1',
      text: `Description1`,
    },
  },
  time_based_functionality: {
    title: 'Time based functionality',
    subtitle: 'Time based functionality',
    description1: {
      title: 'Description1',
      text: `Description1`,
    },
  },
  supported: {
    langauges: {
      title: 'Langauges',
      subtitle: 'Langauges',
      description1: {
        title: 'Description1',
        text: `Description1`,
      },
    },
    devices: {
      title: 'Devices',
      subtitle: 'Devices',
      description1: {
        title: 'Description1',
        text: `Description1`,
      },
    },
  },
  mesh: {
    network: {
      title: 'Network',
      subtitle: 'Network',
      description1: {
        title: 'Description1',
        text: `Description1`,
      },
    },
    provisioning: {
      title: 'Provisioning',
      subtitle: 'Provisioning',
      description1: {
        title: 'Description1',
        text: `Description1`,
      },
    },
  },
  group_management: {
    title: 'Group management',
    description1: {
      text: `Description1`,
    },
  },
  scenes: {
    title: 'Scenes',
    description1: {
      text: `Description1`,
    },
  },
  batteypowered_devices: {
    title: 'Batteypowered devices',
    description1: {
      text: `Description1`,
    },
  },
  lock_mode: {
    title: 'Lock mode',
    description1: {
      text: `Description1`,
    },
  },
  veriviruvav: {
    title: 'Veriviruvav',
    description1: {
      text: `Description1`,
    },
  },
  groups: {
    title: 'Groups',
    description1: {
      text: `Description1`,
    },
  },
  mesh_network: {
    title: 'Mesh network',
    description1: {
      text: `Description1`,
    },
  },
  network_range: {
    title: 'Network range',
    description1: {
      text: `Description1`,
    },
  },
  network_management: {
    title: 'Network management',
    description1: {
      text: `Description1`,
    },
  },
  mainspowered_devices: {
    title: 'Mainspowered devices',
    description1: {
      text: `Description1`,
    },
  },
  app20: {
    title: 'App20',
    description1: {
      text: `Description1`,
    },
  },
  rooms: {
    title: 'Rooms',
    description1: {
      text: `Description1`,
    },
  },
  scheduling: {
    title: 'Scheduling',
    description1: {
      text: `Description1`,
    },
  },
  poweroff_behaviour: {
    title: 'Poweroff behaviour',
    description1: {
      text: `Description1`,
    },
  },
  supported_langauges: {
    title: 'Supported langauges',
    description1: {
      text: `Description1`,
    },
  },
  supported_os: {
    title: 'Supported os',
    description1: {
      text: `Description1`,
    },
  },
  webapi: {
    title: 'Webapi',
    description1: {
      text: `Description1`,
    },
  },
} as const;
