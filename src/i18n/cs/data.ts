/**
 * Defines the Czech default names for networks, the location and devices, the latter grouped by
 * product family and variant. A key holds either a string or a nested object, never both, which is
 * why a family with variants keeps its own label under name, as leggera does beside its switch and
 * slider. Labels are not unique: the general motion entry and the one under ombrix both read
 * "Pohybový senzor", so code must tell device kinds apart by key path and not by displayed text.
 * Keys are not literal translations either, since multi_sensor is shown as a four-channel switch.
 * Renaming a key breaks lookups, while changing a value alters just the wording.
 */
export default {
  default: {
    network_name: 'Domácí síť',
    location_name: 'Doma',
    demo_network_name: 'Demo síť',
  },
  preset_networknames: {
    home: 'Doma',
    office: 'Kancelář',
  },
  device_name: {
    unknown: 'Zařízení',
    remote: 'Dálkový ovladač',
    remote_eco: 'Eco ovladač',
    socket: 'Zásuvka',
    motor: 'Motor',
    dimmer: 'Stmívač',
    switch: 'Vypínač',
    motion: 'Pohybový senzor',
    gateway: 'Brána',
    remote_all_channels: 'všechny kanály',
    multi_sensor: '4kanálový vypínač',
    wardrobe_motor: 'Šatní výtah',
    tv_lift: 'TV výtah',
    power_always: 'Trvalé napájení',
    ir_dimmer: 'IR stmívač',
    ir_dimmer_modular: 'IR stmívač modul',
    ir_switch: 'IR vypínač',
    capacitive: 'Dotykový stmívač',
    push_button: 'Tlačítko',
    receiver: 'Přijímač',
    zentrio: {
      box: 'Zentrio',
      box_2wire: 'Zentrio 2-wire',
      box_mono: 'Zentrio Mono',
      box_mw: 'Zentrio TW',
      box_rgb: 'Zentrio RGB',
    },
    furniture: {
      control: 'Nábytkový vypínač',
      sensor: 'Nábytkový senzor',
      door: 'Dveřní senzor',
    },
    wall: {
      switch: 'Nástěnný vypínač',
      switch_us: 'Vypínač US',
      controller: '2kanálový vypínač',
    },
    enocean: {
      switch: 'EnOcean vypínač',
      switch_double: 'EnOcean dvojitý',
    },
    led: {
      band: 'LED páska',
      spot: 'LED bodovka',
    },
    multiwhite: {
      band: 'TW páska',
      spot: 'TW bodovka',
    },
    rgb: {
      band: 'RGB páska',
      spot: 'RGB bodovka',
    },
    push: {
      lock: 'Tlačný zámek',
      lock_5s: 'Tlačný zámek 5 s',
    },
    rozize: {
      zen: 'Zen',
      leggera: {
        name: 'Leggera',
        switch: 'Leggera vypínač',
        slider: 'Leggera Slider',
      },
      lighting: {
        pad: {
          name: 'Lighting Pad Lounge',
          direct: 'Světlo dolů',
          indirect: 'Světlo nahoru',
          direct_sensor: 'Senzor dole',
          indirect_sensor: 'Senzor nahoře',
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
        led_ribbon: 'LSC LED páska',
      },
      r1: {
        mono: 'R One Mono',
        mw: 'R One',
      },
    },
    ombrix: {
      updown: 'Nahoru/dolů',
      button: 'Tlačítko',
      motion: 'Pohybový senzor',
      switch: 'Vypínač',
      notification: 'Oznámení Ombrix',
    },
    quorell: {
      mono: 'Quorell Mono',
      mono_hc: 'Quorell Mono HC',
      mw: 'Quorell TW',
    },
    dali: {
      mono: 'DALI rozhraní Mono',
      mw: 'DALI rozhraní TW',
      relay: 'DALI relé',
      unconfigured: 'DALI rozhraní',
    },
    tirsa: {
      mw: 'Tirsa MW',
    },
    sengled: {
      bulb: 'Sengled žárovka',
    },
    flapfitting: {
      cabinet: 'Plindo',
    },
    jung: {
      relay: 'Jung relé',
      dimmer: 'Jung stmívač',
      tw: 'Jung TW',
      curtain: 'Jung závěs',
      motion: 'Jung senzor',
    },
  },
};
