/**
 * Provides the Finnish default names for networks, locations and devices. Device names are nested
 * by product family, and a lookup must go down to a string, since stopping at a family returns an
 * object. Where a product has its own name as well as variants, the name sits under a name key,
 * because one property cannot be both text and a branch. Labels cannot be worked out from keys:
 * multi_sensor reads "4-kanavakytkin", and mw appears as TW in some families but not in others.
 * Nor can a key be found from its label, as "Liikeanturi" and "Painike" each occur twice. The
 * lower-case remote_all_channels differs from the capitalised names around it.
 */
export default {
  default: {
    network_name: 'Kotiverkko',
    location_name: 'Koti',
    demo_network_name: 'Esittelyverkko',
  },
  preset_networknames: {
    home: 'Koti',
    office: 'Toimisto',
  },
  device_name: {
    unknown: 'Laite',
    remote: 'Kaukosäädin',
    remote_eco: 'Eco-kaukosäädin',
    socket: 'Pistorasia',
    motor: 'Moottori',
    dimmer: 'Himmennin',
    switch: 'Kytkin',
    motion: 'Liikeanturi',
    gateway: 'Yhdyskäytävä',
    remote_all_channels: 'kaikki kanavat',
    multi_sensor: '4-kanavakytkin',
    wardrobe_motor: 'Vaatehissi',
    tv_lift: 'TV-hissi',
    power_always: 'Jatkuva virta',
    ir_dimmer: 'IR-himmennin',
    ir_dimmer_modular: 'IR-moduuli',
    ir_switch: 'IR-kytkin',
    capacitive: 'Kosketushimmennin',
    push_button: 'Painike',
    receiver: 'Vastaanotin',
    zentrio: {
      box: 'Zentrio',
      box_2wire: 'Zentrio 2-johto',
      box_mono: 'Zentrio Mono',
      box_mw: 'Zentrio TW',
      box_rgb: 'Zentrio RGB',
    },
    furniture: {
      control: 'Kalustekytkin',
      sensor: 'Kalusteanturi',
      door: 'Ovianturi',
    },
    wall: {
      switch: 'Seinäkytkin',
      switch_us: 'Seinäkytkin US',
      controller: '2-kanavakytkin',
    },
    enocean: {
      switch: 'EnOcean-kytkin',
      switch_double: 'EnOcean, tupla',
    },
    led: {
      band: 'LED-nauha',
      spot: 'LED-spotti',
    },
    multiwhite: {
      band: 'TW-nauha',
      spot: 'TW-spotti',
    },
    rgb: {
      band: 'RGB-nauha',
      spot: 'RGB-spotti',
    },
    push: {
      lock: 'Painolukko',
      lock_5s: 'Painolukko 5 s',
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
          direct: 'Alavalo',
          indirect: 'Ylävalo',
          direct_sensor: 'Alavalon anturi',
          indirect_sensor: 'Ylävalon anturi',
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
      updown: 'Ylös/alas-kytkin',
      button: 'Painike',
      motion: 'Liikeanturi',
      switch: 'Kytkin',
      notification: 'Ombrix-ilmoitus',
    },
    quorell: {
      mono: 'Quorell Mono',
      mono_hc: 'Quorell Mono HC',
      mw: 'Quorell TW',
    },
    dali: {
      mono: 'DALI Mono',
      mw: 'DALI TW',
      relay: 'DALI-rele',
      unconfigured: 'DALI-liitäntä',
    },
    tirsa: {
      mw: 'Tirsa MW',
    },
    sengled: {
      bulb: 'Sengled-lamppu',
    },
    flapfitting: {
      cabinet: 'Plindo',
    },
    jung: {
      relay: 'Jung-rele',
      dimmer: 'Jung-himmennin',
      tw: 'Jung TW',
      curtain: 'Jung-verho',
      motion: 'Jung-anturi',
    },
  },
};
