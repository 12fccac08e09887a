/**
 * Japanese text for firmware updates of one or several devices. The stages run from preparing and
 * finding the device through the base firmware and the firmware to restoring or migrating its
 * configuration; restore brings back the earlier settings, migrate adapts them to the new
 * firmware. Placeholders are matched by name, not position: with done 3 and total 5, the battery
 * hint puts the total first, while the total label shows 3/5. The percent value is inserted
 * without a sign of its own, so the caller has to include one. Battery devices get the extra
 * instruction to hold a button, which keeps them awake until the update ends.
 */
export default {
  title: 'デバイスの更新',
  search: 'デバイスを探す',
  successful: '更新しました',
  failure: '更新できませんでした',
  location: 'デバイスの近くへ行く',
  time: '更新が終わるまで待つ',
  procedure_overview: '更新の流れ',
  search_hint: '接続されるまでお待ちください',
  successful_hint: '新しくなったデバイスをお楽しみください！',
  failure_hint: 'デバイスは更新されていません。もう一度お試しください。',
  toast_progress: '更新しています...',
  location_hint: 'デバイスの場所：',
  time_hint:
    '約2分かかります。その間、デバイスがオン/オフしたり、反応しなかったりすることがあります。アプリを開いたままにしてください。',
  news: {
    title: '新しい点',
    hint: 'バージョン{{from}}から{{to}}になり、デバイスがより安定します。設定はそのまま残ります。',
  },
  prepare: {
    title: 'デバイスを準備する',
    hint: 'デバイスは自動的に更新モードになります',
  },
  found: {
    title: 'デバイスが見つかりました',
    hint: 'デバイスの近くにいてください',
    unknown_name: '不明なデバイス',
  },
  execute: {
    title: 'ファームウェアを更新する',
    bootloader: 'ベースファームウェアを更新する',
    hint: 'ファームウェアの更新が終わるまでお待ちください',
    bootloader_hint: 'ベースファームウェアの更新が終わるまでお待ちください',
  },
  placeholder: {
    title: 'デバイスが見つかりません',
    description: '近くにデバイスがありません。',
  },
  complete_multiple: {
    room: '完了しました！',
    button: '完了',
    room_hint: '{{room}}は最新の状態です',
    battery: {
      devices: '電池式のデバイス',
      devices_hint: '{{total}}台中{{done}}台を更新済み',
    },
    power: {
      devices: 'AC電源式のデバイス',
    },
  },
  fast: {
    successful: 'すでに最新です',
    successful_hint: 'デバイスのファームウェアは最新です',
  },
  restore: {
    config: '設定を元に戻す',
    config_hint: 'デバイスに更新前の設定を戻します',
  },
  migrate: {
    config: '設定を更新する',
    config_hint: '設定を新しいファームウェアに合わせます',
  },
  total: {
    title: '現在のステップ',
    progress: '全体の進行状況：{{percent}}',
    label: '更新したデバイス：{{done}}/{{total}}',
    update: {
      prepare_step: 'デバイスを準備する',
      bootloader_step: 'ベースファームウェアを更新する',
      firmware_step: 'ファームウェアを更新する',
    },
  },
  battery_label: {
    title: '電池式のデバイス',
    description: '更新が終わるまで、いずれかのボタンを押し続けてデバイスのスリープを防いでください。',
  },
  button: {
    start: '更新を開始',
  },
  provisioning: {
    title: '更新が必要です',
    subtitle: 'ネットワークで安定して使えるように、デバイスを今すぐ更新してください。',
    button: 'デバイスを更新',
  },
  settings: {
    title: '更新モードのデバイス',
  },
  loading: {
    title: 'デバイスを更新中',
    step1: 'デバイスに接続しています',
    step2: 'デバイスを更新しています',
    step3: '更新を確認しています',
  },
  success: {
    title: '更新が完了しました！',
    description: 'デバイスを更新しました',
  },
};
