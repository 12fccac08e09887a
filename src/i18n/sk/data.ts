/**
 * Defines the Slovak default names for networks, locations and devices, with device names grouped
 * into nested families. Depth varies, so a lookup has to end on a string: rozize.zen is one
 * already, but rozize.leggera is an object whose own label sits under name, beside switch and
 * slider. Labels are not unique, since push_button and ombrix.button both read "Tlačidlo", so code
 * must identify a device by its key rather than by its label. A key also need not describe its
 * label literally: multi_sensor reads as a four-channel switch. Several labels are abbreviated,
 * which matters when a longer wording is considered.
 */
export default {
  default: {
    network_name: 'Domáca sieť',
    location_name: 'Doma',
    demo_network_name: 'Ukážková sieť',
  },
  preset_networknames: {
    home: 'Doma',
    office: 'Kancelária',
  },
  device_name: {
    unknown: 'Zariadenie',
    remote: 'Diaľkový ovládač',
    remote_eco: 'Ovládač Eco',
    socket: 'Zásuvka',
    motor: 'Motor',
    dimmer: 'Stmievač',
    switch: 'Vypínač',
    motion: 'Senzor pohybu',
    gateway: 'Brána',
    remote_all_channels: 'všetky kanály',
    multi_sensor: '4-kanál. vypínač',
    wardrobe_motor: 'Šatníkový výťah',
    tv_lift: 'TV výťah',
    power_always: 'Trvalé napájanie',
    ir_dimmer: 'IR stmievač',
    ir_dimmer_modular: 'IR stmievač modul',
    ir_switch: 'IR vypínač',
    capacitive: 'Dotykový stmievač',
    push_button: 'Tlačidlo',
    receiver: 'Prijímač',
    zentrio: {
      box: 'Zentrio',
      box_2wire: 'Zentrio 2-vodič',
      box_mono: 'Zentrio Mono',
      box_mw: 'Zentrio TW',
      box_rgb: 'Zentrio RGB',
    },
    furniture: {
      control: 'Nábytk. vypínač',
      sensor: 'Nábytkový senzor',
      door: 'Dverový senzor',
    },
    wall: {
      switch: 'Nástenný vypínač',
      switch_us: 'Vypínač US',
      controller: '2-kanál. vypínač',
    },
    enocean: {
      switch: 'Vypínač EnOcean',
      switch_double: 'EnOcean dvojitý',
    },
    led: {
      band: 'LED pás',
      spot: 'LED bodovka',
    },
    multiwhite: {
      band: 'TW pás',
      spot: 'TW bodovka',
    },
    rgb: {
      band: 'RGB pás',
      spot: 'RGB bodovka',
    },
    push: {
      lock: 'Tlačný zámok',
      lock_5s: 'Tlačný zámok 5 s',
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
          direct: 'Svetlo nadol',
          indirect: 'Svetlo nahor',
          direct_sensor: 'Senzor dole',
          indirect_sensor: 'Senzor hore',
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
      updown: 'Nahor/nadol',
      button: 'Tlačidlo',
      motion: 'Senzor pohybu',
      switch: 'Vypínač',
      notification: 'Oznámenie Ombrix',
    },
    quorell: {
      mono: 'Quorell Mono',
      mono_hc: 'Quorell Mono HC',
      mw: 'Quorell TW',
    },
    dali: {
      mono: 'DALI Mono',
      mw: 'DALI TW',
      relay: 'DALI relé',
      unconfigured: 'DALI rozhranie',
    },
    tirsa: {
      mw: 'Tirsa MW',
    },
    sengled: {
      bulb: 'Žiarovka Sengled',
    },
    flapfitting: {
      cabinet: 'Plindo',
    },
    jung: {
      relay: 'Relé Jung',
      dimmer: 'Stmievač Jung',
      tw: 'Jung TW',
      curtain: 'Záves Jung',
      motion: 'Senzor Jung',
    },
  },
};
