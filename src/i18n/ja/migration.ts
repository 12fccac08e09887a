/**
 * Guides a Japanese-speaking user through updating the devices of an existing network, room by
 * room: choose a room, walk there, update its devices, then read the result. With 3 of 5 devices
 * done, updated_count reads 更新済み（3/5）. The loading tasks run from preparation through the update
 * to putting settings back, and the abort alert warns that stopping midway can leave the network
 * unusable, which is why the stop label halts only after the current device. The configuration
 * texts explain a trade-off: new features leave each device less capacity, so EnOcean is turned
 * off on the listed devices until fewer ports are used.
 */
export default {
  title: '移行',
  info: {
    title:
      'このバージョンのアプリを使うには、デバイスの更新が必要です。更新後は、新しい機能をすべて使えます。',
    hint: 'ネットワークの規模によっては、時間がかかることがあります。',
    features: {
      look: '新しいデザインと操作感',
      cloud: 'Linvo CloudとAlexa',
      scheduling: 'スケジュールとカラーサイクル',
      scenes: 'すべての部屋のデバイスを使えるシーン',
    },
  },
  wallswitch: {
    title: '壁スイッチの変更点',
    subtitle:
      'これまでは、同じ押し方でグループのオンとオフを切り替えていました。更新後は、オンにする動作とオフにする動作に分かれます。\nライトがいつも思いどおりに動くようになります。',
  },
  location: {
    title: '部屋へ行く',
    room: '部屋：{{roomName}}',
    subtitle: 'スマートフォンがデバイスとよくつながるように、この部屋に入ってください。',
    confirm: '部屋に着きました',
  },
  room: {
    title: '部屋を選ぶ',
    updated: '更新しました',
    updated_count: '更新済み（{{updatedDeviceCount}}/{{deviceCount}}）',
  },
  task: {
    not_updated: '未更新',
    progress: '更新しています...',
    error: '更新できませんでした。タップしてもう一度お試しください。',
    low_battery: '電池の残量不足',
  },
  loading: {
    title: '{{roomName}}を更新中',
    all: 'すべて更新',
    stop: 'このデバイスの後で停止',
    tasks: {
      prepare: '更新を準備しています',
      update: 'デバイスを更新しています',
      migrate: '設定を元に戻しています',
    },
    abort_alert: {
      title: 'お待ちください',
      description:
        '今中断すると、ネットワークが使えなくなるおそれがあります。更新が終わるまで、アプリを開いたままお待ちください。',
    },
  },
  success: {
    title: '完了しました！',
    subtitle: '{{roomName}}のすべてのデバイスを更新しました',
    configuration: '{{roomName}}のすべてのデバイスの設定を更新しました',
  },
  onboarding: {
    app: {
      title: '新しいアプリへようこそ！\nネットワークは最新の状態です。新しい機能を少し見てみましょう。',
      button: '新しい機能を見る',
    },
    scenes: {
      title: 'シーン',
      description:
        'シーンはグループから独立し、専用のタブに移りました。すべての部屋のデバイスを組み合わせられます。',
    },
    home: {
      title: 'ホーム',
      description:
        'ホーム画面から、部屋やデバイスをすぐに開けます。グループ、シーン、デバイスをお気に入りにすると、ここに表示されます。',
    },
    schedules: {
      title: 'スケジュール',
      description: '好きな時刻に、ライトを自動的にオン/オフできます。',
    },
  },
  configuration: {
    title: '一部の設定が変わります',
    description:
      'スケジュールなどの新しい機能のため、1台のデバイスで同時に使える機能が少なくなります。そのため、次のデバイスではEnOceanがオフになります：',
    info: '後でEnOceanスイッチをもう一度追加するには、使うポートを減らしてください。',
    device_subtitle: '設定の上限に達しました',
  },
  furniture_sensor: {
    title: '家具センサーの変更点',
    description: 'センサーでシーンを呼び出すことはできなくなります。\n代わりにプリセットを選んでください。',
  },
  help: {
    title: 'ヘルプ',
    description:
      '更新するデバイスの近くにいて、電源が入っていることを確認してください。Orvanta Linvo Mesh v1などの他のアプリは、ネットワークから切断してください。',
    button_title: '詳しく見る',
  },
};
