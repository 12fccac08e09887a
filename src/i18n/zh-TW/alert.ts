/**
 * Traditional Chinese wording for warnings and connection states. Large groups get different
 * advice by control type: separate on and off buttons by default, the 固定切換 option for remotes. In
 * `device_module`, one confirmation text serves two titles, for a remote's channel and a wall
 * switch's button.
 */
export default {
  missmatch: '內部資料庫不一致',
  dismiss: '關閉',
  cancel: '取消',
  control_large: {
    group: {
      default: '注意：大型群組',
      description: '大型群組請用不同的按鍵分別開啟和關閉，控制起來會更順暢。',
      remote: '注意：大型群組',
      remote_description: '大型群組請使用「固定切換」選項，控制起來會更順暢。',
    },
  },
  outdated_fw: {
    title: '有新版本可更新',
    button: '立即更新',
  },
  network: {
    title: '沒有網路連線！',
    reconnect: '重新連接',
    searching: '搜尋中...',
    connecting: '正在連接',
    resetting: '正在重置',
    connecting_default: '網路',
  },
  ble: {
    title: '藍牙已關閉',
    settings: '開啟',
  },
  location: {
    title: '定位服務已關閉',
    settings: '開啟',
  },
  no_ble: {
    title: '請開啟藍牙！',
    message: '藍牙目前已關閉，請開啟後再繼續。',
  },
  device_module: {
    description: '您確定要移除目前的連接嗎？',
    remote: {
      title: '要中斷頻道的連接嗎？',
    },
    wall_switch: {
      title: '要中斷按鍵的連接嗎？',
    },
  },
};
