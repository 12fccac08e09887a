/**
 * Traditional Chinese wording for the app's expert settings, chiefly Bluetooth Mesh parameters and
 * device maintenance. `parameter.network` concerns messages a device sends itself, while
 * `parameter.relay` concerns messages it passes on; each pairs a repeat count with a delay in ms.
 * `time_reach` describes TTL as the number of devices that forward one query. After applying
 * values to the network, `info_without` says devices that stay awake received them and lists the
 * unchanged ones. The `ota.help` order matters: power off, power on, wait at least three seconds
 * after the device appears, then tap it; battery devices need a button held to stay awake.
 */
export default {
  update_devices_header: '更新設備',
  advanced_section_header: '應用程式進階設定',
  device_list_info: {
    header: '顯示設備資訊',
    description: '顯示所屬網路分配器的名稱',
  },
  group_publish: {
    header: '同步群組內的設備',
    description: '所有設備都會發佈狀態變更',
  },
  enable: {
    header: '啟用參數設定',
    description: '調整技術參數',
    info: {
      header: '重要',
      description: '請先熟悉藍牙Mesh的參數再使用這些設定，以免發生問題！',
    },
  },
  global: {
    parameter_header: '全域參數設定',
    network_paramerters: {
      header: '節點傳輸設定',
      description: '變更網路參數',
    },
    process: {
      title: '正在更新網路參數',
      done: '網路參數已更新',
      info: '參數已套用至網路中的所有設備',
      info_without: '一直保持喚醒的設備已取得新參數。未變更：{{names}}',
      description: '正在配置 {{deviceName}}',
    },
  },
  parameter: {
    time: { header: '查詢時間', description: '設備之間會互相查詢時間' },
    time_reach: { header: '時間查詢的範圍（TTL）', description: '一次查詢經由多少個設備轉送' },
    presets_header: '預設網路參數',
    set_all: '套用至所有設備',
    preset: {
      description: '網路規模',
      default: '默認',
      small: '小型',
    },
    network: {
      retransmissions_count: {
        header: '傳出訊息次數',
        description: '每則訊息傳送的次數',
      },
      transmissions_interval: {
        header: '傳出訊息間隔',
        description: '傳出訊息之間的延遲（ms）',
      },
    },
    relay: {
      count: {
        header: '轉送訊息次數',
        description: '每則訊息轉送的次數',
      },
      interval: {
        header: '轉送訊息間隔',
        description: '轉送訊息之間的延遲（ms）',
      },
    },
  },
  generic: {
    progress: '進度',
    configured: '已配置的設備',
    failed: '失敗的設備',
    retry: '重試',
    minutes_remaining: '剩餘分鐘數',
    seconds_remaining: '剩餘秒數',
  },
  reset: {
    header: '重置設備',
    title: '透過應用程式重置設備',
    description: '搜尋可重置的設備',
  },
  expert: {
    activate: '啟用專家設定',
  },
  provisioner: {
    title: '配網裝置',
    address: '目前配網裝置的位址',
    alert: {
      title: '變更配網裝置的位址？',
      description: '目前配網裝置（手機或平板）的單點傳播位址將會變更',
      change: '變更',
    },
  },
  gateway: {
    title: 'Linvo Gateway',
    wifi: {
      title: '啟用 WiFi 選項',
      subtitle: '實驗性WiFi支援',
    },
  },
  ota: {
    title: '更新模式',
    item: {
      title: '透過應用程式進入更新模式',
      description: '讓設備進入更新模式',
    },
    help: {
      title: '幫助',
      description:
        '請關閉要更新的設備電源，再重新開啟。設備出現在清單後至少等三秒，再點選該設備。若設備使用電池，請按住任一按鍵，讓它保持喚醒。',
      button_title: '瞭解更多',
    },
  },
};
