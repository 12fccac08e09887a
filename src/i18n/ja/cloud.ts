/**
 * Japanese text for the cloud account, from sign-in, registration and verification to network
 * backup and linked services. The l tags in the terms and privacy lines enclose just the document
 * name, so a translation has to keep them around that phrase. Under network_state.update, info
 * means the phone holds the newer network and suggests uploading, while outdated means another
 * phone changed the cloud copy, so the user must choose between downloading it and overwriting it.
 * The delete text warns that the cloud version is not on this phone and will be lost for good. The
 * invalid credentials text leaves open whether the name or the password was wrong.
 */
export default {
  info: {
    title: 'Linvo Meshクラウド',
    description:
      'Orvanta Linvo Cloudなら、Linvo Mesh Gatewayを使ってネットワークをインターネットに接続し、バックアップや音声アシスタントとの連携ができます。',
    login_button: 'ログイン',
    register_button: '新規登録',
  },
  account: {
    email: 'メールアドレス',
    password: 'パスワード',
    logout: 'ログアウト',
    delete: {
      default: 'アカウントを削除',
      info: 'アカウントを削除すると、アップロードしたネットワークもすべて削除されます。\n続けてもよろしいですか？',
    },
  },
  login: {
    or_social: 'または',
    forgot_password: 'パスワードをお忘れですか？',
    email: {
      title: 'メールアドレス',
      placeholder: 'メールアドレス',
      invalid: '有効なメールアドレスではありません',
    },
    with: {
      google: 'Googleでサインイン',
      apple: 'Appleでサインイン',
    },
    password: {
      title: 'パスワード',
      login_button: 'ログイン',
    },
    error: {
      title: 'ログインできませんでした。',
      network: 'Linvo Meshクラウドのサーバーに接続できませんでした。',
      internal:
        'Linvo Meshクラウドのサーバーへのログイン中にエラーが発生しました。\n後でもう一度お試しください。',
      invalid_credentials: 'ユーザー名またはパスワードが違います。',
    },
  },
  registration: {
    terms: '<l>利用規約</l>に同意します',
    privacy: '<l>プライバシーポリシー</l>に同意します',
    title: '新規登録',
    info: 'Linvo Meshクラウドのアカウントを作成すると、Linvo Mesh Gatewayを使ってデバイスを操作できます',
    register: '登録する',
    or_social: 'または',
    terms_title: '新規登録',
    already_have_account: 'すでにアカウントをお持ちの場合は、ログインしてください。',
    login_instead: 'ログインする',
    error_title: '登録できませんでした',
    with: {
      google: 'Googleで登録',
      apple: 'Appleで登録',
    },
    form_error: {
      already_registered: 'このメールアドレスのアカウントはすでに登録されています',
      not_a_valid_email: '有効なメールアドレスを入力してください',
      password: {
        too_short: 'パスワードが短すぎます（8文字以上）。',
        found_in_breach: 'このパスワードは過去の情報漏えいで見つかったため、使用できません。',
        too_similar: 'パスワードがメールアドレスに似すぎています。',
      },
    },
  },
  overview: {
    title: 'Linvo Cloudアカウント',
    account_settings: 'アカウント設定',
    backup_and_sync: '同期したネットワーク',
    connected_services: '連携中のサービス',
  },
  oauth: {
    auth: {
      title: 'アカウントの認証',
    },
    consent: {
      title: 'アカウント連携の同意',
      info: 'アプリケーション「{{application}}」がLinvo Meshクラウドへのアクセスを求めています。次のアクセスを許可してください：',
      allow: '許可',
      deny: '許可しない',
      permissions: {
        offline: '期限が切れたアクセスを更新します。',
        read: 'デバイスの状態を読み取ります。',
        write: 'デバイスの状態を変更します。',
        unknown: '不明な権限です。',
      },
    },
    link: {
      title: 'アカウント連携の状況',
      failed: '連携できませんでした',
      success: 'アカウントを連携しました',
      back: '戻る',
    },
  },
  backup_settings: {
    title: 'バックアップと同期',
    none: 'アカウントにアップロードしたネットワークはまだありません。',
    no_networks: 'アカウントにアップロードしたネットワークはまだありません。',
  },
  services: {
    alexa: 'Amazon Alexa',
    settings: {
      title: '連携中のサービス',
      no_linked: 'アカウントと連携しているサービスはありません。',
    },
  },
  service: {
    linked: '{{client}}と連携しています',
    linked_alexa: 'オートメーションを作成したり、声でデバイスやシーンを操作したりできます。',
    not: {
      linked: '{{client}}と連携していません',
      linked_alexa:
        'デバイスを音声アシスタントのAmazon Alexaに接続しましょう。オートメーションを作成したり、声でデバイスを操作したりできます。\n\nAmazonのアカウントとAlexaアプリが必要です。',
    },
    button: {
      linked: '{{client}}との連携を解除',
      not_linked: '{{client}}と連携',
    },
  },
  network_state: {
    uploading: 'アップロードしています...',
    downloading: 'ダウンロードしています...',
    deleting: 'ネットワークを削除しています...',
    update: {
      title: '変更をバックアップ',
      info: 'このスマートフォンのネットワークは、クラウドにあるものより新しくなっています。',
      upload: 'クラウドにアップロード',
      outdated:
        '別のスマートフォンがクラウドのこのネットワークを変更しました。変更をダウンロードするか、もう一度アップロードして置き換えてください。',
    },
    delete: {
      title: '{{name}}をクラウドから削除しますか？',
      gateway: 'このネットワークのゲートウェイはクラウドに接続できなくなり、音声操作も使えなくなります。',
      text: 'このバージョンのネットワークは、このスマートフォンにはありません。完全に削除されます。',
    },
    download: 'スマートフォンにダウンロード',
  },
  password_update: {
    title: 'パスワードを変更',
    current_password: '現在のパスワード',
    new_password: '新しいパスワード',
    updated: 'パスワードを変更しました',
    update: '変更',
    error: 'ユーザー名またはパスワードが違います',
  },
  verification: {
    failed: 'アカウントを確認できませんでした',
    title: 'アカウントの確認',
    code: 'コード',
    verify: '確認',
    hint: 'メールアドレスにコードを送信しました。コードを入力するか、メールのリンクを開いてください。',
  },
  failure: {
    offline: 'Linvo Meshクラウドに接続できません。インターネット接続を確認して、もう一度お試しください。',
    other: 'うまくいきませんでした。後でもう一度お試しください。',
    session_ended: 'もう一度ログインしてください。',
  },
};
