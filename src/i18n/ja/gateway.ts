/**
 * Japanese text for bringing a gateway online by LAN cable or WiFi, linking it to the cloud and
 * Alexa, and setting up MQTT. The elsewhere text warns that connecting the gateway to one's own
 * account ends its use in the previous one. Deleting the MQTT settings clears them from the app
 * only; the gateway keeps running with its current ones until new ones are saved, and the text has
 * to keep saying so. Upload errors have two causes: description covers a failed transfer that can
 * be retried, while unfit rejects the file itself and asks for a certificate or key in PEM format
 * without a password.
 */
export default {
  fully_configured: 'ゲートウェイはクラウドに接続されています',
  network_configuration: {
    title: 'インターネットに接続',
    info: 'ゲートウェイをLANケーブルでルーターに接続してください',
    use_wifi: 'WiFiを使う',
  },
  cloud: {
    settings_button: 'クラウドの設定',
    connect: {
      info: 'ゲートウェイをクラウドに接続すると、ネットワークを安全にバックアップでき、Alexaを使って声で操作できます',
      button: 'クラウドに接続',
    },
  },
  link: {
    alexa: 'Alexaスキルと連携',
    alexa_info:
      '声やAlexaの定型アクションでデバイスを操作できます。AmazonアカウントとAlexaアプリが必要です。',
  },
  wifi: {
    selection: {
      title: 'WiFi',
      other: '別のネットワーク',
    },
    password: {
      title: 'WiFiのパスワード',
      placeholder: 'パスワード',
      button_connect: '接続',
    },
    custom: {
      title: '別のネットワーク',
      ssid_placeholder: 'ネットワーク名',
    },
    connection: {
      title: 'WiFiに接続中',
      info: 'ゲートウェイをWiFiネットワークに接続しています',
    },
    timeout: {
      title: 'WiFiネットワークに接続できません',
      subtitle: 'ネットワークのパスワードを確認して、もう一度お試しください。',
      retry: 'もう一度試す',
    },
  },
  not_logged_in: {
    title: 'クラウドに接続',
    info: 'あと少しです！\nゲートウェイをLinvo Cloudに接続すると、安全なバックアップと音声操作が使えます。',
    button: 'クラウドに接続',
  },
  elsewhere:
    'このゲートウェイが別のアカウントに接続されている場合、ご自分のアカウントに接続すると、元のアカウントでは使えなくなります。',
  configuring: {
    title: 'クラウドに接続中',
    info: 'ゲートウェイをクラウドに接続しています',
  },
  configuration_success: {
    title: '完了しました！',
    info: 'ゲートウェイの設定が完了し、使えるようになりました',
  },
  mqtt: {
    saved: { title: '保存しました', description: 'MQTTの設定を保存しました' },
    menu: 'MQTTを設定',
    title: 'MQTTの設定',
    delete_settings: '設定を削除',
    delete: {
      title: 'MQTTの設定を削除しますか？',
      text: 'この設定と証明書はアプリから消えます。ゲートウェイは、新しい設定が保存されるまで今の設定を使い続けます。',
    },
    incomplete_login: 'ユーザー名とそのパスワードを入力してください',
    too_long: 'テキストが長すぎて、ゲートウェイに保存できません',
    url: 'MQTTのURL',
    root_topic: 'ルートトピック',
    client_id: 'クライアントID',
    auth: '認証',
    username: 'ユーザー名',
    password: 'パスワード',
    server_certificate: 'サーバー証明書',
    upload_server_certificate: 'サーバー証明書をアップロード',
    client_certificate: 'クライアント証明書',
    upload_client_certificate: 'クライアント証明書をアップロード',
    client_key: 'クライアントキー',
    upload_client_key: 'クライアントキーをアップロード',
    upload: {
      progress: 'ファイルをアップロード中',
      success: {
        title: 'アップロードしました',
        description: 'ゲートウェイがファイルを受信しました',
      },
      error: {
        title: 'アップロードできませんでした',
        description: 'ゲートウェイがファイルを受信できませんでした。もう一度お試しください。',
        unfit:
          'ゲートウェイはこのファイルを使用できません。パスワードなしのPEM形式の証明書またはキーを選んでください。',
        retry_button: 'もう一度試す',
      },
    },
  },
};
