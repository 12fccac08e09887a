export default {
  zentrio: {
    title: 'Zentrio',
    subtitle: 'Zentrio',
    description1: {
      title: 'Description1',
      text: `Description1`,
    },
  },
  wallswitch: {
    title: 'Wallswitch',
    subtitle: 'Wallswitch',
    description1: {
      title: 'Description1',
      text: `Description1`,
    },
  },
  two_channel_interface: {
    title: 'Two channel interface',
    subtitle: 'Two channel interface',
    description1: {
      title: 'Description1',
      text: `Description1`,
    },
  },
  four_channel_interface: {
    title: 'Four channel interface',
    subtitle: 'Four channel interface',
    description1: {
      title: 'Description1',
      text: `Description1`,
    },
  },
  remote: {
    title: 'Remote',
    subtitle: 'Remote',
    description1: {
      title: 'Description1',
      text: `Description1`,
    },
  },
  sensors: {
    title: 'Sensors',
    subtitle: 'Sensors',
    description1: {
      title: 'Description1',
      text: `Description1`,
    },
  },
  furniture_switch: {
    title: 'Furniture switch',
    subtitle: 'Furniture switch',
    description1: {
      title: 'Description1',
      text: `Description1`,
    },
  },
  motion_sensor: {
    title: 'Motion sensor',
    subtitle: 'Motion sensor',
    description1: {
      title: 'Description1',
      text: `Description1`,
    },
  },
  enocean_switch: {
    title: 'Enocean switch',
    subtitle: 'Enocean switch',
    description1: {
      title: 'Description1',
      text: `Description1`,
    },
  },
  quendra: {
    title: 'Quendra',
    subtitle: 'Quendra',
    description1: {
      title: 'Description1',
      text: `Description1`,
    },
  },
} as const;
