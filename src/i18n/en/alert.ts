/**
 * Supplies the English texts for warnings and banners, such as lost network, Bluetooth or location
 * switched off, and firmware updates. The large-group warning comes in two forms: default advises
 * separate on and off actions, remote advises static switching. The network texts follow the
 * connection's state, and "Connecting to" is left open for a name, with "Network" as the general
 * word. The device_module titles differ by what is disconnected, a remote channel or a wall switch
 * button, under one shared question.
 */
export default {
  missmatch: "The internal database doesn't match",
  dismiss: 'Dismiss',
  cancel: 'Cancel',
  control_large: {
    group: {
      default: 'Attention: Large group',
      description:
        'You can improve your control experience for large groups. Therefore, please use dedicated turn group on and turn group off.',
      remote: 'Attention: Large group',
      remote_description:
        'You can improve your control experience for large groups. Please use the option for static switching.',
    },
  },
  outdated_fw: {
    title: 'Firmware update available',
    button: 'Update now',
  },
  network: {
    title: 'No network connection!',
    reconnect: 'Reconnect',
    searching: 'Searching...',
    connecting: 'Connecting to',
    resetting: 'Resetting',
    connecting_default: 'Network',
  },
  ble: {
    title: 'Bluetooth off',
    settings: 'Turn on',
  },
  location: {
    title: 'Location service off',
    settings: 'Turn on',
  },
  no_ble: {
    title: 'Turn on Bluetooth!',
    message: 'Bluetooth is disabled. Turn on to continue.',
  },
  device_module: {
    description: 'Are you sure you want to remove the current connection?',
    remote: {
      title: 'Disconnect channel?',
    },
    wall_switch: {
      title: 'Disconnect button?',
    },
  },
} as const;
