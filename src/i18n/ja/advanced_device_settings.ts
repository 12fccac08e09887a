/**
 * Japanese labels for how a device publishes status changes to a group and how a remote repeats
 * its messages; retransmitInterval is shown directly before "ms", so it has to be given in
 * milliseconds.
 */
export default {
  header: '詳細設定',
  publish: {
    none_description: 'グループなし',
    state: {
      header: 'ステータスの変更を公開する',
      description: 'グループへ：',
    },
  },
  remote: {
    publish_retransmissions: {
      title: '再送信の設定を公開する',
      count: 'Publish再送信カウント：{{retransmitCount}}',
      interval: '再送信の間隔を公開する：{{retransmitInterval}}ms',
    },
  },
};
