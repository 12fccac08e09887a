export default {
  default: {
    network_name: 'Network name',
    location_name: 'Location name',
    demo_network_name: 'Demo network name',
  },
  preset_networknames: {
    home: 'Home',
    office: 'Office',
  },
  device_name: {
    unknown: 'Unknown',
    remote: 'Remote',
    remote_eco: 'Remote eco',
    socket: 'Socket',
    motor: 'Motor',
    dimmer: 'Dimmer',
    switch: 'Switch',
    motion: 'Motion',
    gateway: 'Gateway',
    remote_all_channels: 'Remote all channels',
    multi_sensor: 'Multi sensor',
    wardrobe_motor: 'Wardrobe motor',
    tv_lift: 'Tv lift',
    power_always: 'Power always',
    ir_dimmer: 'Ir dimmer',
    ir_dimmer_modular: 'Ir dimmer modular',
    ir_switch: 'Ir switch',
    capacitive: 'Capacitive',
    push_button: 'Push button',
    receiver: 'Receiver',
    zentrio: {
      box: 'Box',
      box_2wire: 'Box 2wire',
      box_mono: 'Box mono',
      box_mw: 'Box mw',
      box_rgb: 'Box rgb',
    },
    furniture: {
      control: 'Control',
      sensor: 'Sensor',
      door: 'Door',
    },
    wall: {
      switch: 'Switch',
      switch_us: 'Switch us',
      controller: 'Controller',
    },
    enocean: {
      switch: 'Switch',
      switch_double: 'Switch double',
    },
    led: {
      band: 'Band',
      spot: 'Spot',
    },
    multiwhite: {
      band: 'Band',
      spot: 'Spot',
    },
    rgb: {
      band: 'Band',
      spot: 'Spot',
    },
    push: {
      lock: 'Lock',
      lock_5s: 'Lock 5s',
    },
    rozize: {
      zen: 'Zen',
      leggera: {
        name: 'Name',
        switch: 'Switch',
        slider: 'Slider',
      },
      lighting: {
        pad: {
          name: 'Name',
          direct: 'Direct',
          indirect: 'Indirect',
          direct_sensor: 'Direct sensor',
          indirect_sensor: 'Indirect sensor',
        },
      },
      q: {
        classic: 'Classic',
        cubic: 'Cubic',
        four: 'Four',
      },
      lsc: {
        linear_spot: 'Linear spot',
        tt_spot: 'Tt spot',
        led_ribbon: 'Led ribbon',
      },
      r1: {
        mono: 'Mono',
        mw: 'Mw',
      },
    },
    ombrix: {
      updown: 'Updown',
      button: 'Ombrix',
      motion: 'Motion',
      switch: 'Switch',
      notification: 'Notification',
    },
    quorell: {
      mono: 'Mono',
      mono_hc: 'Mono hc',
      mw: 'Mw',
    },
    dali: {
      mono: 'Mono',
      mw: 'Mw',
      relay: 'Relay',
      unconfigured: 'Unconfigured',
    },
    tirsa: {
      mw: 'Mw',
    },
    sengled: {
      bulb: 'Bulb',
    },
    flapfitting: {
      cabinet: 'Cabinet',
    },
    jung: {
      relay: 'Relay',
      dimmer: 'Dimmer',
      tw: 'Tw',
      curtain: 'Curtain',
      motion: 'Motion',
    },
  },
} as const;
