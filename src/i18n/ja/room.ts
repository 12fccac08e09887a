/**
 * Japanese texts for creating and deleting rooms and for moving devices between them. Deletion
 * depends on moving: a room that still holds devices first needs a target room, as its description
 * says. In move.progress, step2 and step3 both use {{name}} but for different rooms, the one being
 * left and then the one being joined, so the value has to change between the steps.
 */
export default {
  title: '部屋',
  management: {
    title: '部屋',
    create: '部屋を作成',
    add: '部屋を追加',
    name_placeholder: '部屋の名前',
    empty_placeholder: 'この部屋にはデバイスがありません',
  },
  create: {
    button_title: '部屋を作成',
  },
  delete: {
    title: '{{roomName}}を削除',
    question: '{{roomName}}を削除しますか？',
    description: '部屋は完全に削除されます。デバイスがある場合は、先に移動先の部屋を選びます。',
    abort_alert: {
      title: 'お待ちください',
      description: 'デバイスを更新しています。終わるまで、アプリを開いたままお待ちください。',
    },
    progress: {
      prepare: '準備しています',
      remove: {
        group: '部屋を削除しています',
      },
    },
    success: {
      description: '部屋を削除しました',
    },
  },
  move: {
    title: 'デバイスを移動',
    select_all: 'すべて選択',
    deselect_all: '選択をすべて解除',
    move_to: '移動先',
    progress: {
      title: 'デバイスを移動中',
      step1: '移動を準備しています',
      step2: '「{{name}}」から外しています',
      step3: '「{{name}}」に追加しています',
    },
    success: {
      title: '完了しました！',
      subtitle: 'デバイスを新しい部屋に移動しました',
    },
    error: {
      title: '移動できませんでした',
      subtitle: 'デバイスを移動できませんでした。もう一度お試しください。',
      device_subtitle: 'この部屋への移動が完了していません',
    },
    problems: {
      deleting: 'この部屋から移動が完了していないデバイスがあります',
    },
  },
};
