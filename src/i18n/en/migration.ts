export default {
  title: 'Migration',
  info: {
    title:
      'Your devices need an update for this version of the app. After that, you can use everything that is new.',
    hint: 'Depending on the size of your network, this can take some time.',
    features: {
      look: 'A better look and feel',
      cloud: 'Linvo Cloud and Alexa',
      scheduling: 'Schedules and color runs',
      scenes: 'Scenes with devices from all your rooms',
    },
  },
  wallswitch: {
    title: 'Wall switches change',
    subtitle:
      'Until now, the same press turned a group on and off. After the update, there are two separate actions: one turns the group on, the other turns it off.\nThis way, your lights always do what you expect.',
  },
  location: {
    title: 'Go to the room',
    room: 'Room: {{roomName}}',
    subtitle: 'Go into this room, so that your phone has the best connection to its devices.',
    confirm: "I'm here",
  },
  room: {
    title: 'Choose a room',
    updated: 'Updated successfully',
    updated_count: 'Updated ({{updatedDeviceCount}}/{{deviceCount}})',
  },
  task: {
    not_updated: 'Not updated yet',
    progress: 'Updating...',
    error: 'Update failed. Tap to try again.',
    low_battery: 'Battery too low',
  },
  loading: {
    title: 'Updating {{roomName}}',
    all: 'Update all',
    stop: 'Stop after this device',
    tasks: {
      prepare: 'Preparing the update',
      update: 'Updating the device',
      migrate: 'Restoring the configuration',
    },
    abort_alert: {
      title: 'Please wait',
      description:
        'If you stop now, the network may become unusable. Wait until the update is finished and keep the app open.',
    },
  },
  success: {
    title: 'Mission completed!',
    subtitle: 'All devices in {{roomName}} have been updated',
    configuration: 'The configuration of all devices in {{roomName}} has been updated',
  },
  onboarding: {
    app: {
      title: "Welcome to the new app!\nYour network is up to date. Take a quick look at what's new.",
      button: "See what's new",
    },
    scenes: {
      title: 'Scenes',
      description:
        'Scenes no longer belong to a group. They now have a tab of their own and can include devices from all your rooms.',
    },
    home: {
      title: 'Home',
      description:
        'The home page takes you to your rooms and devices. Mark groups, scenes and devices as favorites to find them there.',
    },
    schedules: {
      title: 'Schedules',
      description: 'Let your lights turn on and off by themselves, at the times that you choose.',
    },
  },
  configuration: {
    title: 'Some configurations change',
    description:
      'To make room for new features such as schedules, a device can now have fewer functions at the same time. EnOcean will therefore be turned off here:',
    info: 'To add an EnOcean switch again later, use fewer ports.',
    device_subtitle: 'Configuration limit reached',
  },
  furniture_sensor: {
    title: 'Furniture sensors change',
    description: 'The sensor can no longer activate a scene.\nChoose a preset for it instead.',
  },
  help: {
    title: 'Help',
    description:
      "Stay close to the device you're updating, make sure it's on, and disconnect other apps like Orvanta Linvo Mesh v1 from the network.",
    button_title: 'Get more information',
  },
} as const;
