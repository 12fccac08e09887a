export default {
  title: 'Migration',
  info: {
    title: 'Info',
    hint: 'Info',
    features: {
      look: 'Look',
      cloud: 'Cloud',
      scheduling: 'Scheduling',
      scenes: 'Scenes',
    },
  },
  wallswitch: {
    title: 'Wallswitch',
    subtitle: 'Wallswitch',
  },
  location: {
    title: 'Location',
    room: 'Room {{roomName}}',
    subtitle: 'Location',
    confirm: 'Confirm',
  },
  room: {
    title: 'Room',
    updated: 'Updated',
    updated_count: 'Updated count {{updatedDeviceCount}} {{deviceCount}}',
  },
  task: {
    not_updated: 'Not updated',
    progress: 'Progress',
    error: 'Error',
    low_battery: 'Low battery',
  },
  loading: {
    title: 'Loading {{roomName}}',
    all: 'All',
    tasks: {
      prepare: 'Prepare',
      update: 'Update',
      migrate: 'Migrate',
    },
    abort_alert: {
      title: 'Abort alert',
      description: 'Abort alert',
    },
  },
  success: {
    title: 'Success',
    subtitle: 'Success {{roomName}}',
  },
  onboarding: {
    app: {
      title: 'App',
      button: 'App',
    },
    scenes: {
      title: 'Scenes',
      description: 'Scenes',
    },
    home: {
      title: 'Home',
      description: 'Home',
    },
    schedules: {
      title: 'Schedules',
      description: 'Schedules',
    },
  },
  configuration: {
    title: 'Configuration',
    description: 'Configuration',
    info: 'Configuration',
    device_subtitle: 'Device subtitle',
  },
  furniture_sensor: {
    title: 'Furniture sensor',
    description: 'Furniture sensor',
  },
  help: {
    title: 'Help',
    description: 'Help',
    button_title: 'Button title',
  },
} as const;
