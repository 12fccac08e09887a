export default {
  title: 'Device update {{deviceName}}',
  search: 'Search',
  successful: 'Successful',
  failure: 'Failure',
  location: 'Location',
  time: 'Time',
  procedure_overview: 'Procedure overview',
  search_hint: 'Search hint',
  successful_hint: 'Successful hint',
  failure_hint: 'Failure hint',
  toast_progress: 'Toast progress',
  location_hint: 'Location hint',
  time_hint: 'Time hint',
  prepare: {
    title: 'Prepare',
    hint: 'Prepare',
  },
  found: {
    title: 'Found',
    hint: 'Found',
    unknown_name: 'Unknown name',
  },
  execute: {
    title: 'Execute',
    bootloader: 'Bootloader',
    hint: 'Execute',
    bootloader_hint: 'Bootloader hint',
  },
  placeholder: {
    title: 'Placeholder',
    description: 'Placeholder',
  },
  complete_multiple: {
    room: 'Room',
    button: 'Complete multiple',
    room_hint: 'Room hint {{room}}',
    battery: {
      devices: 'Devices',
      devices_hint: 'Devices hint {{done}} {{total}}',
    },
    power: {
      devices: 'Devices',
    },
  },
  fast: {
    successful: 'Successful',
    successful_hint: 'Successful hint',
  },
  restore: {
    config: 'Config',
    config_hint: 'Config hint',
  },
  migrate: {
    config: 'Config',
    config_hint: 'Config hint',
  },
  total: {
    title: 'Total',
    progress: 'Progress {{percent}}',
    label: 'Label {{done}} {{total}}',
    update: {
      prepare_step: 'Prepare step',
      bootloader_step: 'Bootloader step',
      firmware_step: 'Firmware step',
    },
  },
  battery_label: {
    title: 'Battery label',
    description: 'Battery label',
  },
  button: {
    start: 'Start',
  },
  provisioning: {
    title: 'Provisioning',
    subtitle: 'Provisioning',
    button: 'Provisioning',
  },
  settings: {
    title: 'Settings',
  },
  loading: {
    title: 'Loading',
    step1: 'Step1',
    step2: 'Step2',
    step3: 'Step3',
  },
  success: {
    title: 'Success',
    description: 'Success',
  },
} as const;
