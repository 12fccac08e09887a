export default {
  export: {
    title: '設置を完了',
    share: {
      headline: 'ネットワークを共有',
      description: 'ほかの人も使えるように、ネットワークを送る',
    },
    control: {
      headline: '操作モードに切り替える',
      description: 'このネットワークを試したり、自分で使ったりする',
    },
    leave: {
      headline: 'ネットワークから退出',
      description: '別のネットワークを開くか、新しく作成する',
    },
  },
  empty: {
    title: 'デバイスはまだありません。\n最初のデバイスを追加しましょう！',
    add: 'デバイスを追加',
  },
};
