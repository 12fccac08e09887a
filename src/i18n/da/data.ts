/**
 * Supplies Danish default names for networks, locations and devices as a nested object of
 * constants. Under device_name, plain strings sit beside groups such as zentrio, wall or rozize,
 * so a lookup has to go down to a string: device_name.motor is a name, but device_name.zentrio is
 * an object. Where a group also needs a name of its own it holds a name key, as in
 * rozize.leggera.name. The texts are not unique, since motion and ombrix.motion both give
 * "Bevægelsessensor" and switch and ombrix.switch both give "Kontakt", so a key can't be worked
 * out from its displayed name. remote_all_channels starts in lower case, unlike the names around
 * it.
 */
export default {
  default: {
    network_name: 'Hjemmenetværk',
    location_name: 'Hjem',
    demo_network_name: 'Demonetværk',
  },
  preset_networknames: {
    home: 'Hjem',
    office: 'Kontor',
  },
  device_name: {
    unknown: 'Enhed',
    remote: 'Fjernbetjening',
    remote_eco: 'Eco-fjernbetjening',
    socket: 'Stikkontakt',
    motor: 'Motor',
    dimmer: 'Lysdæmper',
    switch: 'Kontakt',
    motion: 'Bevægelsessensor',
    gateway: 'Gateway',
    remote_all_channels: 'alle kanaler',
    multi_sensor: '4-kanalskontakt',
    wardrobe_motor: 'Garderobelift',
    tv_lift: 'Tv-lift',
    power_always: 'Konstant strøm',
    ir_dimmer: 'IR-lysdæmper',
    ir_dimmer_modular: 'IR-dæmper modul',
    ir_switch: 'IR-kontakt',
    capacitive: 'Touch-lysdæmper',
    push_button: 'Trykknap',
    receiver: 'Modtager',
    zentrio: {
      box: 'Zentrio',
      box_2wire: 'Zentrio 2-leder',
      box_mono: 'Zentrio Mono',
      box_mw: 'Zentrio TW',
      box_rgb: 'Zentrio RGB',
    },
    furniture: {
      control: 'Møbelkontakt',
      sensor: 'Møbelsensor',
      door: 'Dørsensor',
    },
    wall: {
      switch: 'Vægkontakt',
      switch_us: 'Vægkontakt US',
      controller: '2-kanalskontakt',
    },
    enocean: {
      switch: 'EnOcean-kontakt',
      switch_double: 'EnOcean dobbelt',
    },
    led: {
      band: 'LED-bånd',
      spot: 'LED-spot',
    },
    multiwhite: {
      band: 'TW-bånd',
      spot: 'TW-spot',
    },
    rgb: {
      band: 'RGB-bånd',
      spot: 'RGB-spot',
    },
    push: {
      lock: 'Tryklås',
      lock_5s: 'Tryklås 5 s',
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
          direct_sensor: 'Downlight-sensor',
          indirect_sensor: 'Uplight-sensor',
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
      updown: 'Op/ned-kontakt',
      button: 'Knap',
      motion: 'Bevægelsessensor',
      switch: 'Kontakt',
      notification: 'Ombrix-besked',
    },
    quorell: {
      mono: 'Quorell Mono',
      mono_hc: 'Quorell Mono HC',
      mw: 'Quorell TW',
    },
    dali: {
      mono: 'DALI Mono',
      mw: 'DALI TW',
      relay: 'DALI-relæ',
      unconfigured: 'DALI-interface',
    },
    tirsa: {
      mw: 'Tirsa MW',
    },
    sengled: {
      bulb: 'Sengled-pære',
    },
    flapfitting: {
      cabinet: 'Plindo',
    },
    jung: {
      relay: 'Jung-relæ',
      dimmer: 'Jung-lysdæmper',
      tw: 'Jung TW',
      curtain: 'Jung-gardin',
      motion: 'Jung-sensor',
    },
  },
};
