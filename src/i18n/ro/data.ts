/**
 * Supplies Romanian default names for networks and locations, and display names for device types.
 * Device names are nested by family, so rozize, leggera, switch leads to "Leggera Switch". Where a
 * family level also needs its own label, it sits under "name", because one key cannot hold both a
 * string and an object. Labels are not unique: push_button and ombrix.button both read "Buton", so
 * a label cannot be mapped back to its type. Keys do not predict labels either, as "mw" is shown
 * as TW for quorell but MW for tirsa. Several names are abbreviated, such as "Întrer.", and
 * remote_all_channels is lower case.
 */
export default {
  default: {
    network_name: 'Rețeaua de acasă',
    location_name: 'Acasă',
    demo_network_name: 'Rețea demo',
  },
  preset_networknames: {
    home: 'Acasă',
    office: 'Birou',
  },
  device_name: {
    unknown: 'Dispozitiv',
    remote: 'Telecomandă',
    remote_eco: 'Telecomandă Eco',
    socket: 'Priză',
    motor: 'Motor',
    dimmer: 'Variator',
    switch: 'Întrerupător',
    motion: 'Senzor mișcare',
    gateway: 'Gateway',
    remote_all_channels: 'toate canalele',
    multi_sensor: 'Întrer. 4 canale',
    wardrobe_motor: 'Lift dulap',
    tv_lift: 'Lift TV',
    power_always: 'Alimentare perm.',
    ir_dimmer: 'Variator IR',
    ir_dimmer_modular: 'Variator IR modul',
    ir_switch: 'Întrerupător IR',
    capacitive: 'Variator tactil',
    push_button: 'Buton',
    receiver: 'Receptor',
    zentrio: {
      box: 'Zentrio',
      box_2wire: 'Zentrio 2 fire',
      box_mono: 'Zentrio Mono',
      box_mw: 'Zentrio TW',
      box_rgb: 'Zentrio RGB',
    },
    furniture: {
      control: 'Întrer. mobilă',
      sensor: 'Senzor mobilă',
      door: 'Senzor ușă',
    },
    wall: {
      switch: 'Întrer. perete',
      switch_us: 'Întrer. perete US',
      controller: 'Întrer. 2 canale',
    },
    enocean: {
      switch: 'Întrer. EnOcean',
      switch_double: 'EnOcean dublu',
    },
    led: {
      band: 'Bandă LED',
      spot: 'Spot LED',
    },
    multiwhite: {
      band: 'Bandă TW',
      spot: 'Spot TW',
    },
    rgb: {
      band: 'Bandă RGB',
      spot: 'Spot RGB',
    },
    push: {
      lock: 'Încuietoare push',
      lock_5s: 'Încuiet. push 5 s',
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
          direct: 'Lumină în jos',
          indirect: 'Lumină în sus',
          direct_sensor: 'Senzor jos',
          indirect_sensor: 'Senzor sus',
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
      updown: 'Sus/jos',
      button: 'Buton',
      motion: 'Senzor mișcare',
      switch: 'Întrerupător',
      notification: 'Notificare Ombrix',
    },
    quorell: {
      mono: 'Quorell Mono',
      mono_hc: 'Quorell Mono HC',
      mw: 'Quorell TW',
    },
    dali: {
      mono: 'DALI Mono',
      mw: 'DALI TW',
      relay: 'Releu DALI',
      unconfigured: 'Interfață DALI',
    },
    tirsa: {
      mw: 'Tirsa MW',
    },
    sengled: {
      bulb: 'Bec Sengled',
    },
    flapfitting: {
      cabinet: 'Plindo',
    },
    jung: {
      relay: 'Releu Jung',
      dimmer: 'Variator Jung',
      tw: 'Jung TW',
      curtain: 'Draperie Jung',
      motion: 'Senzor Jung',
    },
  },
};
