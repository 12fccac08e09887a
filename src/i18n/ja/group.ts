/**
 * Supplies the Japanese wording for creating, changing and deleting device groups, as one nested
 * object looked up by key path. Creation and deletion each carry an abort alert asking the user to
 * keep the app open, because group data is still being written to or removed from the devices at
 * that point. Only device_count takes a value, and the name inside its braces has to match the one
 * the caller passes.
 */
export default {
  naming_button_next: '次へ',
  edition_success: 'グループを保存しました',
  image_selection_title: '画像を選ぶ',
  device_count: 'デバイス：{{deviceCount}}',
  settings_controls: {
    on: 'オン',
    off: 'オフ',
  },
  creation: {
    success: 'グループが使えるようになりました',
    success_title: '完了しました！',
    loading_abort_alert_description:
      'グループをデバイスに保存しています。終わるまで、アプリを開いたままお待ちください。',
    unreachable: {
      no_connection: 'デバイスの応答なし',
      info: '一部のデバイスが応答しません。電源が入っていて、近くにあることを確認してください。',
    },
  },
  deletion: {
    title: 'グループを削除中',
    success: 'グループを削除しました',
    success_title: '完了しました！',
    loading_abort_alert_description:
      'グループをデバイスから削除しています。終わるまで、アプリを開いたままお待ちください。',
    progress: {
      prepare: '準備しています',
      remove: {
        devices: 'デバイスをグループから外しています',
        group: 'グループを削除しています',
      },
    },
  },
  problems: {
    processing: '一部のデバイスに変更が反映されていません',
  },
  existing: {
    title: 'このグループはすでにあります',
    description: '同じデバイスのグループがすでにあります。そのグループを使いますか？',
    create: '新しいグループを作成',
    connect: 'このグループを使う',
  },
};
