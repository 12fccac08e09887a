/**
 * Supplies Korean default names for networks, locations and devices. Device names are grouped by
 * product family, so short keys such as mono, mw, switch and motion repeat and only the full path
 * identifies a device. Where a family member has both a name of its own and sub-parts, as leggera
 * and pad do, the plain name sits under name, since one key cannot hold a string and an object at
 * once. Labels do not always follow their keys: mw reads TW for the dali entry but MW for tirsa,
 * so a label cannot be derived from its key.
 */
export default {
  default: {
    network_name: '홈 네트워크',
    location_name: '집',
    demo_network_name: '데모 네트워크',
  },
  preset_networknames: {
    home: '집',
    office: '사무실',
  },
  device_name: {
    unknown: '장치',
    remote: '리모컨',
    remote_eco: '에코 리모컨',
    socket: '콘센트',
    motor: '모터',
    dimmer: '디머',
    switch: '스위치',
    motion: '동작 센서',
    gateway: '게이트웨이',
    remote_all_channels: '모든 채널',
    multi_sensor: '4채널 스위치',
    wardrobe_motor: '옷장 리프트',
    tv_lift: 'TV 리프트',
    power_always: '상시 전원',
    ir_dimmer: 'IR 디머',
    ir_dimmer_modular: 'IR 디머 모듈러',
    ir_switch: 'IR 스위치',
    capacitive: '터치 디머',
    push_button: '푸시 버튼',
    receiver: '수신기',
    zentrio: {
      box: 'Zentrio',
      box_2wire: 'Zentrio 2선식',
      box_mono: 'Zentrio Mono',
      box_mw: 'Zentrio TW',
      box_rgb: 'Zentrio RGB',
    },
    furniture: {
      control: '가구 스위치',
      sensor: '가구 센서',
      door: '문 센서',
    },
    wall: {
      switch: '벽 스위치',
      switch_us: '미국형 벽 스위치',
      controller: '2채널 스위치',
    },
    enocean: {
      switch: 'EnOcean 스위치',
      switch_double: 'EnOcean 더블',
    },
    led: {
      band: 'LED 스트립',
      spot: 'LED 스폿',
    },
    multiwhite: {
      band: 'TW 스트립',
      spot: 'TW 스폿',
    },
    rgb: {
      band: 'RGB 스트립',
      spot: 'RGB 스폿',
    },
    push: {
      lock: '푸시 잠금장치',
      lock_5s: '푸시 잠금장치 5초',
    },
    rozize: {
      zen: 'Zen',
      leggera: {
        name: 'Leggera',
        switch: 'Leggera 스위치',
        slider: 'Leggera 슬라이더',
      },
      lighting: {
        pad: {
          name: 'Lighting Pad Lounge',
          direct: '하향 조명',
          indirect: '상향 조명',
          direct_sensor: '하향 조명 센서',
          indirect_sensor: '상향 조명 센서',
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
      updown: '업/다운 스위치',
      button: '버튼',
      motion: '동작 센서',
      switch: '스위치',
      notification: 'Ombrix 알림',
    },
    quorell: {
      mono: 'Quorell Mono',
      mono_hc: 'Quorell Mono HC',
      mw: 'Quorell TW',
    },
    dali: {
      mono: 'DALI Mono',
      mw: 'DALI TW',
      relay: 'DALI 릴레이',
      unconfigured: 'DALI 인터페이스',
    },
    tirsa: {
      mw: 'Tirsa MW',
    },
    sengled: {
      bulb: 'Sengled 전구',
    },
    flapfitting: {
      cabinet: 'Plindo',
    },
    jung: {
      relay: 'Jung 릴레이',
      dimmer: 'Jung 디머',
      tw: 'Jung TW',
      curtain: 'Jung 커튼',
      motion: 'Jung 센서',
    },
  },
};
