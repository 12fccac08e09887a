/**
 * Gives Polish default names to networks, locations and device types, with unknown as the general
 * word for a device. Types are nested by family, so a lookup has to reach a text: where a family
 * member has parts of its own, its plain name sits under name, and stopping one level earlier
 * returns an object. Labels can't be derived from keys. multi_sensor reads as a 4-channel switch,
 * and mw leaves mostly read TW, though one reads MW and another has no suffix. Several labels are
 * abbreviated, such as '4-kan.' and 'dotyk.', so spelling them out makes them longer than their
 * neighbours.
 */
export default {
  default: {
    network_name: 'Sieć domowa',
    location_name: 'Dom',
    demo_network_name: 'Sieć demo',
  },
  preset_networknames: {
    home: 'Dom',
    office: 'Biuro',
  },
  device_name: {
    unknown: 'Urządzenie',
    remote: 'Pilot',
    remote_eco: 'Pilot Eco',
    socket: 'Gniazdko',
    motor: 'Silnik',
    dimmer: 'Ściemniacz',
    switch: 'Włącznik',
    motion: 'Czujnik ruchu',
    gateway: 'Bramka',
    remote_all_channels: 'wszystkie kanały',
    multi_sensor: 'Włącznik 4-kan.',
    wardrobe_motor: 'Pantograf',
    tv_lift: 'Winda TV',
    power_always: 'Stałe zasilanie',
    ir_dimmer: 'Ściemniacz IR',
    ir_dimmer_modular: 'Ściemniacz IR mod',
    ir_switch: 'Włącznik IR',
    capacitive: 'Ściemniacz dotyk.',
    push_button: 'Przycisk',
    receiver: 'Odbiornik',
    zentrio: {
      box: 'Zentrio',
      box_2wire: 'Zentrio 2-żyłowe',
      box_mono: 'Zentrio Mono',
      box_mw: 'Zentrio TW',
      box_rgb: 'Zentrio RGB',
    },
    furniture: {
      control: 'Włącznik meblowy',
      sensor: 'Czujnik meblowy',
      door: 'Czujnik drzwi',
    },
    wall: {
      switch: 'Włącznik ścienny',
      switch_us: 'Włącznik US',
      controller: 'Włącznik 2-kan.',
    },
    enocean: {
      switch: 'Włącznik EnOcean',
      switch_double: 'EnOcean podwójny',
    },
    led: {
      band: 'Taśma LED',
      spot: 'Spot LED',
    },
    multiwhite: {
      band: 'Taśma TW',
      spot: 'Spot TW',
    },
    rgb: {
      band: 'Taśma RGB',
      spot: 'Spot RGB',
    },
    push: {
      lock: 'Zamek push',
      lock_5s: 'Zamek push 5 s',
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
          direct: 'Światło w dół',
          indirect: 'Światło w górę',
          direct_sensor: 'Czujnik dolny',
          indirect_sensor: 'Czujnik górny',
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
      updown: 'Góra/dół',
      button: 'Przycisk',
      motion: 'Czujnik ruchu',
      switch: 'Włącznik',
      notification: 'Sygnał Ombrix',
    },
    quorell: {
      mono: 'Quorell Mono',
      mono_hc: 'Quorell Mono HC',
      mw: 'Quorell TW',
    },
    dali: {
      mono: 'DALI Mono',
      mw: 'DALI TW',
      relay: 'Przekaźnik DALI',
      unconfigured: 'Interfejs DALI',
    },
    tirsa: {
      mw: 'Tirsa MW',
    },
    sengled: {
      bulb: 'Żarówka Sengled',
    },
    flapfitting: {
      cabinet: 'Plindo',
    },
    jung: {
      relay: 'Przekaźnik Jung',
      dimmer: 'Ściemniacz Jung',
      tw: 'Jung TW',
      curtain: 'Zasłona Jung',
      motion: 'Czujnik Jung',
    },
  },
};
