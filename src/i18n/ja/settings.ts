/**
 * Labels the Japanese settings menu together with its modes, theme, appearance and preset editor.
 * Three modes are named, but confirmation texts exist only for switching to setup and to control;
 * locking has just the short lock and unlock labels. Setup is presented as meant for
 * professionals, and the control text reassures the user that the change can be undone. Saving
 * presets writes to the devices, so it has its own abort alert and unreachable notice. In the
 * theme branch, light means the bright color scheme, although the same Japanese word also names
 * lamps.
 */
export default {
  lock: 'ロック',
  share: '共有',
  disconnect: '退出',
  about_title: 'アプリについて',
  unlock: 'ロック解除',
  connect: '接続',
  section: {
    about: '情報',
  },
  item: {
    rooms: '部屋',
    expert: 'エキスパート設定',
    about: 'アプリについて',
    demo: 'デモモード',
    debug: 'デバッグログ',
    network: 'ネットワーク',
    terms: '利用規約',
    feedback: 'フィードバック',
    privacy: 'プライバシー',
    help: 'ヘルプと使い方',
    power_settings: '停電後の動作',
    firmware_updates: 'ファームウェアの更新',
    add_device: 'デバイスを追加',
    whats_new: '新着情報',
    version: 'バージョン',
    theme: 'テーマ',
    network_settings: 'ネットワーク設定',
    appearance: '表示',
  },
  mode: {
    control: '操作モード',
    setup: '設置モード',
    locked: 'ロックモード',
    switch: {
      confirm: '切り替える',
      to: {
        setup: {
          title: '設置モードに切り替えますか？',
          description: '設置モードは専門家向けです。デバイスの追加や設定を行います。',
        },
        control: {
          title: '操作モードに切り替えますか？',
          description: 'いつでも設置モードに戻せます。',
        },
      },
    },
  },
  theme: {
    system: 'スマートフォンに合わせる',
    light: 'ライト',
    dark: 'ダーク',
  },
  appearance: {
    device_details: {
      title: 'デバイスの詳細',
      default: '標準',
      extended: '拡張',
    },
  },
  presets: {
    title: 'プリセット',
    description: 'ネットワークのプリセットを編集',
    light_settings: {
      title: 'ライトの設定',
      brightness: '明るさ',
      temperature: '色温度',
      color: 'カラー',
      save: 'すべてのデバイスに保存',
    },
    progress: {
      success: {
        title: '完了しました！',
        subtitle: 'プリセットを保存しました',
      },
      abort_alert: {
        title: 'お待ちください',
        description: 'プリセットをデバイスに保存しています。終わるまで、アプリを開いたままお待ちください。',
      },
      unreachable: {
        no_connection: 'デバイスの応答なし',
        info: '一部のデバイスが応答しません。電源が入っていて、近くにあることを確認してください。アプリは接続を試し続けます。',
      },
      updating: {
        title: 'プリセットを保存中',
      },
    },
  },
};
