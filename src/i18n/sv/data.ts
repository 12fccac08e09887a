/**
 * Provides Swedish default names for networks, locations and device types. Under device_name a key
 * leads either to a label or to a further group, so a lookup must go all the way to a string:
 * socket ends at once, while rozize.lighting.pad.direct goes three levels deeper. Where a group
 * needs a label of its own, it sits in a name key, because one key cannot hold both text and
 * children. Labels cannot be derived from keys, as mw reads TW in some groups and MW in another.
 * Nor are they unique: switch and ombrix.switch both give "Strömbrytare", so a label cannot
 * identify a type.
 */
export default {
  default: {
    network_name: 'Hemnätverk',
    location_name: 'Hem',
    demo_network_name: 'Demonätverk',
  },
  preset_networknames: {
    home: 'Hem',
    office: 'Kontor',
  },
  device_name: {
    unknown: 'Enhet',
    remote: 'Fjärrkontroll',
    remote_eco: 'Eco-fjärrkontroll',
    socket: 'Uttag',
    motor: 'Motor',
    dimmer: 'Dimmer',
    switch: 'Strömbrytare',
    motion: 'Rörelsesensor',
    gateway: 'Gateway',
    remote_all_channels: 'alla kanaler',
    multi_sensor: '4-kanalsbrytare',
    wardrobe_motor: 'Garderobslift',
    tv_lift: 'Tv-lift',
    power_always: 'Fast ström',
    ir_dimmer: 'IR-dimmer',
    ir_dimmer_modular: 'IR-dimmer modulär',
    ir_switch: 'IR-brytare',
    capacitive: 'Touchdimmer',
    push_button: 'Tryckknapp',
    receiver: 'Mottagare',
    zentrio: {
      box: 'Zentrio',
      box_2wire: 'Zentrio 2-tråds',
      box_mono: 'Zentrio Mono',
      box_mw: 'Zentrio TW',
      box_rgb: 'Zentrio RGB',
    },
    furniture: {
      control: 'Möbelbrytare',
      sensor: 'Möbelsensor',
      door: 'Dörrsensor',
    },
    wall: {
      switch: 'Väggbrytare',
      switch_us: 'Väggbrytare US',
      controller: '2-kanalsbrytare',
    },
    enocean: {
      switch: 'EnOcean-brytare',
      switch_double: 'EnOcean dubbel',
    },
    led: {
      band: 'LED-list',
      spot: 'LED-spot',
    },
    multiwhite: {
      band: 'TW-list',
      spot: 'TW-spot',
    },
    rgb: {
      band: 'RGB-list',
      spot: 'RGB-spot',
    },
    push: {
      lock: 'Trycklås',
      lock_5s: 'Trycklås 5 s',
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
          direct: 'Nedåtljus',
          indirect: 'Uppåtljus',
          direct_sensor: 'Nedåtljussensor',
          indirect_sensor: 'Uppåtljussensor',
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
      updown: 'Upp/ned-brytare',
      button: 'Knapp',
      motion: 'Rörelsesensor',
      switch: 'Strömbrytare',
      notification: 'Ombrix-avisering',
    },
    quorell: {
      mono: 'Quorell Mono',
      mono_hc: 'Quorell Mono HC',
      mw: 'Quorell TW',
    },
    dali: {
      mono: 'DALI Mono',
      mw: 'DALI TW',
      relay: 'DALI-relä',
      unconfigured: 'DALI-gränssnitt',
    },
    tirsa: {
      mw: 'Tirsa MW',
    },
    sengled: {
      bulb: 'Sengled-lampa',
    },
    flapfitting: {
      cabinet: 'Plindo',
    },
    jung: {
      relay: 'Jung-relä',
      dimmer: 'Jung-dimmer',
      tw: 'Jung TW',
      curtain: 'Jung-gardin',
      motion: 'Jung-sensor',
    },
  },
};
