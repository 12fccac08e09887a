/**
 * Default names for networks, a location and device types, which appear as labels in their own
 * right rather than inside sentences. Device names are grouped by product family, so the same last
 * key can occur in several places: switch exists directly under device_name and again under wall,
 * enocean and ombrix, each with its own text. The full path therefore decides the result;
 * device_name.wall.switch gives 'Duvar anahtarı', while device_name.switch gives 'Anahtar'. Where
 * a family entry needs both a name and named parts, as with leggera and pad, the name sits under a
 * name key, because one key cannot hold a string and an object at once. Product names stay
 * untranslated.
 */
export default {
  default: {
    network_name: 'Ev ağı',
    location_name: 'Ev',
    demo_network_name: 'Demo ağı',
  },
  preset_networknames: {
    home: 'Ev',
    office: 'Ofis',
  },
  device_name: {
    unknown: 'Cihaz',
    remote: 'Kumanda',
    remote_eco: 'Eco kumanda',
    socket: 'Priz',
    motor: 'Motor',
    dimmer: 'Dimmer',
    switch: 'Anahtar',
    motion: 'Hareket sensörü',
    gateway: 'Ağ geçidi',
    remote_all_channels: 'tüm kanallar',
    multi_sensor: '4 kanal anahtar',
    wardrobe_motor: 'Dolap asansörü',
    tv_lift: 'TV asansörü',
    power_always: 'Sürekli güç',
    ir_dimmer: 'IR dimmer',
    ir_dimmer_modular: 'IR dimmer modülü',
    ir_switch: 'IR anahtar',
    capacitive: 'Dokunmatik dimmer',
    push_button: 'Basmalı düğme',
    receiver: 'Alıcı',
    zentrio: {
      box: 'Zentrio',
      box_2wire: 'Zentrio 2 telli',
      box_mono: 'Zentrio Mono',
      box_mw: 'Zentrio TW',
      box_rgb: 'Zentrio RGB',
    },
    furniture: {
      control: 'Mobilya anahtarı',
      sensor: 'Mobilya sensörü',
      door: 'Kapı sensörü',
    },
    wall: {
      switch: 'Duvar anahtarı',
      switch_us: 'ABD anahtarı',
      controller: '2 kanal anahtar',
    },
    enocean: {
      switch: 'EnOcean anahtar',
      switch_double: 'EnOcean çift',
    },
    led: {
      band: 'LED şerit',
      spot: 'LED spot',
    },
    multiwhite: {
      band: 'TW şerit',
      spot: 'TW spot',
    },
    rgb: {
      band: 'RGB şerit',
      spot: 'RGB spot',
    },
    push: {
      lock: 'Basmalı kilit',
      lock_5s: 'Basmalı kilit 5s',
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
          direct: 'Alt ışık',
          indirect: 'Üst ışık',
          direct_sensor: 'Alt ışık sensörü',
          indirect_sensor: 'Üst ışık sensörü',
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
      updown: 'Yukarı/aşağı',
      button: 'Düğme',
      motion: 'Hareket sensörü',
      switch: 'Anahtar',
      notification: 'Ombrix bildirimi',
    },
    quorell: {
      mono: 'Quorell Mono',
      mono_hc: 'Quorell Mono HC',
      mw: 'Quorell TW',
    },
    dali: {
      mono: 'DALI Mono',
      mw: 'DALI TW',
      relay: 'DALI röle',
      unconfigured: 'DALI arayüzü',
    },
    tirsa: {
      mw: 'Tirsa MW',
    },
    sengled: {
      bulb: 'Sengled ampul',
    },
    flapfitting: {
      cabinet: 'Plindo',
    },
    jung: {
      relay: 'Jung röle',
      dimmer: 'Jung dimmer',
      tw: 'Jung TW',
      curtain: 'Jung perde',
      motion: 'Jung sensör',
    },
  },
};
