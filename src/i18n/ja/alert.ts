/**
 * Japanese text for warnings about the connection, Bluetooth, location services, firmware and
 * large groups. The large group advice depends on the control: the default text recommends
 * separate on and off actions, the remote text recommends switching the whole group at once. The
 * connecting and resetting labels end in a colon because a name is meant to follow, and
 * connecting_default supplies the generic word "network". The device_module texts ask before a
 * channel or button is disconnected and share one description.
 */
export default {
  missmatch: '内部DBに不一致があります',
  dismiss: '隠す',
  cancel: 'キャンセル',
  control_large: {
    group: {
      default: '注意：大きなグループ',
      description:
        '大きなグループは、「グループをオン」と「グループをオフ」を別々に使うと、よりスムーズに操作できます。',
      remote: '注意：大きなグループ',
      remote_description: '大きなグループは、「一括切り替え」を使うと、よりスムーズに操作できます。',
    },
  },
  outdated_fw: {
    title: 'ファームウェアアップデートが可能',
    button: '今すぐ更新',
  },
  network: {
    title: 'ネットワーク接続なし',
    reconnect: '再接続',
    searching: '探しています...',
    connecting: '接続中：',
    resetting: 'リセット中：',
    connecting_default: 'ネットワーク',
  },
  ble: {
    title: 'Bluetoothオフ',
    settings: 'オンにする',
  },
  location: {
    title: '位置情報サービスオフ',
    settings: 'オンにする',
  },
  no_ble: {
    title: 'Bluetoothをオンにしてください！',
    message: 'Bluetoothがオフになっています。続けるにはオンにしてください。',
  },
  device_module: {
    description: '現在の接続を解除してもよろしいですか？',
    remote: {
      title: 'チャネルの接続を解除しますか？',
    },
    wall_switch: {
      title: 'ボタンの接続を解除しますか？',
    },
  },
};
