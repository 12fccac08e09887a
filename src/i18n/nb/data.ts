export default {
  default: {
    network_name: 'Hjemmenettverk',
    location_name: 'Hjem',
    demo_network_name: 'Demonettverk',
  },
  preset_networknames: {
    home: 'Hjem',
    office: 'Kontor',
  },
  device_name: {
    unknown: 'Enhet',
    remote: 'Fjernkontroll',
    remote_eco: 'Eco-fjernkontroll',
    socket: 'Stikkontakt',
    motor: 'Motor',
    dimmer: 'Dimmer',
    switch: 'Bryter',
    motion: 'Bevegelsessensor',
    gateway: 'Gateway',
    remote_all_channels: 'alle kanaler',
    multi_sensor: '4-kanalsbryter',
    wardrobe_motor: 'Garderobeheis',
    tv_lift: 'TV-heis',
    power_always: 'Fast strøm',
    ir_dimmer: 'IR-dimmer',
    ir_dimmer_modular: 'IR-dimmer modulær',
    ir_switch: 'IR-bryter',
    capacitive: 'Touchdimmer',
    push_button: 'Trykknapp',
    receiver: 'Mottaker',
    zentrio: {
      box: 'Zentrio',
      box_2wire: 'Zentrio 2-leder',
      box_mono: 'Zentrio Mono',
      box_mw: 'Zentrio TW',
      box_rgb: 'Zentrio RGB',
    },
    furniture: {
      control: 'Møbelbryter',
      sensor: 'Møbelsensor',
      door: 'Dørsensor',
    },
    wall: {
      switch: 'Veggbryter',
      switch_us: 'Veggbryter US',
      controller: '2-kanalsbryter',
    },
    enocean: {
      switch: 'EnOcean-bryter',
      switch_double: 'EnOcean dobbel',
    },
    led: {
      band: 'LED-stripe',
      spot: 'LED-spot',
    },
    multiwhite: {
      band: 'TW-stripe',
      spot: 'TW-spot',
    },
    rgb: {
      band: 'RGB-stripe',
      spot: 'RGB-spot',
    },
    push: {
      lock: 'Trykklås',
      lock_5s: 'Trykklås 5 s',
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
      updown: 'Opp/ned-bryter',
      button: 'Knapp',
      motion: 'Bevegelsessensor',
      switch: 'Bryter',
      notification: 'Ombrix-varsel',
    },
    quorell: {
      mono: 'Quorell Mono',
      mono_hc: 'Quorell Mono HC',
      mw: 'Quorell TW',
    },
    dali: {
      mono: 'DALI Mono',
      mw: 'DALI TW',
      relay: 'DALI-relé',
      unconfigured: 'DALI-grensesnitt',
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
      relay: 'Jung-relé',
      dimmer: 'Jung-dimmer',
      tw: 'Jung TW',
      curtain: 'Jung-gardin',
      motion: 'Jung-sensor',
    },
  },
};
