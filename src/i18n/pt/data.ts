/**
 * Supplies Portuguese default names for networks, locations and devices, with device names nested
 * by product family. A key holds either a text or a group, so a family that also needs its own
 * label keeps it under name: rozize.leggera.name is "Leggera", beside its switch and slider.
 * Giving children to a plain text key therefore changes its path. Labels cannot be worked out from
 * keys, since box_mw reads "Zentrio TW" but r1.mw reads "R One". Nor do they identify a device
 * type: motion and ombrix.motion are both "Sensor movimento". Long words are shortened, as in
 * "Interr. de parede".
 */
export default {
  default: {
    network_name: 'Rede de casa',
    location_name: 'Casa',
    demo_network_name: 'Rede de demonstração',
  },
  preset_networknames: {
    home: 'Casa',
    office: 'Escritório',
  },
  device_name: {
    unknown: 'Dispositivo',
    remote: 'Controle remoto',
    remote_eco: 'Controle Eco',
    socket: 'Tomada',
    motor: 'Motor',
    dimmer: 'Dimmer',
    switch: 'Interruptor',
    motion: 'Sensor movimento',
    gateway: 'Gateway',
    remote_all_channels: 'todos os canais',
    multi_sensor: 'Interr. 4 canais',
    wardrobe_motor: 'Cabideiro elétrico',
    tv_lift: 'Elevador de TV',
    power_always: 'Energia constante',
    ir_dimmer: 'Dimmer IR',
    ir_dimmer_modular: 'Dimmer IR modular',
    ir_switch: 'Interruptor IR',
    capacitive: 'Dimmer de toque',
    push_button: 'Pulsador',
    receiver: 'Receptor',
    zentrio: {
      box: 'Zentrio',
      box_2wire: 'Zentrio 2 fios',
      box_mono: 'Zentrio Mono',
      box_mw: 'Zentrio TW',
      box_rgb: 'Zentrio RGB',
    },
    furniture: {
      control: 'Interr. de móvel',
      sensor: 'Sensor de móvel',
      door: 'Sensor de porta',
    },
    wall: {
      switch: 'Interr. de parede',
      switch_us: 'Interr. parede US',
      controller: 'Interr. 2 canais',
    },
    enocean: {
      switch: 'Interr. EnOcean',
      switch_double: 'EnOcean duplo',
    },
    led: {
      band: 'Fita de LED',
      spot: 'Spot de LED',
    },
    multiwhite: {
      band: 'Fita TW',
      spot: 'Spot TW',
    },
    rgb: {
      band: 'Fita RGB',
      spot: 'Spot RGB',
    },
    push: {
      lock: 'Fecho de pressão',
      lock_5s: 'Fecho de pressão 5 s',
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
          direct: 'Luz direta',
          indirect: 'Luz indireta',
          direct_sensor: 'Sensor direto',
          indirect_sensor: 'Sensor indireto',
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
      updown: 'Botão sobe/desce',
      button: 'Botão',
      motion: 'Sensor movimento',
      switch: 'Interruptor',
      notification: 'Aviso Ombrix',
    },
    quorell: {
      mono: 'Quorell Mono',
      mono_hc: 'Quorell Mono HC',
      mw: 'Quorell TW',
    },
    dali: {
      mono: 'DALI Mono',
      mw: 'DALI TW',
      relay: 'Relé DALI',
      unconfigured: 'Interface DALI',
    },
    tirsa: {
      mw: 'Tirsa MW',
    },
    sengled: {
      bulb: 'Lâmpada Sengled',
    },
    flapfitting: {
      cabinet: 'Plindo',
    },
    jung: {
      relay: 'Relé Jung',
      dimmer: 'Dimmer Jung',
      tw: 'Jung TW',
      curtain: 'Cortina Jung',
      motion: 'Sensor Jung',
    },
  },
};
