/**
 * Supplies the English labels of the settings screens, the prompts for changing mode, and the
 * texts shown while a preset is saved to devices. `mode` names three modes, but `mode.switch.to`
 * has prompts for `setup` and `control` only, so a key built from the mode name finds no text for
 * `locked`. The texts contain no placeholders and can be shown as they are. `presets.progress`
 * carries its own success, alert and unreachable texts, so rewording those changes nothing for
 * other kinds of progress. Strings with an apostrophe use double quotes to avoid escaping. `as
 * const` keeps the literal types, so renaming a key also changes the exported type.
 */
export default {
  lock: 'Lock',
  share: 'Share',
  disconnect: 'Leave',
  about_title: 'About the app',
  unlock: 'Unlock',
  connect: 'Connect',
  section: {
    about: 'About',
  },
  item: {
    rooms: 'Rooms',
    expert: 'Expert settings',
    about: 'About',
    demo: 'Demo mode',
    debug: 'Debug logs',
    network: 'Network',
    terms: 'Terms of use',
    feedback: 'Feedback',
    privacy: 'Privacy',
    help: 'Help and user manual',
    power_settings: 'Behavior after power outage',
    firmware_updates: 'Firmware updates',
    add_device: 'Add device',
    whats_new: 'Version history',
    version: 'Version',
    theme: 'Theme',
    network_settings: 'Network settings',
    appearance: 'Appearance',
  },
  mode: {
    control: 'Control mode',
    setup: 'Setup mode',
    locked: 'Locked mode',
    switch: {
      confirm: 'Switch',
      to: {
        setup: {
          title: 'Switch to setup mode?',
          description: 'Setup mode is made for professionals. There you add and configure devices.',
        },
        control: {
          title: 'Switch to control mode?',
          description: 'You can go back to setup mode at any time.',
        },
      },
    },
  },
  theme: {
    system: 'Same as phone',
    light: 'Light',
    dark: 'Dark',
  },
  appearance: {
    device_details: {
      title: 'Device details',
      default: 'Standard',
      extended: 'Extended',
    },
  },
  presets: {
    title: 'Presets',
    description: 'Edit the presets of this network',
    light_settings: {
      title: 'Light settings',
      brightness: 'Brightness',
      temperature: 'Color temperature',
      color: 'Color',
      save: 'Save to all devices',
    },
    progress: {
      success: {
        title: 'Mission completed!',
        subtitle: 'The preset has been saved',
      },
      abort_alert: {
        title: 'Please wait',
        description:
          'The preset is still being saved to your devices. Wait until this is finished and keep the app open.',
      },
      unreachable: {
        no_connection: 'Devices unreachable',
        info: "Some devices don't answer. Make sure that they have power and that you are close to them. The app keeps trying.",
      },
      updating: {
        title: 'Saving preset',
      },
    },
  },
} as const;
