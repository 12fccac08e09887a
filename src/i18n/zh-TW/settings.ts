/**
 * Supplies the Traditional Chinese texts of the settings: menu items, the control, setup and
 * locked modes, the theme, the appearance of device details, and the presets of a network. Only
 * the switches to setup and to control have a question to confirm. The presets bring their own
 * progress texts, because saving them writes to the devices: they ask the user to keep the app
 * open and say what to do when a device doesn't answer.
 */
export default {
  lock: '鎖定',
  share: '分享',
  disconnect: '離開',
  about_title: '關於應用程式',
  unlock: '解鎖',
  connect: '連接',
  section: {
    about: '關於',
  },
  item: {
    rooms: '房間',
    expert: '專家設定',
    about: '關於',
    demo: '示範模式',
    debug: '除錯記錄',
    network: '網路',
    terms: '使用條款',
    feedback: '意見回饋',
    privacy: '隱私權',
    help: '幫助和使用手冊',
    power_settings: '停電後的狀態',
    firmware_updates: '韌體更新',
    add_device: '加入設備',
    whats_new: '版本記錄',
    version: '版本',
    theme: '主題',
    network_settings: '網路設定',
    appearance: '外觀',
  },
  mode: {
    control: '控制模式',
    setup: '安裝模式',
    locked: '鎖定模式',
    switch: {
      confirm: '切換',
      to: {
        setup: {
          title: '要切換到安裝模式嗎？',
          description: '安裝模式是為專業人員設計的，用來加入和配置設備。',
        },
        control: {
          title: '要切換到控制模式嗎？',
          description: '您隨時可以回到安裝模式。',
        },
      },
    },
  },
  theme: {
    system: '與手機相同',
    light: '淺色',
    dark: '深色',
  },
  appearance: {
    device_details: {
      title: '設備詳細資料',
      default: '標準',
      extended: '完整',
    },
  },
  presets: {
    title: '情境預設',
    description: '編輯這個網路的情境預設',
    light_settings: {
      title: '燈光設定',
      brightness: '亮度',
      temperature: '色溫',
      color: '顏色',
      save: '儲存到所有設備',
    },
    progress: {
      success: {
        title: '任務完成！',
        subtitle: '情境預設已儲存',
      },
      abort_alert: {
        title: '請稍候',
        description: '情境預設還在儲存到您的設備。請等到完成，並讓應用程式保持開啟。',
      },
      unreachable: {
        no_connection: '設備沒有回應',
        info: '有些設備沒有回應。請確認設備已通電，並靠近設備。應用程式會繼續嘗試。',
      },
      updating: {
        title: '正在儲存情境預設',
      },
    },
  },
};
