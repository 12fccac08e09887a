/**
 * Japanese text for operating, configuring and removing a single device. Delete and forget differ
 * in effect: delete takes the device out of the network and resets it, while forget only drops it
 * from the app, so its text demands a manual reset before it is added again. For a remote with one
 * light on and one off, toggle swaps both, whereas alternate turns the whole group on with one
 * press and off with the next. The brightness ranges share their borders, so 20% appears in both
 * the night and the dusk label. The color cycle label takes the length of one round in seconds.
 */
export default {
  title: 'デバイス',
  brightness: '明るさ',
  temperature: '色温度',
  color: 'カラー',
  forget: 'デバイスの登録を解除',
  firmware: 'ファームウェア',
  bootloader: 'ベースファームウェア',
  default_device_name: '新しいデバイス',
  edit_config: '再設定',
  closet_activate: 'モーターを動かす',
  color_run: 'カラーサイクル',
  upgrade: {
    title: 'デバイスを更新',
    not_reachable: {
      title: 'デバイスの応答なし',
      hint: 'デバイスの電源が入っていて、近くにあることを確認してください。',
    },
    indirect: {
      title: '直接接続できません',
      hint: 'デバイスは他のデバイスを介してのみ応答しています。近づいてから、もう一度お試しください。それでも解決しない場合は、別のスマートフォンが接続している可能性があります。そちらでアプリを閉じてください。',
    },
    low_battery: {
      title: '電池の残量不足',
      hint: '電池を交換または充電してから、もう一度お試しください。',
    },
    not_possible: {
      title: '更新できません',
      hint: 'このデバイスはアプリから更新できません。このままお使いいただけます。',
    },
  },
  header_device: {
    name: 'デバイス名',
  },
  controls: {
    on: 'オン',
    off: 'オフ',
    unreachable: '応答なし',
    unreachable_hint:
      'デバイスの電源が入っていることを確認してください。リセットした場合は、もう一度追加してください。別のスマートフォンで変更した場合は、そのスマートフォンからネットワークをもう一度共有してください。',
  },
  check: {
    battery: {
      default: '電池を確認',
      status: {
        title: '電池の状態',
        description: {
          full: '電池に問題はありません',
          empty: '電池が残り少なくなっています。早めに交換してください。',
        },
      },
    },
  },
  delete: {
    popup: {
      title: '{{type}}を削除しますか？',
      text: 'デバイスはネットワークから削除され、リセットされます。その後、もう一度追加できます。\n\n電池式のデバイスは、いずれかのボタンを押し続けてスリープを解除してください。',
    },
    unreachable_popup: {
      Button: 'それでも削除',
      title: 'デバイスの応答なし',
      text: 'デバイスの電源が入っていて、近くにあることを確認してください。電池式のデバイスは、いずれかのボタンを押し続けてください。\n代わりに登録を解除した場合は、デバイスを手動でリセットしてください。',
    },
  },
  not_controllable: 'このデバイスはアプリでは操作できません。名前や設定は上のメニューから変更できます。',
  curtain_position: '位置',
  forget_popup: {
    title: '{{type}}の登録を解除しますか？',
    text: 'デバイスはアプリから消えますが、デバイス本体の設定は残ります。もう一度追加する前に、取扱説明書に従って手動でリセットしてください。',
    confirm: '登録解除',
  },
  lift: {
    up: 'テレビを上げる',
    down: 'テレビを下げる',
  },
  quendra: {
    title: 'Zentrio',
    ports: 'ポート',
    channel: 'チャネル',
    save_config_button: '設定を保存',
    which_devices: '何が差し込まれていますか？',
    firmware_to_low: 'このデバイスを設定するには、ファームウェアを更新してください',
    update_device_version: 'デバイスを更新',
    sensor: {
      title: 'センサー',
      button: 'センサーを接続',
      button_no_sensor: 'センサーなし',
      port: 'センサーポート',
      port_no_sensor: 'センサーポートは使われていません',
    },
    empty: {
      hint: 'ここにはまだデバイスが設定されていません。\n追加しましょう！',
      slot: '空き',
      add_button: 'デバイスを追加',
      enocean_slot: 'EnOceanスイッチなし',
      config: {
        title: '未設定',
        description: 'ポートに差し込まれているデバイスを追加してください。',
      },
    },
    no_config: {
      title: '未設定',
      description: '設定する',
    },
    enocean: {
      port: 'EnOcean',
      port_unconfigured_warning: 'スイッチが未登録です',
    },
  },
  device_no_config: {
    title: '未設定',
    description: '使う前に、このデバイスを設定してください。',
  },
  alert_not_provisioned: {
    title: 'このデバイスはまだネットワークに追加されていません',
    button: 'デバイスを追加',
  },
  battery_powered: {
    error: '電池が切れています。交換してください。',
    warning: '電池が残り少なくなっています。早めに交換してください。',
    selection: {
      default: '何を操作しますか？',
      none: 'なし',
      none_description: 'このスイッチではデバイスを操作しません',
      group: {
        title: 'グループ',
        description: 'このスイッチでグループを操作します',
        on: 'オンにする',
        off: 'オフにする',
        on_description: 'グループをオンにします',
        off_description: 'グループをオフにします',
      },
    },
    select: {
      group: {
        default: 'グループを選ぶ',
        title: 'グループ',
        description: 'このスイッチで操作するデバイス',
      },
    },
  },
  lighting_pad_selection: {
    none: 'なし',
    group: 'グループ',
    self: 'このLighting Pad',
    none_description: 'このセンサーではライトを操作しません',
    group_description: 'このセンサーでグループを操作します',
    self_description: 'このセンサーで本体のライトを操作します',
    disable_sensor: 'センサーをオフにする',
    enable_sensor: 'センサーをオンにする',
    control_replacement: '別のものを操作するには、「操作対象」の\n入れ替えアイコンを使ってください。',
  },
  remote: {
    behaviour: {
      scene_title: 'リモコンの動作',
      section_title: '中央のボタン',
      toggle: {
        title: '個別切り替え',
        hint: 'オンのライトはオフに、オフのライトはオンになります',
      },
      alternate: {
        title: '一括切り替え',
        hint: '1回押すとグループがオンになり、もう1回押すとオフになります',
      },
      v2: {
        section_title: '中央のボタン',
        alternate_hint: '短く押すとグループがオンになり、長押しするとオフになります',
      },
    },
  },
  furniture_sensor: {
    settings_section_label: '設定',
    action: '動作',
    after_run_time: '消灯までの時間が過ぎたとき',
    motion_detected: '動きを検知したとき',
    selection: {
      group_description: 'このセンサーでグループを操作します',
    },
    brightness: {
      title: '明るさのしきい値',
      subtitle_active: '十分に暗いときだけオンにします',
      subtitle_inactive: '明るさに関係なくオンにします',
      range_night: '夜（1～20%）',
      range_dusk: '夕暮れ（20～75%）',
      range_roomlight: '室内の明るさ（75～90%）',
      range_daylight: '日中（90%以上）',
    },
    runtime: {
      title: '消灯までの時間',
      description: '最後に動きを検知してからオフになるまでの時間',
    },
    fadeOff: {
      title: 'フェードアウト時間',
      description: 'オフになるとき、ゆっくり暗くなる時間',
    },
    onDelay: {
      title: '点灯までの時間',
      description: '動きを検知してからオンになるまでの時間',
    },
  },
  color_effects: {
    title: 'カラーエフェクト',
    start_button: 'カラーサイクルを開始',
    stop_button: 'カラーサイクルを停止',
    speed: {
      slow: '遅い',
      fast: '速い',
      time_label: '1周{{seconds}}秒',
      default: '標準',
      description: '速さ',
    },
  },
  gateway: {
    setup:
      'ゲートウェイが追加されました。\n\nネットワークを引き渡した後、所有者が操作モードに切り替え、Amazonアカウントと連携して設定を完了します。',
    limitation: {
      title: 'ゲートウェイは1台まで',
      description:
        'このネットワークにはすでにゲートウェイがあります。別のゲートウェイを追加する前に、今のものを削除してください。',
    },
  },
  shutter: {
    up: '上げる',
    down: '下げる',
  },
  socket: {
    power: 'オン/オフを切り替える',
  },
  information: {
    title: 'デバイス情報',
    up_to_date: 'デバイスは最新です',
    update_available: 'デバイスのアップデートがあります',
    version_unknown: 'ファームウェアバージョンはまだ不明です',
    firmware: 'ファームウェアバージョン{{version}}',
    bootloader: 'ベースファームウェアバージョン{{version}}',
  },
  settings: {
    title: '設定',
    settings_section: '設定',
    information_section: '情報',
    ble: {
      title: 'Bluetooth接続',
      connected: '接続済み',
      not_connected: '未接続',
      connect: '接続',
      disconnect: '切断',
    },
    limits: {
      title: '上限',
      help: '1台のデバイスに保存できるグループ、シーン、スケジュールの数は決まっています。上限に達したときは、どれかからデバイスを外してから、別のものに追加してください。',
    },
  },
  enocean: {
    add: 'EnOceanスイッチを追加',
  },
  move: {
    title: '別の部屋に移動',
  },
  flap_fitting: {
    unconfigured: 'この扉金具はまだ設定されていません。\n始めましょう！',
    door_type: {
      title: '扉の種類',
      wood: '木製',
      glass: 'ガラス',
    },
    settings: {
      title: 'デバイスの設定',
      blocking_time: {
        title: 'ブロック時間',
        description: '金具の動きをブロックする時間',
      },
      hold_open_time: {
        title: '開放保持時間',
        description: '扉を開いたままにする時間',
      },
    },
  },
  jung_button: {
    layout: {
      change_layout: 'レイアウトを変更',
      title: 'レイアウト',
      configure: '設定する',
      reconnect: 'レイアウトを変えると、ボタンの接続をやり直す必要があります。',
      singleGangButtons: 'ボタン2個',
      singleGangRocker: 'シーソー',
      doubleGangButtonsButtons: 'ボタン2個＋ボタン2個',
      doubleGangRockerButtons: 'シーソー＋ボタン2個',
      doubleGangButtonsRocker: 'ボタン2個＋シーソー',
      doubleGangRockerRocker: 'シーソー＋シーソー',
    },
  },
  jung_sensor: {
    run_time_active: '最後の動きの後、ライトをオフに戻します',
    run_time_inactive: 'ライトをオンにするだけです',
    advanced_section: '詳細設定',
    sensitivity: {
      title: '感度',
      description: 'センサーが動きに反応する敏感さ',
    },
    advanced: {
      testMode: {
        description: 'センサーが反応する範囲を試せます。テストモードは5分後に自動的に終わります。',
        activate: 'テストモードを開始',
        stop: 'テストモードを停止',
      },
      alarmMode: {
        description: 'センサーが動きを検知している間、ライトを繰り返しオンにします。',
        activate: 'アラームモードを開始',
        stop: 'アラームモードを停止',
      },
    },
  },
  debug_device: {
    title: 'デバイスのデバッグ',
  },
  debug_node: {
    title: 'ノードのデバッグ',
  },
  debug_model: {
    title: 'モデルのデバッグ',
  },
  permanent_power: {
    state: '常にオン',
    label: '電源',
  },
};
