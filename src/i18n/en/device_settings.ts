export default {
  title: 'Device settings',
  brightness: 'Brightness',
  temperature: 'Temperature',
  color: 'Color',
  forget: 'Forget',
  firmware: 'Firmware',
  bootloader: 'Bootloader',
  default_device_name: 'Default device name',
  edit_config: 'Edit config',
  closet_activate: 'Closet activate',
  color_run: 'Color run',
  upgrade: {
    title: 'Upgrade',
    not_reachable: {
      title: 'Not reachable',
      hint: 'Not reachable',
    },
    low_battery: {
      title: 'Low battery',
      hint: 'Low battery',
    },
  },
  header_device: {
    name: 'Name',
  },
  controls: {
    on: 'On',
    off: 'Off',
  },
  check: {
    battery: {
      default: 'Default',
      status: {
        title: 'Status',
        description: {
          full: 'Full',
          empty: 'Empty',
        },
      },
    },
  },
  delete: {
    popup: {
      title: 'Popup {{type}}',
      text: 'Popup',
    },
    unreachable_popup: {
      Button: 'Button',
      title: 'Unreachable popup',
      text: 'Unreachable popup',
    },
  },
  forget_popup: {
    title: 'Forget popup {{type}}',
    text: 'Forget popup',
    confirm: 'Confirm',
  },
  lift: {
    up: 'Up',
    down: 'Down',
  },
  quendra: {
    title: 'Quendra',
    ports: 'Ports',
    channel: 'Channel',
    save_config_button: 'Save config button',
    which_devices: 'Which devices',
    firmware_to_low: 'Firmware to low',
    update_device_version: 'Update device version',
    sensor: {
      title: 'Sensor',
      button: 'Sensor',
      button_no_sensor: 'Button no sensor',
      port: 'Port',
      port_no_sensor: 'Port no sensor',
    },
    empty: {
      hint: 'Empty',
      slot: 'Slot',
      add_button: 'Add button',
      enocean_slot: 'Enocean slot',
      config: {
        title: 'Config',
        description: 'Config',
      },
    },
    no_config: {
      title: 'No config',
      description: 'No config',
    },
    enocean: {
      port: 'Port',
      port_unconfigured_warning: 'Port unconfigured warning',
    },
  },
  device_no_config: {
    title: 'Device no config',
    description: 'Device no config',
  },
  alert_not_provisioned: {
    title: 'Alert not provisioned',
    button: 'Alert not provisioned',
  },
  battery_powered: {
    error: 'Error',
    warning: 'Warning',
    selection: {
      default: 'Default',
      none: 'None',
      none_description: 'None description',
      group: {
        title: 'Group',
        description: 'Group',
        on: 'On',
        off: 'Off',
        on_description: 'On description',
        off_description: 'Off description',
      },
    },
    select: {
      group: {
        default: 'Default',
        title: 'Group',
        description: 'Group',
      },
    },
  },
  lighting_pad_selection: {
    none: 'None',
    group: 'Group',
    self: 'Self',
    none_description: 'None description',
    group_description: 'Group description',
    self_description: 'Self description',
    disable_sensor: 'Disable sensor',
    enable_sensor: 'Enable sensor',
    control_replacement: 'Control replacement',
  },
  remote: {
    behaviour: {
      scene_title: 'Scene title',
      section_title: 'Section title',
      toggle: {
        title: 'Toggle',
        hint: 'Toggle',
      },
      alternate: {
        title: 'Alternate',
        hint: 'Alternate',
      },
      v2: {
        section_title: 'Section title',
        alternate_hint: 'Alternate hint',
      },
    },
  },
  furniture_sensor: {
    settings_section_label: 'Settings section label',
    action: 'Action',
    after_run_time: 'After run time',
    motion_detected: 'Motion detected',
    selection: {
      group_description: 'Group description',
    },
    brightness: {
      title: 'Brightness',
      subtitle_active: 'Subtitle active',
      subtitle_inactive: 'Subtitle inactive',
      range_night: 'Range night',
      range_dusk: 'Range dusk',
      range_roomlight: 'Range roomlight',
      range_daylight: 'Range daylight',
    },
    runtime: {
      title: 'Runtime',
      description: 'Runtime',
    },
    fadeOff: {
      title: 'Fade off',
      description: 'Fade off',
    },
    onDelay: {
      title: 'On delay',
      description: 'On delay',
    },
  },
  color_effects: {
    title: 'Color effects',
    start_button: 'Start button',
    stop_button: 'Stop button',
    speed: {
      slow: 'Slow',
      fast: 'Fast',
      time_label: 'Time label {{seconds}}',
      default: 'Default',
      description: 'Speed',
    },
  },
  gateway: {
    setup: 'Setup',
    limitation: {
      title: 'Limitation',
      description: 'Limitation',
    },
  },
  shutter: {
    up: 'Up',
    down: 'Down',
  },
  socket: {
    power: 'Power',
  },
  information: {
    title: 'Information',
    up_to_date: 'Up to date',
    update_available: 'Update available',
    firmware: 'Firmware {{version}}',
    bootloader: 'Bootloader {{version}}',
  },
  settings: {
    title: 'Settings',
    settings_section: 'Settings section',
    information_section: 'Information section',
    ble: {
      title: 'Ble',
      connected: 'Connected',
      not_connected: 'Not connected',
      connect: 'Connect',
      disconnect: 'Disconnect',
    },
    limits: {
      title: 'Limits',
      help: 'Help',
    },
  },
  enocean: {
    add: 'Add',
  },
  move: {
    title: 'Move',
  },
  flap_fitting: {
    unconfigured: 'Unconfigured',
    door_type: {
      title: 'Door type',
      wood: 'Wood',
      glass: 'Glass',
    },
    settings: {
      title: 'Settings',
      blocking_time: {
        title: 'Blocking time',
        description: 'Blocking time',
      },
      hold_open_time: {
        title: 'Hold open time',
        description: 'Hold open time',
      },
    },
  },
  jung_button: {
    layout: {
      change_layout: 'Change layout',
      title: 'Layout',
      configure: 'Configure',
      singleGangButtons: 'Single gang buttons',
      singleGangRocker: 'Single gang rocker',
      doubleGangButtonsButtons: 'Double gang buttons buttons',
      doubleGangRockerButtons: 'Double gang rocker buttons',
      doubleGangButtonsRocker: 'Double gang buttons rocker',
      doubleGangRockerRocker: 'Double gang rocker rocker',
    },
  },
  jung_sensor: {
    run_time_active: 'Run time active',
    run_time_inactive: 'Run time inactive',
    advanced_section: 'Advanced section',
    sensitivity: {
      title: 'Sensitivity',
      description: 'Sensitivity',
    },
    advanced: {
      testMode: {
        description: 'Test mode',
        activate: 'Activate',
        stop: 'Stop',
      },
      alarmMode: {
        description: 'Alarm mode',
        activate: 'Activate',
        stop: 'Stop',
      },
    },
  },
  debug_device: {
    title: 'Debug device',
  },
  debug_node: {
    title: 'Debug node',
  },
  debug_model: {
    title: 'Debug model',
  },
  permanent_power: {
    state: 'State',
    label: 'Label',
  },
} as const;
