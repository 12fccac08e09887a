/**
 * Provides the English wording for configuring a device, from waking it up and adding sensors or
 * an EnOcean switch to the progress and success messages. An EnOcean switch can be added by QR
 * code or by teach-in, and the two button texts under `autocommission` each lead to the other way.
 * The `wakeup` branch shares one title with `{{deviceName}}` but has separate instructions,
 * because remotes and switches need a held button while the furniture sensor needs a hand
 * movement. `removal.text` has a single `{{names}}` slot however many names there are, so they
 * must be joined before they are filled in.
 */
export default {
  storage: 'Storage',
  after_setup_quick_group: {
    title: 'Connect it right away?',
    description:
      'Choose the devices that your new switch should control. The app puts them into a group for you.',
    hint: 'You can change this at any time on the page of the switch.',
    skip_button: 'Not now',
    start_button: 'Choose devices',
  },
  heading: {
    ports: 'Ports',
    sensors: 'Sensors',
    enocean: 'EnOcean',
    sensors_empty: 'No sensors',
  },
  enocean: {
    qr_description: 'Scan the QR code on the back of the switch',
    detail: {
      device_id_title: 'Device ID',
      unlink_button: 'Disconnect switch',
      title: 'EnOcean switch',
    },
    autocommission: {
      description:
        'Follow the steps in the picture. The switch is ready as soon as the device has received its signal.',
      wait_label: 'Waiting for the switch...',
      button: {
        autocommission_instead: 'Use teach-in instead',
        qr_instead: 'Scan QR code instead',
      },
    },
    pairing: {
      title: 'EnOcean switch',
      subtitle: 'Lets you add an EnOcean switch to this device',
    },
    limit: {
      title: 'EnOcean not available',
      description:
        'The ports take up too much storage to add an EnOcean switch. Use fewer ports to make room for one.',
    },
  },
  loading: {
    title: 'Configuring device',
    step_1: 'Connecting to the device',
    step_2: 'Configuring the device',
    step_3: 'Receiving device information',
    step_4: 'Finishing the configuration',
    optional: 'Optional',
  },
  success: {
    title: 'Mission completed!',
    description: 'The device is ready to use in your network',
  },
  removal: {
    title: 'Delete from your network?',
    text: 'This will be deleted from your network, its groups and scenes: {{names}}',
  },
  wakeup: {
    title: 'Wake up {{deviceName}}',
    remote: 'Press and hold any button of the remote until it is connected.',
    wallswitch: 'Press and hold any button of the switch until it is connected.',
    furnitureSwitch: 'Press and hold any button of the furniture switch until it is connected.',
    furnitureSensor: 'Move your hand in front of the furniture sensor until it is connected.',
  },
  sensor_port: {
    enable: 'Sensor port',
    info: 'Turn this on if a sensor is plugged in',
  },
} as const;
