/**
 * Walks a Japanese-speaking user through adding a device: connect, receive its information,
 * configure it, then name it and pick a room. The connection checklist is a template literal, so
 * its line breaks are part of the text and any indentation added to those lines would be
 * displayed. The returning branch asks about a known device with a new identity; answering yes
 * hands it the network key and applies to all devices coming back at that moment, hence the
 * caution.
 */
export default {
  title: '{{deviceName}}を追加中',
  error_retry_button: 'もう一度試す',
  connection_error: {
    title: '接続エラー',
    instructions: `次の点を確認してください：
- スマートフォンはデバイスの近くにありますか？動かさずに持ってください。
- デバイスの電源は入っていますか？
- 電池式ですか？いずれかのボタンを押して、スリープを解除してください。
- LEDは規則的に点滅していますか？`,
  },
  configuration_error: {
    title: '設定エラー',
    instructions:
      '設定を完了できませんでした。もう一度お試しください。それでもうまくいかないときは、デバイスをリセットしてください。',
    unconfigured: 'このデバイスの設定は完了していません。もう一度試すか、デバイスを削除してください。',
  },
  v3: {
    naming: {
      placeholder: '{{deviceDefaultName}}の名前',
      unique_warning_label: 'この名前のデバイスはすでにあります',
    },
    room: {
      title: '部屋を選ぶ',
      button: 'ネットワークに追加',
    },
  },
  device: {
    notification_complete: 'デバイスを追加しました',
  },
  loading: {
    step_1: 'デバイスに接続しています',
    step_2: 'デバイス情報を受信しています',
    step_3: 'デバイスを設定しています',
    abort_alert: {
      title: 'お待ちください',
      description:
        '今中断すると、デバイスが使えなくなるおそれがあります。終わるまで、アプリを開いたままお待ちください。',
    },
  },
  provisioning_error: {
    title: 'デバイスを追加できませんでした',
    instructions:
      'デバイスをネットワークに追加できませんでした。スマートフォンを近づけて、もう一度お試しください。それでもうまくいかないときは、デバイスをリセットしてください。',
  },
  returning: {
    title: 'お使いのデバイスですか？',
    description:
      '「{{deviceName}}」が戻ってきたようですが、識別情報が新しくなっています。今、近くでほかの人がデバイスを設定していない場合だけ「はい」を選んでください。このデバイスはネットワークの鍵を受け取ります。回答は、今戻ってくるすべてのデバイスに適用されます。',
    own: 'はい、自分のものです',
    foreign: 'いいえ',
    waiting: '回答を待っています',
    waiting_hint:
      'デバイスが戻ってきた可能性があります。アプリが続行できるように、お使いのものかどうかをお答えください。',
  },
};
