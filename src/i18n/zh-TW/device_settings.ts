/**
 * Covers the device page in Traditional Chinese: controls, settings, upgrade obstacles, deletion
 * and panels for particular device kinds. Two removals must stay distinct: delete takes the device
 * out and resets it, whereas forget_popup removes it from the app but leaves its configuration, so
 * the user has to reset it by hand before adding it again. Remote behaviour also comes in two
 * wordings: alternate describes a first and a second press, v2.alternate_hint a short and a long
 * one. Brightness ranges, such as dusk at 20–75%, and the five-minute test mode are fixed text and
 * don't follow values held elsewhere.
 */
export default {
  title: '設備',
  brightness: '亮度',
  temperature: '色溫',
  color: '顏色',
  forget: '忘記設備',
  firmware: '韌體',
  bootloader: '基礎韌體',
  default_device_name: '新設備',
  edit_config: '重新配置',
  closet_activate: '啟動馬達',
  color_run: '色彩循環',
  upgrade: {
    title: '更新設備',
    not_reachable: {
      title: '設備沒有回應',
      hint: '請確認設備已通電，並靠近設備。',
    },
    indirect: {
      title: '無法直接連接',
      hint: '設備只能透過其他設備回應。請靠近設備，然後再試一次。如果仍然不行，可能有另一支手機已連接到此設備，請在那支手機上關閉應用程式。',
    },
    low_battery: {
      title: '電量太低',
      hint: '請更換電池或充電，再試一次。',
    },
    not_possible: {
      title: '無法更新',
      hint: '應用程式無法更新這台設備。您可以照常繼續使用。',
    },
  },
  header_device: {
    name: '設備名稱',
  },
  controls: {
    on: '開',
    off: '關',
    unreachable: '無回應',
    unreachable_hint:
      '請確認設備已通電。若設備已重置，請重新加入。若曾在另一支手機上更改設備，請從那支手機重新分享網路。',
  },
  check: {
    battery: {
      default: '檢查電池',
      status: {
        title: '電池狀態',
        description: {
          full: '電池狀況良好',
          empty: '電量不足，請儘快更換電池。',
        },
      },
    },
  },
  delete: {
    popup: {
      title: '要刪除{{type}}嗎？',
      text: '設備會從您的網路移除並重置，之後可以重新加入。\n\n設備使用電池嗎？請按住任一按鍵將它喚醒。',
    },
    unreachable_popup: {
      Button: '仍要刪除',
      title: '設備沒有回應',
      text: '請確認設備已通電，並靠近設備。設備使用電池嗎？請按住任一按鍵。\n若改為忘記設備，您需要自行手動重置。',
    },
  },
  not_controllable: '這個設備無法透過應用程式控制。您可以在上方的選單中變更名稱和設定。',
  curtain_position: '位置',
  forget_popup: {
    title: '要忘記{{type}}嗎？',
    text: '設備會從應用程式移除，但保留原有配置。重新加入前請先手動重置，方法請見設備說明書。',
    confirm: '忘記',
  },
  lift: {
    up: '升起電視',
    down: '降下電視',
  },
  quendra: {
    title: '網路分配器',
    ports: '連接埠',
    channel: '通道',
    save_config_button: '儲存配置',
    which_devices: '插上了哪些設備？',
    firmware_to_low: '請先更新韌體，再配置這台設備',
    update_device_version: '更新設備',
    sensor: {
      title: '感應器',
      button: '連接感應器',
      button_no_sensor: '沒有感應器',
      port: '感應器連接埠',
      port_no_sensor: '未使用感應器連接埠',
    },
    empty: {
      hint: '這裡還沒有配置任何設備。\n現在就來加入吧！',
      slot: '空的',
      add_button: '加入設備',
      enocean_slot: '沒有EnOcean開關',
      config: {
        title: '尚未配置',
        description: '請加入插在連接埠上的設備。',
      },
    },
    no_config: {
      title: '尚未配置',
      description: '配置',
    },
    enocean: {
      port: 'EnOcean',
      port_unconfigured_warning: '尚未學習',
    },
  },
  device_no_config: {
    title: '尚未配置',
    description: '使用前請先配置這台設備。',
  },
  alert_not_provisioned: {
    title: '這台設備還不屬於您的網路',
    button: '加入設備',
  },
  battery_powered: {
    error: '電池沒電了，請更換。',
    warning: '電量不足，請儘快更換電池。',
    selection: {
      default: '要控制什麼？',
      none: '無',
      none_description: '開關不控制任何設備',
      group: {
        title: '群組',
        description: '開關控制一個群組',
        on: '開啟',
        off: '關閉',
        on_description: '開啟群組',
        off_description: '關閉群組',
      },
    },
    select: {
      group: {
        default: '選擇群組',
        title: '群組',
        description: '開關所控制的設備',
      },
    },
  },
  lighting_pad_selection: {
    none: '無',
    group: '群組',
    self: '這個Lighting Pad',
    none_description: '感應器不控制任何燈',
    group_description: '感應器控制一個群組',
    self_description: '感應器控制自己的燈',
    disable_sensor: '關閉感應器',
    enable_sensor: '開啟感應器',
    control_replacement: '想讓它控制別的設備嗎？\n請使用「控制對象」區塊中的切換圖示。',
  },
  remote: {
    behaviour: {
      scene_title: '遙控器的操作方式',
      section_title: '中央按鍵',
      toggle: {
        title: '反向切換',
        hint: '開著的燈會關閉，關著的燈會開啟',
      },
      alternate: {
        title: '固定切換',
        hint: '第一次按開啟群組，再按一次關閉群組',
      },
      v2: {
        section_title: '中央按鍵',
        alternate_hint: '短按開啟群組，長按關閉群組',
      },
    },
  },
  furniture_sensor: {
    settings_section_label: '設定',
    action: '動作',
    after_run_time: '關閉延遲之後',
    motion_detected: '偵測到動作時',
    selection: {
      group_description: '感應器控制一個群組',
    },
    brightness: {
      title: '亮度門檻',
      subtitle_active: '夠暗時才開啟',
      subtitle_inactive: '任何亮度都會開啟',
      range_night: '夜晚，1–20%',
      range_dusk: '黃昏，20–75%',
      range_roomlight: '室內光，75–90%',
      range_daylight: '日光，90%以上',
    },
    runtime: {
      title: '關閉延遲',
      description: '最後一次動作後，設備持續開啟的時間',
    },
    fadeOff: {
      title: '淡出時間',
      description: '關燈時，燈光逐漸變暗的時間',
    },
    onDelay: {
      title: '開啟延遲',
      description: '感應器開啟設備前的等待時間',
    },
  },
  color_effects: {
    title: '色彩效果',
    start_button: '開始色彩循環',
    stop_button: '停止色彩循環',
    speed: {
      slow: '慢',
      fast: '快',
      time_label: '每輪色彩{{seconds}}秒',
      default: '一般',
      description: '速度',
    },
  },
  gateway: {
    setup: 'Gateway已屬於這個網路。\n\n您移交網路後，擁有者切換到控制模式，在那裡連結Amazon帳戶，完成設定。',
    limitation: {
      title: '每個網路一台Gateway',
      description: '這個網路已有Gateway。請先刪除它，再加入另一台。',
    },
  },
  shutter: {
    up: '上',
    down: '下',
  },
  socket: {
    power: '開啟或關閉',
  },
  information: {
    title: '設備資訊',
    up_to_date: '您的設備已是最新版本',
    update_available: '您的設備有可用的更新',
    version_unknown: '韌體版本尚不清楚',
    firmware: '韌體版本{{version}}',
    bootloader: '基礎韌體版本{{version}}',
  },
  settings: {
    title: '設定',
    settings_section: '設定',
    information_section: '資訊',
    ble: {
      title: '藍牙連線',
      connected: '已連接',
      not_connected: '未連接',
      connect: '連接',
      disconnect: '中斷連接',
    },
    limits: {
      title: '數量上限',
      help: '每台設備能容納的群組、場景和排程數量有限。達到上限時，請先將設備從其中一個移除，再加入另一個。',
    },
  },
  enocean: {
    add: '加入EnOcean開關',
  },
  move: {
    title: '移到其他房間',
  },
  flap_fitting: {
    unconfigured: '這個掀門還沒有設定。\n現在就開始吧！',
    door_type: {
      title: '門板種類',
      wood: '木頭',
      glass: '玻璃',
    },
    settings: {
      title: '設備設定',
      blocking_time: {
        title: '鎖定時間',
        description: '五金保持鎖定的時間',
      },
      hold_open_time: {
        title: '保持開啟時間',
        description: '五金讓掀門保持開啟的時間',
      },
    },
  },
  jung_button: {
    layout: {
      change_layout: '變更配置圖',
      title: '配置圖',
      configure: '配置',
      reconnect: '換了配置圖後，您需要重新連接按鍵。',
      singleGangButtons: '2個按鍵',
      singleGangRocker: '按板',
      doubleGangButtonsButtons: '2個按鍵 + 2個按鍵',
      doubleGangRockerButtons: '按板 + 2個按鍵',
      doubleGangButtonsRocker: '2個按鍵 + 按板',
      doubleGangRockerRocker: '按板 + 按板',
    },
  },
  jung_sensor: {
    run_time_active: '最後一次動作後再把燈關掉',
    run_time_inactive: '只負責開燈',
    advanced_section: '進階設定',
    sensitivity: {
      title: '靈敏度',
      description: '感應器對動作的敏感程度',
    },
    advanced: {
      testMode: {
        description: '試試看感應器在哪裡能偵測到您。測試模式會在5分鐘後自動結束。',
        activate: '開始測試模式',
        stop: '停止測試模式',
      },
      alarmMode: {
        description: '只要感應器偵測到動作，就會反覆開燈。',
        activate: '開始警報模式',
        stop: '停止警報模式',
      },
    },
  },
  debug_device: {
    title: '設備除錯',
  },
  debug_node: {
    title: '節點除錯',
  },
  debug_model: {
    title: '模型除錯',
  },
  permanent_power: {
    state: '永遠開啟',
    label: '電源',
  },
};
