/**
 * Provides Japanese texts for one network's settings: naming, firmware state, optimization,
 * transmit and relay values, archiving and forgetting. Forgetting has its own refusal, only_one,
 * for the last network on the phone, and description_extended names the network and warns that
 * control of its devices is lost. Both interval texts share the placeholder {{interval}}, while
 * the counts use {{transmitCount}} and {{relayCount}}. The intervals print no unit, so a unit
 * appears only if it is part of the value passed in.
 */
export default {
  suggestions: '候補',
  new_title: '新しいネットワーク',
  suggestion_back: 'ネットワーク',
  forget_button: 'ネットワークの登録を解除',
  forget: {
    only_one: 'このスマートフォンにあるネットワークはこれだけです。先に別のネットワークを追加してください。',
    title: 'ネットワークの登録を解除しますか？',
    description: 'ネットワークはこのスマートフォンから削除されます。',
    success: 'ネットワークをこのスマートフォンから削除しました',
    error: {
      title: '登録を解除できませんでした',
      description:
        'ネットワークを読み取れなかったため、このスマートフォンに残っています。もう一度お試しください。',
    },
    description_extended:
      '「{{name}}」の登録を解除すると、このスマートフォンから消え、デバイスを操作できなくなります。残しておくには、先に共有してください。',
    button: {
      cancel: 'キャンセル',
      confirm: '登録解除',
    },
  },
  firmware_section: {
    title: 'ファームウェアバージョン',
    some: {
      outdated: '更新が必要なデバイスがあります',
      outdated_description: 'すべての機能を使うには、バージョン{{version}}に更新してください',
    },
    all_updated: {
      title: 'すべてのデバイスが最新です',
      description: 'Orvanta Linvo Meshバージョン{{version}}をお楽しみください',
    },
  },
  assistant: {
    section_title: '最適化アシスタント',
    done: {
      title: 'ネットワークは最適化されています',
      hint: '必要な作業はありません',
    },
    optimize: {
      title: 'ネットワークを最適化',
      hint: 'よりよい接続設定があります',
      button: '最適化',
    },
  },
  manual: {
    bootloader_update_title: 'デバイスのベースファームウェアを更新',
    resettable_title: 'リセットできるデバイスを探す',
    update_title: '更新モードのデバイスを探す',
  },
  input: {
    name_label: 'ネットワーク名',
    location: {
      label: '場所',
      placeholder: '例：自宅',
    },
  },
  transmit: {
    count: 'ネットワーク送信回数：{{transmitCount}}',
    interval: 'ネットワーク送信間隔：{{interval}}',
    button: 'ネットワーク送信を設定',
  },
  relay: {
    count: 'リレー再送信回数：{{relayCount}}',
    interval: 'リレー再送信間隔：{{interval}}',
    button: 'リレーを設定',
  },
  archive: {
    title: 'アーカイブ',
  },
  unarchive: {
    title: 'アーカイブ解除',
  },
};
