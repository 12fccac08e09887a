/**
 * Lists the Spanish default names for networks, the location and devices. `device_name` mixes
 * plain strings with groups nested to different depths, so a path must run to a string:
 * `rozize.lighting.pad` is an object, and the label of the lamp itself is its `name`. Labels are
 * not unique, as `motion` and `ombrix.motion` both read "Sensor movimiento", so a device kind
 * cannot be worked out from its label. Several labels are shortened, for instance "Interr." for
 * "Interruptor", and new ones should be kept similarly brief. The names carry no number or
 * placeholder, so two devices of one kind get the same text from here.
 */
export default {
  default: {
    network_name: 'Red de casa',
    location_name: 'Casa',
    demo_network_name: 'Red de demostración',
  },
  preset_networknames: {
    home: 'Casa',
    office: 'Oficina',
  },
  device_name: {
    unknown: 'Dispositivo',
    remote: 'Mando',
    remote_eco: 'Mando Eco',
    socket: 'Enchufe',
    motor: 'Motor',
    dimmer: 'Regulador',
    switch: 'Interruptor',
    motion: 'Sensor movimiento',
    gateway: 'Gateway',
    remote_all_channels: 'todos los canales',
    multi_sensor: 'Interr. 4 canales',
    wardrobe_motor: 'Elevador ropero',
    tv_lift: 'Elevador de TV',
    power_always: 'Corriente fija',
    ir_dimmer: 'Regulador IR',
    ir_dimmer_modular: 'Regulador IR modular',
    ir_switch: 'Interruptor IR',
    capacitive: 'Regulador táctil',
    push_button: 'Pulsador',
    receiver: 'Receptor',
    zentrio: {
      box: 'Zentrio',
      box_2wire: 'Zentrio 2 hilos',
      box_mono: 'Zentrio Mono',
      box_mw: 'Zentrio TW',
      box_rgb: 'Zentrio RGB',
    },
    furniture: {
      control: 'Interr. de mueble',
      sensor: 'Sensor de mueble',
      door: 'Sensor de puerta',
    },
    wall: {
      switch: 'Interr. de pared',
      switch_us: 'Interr. pared US',
      controller: 'Interr. 2 canales',
    },
    enocean: {
      switch: 'Interr. EnOcean',
      switch_double: 'EnOcean doble',
    },
    led: {
      band: 'Tira LED',
      spot: 'Foco LED',
    },
    multiwhite: {
      band: 'Tira TW',
      spot: 'Foco TW',
    },
    rgb: {
      band: 'Tira RGB',
      spot: 'Foco RGB',
    },
    push: {
      lock: 'Cierre a presión',
      lock_5s: 'Cierre a presión 5 s',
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
          direct: 'Luz directa',
          indirect: 'Luz indirecta',
          direct_sensor: 'Sensor directo',
          indirect_sensor: 'Sensor indirecto',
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
      updown: 'Botón sube/baja',
      button: 'Botón',
      motion: 'Sensor movimiento',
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
      unconfigured: 'Interfaz DALI',
    },
    tirsa: {
      mw: 'Tirsa MW',
    },
    sengled: {
      bulb: 'Bombilla Sengled',
    },
    flapfitting: {
      cabinet: 'Plindo',
    },
    jung: {
      relay: 'Relé Jung',
      dimmer: 'Regulador Jung',
      tw: 'Jung TW',
      curtain: 'Cortina Jung',
      motion: 'Sensor Jung',
    },
  },
};
