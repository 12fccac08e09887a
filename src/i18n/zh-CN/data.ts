/**
 * Maps device kinds to their Simplified Chinese display names and supplies default names for
 * networks and locations. Entries under device_name sit at different depths, so a lookup must end
 * on a string: dimmer is a name itself, while wall is a group whose names are wall.switch and
 * wall.controller. Where a group also needs a name of its own, it sits in a name key, as in
 * lighting.pad.name. Keys do not predict the text: multi_sensor shows "4通道开关", wall.controller
 * shows "2通道开关" and multiwhite.band shows "TW灯带". Check the value before reusing an entry for
 * another device, and keep unknown as the generic word "设备".
 */
export default {
  default: {
    network_name: '家用网络',
    location_name: '家庭',
    demo_network_name: '演示网络',
  },
  preset_networknames: {
    home: '家庭',
    office: '办公室',
  },
  device_name: {
    unknown: '设备',
    remote: '遥控器',
    remote_eco: 'Eco遥控器',
    socket: '插座',
    motor: '电机',
    dimmer: '调光器',
    switch: '开关',
    motion: '移动传感器',
    gateway: '网关',
    remote_all_channels: '所有通道',
    multi_sensor: '4通道开关',
    wardrobe_motor: '衣柜升降器',
    tv_lift: '电视升降器',
    power_always: '持续供电',
    ir_dimmer: 'IR调光器',
    ir_dimmer_modular: 'IR模块化调光器',
    ir_switch: 'IR开关',
    capacitive: '触摸调光器',
    push_button: '按钮',
    receiver: '接收器',
    zentrio: {
      box: 'Zentrio',
      box_2wire: 'Zentrio双线',
      box_mono: 'Zentrio Mono',
      box_mw: 'Zentrio TW',
      box_rgb: 'Zentrio RGB',
    },
    furniture: {
      control: '家具开关',
      sensor: '家具传感器',
      door: '门传感器',
    },
    wall: {
      switch: '墙壁开关',
      switch_us: '美式墙壁开关',
      controller: '2通道开关',
    },
    enocean: {
      switch: 'EnOcean开关',
      switch_double: 'EnOcean双开关',
    },
    led: {
      band: 'LED灯带',
      spot: 'LED射灯',
    },
    multiwhite: {
      band: 'TW灯带',
      spot: 'TW射灯',
    },
    rgb: {
      band: 'RGB灯带',
      spot: 'RGB射灯',
    },
    push: {
      lock: '按压锁',
      lock_5s: '按压锁5秒',
    },
    rozize: {
      zen: 'Zen',
      leggera: {
        name: 'Leggera',
        switch: 'Leggera开关',
        slider: 'Leggera滑条',
      },
      lighting: {
        pad: {
          name: 'Lighting Pad Lounge',
          direct: '下照灯',
          indirect: '上照灯',
          direct_sensor: '下照灯传感器',
          indirect_sensor: '上照灯传感器',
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
      updown: '上下开关',
      button: '按键',
      motion: '移动传感器',
      switch: '开关',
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
      relay: 'DALI继电器',
      unconfigured: 'DALI接口',
    },
    tirsa: {
      mw: 'Tirsa MW',
    },
    sengled: {
      bulb: 'Sengled灯泡',
    },
    flapfitting: {
      cabinet: 'Plindo',
    },
    jung: {
      relay: 'Jung继电器',
      dimmer: 'Jung调光器',
      tw: 'Jung TW',
      curtain: 'Jung窗帘',
      motion: 'Jung传感器',
    },
  },
};
