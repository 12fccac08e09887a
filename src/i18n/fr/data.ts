/**
 * Supplies French default names for networks, locations and devices. Device names are grouped by
 * family, so a lookup needs the full path, for example device_name.wall.switch for "Inter mural",
 * and unknown offers the neutral "Appareil". Where a family member has both a name and named
 * parts, its own name sits under name, because one key cannot hold a string and an object at once.
 * Labels are not unique: "Interrupteur" and "Détecteur" both occur under two paths, so a key
 * cannot be recovered from its label.
 */
export default {
  default: {
    network_name: 'Réseau maison',
    location_name: 'Maison',
    demo_network_name: 'Réseau de démo',
  },
  preset_networknames: {
    home: 'Maison',
    office: 'Bureau',
  },
  device_name: {
    unknown: 'Appareil',
    remote: 'Télécommande',
    remote_eco: 'Télécommande Eco',
    socket: 'Prise',
    motor: 'Moteur',
    dimmer: 'Variateur',
    switch: 'Interrupteur',
    motion: 'Détecteur',
    gateway: 'Passerelle',
    remote_all_channels: 'tous les canaux',
    multi_sensor: 'Inter 4 canaux',
    wardrobe_motor: 'Penderie motorisée',
    tv_lift: 'Élévateur TV',
    power_always: 'Courant permanent',
    ir_dimmer: 'Variateur IR',
    ir_dimmer_modular: 'Variateur IR modulaire',
    ir_switch: 'Interrupteur IR',
    capacitive: 'Variateur tactile',
    push_button: 'Bouton-poussoir',
    receiver: 'Récepteur',
    zentrio: {
      box: 'Zentrio',
      box_2wire: 'Zentrio 2 fils',
      box_mono: 'Zentrio Mono',
      box_mw: 'Zentrio TW',
      box_rgb: 'Zentrio RGB',
    },
    furniture: {
      control: 'Inter de meuble',
      sensor: 'Capteur de meuble',
      door: 'Capteur de porte',
    },
    wall: {
      switch: 'Inter mural',
      switch_us: 'Inter mural US',
      controller: 'Inter 2 canaux',
    },
    enocean: {
      switch: 'Inter EnOcean',
      switch_double: 'EnOcean double',
    },
    led: {
      band: 'Ruban LED',
      spot: 'Spot LED',
    },
    multiwhite: {
      band: 'Ruban TW',
      spot: 'Spot TW',
    },
    rgb: {
      band: 'Ruban RGB',
      spot: 'Spot RGB',
    },
    push: {
      lock: 'Verrou poussoir',
      lock_5s: 'Verrou poussoir 5 s',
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
          direct: 'Éclairage direct',
          indirect: 'Éclairage indirect',
          direct_sensor: 'Capteur direct',
          indirect_sensor: 'Capteur indirect',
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
      updown: 'Inter haut/bas',
      button: 'Bouton',
      motion: 'Détecteur',
      switch: 'Interrupteur',
      notification: 'Notification Ombrix',
    },
    quorell: {
      mono: 'Quorell Mono',
      mono_hc: 'Quorell Mono HC',
      mw: 'Quorell TW',
    },
    dali: {
      mono: 'DALI Mono',
      mw: 'DALI TW',
      relay: 'Relais DALI',
      unconfigured: 'Interface DALI',
    },
    tirsa: {
      mw: 'Tirsa MW',
    },
    sengled: {
      bulb: 'Ampoule Sengled',
    },
    flapfitting: {
      cabinet: 'Plindo',
    },
    jung: {
      relay: 'Relais Jung',
      dimmer: 'Variateur Jung',
      tw: 'Jung TW',
      curtain: 'Rideau Jung',
      motion: 'Détecteur Jung',
    },
  },
};
