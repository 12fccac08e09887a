/**
 * Supplies the English texts for expert settings: mesh transmission parameters, resetting devices,
 * the provisioner address, the gateway and update mode. Intervals are in milliseconds, and the
 * warning under enable.info tells users to know Bluetooth Mesh first. After a global update,
 * process.info claims that all devices were changed, so info_without is the text for a partial
 * result and lists the unchanged ones in names. The remaining-time labels hold only the unit, so 3
 * must be put in front to read "3 min. remaining". The update mode help depends on its order:
 * power cycle, wait three seconds after the device appears, then tap.
 */
export default {
  update_devices_header: 'Update devices',
  advanced_section_header: 'Advanced app settings',
  device_list_info: {
    header: 'Enable device info',
    description: 'Show corresponding zentrio name',
  },
  group_publish: {
    header: 'Synchronize group devices',
    description: 'All devices will publish state changes',
  },
  enable: {
    header: 'Enable parameter settings',
    description: 'Technical parameter adjustments',
    info: {
      header: 'Important',
      description:
        'Use these settings only if you are familiar with the parameters of Bluetooth Mesh to avoid problems!',
    },
  },
  global: {
    parameter_header: 'Global parameter settings',
    network_paramerters: {
      header: 'Node transmission settings',
      description: 'Change network parameters',
    },
    process: {
      title: 'Updating network parameters',
      done: 'Updated network parameters',
      info: 'Applied the parameters to all network devices',
      info_without: 'The devices that are always awake have the new parameters. Unchanged: {{names}}',
      description: 'Configuring {{deviceName}}',
    },
  },
  parameter: {
    time: { header: 'Publish time client', description: 'Enable time synchronization' },
    time_reach: { header: 'Time client publish ttl', description: 'Time client reach for querying the time' },
    presets_header: 'Network parameter preset',
    set_all: 'Set for all devices',
    preset: {
      description: 'Network size',
      default: 'Default',
      small: 'Small',
    },
    network: {
      retransmissions_count: {
        header: 'Outgoing message count',
        description: 'Number of outgoing messages on network layer',
      },
      transmissions_interval: {
        header: 'Outgoing messages interval ',
        description: 'Delay between outgoing messages (in ms)',
      },
    },
    relay: {
      count: {
        header: 'Forwarded messages count',
        description: 'Number of forwarded messages on network layer',
      },
      interval: {
        header: 'Forwarded messages interval ',
        description: 'Delay between forwarded messages (in ms)',
      },
    },
  },
  generic: {
    progress: 'Progress',
    configured: 'Devices configured',
    failed: 'Devices failed',
    retry: 'Retry',
    minutes_remaining: 'min. remaining',
    seconds_remaining: 'sec. remaining',
  },
  reset: {
    header: 'Reset devices',
    title: 'Reset devices via app',
    description: 'Scan for resettable devices',
  },
  expert: {
    activate: 'Activate expert settings',
  },
  provisioner: {
    title: 'Provisioner',
    address: 'Current provisioner address',
    alert: {
      title: 'Change provisioner address?',
      description: 'Unicast address of the current provisioner (phone or tablet) will be modified',
      change: 'Change',
    },
  },
  gateway: {
    title: 'Linvo Gateway',
    wifi: {
      title: 'Enable WiFi option',
      subtitle: 'Experimental WiFi support',
    },
  },
  ota: {
    title: 'Update Mode',
    item: {
      title: 'Update mode via app',
      description: 'Put devices into update mode',
    },
    help: {
      title: 'Help',
      description:
        'Power cycle the device you want to put into update mode. Wait at least three seconds after the device appeared in the list. Tap the device to put into update mode. Be sure to hold any button to keep battery-powered devices awake.',
      button_title: 'Get more information',
    },
  },
} as const;
