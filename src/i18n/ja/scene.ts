/**
 * Japanese texts for building scenes and storing them on devices. Creating, updating and deleting
 * share one shape of title, success_subtitle and unfinished, so the same progress view can serve
 * all three, while the success title, abort alert and unreachable notice are common to them. The
 * task texts name the device being worked on, and unfinished describes devices the operation has
 * not reached yet.
 */
export default {
  subtitle: 'デバイス：{{deviceCount}}',
  management: {
    create: 'シーンを作成',
    name_placeholder: 'シーン名',
    settings_name: 'デバイスを調整',
    loading: {
      step_1: 'シーンを準備しています',
      step_2: 'シーンをデバイスに保存しています',
      step_3: 'シーンを仕上げています',
      step_deleting: 'シーンをデバイスから削除しています',
      success: {
        title: '完了しました！',
      },
      abort_alert: {
        title: 'お待ちください',
        description: 'デバイスを更新しています。終わるまで、アプリを開いたままお待ちください。',
      },
      unreachable: {
        no_connection: 'デバイスの応答なし',
        info: '一部のデバイスが応答しません。電源が入っていて、近くにあることを確認してください。アプリは接続を試し続けます。',
      },
      creating: {
        title: 'シーンを作成中',
        success_subtitle: 'シーンが使えるようになりました',
        unfinished: '一部のデバイスに保存されていません',
      },
      updating: {
        title: 'シーンを保存中',
        success_subtitle: 'シーンを保存しました',
        unfinished: '一部のデバイスに変更が保存されていません',
      },
      deleting: {
        title: 'シーンを削除中',
        success_subtitle: 'シーンを削除しました',
        unfinished: '一部のデバイスから削除されていません',
      },
    },
    device: {
      limit: 'シーンの上限に達しました',
    },
    task: {
      adding: '{{deviceName}}に保存しています',
      deleting: '{{deviceName}}から削除しています',
    },
  },
};
