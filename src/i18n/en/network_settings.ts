export default {
  suggestions: 'Suggestions',
  new_title: 'New network',
  suggestion_back: ' network',
  forget_button: 'Forget network',
  forget: {
    only_one: 'This is the only network on this phone. Add another one first.',
    title: 'Forget network?',
    description: 'The network will be removed from this phone.',
    success: 'The network has been removed from this phone',
    error: {
      title: 'Network not removed',
      description: 'The network could not be read and is still on this phone. Please try again.',
    },
    description_extended:
      'If you forget "{{name}}", it disappears from this phone and you can\'t control its devices anymore. To keep it, share it first.',
    button: {
      cancel: 'Cancel',
      confirm: 'Forget',
    },
  },
  firmware_section: {
    title: 'Firmware version',
    some: {
      outdated: 'Some devices need an update',
      outdated_description: 'Update them to version {{version}} to use all features',
    },
    all_updated: {
      title: 'All devices are up to date',
      description: 'Enjoy Orvanta Linvo Mesh version {{version}}',
    },
  },
  assistant: {
    section_title: 'Optimization assistant',
    done: {
      title: 'Your network is optimized',
      hint: 'There is nothing left to do',
    },
    optimize: {
      title: 'Optimize your network',
      hint: 'Better connection settings are available',
      button: 'Optimize',
    },
  },
  manual: {
    bootloader_update_title: 'Update the base firmware of your devices',
    resettable_title: 'Search for devices that can be reset',
    update_title: 'Search for devices in update mode',
  },
  input: {
    name_label: 'Network name',
    location: {
      label: 'Location',
      placeholder: 'For example, Home',
    },
  },
  transmit: {
    count: 'Network transmissions: {{transmitCount}}',
    interval: 'Network transmit interval: {{interval}}',
    button: 'Set network transmission',
  },
  relay: {
    count: 'Relay retransmissions: {{relayCount}}',
    interval: 'Relay retransmit interval: {{interval}}',
    button: 'Set relay',
  },
  archive: {
    title: 'Archive',
  },
  unarchive: {
    title: 'Unarchive',
  },
} as const;
