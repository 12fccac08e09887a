/**
 * Supplies the Traditional Chinese texts for adding a device: progress steps, failures with
 * advice, naming, the choice of a room, and the question whether a device that reappeared belongs
 * to the user. The connection advice is a template literal, so its line breaks, and any
 * indentation added there, become part of the text.
 */
export default {
  title: '正在加入{{deviceName}}',
  error_retry_button: '再試一次',
  connection_error: {
    title: '連線錯誤',
    instructions: `請檢查：
- 手機靠近設備嗎？請拿穩不要移動。
- 設備有電嗎？
- 設備使用電池嗎？請按任一按鍵將它喚醒。
- 設備的LED有規律地閃爍嗎？`,
  },
  configuration_error: {
    title: '配置錯誤',
    instructions: '無法完成設定，請再試一次。若仍無法解決，請重置設備。',
    unconfigured: '這台設備的設定沒有完成。請再試一次，或刪除設備。',
  },
  v3: {
    naming: {
      placeholder: '{{deviceDefaultName}}的名稱',
      unique_warning_label: '已有同名的設備',
    },
    room: {
      title: '選擇房間',
      button: '加入網路',
    },
  },
  device: {
    notification_complete: '設備已加入',
  },
  loading: {
    step_1: '正在連接設備',
    step_2: '正在取得設備資訊',
    step_3: '正在配置設備',
    abort_alert: {
      title: '請稍候',
      description: '若現在停止，設備可能會無法使用。請等到完成，並讓應用程式保持開啟。',
    },
  },
  provisioning_error: {
    title: '設備未加入',
    instructions: '無法將設備加入您的網路。請將手機靠近設備，再試一次。若仍無法解決，請重置設備。',
  },
  returning: {
    title: '這是您的設備嗎？',
    description:
      '{{deviceName}}似乎重新出現了，但識別碼是新的。只有在附近沒有其他人正在設定設備時，才回答「是」：它會取得您網路的金鑰。您的回答適用於現在重新出現的所有設備。',
    own: '是的，是我的',
    foreign: '否',
    waiting: '等待您的回答',
    waiting_hint: '設備可能已重新出現。請確認它是不是您的，讓應用程式可以繼續。',
  },
};
