/**
 * Japanese choices for finishing an installation (share the network, switch to control mode or
 * leave it), plus the prompt for a network without devices.
 */
export default {
  export: {
    title: '設置を完了',
    share: {
      headline: 'ネットワークを共有',
      description: 'ほかの人にネットワークを送る',
    },
    control: {
      headline: '操作モードに切り替える',
      description: 'このネットワークを試す、自分で使う',
    },
    leave: {
      headline: 'ネットワークから退出',
      description: '別のネットワークを開く、作成する',
    },
  },
  empty: {
    title: 'デバイスはまだありません。\n最初のデバイスを追加しましょう！',
    add: 'デバイスを追加',
  },
};
