/**
 * Covers in Japanese the life of networks on the phone: creating, importing, scanning,
 * synchronizing, sharing, archiving and wiping them. The app reset alert says that all networks on
 * the phone are deleted for good, so it tells the user to share the ones to keep first. Creating
 * and sharing failures both point to low storage as the thing to fix, whereas a network that
 * cannot be opened is to be imported again from its file.
 */
export default {
  activate_button_label: '有効にする',
  export_popup_label: 'ネットワークを共有',
  active_label: '使用中',
  local: 'マイネットワーク',
  archived: 'アーカイブしたネットワーク',
  reset: {
    button_label: 'アプリをリセット',
    alert: {
      title: 'アプリをリセットしますか？',
      description:
        'このスマートフォンのネットワークがすべて削除されます。元に戻すことはできません。残したいネットワークは、先に共有してください。',
    },
  },
  device: {
    update: {
      device_button: 'デバイスを更新',
    },
  },
  empty: {
    placeholder: 'ネットワークはまだありません',
  },
  options: {
    create: {
      title: 'ネットワークを作成',
      description: '新しいネットワークから始める',
    },
    import: {
      title: 'ネットワークを読み込む',
      description: '.linvoファイルを開く',
    },
    scan: {
      title: 'QRコードをスキャン',
      description: '用意されたネットワークをダウンロードする',
    },
    synchronize: {
      title: 'ネットワークを同期',
      description: 'クラウドからネットワークを読み込む',
    },
  },
  rooms: {
    common: 'よく使われる部屋',
    others: 'その他の部屋',
    custom: {
      title: '自分で追加した部屋',
      create: '自分で部屋を追加',
    },
  },
  create: {
    button: 'ネットワークを作成',
    success_description: 'ネットワークの準備ができました。最初のデバイスを追加しましょう。',
    error: {
      title: 'ネットワークを作成できませんでした',
      description:
        'スマートフォンにネットワークを保存できませんでした。空き容量を増やして、もう一度お試しください。',
    },
  },
  share_error: {
    title: 'ネットワークを共有できませんでした',
    description:
      'ファイルを共有できませんでした。スマートフォンの空き容量を増やして、もう一度お試しください。',
  },
  open_error: {
    title: 'ネットワークを開けませんでした',
    description:
      'このネットワークを読み取れませんでした。共有してもらったものや、ファイルがあるものは、もう一度読み込んでください。',
  },
};
