/**
 * Simplified Chinese wording for the settings area: menu entries, app modes, theme, appearance and
 * light presets. Three modes are named, but `mode.switch.to` has confirmation texts for setup and
 * control only; locking uses the separate `lock` and `unlock` labels. The setup text describes
 * that mode as meant for professionals adding and configuring devices, and the control text says
 * the user can return at any time. Preset progress covers saving to devices, with an abort warning
 * and an unreachable text saying the app keeps trying.
 */
export default {
  lock: '锁定',
  share: '共享',
  disconnect: '离开',
  about_title: '关于应用程序',
  unlock: '解锁',
  connect: '连接',
  section: {
    about: '关于',
  },
  item: {
    rooms: '房间',
    expert: '专家设置',
    about: '关于',
    demo: '演示模式',
    debug: '调试日志',
    network: '网络',
    terms: '使用条款',
    feedback: '反馈',
    privacy: '隐私',
    help: '帮助和用户手册',
    power_settings: '停电后的状态',
    firmware_updates: '固件更新',
    add_device: '添加设备',
    whats_new: '版本历史',
    version: '版本',
    theme: '主题',
    network_settings: '网络设置',
    appearance: '外观',
  },
  mode: {
    control: '控制模式',
    setup: '安装模式',
    locked: '锁定模式',
    switch: {
      confirm: '切换',
      to: {
        setup: {
          title: '切换到安装模式？',
          description: '安装模式适合专业人员，用于添加和配置设备。',
        },
        control: {
          title: '切换到控制模式？',
          description: '您可以随时返回安装模式。',
        },
      },
    },
  },
  theme: {
    system: '跟随手机',
    light: '浅色',
    dark: '深色',
  },
  appearance: {
    device_details: {
      title: '设备详情',
      default: '标准',
      extended: '详细',
    },
  },
  presets: {
    title: '预设',
    description: '编辑此网络的预设',
    light_settings: {
      title: '灯光设置',
      brightness: '亮度',
      temperature: '色温',
      color: '颜色',
      save: '保存到所有设备',
    },
    progress: {
      success: {
        title: '大功告成！',
        subtitle: '预设已保存',
      },
      abort_alert: {
        title: '请稍候',
        description: '预设仍在保存到您的设备。请等待完成，并保持应用程序打开。',
      },
      unreachable: {
        no_connection: '设备未响应',
        info: '有些设备没有响应。请确认设备已通电，并靠近设备。应用程序会继续尝试。',
      },
      updating: {
        title: '正在保存预设',
      },
    },
  },
};
