/**
 * Holds the Simplified Chinese texts for a device's page: controls, updates, removal, sensors and
 * switch behaviour. Two removals must stay distinct: delete also resets the device so it can be
 * added again, while forget_popup leaves its configuration in place and so requires a manual reset
 * first. Under remote.behaviour, alternate.hint describes successive presses turning a group on
 * and then off, but v2.alternate_hint describes a short press for on and a long one for off. The
 * brightness ranges share their limits, so 20% appears in both range_night and range_dusk, and the
 * caller decides which applies. Keys are case-sensitive, including Button in unreachable_popup.
 */
export default {
  title: '设备',
  brightness: '亮度',
  temperature: '色温',
  color: '颜色',
  forget: '忽略设备',
  firmware: '固件',
  bootloader: '基础固件',
  default_device_name: '新设备',
  edit_config: '重新配置',
  closet_activate: '启动电机',
  color_run: '颜色循环',
  upgrade: {
    title: '更新设备',
    not_reachable: {
      title: '设备未响应',
      hint: '请确认设备已通电，并靠近设备。',
    },
    indirect: {
      title: '无法直接连接',
      hint: '设备只能通过其他设备响应。请靠近设备，然后重试。如果仍然不行，可能有另一部手机已连接到此设备，请在那部手机上关闭应用程序。',
    },
    low_battery: {
      title: '电量过低',
      hint: '请更换电池或充电，然后重试。',
    },
    not_possible: {
      title: '无法更新',
      hint: '应用程序无法更新此设备。您可以照常继续使用它。',
    },
  },
  header_device: {
    name: '设备名称',
  },
  controls: {
    on: '开',
    off: '关',
    unreachable: '未响应',
    unreachable_hint:
      '请确认设备已通电。如果设备已被重置，请重新添加。如果在另一部手机上更改过设备，请从那部手机重新共享网络。',
  },
  check: {
    battery: {
      default: '检查电池',
      status: {
        title: '电池状态',
        description: {
          full: '电池状态良好',
          empty: '电量不足，请尽快更换电池。',
        },
      },
    },
  },
  delete: {
    popup: {
      title: '删除{{type}}？',
      text: '设备将从您的网络中移除并重置。之后您可以重新添加。\n\n设备由电池供电？请按住其任意按键将其唤醒。',
    },
    unreachable_popup: {
      Button: '仍然删除',
      title: '设备未响应',
      text: '请确认设备已通电，并靠近设备。设备由电池供电？请按住其任意按键。\n如果选择忽略设备，您需要手动重置它。',
    },
  },
  not_controllable: '此设备无法通过应用程序控制。您可以在顶部菜单中更改其名称和设置。',
  curtain_position: '位置',
  forget_popup: {
    title: '忽略{{type}}？',
    text: '设备将从应用程序中移除，但会保留其配置。重新添加之前请手动重置，方法见设备说明书。',
    confirm: '忽略',
  },
  lift: {
    up: '升起电视',
    down: '降下电视',
  },
  quendra: {
    title: 'Zentrio',
    ports: '端口',
    channel: '通道',
    save_config_button: '保存配置',
    which_devices: '插入了哪些设备？',
    firmware_to_low: '请更新固件以配置此设备',
    update_device_version: '更新设备',
    sensor: {
      title: '传感器',
      button: '连接传感器',
      button_no_sensor: '没有传感器',
      port: '传感器端口',
      port_no_sensor: '传感器端口未使用',
    },
    empty: {
      hint: '这里还没有配置设备。\n现在就添加吧！',
      slot: '空闲',
      add_button: '添加设备',
      enocean_slot: '没有EnOcean开关',
      config: {
        title: '尚未配置',
        description: '请添加插入端口的设备。',
      },
    },
    no_config: {
      title: '尚未配置',
      description: '配置',
    },
    enocean: {
      port: 'EnOcean',
      port_unconfigured_warning: '尚未对码',
    },
  },
  device_no_config: {
    title: '尚未配置',
    description: '使用前请先配置此设备。',
  },
  alert_not_provisioned: {
    title: '此设备尚未加入您的网络',
    button: '添加设备',
  },
  battery_powered: {
    error: '电池已耗尽，请更换。',
    warning: '电量不足，请尽快更换。',
    selection: {
      default: '要控制什么？',
      none: '无',
      none_description: '开关不控制任何设备',
      group: {
        title: '组',
        description: '开关控制一个组',
        on: '打开',
        off: '关闭',
        on_description: '打开组',
        off_description: '关闭组',
      },
    },
    select: {
      group: {
        default: '选择组',
        title: '组',
        description: '开关控制的设备',
      },
    },
  },
  lighting_pad_selection: {
    none: '无',
    group: '组',
    self: '此Lighting Pad',
    none_description: '传感器不控制任何灯',
    group_description: '传感器控制一个组',
    self_description: '传感器控制自身的灯',
    disable_sensor: '关闭传感器',
    enable_sensor: '打开传感器',
    control_replacement: '想让它控制其他设备吗？\n请使用“控制对象”部分的切换图标。',
  },
  remote: {
    behaviour: {
      scene_title: '遥控器操作方式',
      section_title: '中间按键',
      toggle: {
        title: '切换',
        hint: '亮着的灯关闭，关着的灯打开',
      },
      alternate: {
        title: '固定切换',
        hint: '第一次按打开组，再按一次关闭组',
      },
      v2: {
        section_title: '中间按键',
        alternate_hint: '短按打开组，长按关闭组',
      },
    },
  },
  furniture_sensor: {
    settings_section_label: '设置',
    action: '动作',
    after_run_time: '关闭延时之后',
    motion_detected: '检测到移动时',
    selection: {
      group_description: '传感器控制一个组',
    },
    brightness: {
      title: '亮度阈值',
      subtitle_active: '仅在足够暗时打开',
      subtitle_inactive: '在任何亮度下都打开',
      range_night: '夜晚，1–20%',
      range_dusk: '黄昏，20–75%',
      range_roomlight: '室内光，75–90%',
      range_daylight: '日光，高于90%',
    },
    runtime: {
      title: '关闭延时',
      description: '最后一次移动后设备保持打开的时间',
    },
    fadeOff: {
      title: '渐暗时间',
      description: '灯关闭时逐渐变暗的时间',
    },
    onDelay: {
      title: '开启延时',
      description: '传感器打开设备前等待的时间',
    },
  },
  color_effects: {
    title: '颜色效果',
    start_button: '开始颜色循环',
    stop_button: '停止颜色循环',
    speed: {
      slow: '慢',
      fast: '快',
      time_label: '每轮颜色循环{{seconds}}秒',
      default: '正常',
      description: '速度',
    },
  },
  gateway: {
    setup: '网关已属于此网络。\n\n您移交网络后，所有者切换到控制模式，在那里关联亚马逊账户以完成设置。',
    limitation: {
      title: '每个网络一个网关',
      description: '此网络已有网关。请先删除它，再添加另一个。',
    },
  },
  shutter: {
    up: '上',
    down: '下',
  },
  socket: {
    power: '打开或关闭',
  },
  information: {
    title: '设备信息',
    up_to_date: '您的设备已是最新',
    update_available: '您的设备有可用更新',
    version_unknown: '固件版本尚不清楚',
    firmware: '固件版本{{version}}',
    bootloader: '基础固件版本{{version}}',
  },
  settings: {
    title: '设置',
    settings_section: '设置',
    information_section: '信息',
    ble: {
      title: '蓝牙连接',
      connected: '已连接',
      not_connected: '未连接',
      connect: '连接',
      disconnect: '断开连接',
    },
    limits: {
      title: '数量上限',
      help: '每台设备能容纳的组、场景和定时数量有限。达到上限后，请先将设备从其中一个移除，再添加到另一个。',
    },
  },
  enocean: {
    add: '添加EnOcean开关',
  },
  move: {
    title: '移动到其他房间',
  },
  flap_fitting: {
    unconfigured: '此翻板尚未设置。\n现在就开始吧！',
    door_type: {
      title: '门板类型',
      wood: '木质',
      glass: '玻璃',
    },
    settings: {
      title: '设备设置',
      blocking_time: {
        title: '锁止时间',
        description: '五金件保持锁止的时间',
      },
      hold_open_time: {
        title: '保持打开时间',
        description: '五金件让翻板保持打开的时间',
      },
    },
  },
  jung_button: {
    layout: {
      change_layout: '更改布局',
      title: '布局',
      configure: '配置',
      reconnect: '更换布局后，您需要重新连接按键。',
      singleGangButtons: '2个按键',
      singleGangRocker: '翘板',
      doubleGangButtonsButtons: '2个按键 + 2个按键',
      doubleGangRockerButtons: '翘板 + 2个按键',
      doubleGangButtonsRocker: '2个按键 + 翘板',
      doubleGangRockerRocker: '翘板 + 翘板',
    },
  },
  jung_sensor: {
    run_time_active: '最后一次移动后重新关灯',
    run_time_inactive: '只开灯',
    advanced_section: '高级设置',
    sensitivity: {
      title: '灵敏度',
      description: '传感器对移动的敏感程度',
    },
    advanced: {
      testMode: {
        description: '测试传感器能在哪里感应到您。测试模式5分钟后自动结束。',
        activate: '开始测试模式',
        stop: '停止测试模式',
      },
      alarmMode: {
        description: '只要传感器检测到移动，就反复开灯。',
        activate: '开始警报模式',
        stop: '停止警报模式',
      },
    },
  },
  debug_device: {
    title: '调试设备',
  },
  debug_node: {
    title: '调试节点',
  },
  debug_model: {
    title: '调试模型',
  },
  permanent_power: {
    state: '始终打开',
    label: '电源',
  },
};
