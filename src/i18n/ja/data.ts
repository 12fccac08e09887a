/**
 * Japanese default names for networks, locations and devices. Device names are grouped by product
 * family, and the depth varies: some are direct entries, others sit two or three levels further
 * down, so code that looks them up needs the full path. Different paths can give the same text, as
 * the general motion entry and the one under ombrix do, so a displayed name does not identify a
 * device type. The mw key has no fixed wording either: it appears as TW in several families, but
 * as MW under tirsa and without a suffix under r1. Brand names stay in Latin script while the
 * generic part is translated.
 */
export default {
  default: {
    network_name: '自宅ネットワーク',
    location_name: '自宅',
    demo_network_name: 'デモネットワーク',
  },
  preset_networknames: {
    home: '自宅',
    office: 'オフィス',
  },
  device_name: {
    unknown: 'デバイス',
    remote: 'リモコン',
    remote_eco: 'エコリモコン',
    socket: 'コンセント',
    motor: 'モーター',
    dimmer: '調光器',
    switch: 'スイッチ',
    motion: '人感センサー',
    gateway: 'ゲートウェイ',
    remote_all_channels: '全チャネル',
    multi_sensor: '4チャネルスイッチ',
    wardrobe_motor: 'クローゼットリフト',
    tv_lift: 'テレビリフト',
    power_always: '常時給電',
    ir_dimmer: 'IR調光器',
    ir_dimmer_modular: 'IR調光器モジュラー',
    ir_switch: 'IRスイッチ',
    capacitive: 'タッチ調光器',
    push_button: '押しボタン',
    receiver: '受信機',
    zentrio: {
      box: 'Zentrio',
      box_2wire: '2線式Zentrio',
      box_mono: 'Zentrio Mono',
      box_mw: 'Zentrio TW',
      box_rgb: 'Zentrio RGB',
    },
    furniture: {
      control: '家具スイッチ',
      sensor: '家具センサー',
      door: 'ドアセンサー',
    },
    wall: {
      switch: '壁スイッチ',
      switch_us: 'US壁スイッチ',
      controller: '2チャネルスイッチ',
    },
    enocean: {
      switch: 'EnOceanスイッチ',
      switch_double: 'EnOceanダブル',
    },
    led: {
      band: 'LEDテープ',
      spot: 'LEDスポット',
    },
    multiwhite: {
      band: 'TWテープ',
      spot: 'TWスポット',
    },
    rgb: {
      band: 'RGBテープ',
      spot: 'RGBスポット',
    },
    push: {
      lock: 'プッシュロック',
      lock_5s: 'プッシュロック5秒',
    },
    rozize: {
      zen: 'Zen',
      leggera: {
        name: 'Leggera',
        switch: 'Leggeraスイッチ',
        slider: 'Leggeraスライダー',
      },
      lighting: {
        pad: {
          name: 'Lighting Pad Lounge',
          direct: 'ダウンライト',
          indirect: 'アップライト',
          direct_sensor: 'ダウンライトセンサー',
          indirect_sensor: 'アップライトセンサー',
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
      updown: '上下スイッチ',
      button: 'ボタン',
      motion: '人感センサー',
      switch: 'スイッチ',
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
      relay: 'DALIリレー',
      unconfigured: 'DALIインターフェース',
    },
    tirsa: {
      mw: 'Tirsa MW',
    },
    sengled: {
      bulb: 'Sengled電球',
    },
    flapfitting: {
      cabinet: 'Plindo',
    },
    jung: {
      relay: 'Jungリレー',
      dimmer: 'Jung調光器',
      tw: 'Jung TW',
      curtain: 'Jungカーテン',
      motion: 'Jungセンサー',
    },
  },
};
