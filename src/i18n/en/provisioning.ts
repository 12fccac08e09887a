export default {
  title: 'Adding {{deviceName}}',
  error_retry_button: 'Try again',
  connection_error: {
    title: 'Connection error',
    instructions: `Please check:
- Is your phone close to the device? Hold it still.
- Does the device have power?
- Does it run on a battery? Press any of its buttons to wake it up.
- Does its LED blink regularly?`,
  },
  configuration_error: {
    title: 'Configuration error',
    instructions:
      "The setup could not be finished. Please try again. If this doesn't help, reset the device.",
    unconfigured: 'The setup of this device was not finished. Try again or delete the device.',
  },
  v3: {
    naming: {
      placeholder: '{{deviceDefaultName}} name',
      unique_warning_label: 'A device with this name already exists',
    },
    room: {
      title: 'Choose a room',
      button: 'Add to network',
    },
  },
  device: {
    notification_complete: 'Device added',
  },
  loading: {
    step_1: 'Connecting to the device',
    step_2: 'Receiving device information',
    step_3: 'Configuring the device',
    abort_alert: {
      title: 'Please wait',
      description:
        'If you stop now, the device may become unusable. Wait until this is finished and keep the app open.',
    },
  },
  provisioning_error: {
    title: 'Device not added',
    instructions:
      "The device could not be added to your network. Hold your phone close to it and try again. If this doesn't help, reset the device.",
  },
  returning: {
    title: 'Is this your device?',
    description:
      '{{deviceName}} seems to be back, but with a new identity. Only say yes if nobody else close by is setting up a device right now: it gets the keys of your network. Your answer counts for all devices that come back now.',
    own: "Yes, it's mine",
    foreign: 'No',
    waiting: 'Waiting for your answer',
    waiting_hint: 'The device may be back. Say whether it is yours, so that the app can go on.',
  },
} as const;
