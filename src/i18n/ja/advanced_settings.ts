/**
 * Japanese text for the expert settings of a Bluetooth mesh network, from parameter tuning to
 * device reset, provisioner address, gateway options and update mode. Under parameter, the network
 * entries describe messages that are sent and the relay entries messages that are forwarded, so
 * the two near-identical pairs must not be swapped; their intervals are described in milliseconds.
 * A finished parameter run has two outcomes: info says that all devices were updated, while
 * info_without says that only permanently running devices were, and lists the rest through names.
 * The minutes and seconds labels hold no number themselves.
 */
export default {
  update_devices_header: 'デバイスを更新する',
  advanced_section_header: 'アプリの詳細設定',
  device_list_info: {
    header: 'デバイス情報を表示する',
    description: '対応するZentrio名を表示する',
  },
  group_publish: {
    header: 'グループのデバイスを同期する',
    description: 'すべてのデバイスがステータスの変更を公開します',
  },
  enable: {
    header: 'パラメータ設定を有効にする',
    description: '技術的なパラメータの調整',
    info: {
      header: '重要',
      description:
        '不具合を防ぐため、Bluetoothメッシュのパラメータに詳しい方のみ、この設定を使用してください！',
    },
  },
  global: {
    parameter_header: '全体のパラメータ設定',
    network_paramerters: {
      header: 'ノード送信設定',
      description: 'ネットワークのパラメータを変更する',
    },
    process: {
      title: 'ネットワークのパラメータを更新中',
      done: 'ネットワークのパラメータを更新しました',
      info: 'ネットワークのすべてのデバイスにパラメータを適用しました',
      info_without: '常に起動しているデバイスに新しいパラメータを適用しました。未適用：{{names}}',
      description: '{{deviceName}}の設定',
    },
  },
  parameter: {
    time: { header: '時刻の問い合わせ', description: 'デバイス同士が時刻を問い合わせます' },
    time_reach: {
      header: '時刻の問い合わせが届く範囲（TTL）',
      description: '問い合わせを中継するデバイスの数',
    },
    presets_header: 'ネットワークパラメータのプリセット',
    set_all: 'すべてのデバイスに設定',
    preset: {
      description: 'ネットワークの規模',
      default: 'デフォルト',
      small: '小規模',
    },
    network: {
      retransmissions_count: {
        header: '送信メッセージの回数',
        description: 'ネットワーク層で送信するメッセージの回数',
      },
      transmissions_interval: {
        header: '送信メッセージの間隔',
        description: '送信メッセージ間隔の遅延（ミリ秒単位）',
      },
    },
    relay: {
      count: {
        header: '転送メッセージの回数',
        description: 'ネットワーク層で転送するメッセージの回数',
      },
      interval: {
        header: '転送メッセージの間隔',
        description: '転送メッセージ間隔の遅延（ミリ秒単位）',
      },
    },
  },
  generic: {
    progress: '進行状況',
    configured: '設定したデバイス',
    failed: '失敗したデバイス',
    retry: 'リトライ',
    minutes_remaining: '残り分',
    seconds_remaining: '残り秒',
  },
  reset: {
    header: 'デバイスをリセットする',
    title: 'アプリでデバイスをリセット',
    description: 'リセットできるデバイスを探す',
  },
  expert: {
    activate: 'エキスパート設定を有効にする',
  },
  provisioner: {
    title: 'プロビジョナー',
    address: '現在のプロビジョナーのアドレス',
    alert: {
      title: 'プロビジョナーのアドレスを変更しますか？',
      description:
        '現在のプロビジョナー（スマートフォンまたはタブレット）のユニキャストアドレスが変更されます',
      change: '変更',
    },
  },
  gateway: {
    title: 'Linvoゲートウェイ',
    wifi: {
      title: 'WiFiオプションを有効にする',
      subtitle: 'WiFi対応（試験的な機能）',
    },
  },
  ota: {
    title: '更新モード',
    item: {
      title: 'アプリで更新モードにする',
      description: 'デバイスを更新モードに切り替える',
    },
    help: {
      title: 'ヘルプ',
      description:
        '更新モードにするデバイスの電源を入れ直してください。リストに表示されてから3秒以上待ち、デバイスをタップします。電池式のデバイスは、いずれかのボタンを押し続けてスリープを防いでください。',
      button_title: '詳しく見る',
    },
  },
};
