/**
 * Describes in Japanese what lights do after a power cut: stay off, turn on, return to their last
 * state or use a stored one. Two texts quote button labels word for word, info.description quoting
 * default.button and default.update quoting default.button_update, so each pair has to be changed
 * together. When some devices do not support the setting, info_without lists them through
 * {{names}}.
 */
export default {
  header: '停電後の動作',
  configured: '設定したデバイス',
  failed: '失敗したデバイス',
  not_supported: 'このデバイスは、停電後の動作の設定に対応していません。',
  not_supported_short: '非対応',
  turn: {
    off: {
      title: 'オフ',
      description: '停電後、ライトはオフのままです',
    },
    on: {
      title: 'オン',
      description: '停電後、ライトがオンになります',
    },
  },
  alert: {
    title: '今あるライトの設定も変更しますか？',
    description: '大きなネットワークでは、時間がかかることがあります。',
    later: '後で',
    now: '今すぐ',
  },
  remember: {
    title: '直前の状態',
    description: '停電後、ライトは直前の状態に戻ります',
  },
  default: {
    title: 'カスタム',
    subtitle: '停電後、ライトは設定しておいた状態でオンになります',
    button: 'すべてのデバイスに設定',
    update: '「今の状態を使う」をタップすると、次からライトは今の状態でオンになります',
    button_update: '今の状態を使う',
    description: {
      title: 'カスタム',
      description:
        'ライトがどの状態でオンになるかを決めることもできます。ライトのページを1つずつ開き、それぞれの設定で行ってください。',
    },
  },
  info: {
    title: '停電後の動作の初期設定',
    description:
      'この設定は、これから追加するデバイスに適用されます。今あるデバイスも変更するには、「すべてのデバイスに設定」をタップしてください。',
  },
  process: {
    title: '停電後の動作を更新中',
    done: '停電後の動作を更新しました',
    info: 'ネットワークのすべてのデバイスに設定を適用しました',
    info_without: '対応するすべてのデバイスに設定を適用しました。未適用：{{names}}',
    description: '{{deviceName}}を設定しています',
  },
};
