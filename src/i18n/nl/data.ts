/**
 * Supplies the Dutch default names for networks, locations and devices. Under `device_name`, a key
 * leads either to a name or to a further group, so code has to follow a path down to a string:
 * `remote` is a name, but `wall` is not. Where a group also needs a name of its own, it sits under
 * `name`, as in `rozize.leggera.name`, because one key can't hold both a string and an object.
 * `unknown` gives the general word "Apparaat". Some names are shortened with a full stop, such as
 * "Afstandsbed.", and different paths may give the same text: `motion` and `ombrix.motion` both
 * read "Bewegingssensor", so a name does not identify a type.
 */
export default {
  default: {
    network_name: 'Thuisnetwerk',
    location_name: 'Thuis',
    demo_network_name: 'Demonetwerk',
  },
  preset_networknames: {
    home: 'Thuis',
    office: 'Kantoor',
  },
  device_name: {
    unknown: 'Apparaat',
    remote: 'Afstandsbed.',
    remote_eco: 'Eco-afstandsbed.',
    socket: 'Stopcontact',
    motor: 'Motor',
    dimmer: 'Dimmer',
    switch: 'Schakelaar',
    motion: 'Bewegingssensor',
    gateway: 'Gateway',
    remote_all_channels: 'alle kanalen',
    multi_sensor: '4-kanaalsschak.',
    wardrobe_motor: 'Garderobelift',
    tv_lift: 'Tv-lift',
    power_always: 'Vaste stroom',
    ir_dimmer: 'IR-dimmer',
    ir_dimmer_modular: 'IR-dimmer modulair',
    ir_switch: 'IR-schakelaar',
    capacitive: 'Touchdimmer',
    push_button: 'Drukknop',
    receiver: 'Ontvanger',
    zentrio: {
      box: 'Zentrio',
      box_2wire: 'Zentrio 2-draads',
      box_mono: 'Zentrio Mono',
      box_mw: 'Zentrio TW',
      box_rgb: 'Zentrio RGB',
    },
    furniture: {
      control: 'Meubelschakelaar',
      sensor: 'Meubelsensor',
      door: 'Deursensor',
    },
    wall: {
      switch: 'Wandschakelaar',
      switch_us: 'Wandschakelaar US',
      controller: '2-kanaalsschak.',
    },
    enocean: {
      switch: 'EnOcean-schak.',
      switch_double: 'EnOcean dubbel',
    },
    led: {
      band: 'Ledstrip',
      spot: 'Ledspot',
    },
    multiwhite: {
      band: 'TW-strip',
      spot: 'TW-spot',
    },
    rgb: {
      band: 'RGB-strip',
      spot: 'RGB-spot',
    },
    push: {
      lock: 'Drukslot',
      lock_5s: 'Drukslot 5 s',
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
          direct: 'Licht omlaag',
          indirect: 'Licht omhoog',
          direct_sensor: 'Sensor omlaag',
          indirect_sensor: 'Sensor omhoog',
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
      updown: 'Op/neer-knop',
      button: 'Knop',
      motion: 'Bewegingssensor',
      switch: 'Schakelaar',
      notification: 'Ombrix-melding',
    },
    quorell: {
      mono: 'Quorell Mono',
      mono_hc: 'Quorell Mono HC',
      mw: 'Quorell TW',
    },
    dali: {
      mono: 'DALI Mono',
      mw: 'DALI TW',
      relay: 'DALI-relais',
      unconfigured: 'DALI-interface',
    },
    tirsa: {
      mw: 'Tirsa MW',
    },
    sengled: {
      bulb: 'Sengled-lamp',
    },
    flapfitting: {
      cabinet: 'Plindo',
    },
    jung: {
      relay: 'Jung-relais',
      dimmer: 'Jung-dimmer',
      tw: 'Jung TW',
      curtain: 'Jung-gordijn',
      motion: 'Jung-sensor',
    },
  },
};
