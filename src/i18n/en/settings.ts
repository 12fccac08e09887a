export default {
  lock: 'Lock',
  share: 'Share',
  disconnect: 'Disconnect',
  about_title: 'About title',
  unlock: 'Unlock',
  connect: 'Connect',
  section: {
    about: 'About',
  },
  item: {
    rooms: 'Rooms',
    expert: 'Expert',
    about: 'About',
    demo: 'Demo',
    debug: 'Debug',
    network: 'Network',
    terms: 'Terms',
    feedback: 'Feedback',
    privacy: 'Privacy',
    help: 'Help',
    power_settings: 'Power settings',
    firmware_updates: 'Firmware updates',
    add_device: 'Add device',
    whats_new: 'Whats new',
    version: 'Version',
    theme: 'Theme',
    network_settings: 'Network settings',
    appearance: 'Appearance',
  },
  mode: {
    control: 'Control',
    setup: 'Setup',
    locked: 'Locked',
    switch: {
      confirm: 'Confirm',
      to: {
        setup: {
          title: 'Setup',
          description: 'Setup',
        },
        control: {
          title: 'Control',
          description: 'Control',
        },
      },
    },
  },
  theme: {
    system: 'System',
    light: 'Light',
    dark: 'Dark',
  },
  appearance: {
    device_details: {
      title: 'Device details',
      default: 'Default',
      extended: 'Extended',
    },
  },
  presets: {
    title: 'Presets',
    description: 'Presets',
    light_settings: {
      title: 'Light settings',
      brightness: 'Brightness',
      temperature: 'Temperature',
      color: 'Color',
      save: 'Save',
    },
    progress: {
      success: {
        title: 'Success',
        subtitle: 'Success',
      },
      abort_alert: {
        title: 'Abort alert',
        description: 'Abort alert',
      },
      unreachable: {
        no_connection: 'No connection',
        info: 'Unreachable',
      },
      updating: {
        title: 'Updating',
      },
    },
  },
} as const;
