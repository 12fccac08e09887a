export default {
  storage: 'Storage',
  after_setup_quick_group: {
    title: 'After setup quick group',
    description: 'After setup quick group',
    hint: 'After setup quick group',
    skip_button: 'Skip button',
    start_button: 'Start button',
  },
  heading: {
    ports: 'Ports',
    sensors: 'Sensors',
    enocean: 'Enocean',
    sensors_empty: 'Sensors empty',
  },
  enocean: {
    qr_description: 'Qr description',
    detail: {
      device_id_title: 'Device id title',
      unlink_button: 'Unlink button',
      title: 'Detail',
    },
    autocommission: {
      description: 'Autocommission',
      wait_label: 'Wait label',
      button: {
        autocommission_instead: 'Autocommission instead',
        qr_instead: 'Qr instead',
      },
    },
    pairing: {
      title: 'Pairing',
      subtitle: 'Pairing',
    },
    limit: {
      title: 'Limit',
      description: 'Limit',
    },
  },
  loading: {
    title: 'Loading',
    step_1: 'Step 1',
    step_2: 'Step 2',
    step_3: 'Step 3',
    step_4: 'Step 4',
    optional: 'Optional',
  },
  success: {
    title: 'Success',
    description: 'Success',
  },
  wakeup: {
    title: 'Wakeup {{deviceName}}',
    remote: 'Remote',
    wallswitch: 'Wallswitch',
    furnitureSwitch: 'Furniture switch',
    furnitureSensor: 'Furniture sensor',
  },
  sensor_port: {
    enable: 'Enable',
    info: 'Sensor port',
  },
} as const;
