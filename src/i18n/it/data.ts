/**
 * Provides Italian default names for networks, locations and devices. Device names are grouped by
 * product family, and a family nests further where it has variants. A key can't hold both a text
 * and sub-keys, so a product with variants keeps its own label under name, as leggera does beside
 * its switch and slider. Labels aren't unique: push_button and ombrix.button both read "Pulsante",
 * so a label can't be used to tell which kind of device it belongs to. Several labels are
 * shortened, such as "Interr." for "Interruttore". The text for all channels starts in lower case,
 * unlike the device labels around it.
 */
export default {
  default: {
    network_name: 'Rete di casa',
    location_name: 'Casa',
    demo_network_name: 'Rete demo',
  },
  preset_networknames: {
    home: 'Casa',
    office: 'Ufficio',
  },
  device_name: {
    unknown: 'Dispositivo',
    remote: 'Telecomando',
    remote_eco: 'Telecomando Eco',
    socket: 'Presa',
    motor: 'Motore',
    dimmer: 'Dimmer',
    switch: 'Interruttore',
    motion: 'Sensore movimento',
    gateway: 'Gateway',
    remote_all_channels: 'tutti i canali',
    multi_sensor: 'Interr. 4 canali',
    wardrobe_motor: 'Lift armadio',
    tv_lift: 'Lift TV',
    power_always: 'Corrente fissa',
    ir_dimmer: 'Dimmer IR',
    ir_dimmer_modular: 'Dimmer IR modulare',
    ir_switch: 'Interruttore IR',
    capacitive: 'Dimmer touch',
    push_button: 'Pulsante',
    receiver: 'Ricevitore',
    zentrio: {
      box: 'Zentrio',
      box_2wire: 'Zentrio 2 fili',
      box_mono: 'Zentrio Mono',
      box_mw: 'Zentrio TW',
      box_rgb: 'Zentrio RGB',
    },
    furniture: {
      control: 'Interr. per mobili',
      sensor: 'Sensore per mobili',
      door: 'Sensore porta',
    },
    wall: {
      switch: 'Interr. da parete',
      switch_us: 'Interr. parete US',
      controller: 'Interr. 2 canali',
    },
    enocean: {
      switch: 'Interr. EnOcean',
      switch_double: 'EnOcean doppio',
    },
    led: {
      band: 'Striscia LED',
      spot: 'Faretto LED',
    },
    multiwhite: {
      band: 'Striscia TW',
      spot: 'Faretto TW',
    },
    rgb: {
      band: 'Striscia RGB',
      spot: 'Faretto RGB',
    },
    push: {
      lock: 'Serratura push',
      lock_5s: 'Serratura push 5 s',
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
          direct: 'Luce diretta',
          indirect: 'Luce indiretta',
          direct_sensor: 'Sensore diretto',
          indirect_sensor: 'Sensore indiretto',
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
      updown: 'Tasto su/giù',
      button: 'Pulsante',
      motion: 'Sensore movimento',
      switch: 'Interruttore',
      notification: 'Notifica Ombrix',
    },
    quorell: {
      mono: 'Quorell Mono',
      mono_hc: 'Quorell Mono HC',
      mw: 'Quorell TW',
    },
    dali: {
      mono: 'DALI Mono',
      mw: 'DALI TW',
      relay: 'Relè DALI',
      unconfigured: 'Interfaccia DALI',
    },
    tirsa: {
      mw: 'Tirsa MW',
    },
    sengled: {
      bulb: 'Lampadina Sengled',
    },
    flapfitting: {
      cabinet: 'Plindo',
    },
    jung: {
      relay: 'Relè Jung',
      dimmer: 'Dimmer Jung',
      tw: 'Jung TW',
      curtain: 'Tenda Jung',
      motion: 'Sensore Jung',
    },
  },
};
