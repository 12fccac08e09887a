export default {
  suggestions: 'Suggestions',
  new_title: 'New title',
  suggestion_back: 'Suggestion back',
  forget_button: 'Forget button',
  forget: {
    title: 'Forget',
    description: 'Forget',
    success: 'Success',
    description_extended: 'Description extended {{name}}',
    button: {
      cancel: 'Cancel',
      confirm: 'Confirm',
    },
  },
  firmware_section: {
    title: 'Firmware section',
    some: {
      outdated: 'Outdated',
      outdated_description: 'Outdated description {{version}}',
    },
    all_updated: {
      title: 'All updated',
      description: 'All updated {{version}}',
    },
  },
  assistant: {
    section_title: 'Section title',
    done: {
      title: 'Done',
      hint: 'Done',
    },
    optimize: {
      title: 'Optimize',
      hint: 'Optimize',
      button: 'Optimize',
    },
  },
  manual: {
    bootloader_update_title: 'Bootloader update title',
    resettable_title: 'Resettable title',
    update_title: 'Update title',
  },
  input: {
    name_label: 'Name label',
    location: {
      label: 'Label',
      placeholder: 'Placeholder',
    },
  },
  transmit: {
    count: 'Count {{transmitCount}}',
    interval: 'Interval {{interval}}',
    button: 'Transmit',
  },
  relay: {
    count: 'Count {{relayCount}}',
    interval: 'Interval {{interval}}',
    button: 'Relay',
  },
  archive: {
    title: 'Archive',
  },
  unarchive: {
    title: 'Unarchive',
  },
} as const;
