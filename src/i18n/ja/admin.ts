/**
 * Japanese text for locking the app behind a PIN. Setting a PIN takes two entries, set and then
 * repeat, and the mismatch text sends the user back to the first entry, whereas the error text
 * only asks for the PIN again. While locked, the texts promise that devices can still be operated
 * but the network cannot be changed by mistake. The alert covers an action that lacks permission
 * and offers the settings as the way to unlock.
 */
export default {
  settings: {
    kiosk: {
      title: 'PINあり',
    },
    pin: {
      entry: {
        error: 'PINが違います。もう一度入力してください。',
        mismatch: '2つのPINが一致しません。最初からやり直してください。',
      },
      unlock: {
        title: 'ロック解除',
        description: 'PINを入力すると、管理者の機能を使えるようになります',
      },
      lock: {
        title: {
          set: 'PINを設定する',
          repeat: 'PINの再入力',
        },
        description: {
          set: 'アプリのロックを解除するときに使うPINを決めてください。',
          repeat: 'PINを再入力してください。',
        },
      },
    },
    info: {
      description:
        'ロックモードでは、デバイスの操作だけができます。ネットワークが誤って変更されるのを防ぎます',
      header: 'ロック',
      activate: '有効にする',
    },
  },
  alert: {
    title: '権限がありません',
    description: 'ロックを解除しますか？',
    button: {
      cancel: 'キャンセル',
      go_to_settings: '設定',
    },
  },
};
