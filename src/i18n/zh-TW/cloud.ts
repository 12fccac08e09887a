/**
 * Holds the Traditional Chinese wording for the cloud account, nested by flow from login and
 * registration through consent, backup and linked services to failures. Double-brace markers are
 * slots for runtime values: with client set to Alexa, service.linked reads "Alexa 已連結". Slot names
 * must stay spelled as they are, or the value handed in no longer matches. The l tags in terms and
 * privacy must stay paired around their text. too_short carries its minimum of 8 as fixed text, so
 * it doesn't follow a changed rule. network_state.update covers two directions: info for a newer
 * phone copy, outdated for a cloud copy changed elsewhere.
 */
export default {
  info: {
    title: 'Linvo Mesh Cloud',
    description:
      'Orvanta Linvo Cloud 透過 Linvo Mesh Gateway 將您的網路連上Internet，讓您備份網路並使用語音助理。',
    login_button: '登入',
    register_button: '註冊',
  },
  account: {
    email: '電子郵件',
    password: '密碼',
    logout: '登出',
    delete: {
      default: '刪除帳戶',
      info: '刪除帳戶會一併刪除所有已上傳的網路。\n您確定要繼續嗎？',
    },
  },
  login: {
    or_social: '或',
    forgot_password: '忘記密碼？',
    email: {
      title: '電子郵件',
      placeholder: '電子郵件',
      invalid: '電子郵件地址無效',
    },
    with: {
      google: '使用 Google 登入',
      apple: '使用 Apple 登入',
    },
    password: {
      title: '密碼',
      login_button: '登入',
    },
    error: {
      title: '登入失敗。',
      network: '無法連上Linvo Mesh雲端伺服器。',
      internal: '登入Linvo Mesh雲端伺服器時發生錯誤。\n請稍後再試。',
      invalid_credentials: '使用者名稱或密碼錯誤。',
    },
  },
  registration: {
    terms: '<l>我接受條款</l>',
    privacy: '<l>我接受隱私權政策</l>',
    title: '註冊',
    info: '建立Linvo Mesh Cloud帳戶，即可透過Linvo Mesh Gateway控制您的設備',
    register: '註冊',
    or_social: '或',
    terms_title: '註冊',
    already_have_account: '已經有帳戶了嗎？請直接登入。',
    login_instead: '改為登入',
    error_title: '註冊失敗',
    with: {
      google: '使用 Google 註冊',
      apple: '使用 Apple 註冊',
    },
    form_error: {
      already_registered: '這個電子郵件地址已經註冊過帳戶',
      not_a_valid_email: '您輸入的不是有效的電子郵件地址',
      password: {
        too_short: '密碼太短（至少 8 個字元）。',
        found_in_breach: '這組密碼曾出現在資料外洩事件中，無法使用。',
        too_similar: '密碼與電子郵件地址太相似。',
      },
    },
  },
  overview: {
    title: 'Linvo Cloud 帳戶',
    account_settings: '帳戶設定',
    backup_and_sync: '已同步的網路',
    connected_services: '已連結的服務',
  },
  oauth: {
    auth: {
      title: '帳戶驗證',
    },
    consent: {
      title: '帳戶連結授權',
      info: '您好，APP {{application}} 希望存取 Linvo Mesh Cloud，需要您的授權：',
      allow: '允許',
      deny: '拒絕',
      permissions: {
        offline: '存取權到期後自動續期。',
        read: '讀取設備的狀態。',
        write: '變更設備的狀態。',
        unknown: '未知的權限。',
      },
    },
    link: {
      title: '帳戶連結狀態',
      failed: '連結失敗',
      success: '帳戶已成功連結',
      back: '返回',
    },
  },
  backup_settings: {
    title: '備份與同步',
    none: '您的帳戶還沒有上傳任何網路。',
    no_networks: '您的帳戶還沒有上傳任何網路。',
  },
  services: {
    alexa: 'Amazon Alexa',
    settings: {
      title: '已連結的服務',
      no_linked: '您的帳戶沒有連結任何服務。',
    },
  },
  service: {
    linked: '{{client}} 已連結',
    linked_alexa: '建立自動化，用語音控制您的設備和場景。',
    not: {
      linked: '{{client}} 未連結',
      linked_alexa:
        '將您的設備與語音助理Amazon Alexa連結，建立自動化並用語音控制設備。\n\n您需要Amazon帳戶，並安裝Alexa應用程式。',
    },
    button: {
      linked: '停用{{client}}',
      not_linked: '連結 {{client}}',
    },
  },
  network_state: {
    uploading: '正在上傳...',
    downloading: '正在下載...',
    deleting: '正在刪除網路...',
    update: {
      title: '備份變更',
      info: '這支手機上的網路比雲端的版本還新。',
      upload: '上傳至雲端',
      outdated: '另一支手機更改了雲端的這個網路。請下載這些變更，或再次上傳以取代它們。',
    },
    delete: {
      title: '要從雲端刪除{{name}}嗎？',
      gateway: '這個網路的Gateway會失去與雲端的連線，語音控制也會無法使用。',
      text: '這支手機上沒有這個版本的網路。它會永久刪除。',
    },
    download: '下載到手機',
  },
  password_update: {
    title: '變更密碼',
    current_password: '目前的密碼',
    new_password: '新密碼',
    updated: '密碼已變更',
    update: '變更',
    error: '使用者名稱或密碼錯誤',
  },
  verification: {
    failed: '無法驗證帳戶',
    title: '驗證帳戶',
    code: '驗證碼',
    verify: '驗證',
    hint: '我們已將驗證碼寄到您的電子郵件信箱。請輸入驗證碼，或開啟郵件中的連結。',
  },
  failure: {
    offline: '無法連上Linvo Mesh Cloud。請檢查網路連線後再試一次。',
    other: '沒有成功，請稍後再試。',
    session_ended: '請重新登入。',
  },
};
