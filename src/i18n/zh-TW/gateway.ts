/**
 * Holds the Traditional Chinese text for bringing a Gateway online by cable or WiFi, linking it to
 * the cloud and, separately, configuring MQTT. The WiFi texts follow the connection attempt:
 * selection, password or custom network, connecting, then a timeout with a retry. Deleting the
 * MQTT settings has a consequence its text must keep: the app clears them, yet the Gateway goes on
 * using the old ones until new ones are saved. Upload errors are split by cause, so description
 * suits a file that didn't arrive and can be retried, while unfit asks for a different file, in
 * PEM format without a password.
 */
export default {
  fully_configured: '您的Gateway已連上雲端',
  network_configuration: {
    title: '連上Internet',
    info: '請用網路線將Gateway接到路由器',
    use_wifi: '改用WiFi',
  },
  cloud: {
    settings_button: '雲端設定',
    connect: {
      info: '將Gateway連上雲端，就能安全備份網路，並透過Alexa用語音控制',
      button: '連上雲端',
    },
  },
  link: {
    alexa: '連結 Alexa 技能',
    alexa_info: '用語音和Alexa日常安排控制設備。您需要Amazon帳戶和Alexa應用程式。',
  },
  wifi: {
    selection: {
      title: 'WiFi',
      other: '其他網路',
    },
    password: {
      title: 'WiFi密碼',
      placeholder: '密碼',
      button_connect: '連接',
    },
    custom: {
      title: '其他網路',
      ssid_placeholder: '網路名稱',
    },
    connection: {
      title: '正在連接WiFi',
      info: '您的Gateway正在連接WiFi網路',
    },
    timeout: {
      title: '沒有連上WiFi網路',
      subtitle: '請檢查網路的密碼，再試一次。',
      retry: '再試一次',
    },
  },
  not_logged_in: {
    title: '連上雲端',
    info: '快完成了！\n將Gateway連上Linvo Cloud，就能安全備份並使用語音控制。',
    button: '連上雲端',
  },
  elsewhere: '如果這個Gateway已連上另一個帳戶，連上您的帳戶後，原本的帳戶就無法再使用它。',
  configuring: {
    title: '正在連上雲端',
    info: '正在將您的Gateway連上雲端',
  },
  configuration_success: {
    title: '任務完成！',
    info: '您的Gateway已設定完成，可以使用了',
  },
  mqtt: {
    saved: { title: '已儲存', description: 'MQTT設定已儲存' },
    menu: '配置MQTT',
    title: 'MQTT設定',
    delete_settings: '刪除設定',
    delete: {
      title: '要刪除MQTT設定嗎？',
      text: '應用程式會清除這些設定和憑證。在您儲存新的設定之前，Gateway會繼續使用它們。',
    },
    incomplete_login: '請輸入使用者名稱及其密碼',
    too_long: '文字太長，Gateway無法儲存',
    url: 'MQTT URL',
    root_topic: '根主題',
    client_id: '用戶端ID',
    auth: '身分驗證',
    username: '使用者名稱',
    password: '密碼',
    server_certificate: '伺服器憑證',
    upload_server_certificate: '上傳伺服器憑證',
    client_certificate: '用戶端憑證',
    upload_client_certificate: '上傳用戶端憑證',
    client_key: '用戶端金鑰',
    upload_client_key: '上傳用戶端金鑰',
    upload: {
      progress: '正在上傳檔案',
      success: {
        title: '檔案已上傳',
        description: 'Gateway已收到檔案',
      },
      error: {
        title: '上傳失敗',
        description: 'Gateway沒有收到檔案，請再試一次。',
        unfit: 'Gateway無法使用這個檔案。請選擇PEM格式且沒有密碼的憑證或金鑰。',
        retry_button: '再試一次',
      },
    },
  },
};
