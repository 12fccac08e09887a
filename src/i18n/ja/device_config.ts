/**
 * Japanese text for configuring a newly added device, from connection progress to success,
 * grouping and removal. The loading steps are numbered in display order: connect, configure,
 * receive device information, finish. An EnOcean switch can be registered by QR code or by its
 * buttons, and each route has a label leading to the other; the limit text explains that ports in
 * use take up the memory a switch would need. The wakeup hints differ by device because the action
 * does: remotes and switches need a button held down, a furniture sensor needs a hand moved in
 * front of it.
 */
export default {
  storage: 'メモリ',
  after_setup_quick_group: {
    title: '今すぐ接続しますか？',
    description: '新しいスイッチで操作するデバイスを選んでください。アプリが1つのグループにまとめます。',
    hint: 'スイッチのページでいつでも変更できます。',
    skip_button: '今はしない',
    start_button: 'デバイスを選ぶ',
  },
  heading: {
    ports: 'ポート',
    sensors: 'センサー',
    enocean: 'EnOcean',
    sensors_empty: 'センサーなし',
  },
  enocean: {
    qr_description: 'スイッチの裏面にあるQRコードをスキャンしてください',
    detail: {
      device_id_title: 'デバイスID',
      unlink_button: 'スイッチの接続を解除',
      title: 'EnOceanスイッチ',
    },
    autocommission: {
      description: '図の手順に従ってください。デバイスが信号を受信すると、スイッチが使えるようになります。',
      wait_label: 'スイッチを待っています...',
      button: {
        autocommission_instead: 'ボタンで登録する',
        qr_instead: 'QRコードをスキャンする',
      },
    },
    pairing: {
      title: 'EnOceanスイッチ',
      subtitle: 'このデバイスにEnOceanスイッチを追加できます',
    },
    limit: {
      title: 'EnOceanは使用できません',
      description:
        'ポートがメモリを多く使っているため、EnOceanスイッチを追加できません。使うポートを減らすと追加できます。',
    },
  },
  loading: {
    title: 'デバイスを設定中',
    step_1: 'デバイスに接続しています',
    step_2: 'デバイスを設定しています',
    step_3: 'デバイス情報を受信しています',
    step_4: '設定を仕上げています',
    optional: '任意',
  },
  success: {
    title: '完了しました！',
    description: 'デバイスがネットワークで使えるようになりました',
  },
  removal: {
    title: 'ネットワークから削除しますか？',
    text: '次のものがネットワーク、グループ、シーンから削除されます：{{names}}',
  },
  wakeup: {
    title: '{{deviceName}}のスリープを解除',
    remote: '接続されるまで、リモコンのいずれかのボタンを押し続けてください。',
    wallswitch: '接続されるまで、スイッチのいずれかのボタンを押し続けてください。',
    furnitureSwitch: '接続されるまで、家具スイッチのいずれかのボタンを押し続けてください。',
    furnitureSensor: '接続されるまで、家具センサーの前で手を動かしてください。',
  },
  sensor_port: {
    enable: 'センサーポート',
    info: 'センサーを差し込んでいる場合はオンにします',
  },
};
