export default {
  header: 'Behavior after power outage',
  configured: 'Devices configured',
  failed: 'Devices failed',
  not_supported: "This device doesn't support settings for power outages.",
  not_supported_short: 'Not supported',
  turn: {
    off: {
      title: 'Off',
      description: 'After a power outage, lights stay off',
    },
    on: {
      title: 'On',
      description: 'After a power outage, lights turn on',
    },
  },
  alert: {
    title: 'Change your existing lights too?',
    description: 'In a large network, this can take a while.',
    later: 'Later',
    now: 'Now',
  },
  remember: {
    title: 'Last state',
    description: 'After a power outage, lights return to their last state',
  },
  default: {
    title: 'Custom state',
    subtitle: 'After a power outage, lights start the way you have set them',
    button: 'Set for all devices',
    update: 'Tap "Use current settings" to make the light start the way it is set now',
    button_update: 'Use current settings',
    description: {
      title: 'Custom state',
      description:
        'You can also define how a light starts. Do this for each light on its own: open the light, then its settings.',
    },
  },
  info: {
    title: 'Default after a power outage',
    description:
      'This setting applies to devices that you add from now on. To change your existing devices, tap "Set for all devices".',
  },
  process: {
    title: 'Updating behavior after power outage',
    done: 'Behavior after power outage updated',
    info: 'The setting has been applied to all devices of your network',
    info_without: 'All devices that support this setting have it now. Unchanged: {{names}}',
    description: 'Configuring {{deviceName}}',
  },
} as const;
