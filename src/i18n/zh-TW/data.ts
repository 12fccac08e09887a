/**
 * Gives Traditional Chinese default names for networks, locations and devices. device_name mixes
 * plain strings with nested families, so the path device_name.led.band yields "LED燈條" while
 * device_name.socket is already a finished label. A key can't be both a string and a parent, which
 * is why remote_eco sits beside remote instead of under it, and why leggera and pad keep their own
 * label in a name child next to their parts. Turning a string into a group therefore breaks
 * lookups that expect text at the old path. Labels repeat across families, for example motion and
 * ombrix.motion, so a label alone doesn't identify a device kind.
 */
export default {
  default: {
    network_name: '家庭網路',
    location_name: '家庭',
    demo_network_name: '示範網路',
  },
  preset_networknames: {
    home: '家庭',
    office: '辦公室',
  },
  device_name: {
    unknown: '設備',
    remote: '遙控器',
    remote_eco: 'Eco遙控器',
    socket: '插座',
    motor: '馬達',
    dimmer: '調光器',
    switch: '開關',
    motion: '動作感應器',
    gateway: 'Gateway',
    remote_all_channels: '所有頻道',
    multi_sensor: '4通道開關',
    wardrobe_motor: '衣櫃升降機',
    tv_lift: '電視升降架',
    power_always: '常時供電',
    ir_dimmer: 'IR調光器',
    ir_dimmer_modular: 'IR模組調光器',
    ir_switch: 'IR開關',
    capacitive: '觸控調光器',
    push_button: '按鈕',
    receiver: '接收器',
    zentrio: {
      box: '網路分配器',
      box_2wire: '網路分配器雙線',
      box_mono: '網路分配器Mono',
      box_mw: '網路分配器TW',
      box_rgb: '網路分配器RGB',
    },
    furniture: {
      control: '家具開關',
      sensor: '家具感應器',
      door: '門感應器',
    },
    wall: {
      switch: '牆壁開關',
      switch_us: '美規牆壁開關',
      controller: '2通道開關',
    },
    enocean: {
      switch: 'EnOcean開關',
      switch_double: 'EnOcean雙開關',
    },
    led: {
      band: 'LED燈條',
      spot: 'LED聚光燈',
    },
    multiwhite: {
      band: 'TW燈條',
      spot: 'TW聚光燈',
    },
    rgb: {
      band: 'RGB燈條',
      spot: 'RGB聚光燈',
    },
    push: {
      lock: '按壓鎖',
      lock_5s: '按壓鎖5秒',
    },
    rozize: {
      zen: 'Zen',
      leggera: {
        name: 'Leggera',
        switch: 'Leggera開關',
        slider: 'Leggera滑桿',
      },
      lighting: {
        pad: {
          name: 'Lighting Pad Lounge',
          direct: '下照燈',
          indirect: '上照燈',
          direct_sensor: '下照燈感應器',
          indirect_sensor: '上照燈感應器',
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
      updown: '上下開關',
      button: '按鍵',
      motion: '動作感應器',
      switch: '開關',
      notification: 'Ombrix通知',
    },
    quorell: {
      mono: 'Quorell Mono',
      mono_hc: 'Quorell Mono HC',
      mw: 'Quorell TW',
    },
    dali: {
      mono: 'DALI Mono',
      mw: 'DALI TW',
      relay: 'DALI繼電器',
      unconfigured: 'DALI介面',
    },
    tirsa: {
      mw: 'Tirsa MW',
    },
    sengled: {
      bulb: 'Sengled燈泡',
    },
    flapfitting: {
      cabinet: 'Plindo',
    },
    jung: {
      relay: 'Jung繼電器',
      dimmer: 'Jung調光器',
      tw: 'Jung TW',
      curtain: 'Jung窗簾',
      motion: 'Jung感應器',
    },
  },
};
