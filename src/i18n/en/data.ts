/**
 * Holds the English default names for networks, a location and device types. The depth under
 * `device_name` varies: some keys lead straight to a text, while others open a family whose
 * members sit one or more levels further down, so a lookup needs the full path to a string. Where
 * a family also has a label of its own, it is stored under `name`, because one key can't be both a
 * text and an object. Keys don't predict the wording: `multi_sensor` reads "4-channel switch" and
 * `wall.controller` reads "2-channel switch". Labels aren't unique either, since "Motion sensor"
 * and "Switch" both occur twice, so a device type can't be worked out from its displayed name.
 */
export default {
  default: {
    network_name: 'Home network',
    location_name: 'Home',
    demo_network_name: 'Demo network',
  },
  preset_networknames: {
    home: 'Home',
    office: 'Office',
  },
  device_name: {
    unknown: 'Device',
    remote: 'Remote',
    remote_eco: 'Eco remote',
    socket: 'Socket',
    motor: 'Motor',
    dimmer: 'Dimmer',
    switch: 'Switch',
    motion: 'Motion sensor',
    gateway: 'Gateway',
    remote_all_channels: 'all channels',
    multi_sensor: '4-channel switch',
    wardrobe_motor: 'Wardrobe lift',
    tv_lift: 'TV lift',
    power_always: 'Permanent power',
    ir_dimmer: 'IR dimmer',
    ir_dimmer_modular: 'IR dimmer modular',
    ir_switch: 'IR switch',
    capacitive: 'Touch dimmer',
    push_button: 'Push button',
    receiver: 'Receiver',
    zentrio: {
      box: 'Zentrio',
      box_2wire: 'Zentrio 2-wire',
      box_mono: 'Zentrio Mono',
      box_mw: 'Zentrio TW',
      box_rgb: 'Zentrio RGB',
    },
    furniture: {
      control: 'Furniture switch',
      sensor: 'Furniture sensor',
      door: 'Door sensor',
    },
    wall: {
      switch: 'Wall switch',
      switch_us: 'US wall switch',
      controller: '2-channel switch',
    },
    enocean: {
      switch: 'EnOcean switch',
      switch_double: 'EnOcean double',
    },
    led: {
      band: 'LED strip',
      spot: 'LED spot',
    },
    multiwhite: {
      band: 'TW strip',
      spot: 'TW spot',
    },
    rgb: {
      band: 'RGB strip',
      spot: 'RGB spot',
    },
    push: {
      lock: 'Push lock',
      lock_5s: 'Push lock 5 s',
    },
    rozize: {
      zen: 'Zen',
      leggera: {
        name: 'Leggera',
        switch: 'Leggera Switch',
        slider: 'Leggera Slider',
      },
      lighting: {
        pad: {
          name: 'Lighting Pad Lounge',
          direct: 'Downlight',
          indirect: 'Uplight',
          direct_sensor: 'Downlight sensor',
          indirect_sensor: 'Uplight sensor',
        },
      },
      q: {
        classic: 'Modul Q',
        cubic: 'Cubic',
        four: 'Q Four',
      },
      lsc: {
        linear_spot: 'LSC Linear Spot 9',
        tt_spot: 'LSC TT Spot 4',
        led_ribbon: 'LSC LED Ribbon',
      },
      r1: {
        mono: 'R One Mono',
        mw: 'R One',
      },
    },
    ombrix: {
      updown: 'Up/down switch',
      button: 'Button',
      motion: 'Motion sensor',
      switch: 'Switch',
      notification: 'Ombrix notification',
    },
    quorell: {
      mono: 'Quorell Mono',
      mono_hc: 'Quorell Mono HC',
      mw: 'Quorell TW',
    },
    dali: {
      mono: 'DALI Mono',
      mw: 'DALI TW',
      relay: 'DALI Relay',
      unconfigured: 'DALI interface',
    },
    tirsa: {
      mw: 'Tirsa MW',
    },
    sengled: {
      bulb: 'Sengled bulb',
    },
    flapfitting: {
      cabinet: 'Plindo',
    },
    jung: {
      relay: 'Jung relay',
      dimmer: 'Jung dimmer',
      tw: 'Jung TW',
      curtain: 'Jung curtain',
      motion: 'Jung sensor',
    },
  },
} as const;
