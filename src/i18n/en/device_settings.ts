/**
 * Supplies the English wording for a device's own pages: controls, settings, update obstacles and
 * removal, with extra branches for particular kinds of device. Deleting and forgetting differ:
 * `delete.popup` announces a removal with a reset, after which the device can be added again,
 * while `forget_popup` says that it keeps its configuration and must first be reset by hand. Slots
 * such as `{{type}}` and `{{seconds}}` are filled by the caller, so 12 gives "12 seconds per color
 * cycle". The brightness ranges are fixed text and don't follow any threshold set elsewhere. Key
 * lookups are case-sensitive, which matters for `unreachable_popup.Button`.
 */
export default {
  title: 'Device',
  brightness: 'Brightness',
  temperature: 'Color temperature',
  color: 'Color',
  forget: 'Forget device',
  firmware: 'Firmware',
  bootloader: 'Base firmware',
  default_device_name: 'New device',
  edit_config: 'Reconfigure',
  closet_activate: 'Start motor',
  color_run: 'Color run',
  upgrade: {
    title: 'Update device',
    not_reachable: {
      title: 'Device unreachable',
      hint: 'Make sure that the device is switched on and that you are close to it.',
    },
    indirect: {
      title: 'No direct connection',
      hint: "The device only answers through other devices. Move closer to it and try again. If that doesn't help, another phone may be connected to it: close the app there.",
    },
    low_battery: {
      title: 'Battery too low',
      hint: 'Replace or charge the battery, then try again.',
    },
    not_possible: {
      title: 'No update possible',
      hint: "The app can't update this device. You can go on using it as it is.",
    },
  },
  header_device: {
    name: 'Device name',
  },
  controls: {
    on: 'On',
    off: 'Off',
    unreachable: 'Unreachable',
    unreachable_hint:
      'Make sure that the device has power. If it was reset, add it again. If it was changed on another phone, share the network from there again.',
  },
  check: {
    battery: {
      default: 'Check battery',
      status: {
        title: 'Battery status',
        description: {
          full: 'The battery is fine',
          empty: 'The battery is low. Please replace it soon.',
        },
      },
    },
  },
  delete: {
    popup: {
      title: 'Delete {{type}}?',
      text: 'The device will be removed from your network and reset. After that, you can add it again.\n\nBattery-powered device? Press and hold any of its buttons to wake it up.',
    },
    unreachable_popup: {
      Button: 'Delete anyway',
      title: 'Device unreachable',
      text: 'Make sure that the device is switched on and that you are close to it. Battery-powered device? Press and hold any of its buttons.\nIf you forget the device instead, reset it by hand.',
    },
  },
  not_controllable:
    "The app can't control this device. You can change its name and settings in the menu at the top.",
  curtain_position: 'Position',
  forget_popup: {
    title: 'Forget {{type}}?',
    text: 'The device will be removed from the app but keeps its configuration. Reset it by hand before you add it again: its manual says how.',
    confirm: 'Forget',
  },
  lift: {
    up: 'Raise TV',
    down: 'Lower TV',
  },
  quendra: {
    title: 'Zentrio',
    ports: 'Ports',
    channel: 'Channel',
    save_config_button: 'Save configuration',
    which_devices: 'Which devices are plugged in?',
    firmware_to_low: 'Update the firmware to configure this device',
    update_device_version: 'Update device',
    sensor: {
      title: 'Sensor',
      button: 'Connect sensor',
      button_no_sensor: 'No sensor',
      port: 'Sensor port',
      port_no_sensor: 'Sensor port not in use',
    },
    empty: {
      hint: "No devices are configured here yet.\nLet's add them!",
      slot: 'Free',
      add_button: 'Add devices',
      enocean_slot: 'No EnOcean switch',
      config: {
        title: 'Not configured yet',
        description: 'Add the devices that are plugged into the ports.',
      },
    },
    no_config: {
      title: 'Not configured yet',
      description: 'Configure',
    },
    enocean: {
      port: 'EnOcean',
      port_unconfigured_warning: 'Not taught in yet',
    },
  },
  device_no_config: {
    title: 'Not configured yet',
    description: 'Configure this device before you use it.',
  },
  alert_not_provisioned: {
    title: "This device isn't part of your network yet",
    button: 'Add device',
  },
  battery_powered: {
    error: 'The battery is empty. Please replace it.',
    warning: 'Battery low. Replace it soon.',
    selection: {
      default: 'What should it control?',
      none: 'Nothing',
      none_description: "The switch doesn't control any devices",
      group: {
        title: 'Group',
        description: 'The switch controls a group',
        on: 'Turn on',
        off: 'Turn off',
        on_description: 'Turns the group on',
        off_description: 'Turns the group off',
      },
    },
    select: {
      group: {
        default: 'Choose a group',
        title: 'Group',
        description: 'The devices that the switch controls',
      },
    },
  },
  lighting_pad_selection: {
    none: 'Nothing',
    group: 'Group',
    self: 'This lighting pad',
    none_description: "The sensor doesn't control any lights",
    group_description: 'The sensor controls a group',
    self_description: 'The sensor controls its own lights',
    disable_sensor: 'Turn off sensors',
    enable_sensor: 'Turn on sensors',
    control_replacement: 'Want it to control something else?\nUse the swap icon in the "Controls" section.',
  },
  remote: {
    behaviour: {
      scene_title: 'Remote behavior',
      section_title: 'Center button',
      toggle: {
        title: 'Toggle',
        hint: 'Lights that are on turn off, and lights that are off turn on',
      },
      alternate: {
        title: 'Static switching',
        hint: 'The first press turns the group on, the next press turns it off',
      },
      v2: {
        section_title: 'Center button',
        alternate_hint: 'A short press turns the group on, a long press turns it off',
      },
    },
  },
  furniture_sensor: {
    settings_section_label: 'Settings',
    action: 'Action',
    after_run_time: 'After the turn-off delay',
    motion_detected: 'When motion is detected',
    selection: {
      group_description: 'The sensor controls a group',
    },
    brightness: {
      title: 'Brightness threshold',
      subtitle_active: 'Turns on only when it is dark enough',
      subtitle_inactive: 'Turns on at any brightness',
      range_night: 'Night, 1–20%',
      range_dusk: 'Dusk, 20–75%',
      range_roomlight: 'Room light, 75–90%',
      range_daylight: 'Daylight, above 90%',
    },
    runtime: {
      title: 'Turn-off delay',
      description: 'How long the devices stay on after the last motion',
    },
    fadeOff: {
      title: 'Fade-out time',
      description: 'How long the lights take to dim down when they turn off',
    },
    onDelay: {
      title: 'Turn-on delay',
      description: 'How long the sensor waits before it turns the devices on',
    },
  },
  color_effects: {
    title: 'Color effects',
    start_button: 'Start color run',
    stop_button: 'Stop color run',
    speed: {
      slow: 'Slow',
      fast: 'Fast',
      time_label: '{{seconds}} seconds per color cycle',
      default: 'Normal',
      description: 'Speed',
    },
  },
  gateway: {
    setup:
      'The gateway is part of this network.\n\nWhen you hand over the network, the owner switches to control mode and finishes the setup there by linking an Amazon account.',
    limitation: {
      title: 'One gateway per network',
      description: 'This network already has a gateway. Delete it before you add another one.',
    },
  },
  shutter: {
    up: 'Up',
    down: 'Down',
  },
  socket: {
    power: 'Turn on or off',
  },
  information: {
    title: 'Device information',
    up_to_date: 'Your device is up to date',
    update_available: 'An update is available for your device',
    version_unknown: "The firmware version isn't known yet",
    firmware: 'Firmware version {{version}}',
    bootloader: 'Base firmware version {{version}}',
  },
  settings: {
    title: 'Settings',
    settings_section: 'Settings',
    information_section: 'Information',
    ble: {
      title: 'Bluetooth connection',
      connected: 'Connected',
      not_connected: 'Not connected',
      connect: 'Connect',
      disconnect: 'Disconnect',
    },
    limits: {
      title: 'Limits',
      help: 'Each device has room for a fixed number of groups, scenes and schedules. When a limit is reached, remove the device from one of them before you add it to another.',
    },
  },
  enocean: {
    add: 'Add EnOcean switch',
  },
  move: {
    title: 'Move to another room',
  },
  flap_fitting: {
    unconfigured: "This flap isn't set up yet.\nLet's get started!",
    door_type: {
      title: 'Door type',
      wood: 'Wood',
      glass: 'Glass',
    },
    settings: {
      title: 'Device settings',
      blocking_time: {
        title: 'Blocking time',
        description: 'How long the fitting stays blocked',
      },
      hold_open_time: {
        title: 'Hold-open time',
        description: 'How long the fitting holds the flap open',
      },
    },
  },
  jung_button: {
    layout: {
      change_layout: 'Change layout',
      title: 'Layout',
      configure: 'Configure',
      reconnect: 'With another layout, you have to connect the buttons again.',
      singleGangButtons: '2 buttons',
      singleGangRocker: 'Rocker',
      doubleGangButtonsButtons: '2 buttons + 2 buttons',
      doubleGangRockerButtons: 'Rocker + 2 buttons',
      doubleGangButtonsRocker: '2 buttons + rocker',
      doubleGangRockerRocker: 'Rocker + rocker',
    },
  },
  jung_sensor: {
    run_time_active: 'Turns the light off again after the last motion',
    run_time_inactive: 'Only turns the light on',
    advanced_section: 'Advanced settings',
    sensitivity: {
      title: 'Sensitivity',
      description: 'How easily the sensor reacts to motion',
    },
    advanced: {
      testMode: {
        description: 'Try out where the sensor sees you. The test mode ends by itself after 5 minutes.',
        activate: 'Start test mode',
        stop: 'Stop test mode',
      },
      alarmMode: {
        description: 'Turns the lights on again and again while the sensor detects motion.',
        activate: 'Start alarm mode',
        stop: 'Stop alarm mode',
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
    state: 'Always on',
    label: 'Power',
  },
} as const;
