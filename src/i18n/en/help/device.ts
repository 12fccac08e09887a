export default {
  cubic: {
    title: 'Cubic',
    description1: {
      text: `Description1`,
    },
  },
  four_channel_interface: {
    title: 'Four channel interface',
    description1: {
      text: `Description1`,
    },
  },
  furniture_switch: {
    title: 'Furniture switch',
    description1: {
      text: `Description1`,
    },
  },
  gateway: {
    title: 'Gateway',
    description1: {
      text: `Description1`,
    },
  },
  ledvance_socket: {
    title: 'Ledvance socket',
    description1: {
      text: `Description1`,
    },
  },
  lighting_pad_lounge: {
    title: 'Lighting pad lounge',
    description1: {
      text: `Description1`,
    },
  },
  modul_q: {
    title: 'Modul q',
    description1: {
      text: `Description1`,
    },
  },
  zentrio: {
    title: 'Zentrio',
    description1: {
      text: `Description1`,
    },
  },
  zentrio_sensors: {
    title: 'Zentrio sensors',
    description1: {
      text: `Description1`,
    },
  },
  motion_sensor: {
    title: 'Motion sensor',
    description1: {
      text: `Description1`,
    },
  },
  q_four: {
    title: 'Q four',
    description1: {
      text: `Description1`,
    },
  },
  remote: {
    title: 'Remote',
    description1: {
      text: `Description1`,
    },
  },
  remote_eco: {
    title: 'Remote eco',
    description1: {
      text: `Description1`,
    },
  },
  steinel_devices: {
    title: 'Steinel devices',
    description1: {
      text: `Description1`,
    },
  },
  wallswitch: {
    title: 'Wallswitch',
    description1: {
      text: `Description1`,
    },
  },
  two_channel_interface: {
    title: 'Two channel interface',
    description1: {
      text: `Description1`,
    },
  },
  wallswitch_us: {
    title: 'Wallswitch us',
    description1: {
      text: `Description1`,
    },
  },
  zen: {
    title: 'Zen',
    description1: {
      text: `Description1`,
    },
  },
  jung_wallswitch: {
    title: 'Jung wallswitch',
    description1: {
      text: `Description1`,
    },
  },
  jung_socket: {
    title: 'Jung socket',
    description1: {
      text: `Description1`,
    },
  },
  enocean_switch: {
    description1: {
      text: `Description1`,
    },
  },
} as const;
