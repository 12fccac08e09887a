/**
 * German default names for networks, locations and devices. Device names are grouped by family,
 * and plain strings sit beside nested groups, so a lookup path has to run down to a string:
 * device_name.switch gives 'Schalter' and device_name.wall.switch gives 'Wandschalter', but
 * device_name.wall alone gives an object. Where a family member has parts of its own, its own
 * label sits under name next to them, as with lighting.pad and its direct and indirect lights. The
 * entry unknown holds the neutral word 'Gerät'. The text for remote_all_channels starts in lower
 * case, so it reads as an addition to another name and not as a title.
 */
export default {
  default: {
    network_name: 'Heimnetzwerk',
    location_name: 'Zuhause',
    demo_network_name: 'Demo-Netzwerk',
  },
  preset_networknames: {
    home: 'Zuhause',
    office: 'Büro',
  },
  device_name: {
    unknown: 'Gerät',
    remote: 'Fernbedienung',
    remote_eco: 'Eco-Fernbedienung',
    socket: 'Steckdose',
    motor: 'Motor',
    dimmer: 'Dimmer',
    switch: 'Schalter',
    motion: 'Bewegungssensor',
    gateway: 'Gateway',
    remote_all_channels: 'alle Kanäle',
    multi_sensor: '4-Kanal-Schalter',
    wardrobe_motor: 'Kleiderlift',
    tv_lift: 'TV-Lift',
    power_always: 'Dauerstrom',
    ir_dimmer: 'IR-Dimmer',
    ir_dimmer_modular: 'IR-Dimmer modular',
    ir_switch: 'IR-Schalter',
    capacitive: 'Touch-Dimmer',
    push_button: 'Taster',
    receiver: 'Empfänger',
    zentrio: {
      box: 'Zentrio',
      box_2wire: 'Zentrio 2-Draht',
      box_mono: 'Zentrio Mono',
      box_mw: 'Zentrio TW',
      box_rgb: 'Zentrio RGB',
    },
    furniture: {
      control: 'Möbelschalter',
      sensor: 'Möbelsensor',
      door: 'Türsensor',
    },
    wall: {
      switch: 'Wandschalter',
      switch_us: 'US-Wandschalter',
      controller: '2-Kanal-Schalter',
    },
    enocean: {
      switch: 'EnOcean-Schalter',
      switch_double: 'EnOcean 2-fach',
    },
    led: {
      band: 'LED-Band',
      spot: 'LED-Spot',
    },
    multiwhite: {
      band: 'TW-Band',
      spot: 'TW-Spot',
    },
    rgb: {
      band: 'RGB-Band',
      spot: 'RGB-Spot',
    },
    push: {
      lock: 'Druckschloss',
      lock_5s: 'Druckschloss 5 s',
    },
    rozize: {
      zen: 'Zen',
      leggera: {
        name: 'Leggera',
        switch: 'Leggera-Schalter',
        slider: 'Leggera Slider',
      },
      lighting: {
        pad: {
          name: 'Lighting Pad Lounge',
          direct: 'Direktlicht',
          indirect: 'Indirektlicht',
          direct_sensor: 'Direktlichtsensor',
          indirect_sensor: 'Indirektlichtsensor',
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
        led_ribbon: 'LSC LED-Band',
      },
      r1: {
        mono: 'R One Mono',
        mw: 'R One',
      },
    },
    ombrix: {
      updown: 'Auf/Ab-Schalter',
      button: 'Taste',
      motion: 'Bewegungssensor',
      switch: 'Schalter',
      notification: 'Ombrix-Meldung',
    },
    quorell: {
      mono: 'Quorell Mono',
      mono_hc: 'Quorell Mono HC',
      mw: 'Quorell TW',
    },
    dali: {
      mono: 'DALI Mono',
      mw: 'DALI TW',
      relay: 'DALI-Relais',
      unconfigured: 'DALI-Interface',
    },
    tirsa: {
      mw: 'Tirsa MW',
    },
    sengled: {
      bulb: 'Sengled-Lampe',
    },
    flapfitting: {
      cabinet: 'Plindo',
    },
    jung: {
      relay: 'Jung-Relais',
      dimmer: 'Jung-Dimmer',
      tw: 'Jung TW',
      curtain: 'Jung-Vorhang',
      motion: 'Jung-Sensor',
    },
  },
};
