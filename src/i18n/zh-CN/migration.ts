/**
 * Simplified Chinese wording for moving an existing network to the updated app and firmware, room
 * by room. The user goes to a room, its devices are prepared, updated and given back their
 * configuration, and onboarding texts then present the new features. Progress per room fills two
 * counts, so 3 of 8 reads 已更新（3/8）. Several texts explain changed behavior: a wall switch action
 * that toggled a group becomes separate on and off actions, furniture sensors use a preset instead
 * of a scene, and EnOcean is turned off on listed devices that reach their configuration limit.
 * The abort text warns that stopping midway can leave the network unusable.
 */
export default {
  title: '迁移',
  info: {
    title: '您的设备需要更新才能使用此版本的应用程序。更新后即可使用所有新功能。',
    hint: '所需时间取决于网络的规模。',
    features: {
      look: '更美观、更好用',
      cloud: 'Linvo Cloud和Alexa',
      scheduling: '定时和颜色循环',
      scenes: '包含各个房间设备的场景',
    },
  },
  wallswitch: {
    title: '墙壁开关有变化',
    subtitle:
      '以前，同一个按键操作既打开组也关闭组。更新后有两个独立的动作：一个打开组，另一个关闭组。\n这样，灯光总会如您所愿。',
  },
  location: {
    title: '前往房间',
    room: '房间：{{roomName}}',
    subtitle: '请进入此房间，让手机与设备保持最佳连接。',
    confirm: '我到了',
  },
  room: {
    title: '选择房间',
    updated: '更新成功',
    updated_count: '已更新（{{updatedDeviceCount}}/{{deviceCount}}）',
  },
  task: {
    not_updated: '尚未更新',
    progress: '正在更新...',
    error: '更新失败，点按重试。',
    low_battery: '电量过低',
  },
  loading: {
    title: '正在更新{{roomName}}',
    all: '全部更新',
    stop: '此设备完成后停止',
    tasks: {
      prepare: '正在准备更新',
      update: '正在更新设备',
      migrate: '正在恢复配置',
    },
    abort_alert: {
      title: '请稍候',
      description: '如果现在停止，网络可能无法使用。请等待更新完成，并保持应用程序打开。',
    },
  },
  success: {
    title: '大功告成！',
    subtitle: '{{roomName}}中的所有设备均已更新',
    configuration: '{{roomName}}中所有设备的配置均已更新',
  },
  onboarding: {
    app: {
      title: '欢迎使用新的应用程序！\n您的网络已是最新。快来看看有哪些新内容。',
      button: '查看新内容',
    },
    scenes: {
      title: '场景',
      description: '场景不再属于某个组。它们有了自己的标签页，并可包含各个房间的设备。',
    },
    home: {
      title: '首页',
      description: '首页带您进入房间和设备。收藏组、场景和设备，即可在首页找到它们。',
    },
    schedules: {
      title: '定时',
      description: '让灯在您选择的时间自动打开和关闭。',
    },
  },
  configuration: {
    title: '部分配置有变化',
    description: '为了给定时等新功能腾出空间，设备能同时拥有的功能会减少。因此，以下设备的EnOcean将被关闭：',
    info: '以后若要重新添加EnOcean开关，请减少使用的端口。',
    device_subtitle: '已达到配置上限',
  },
  furniture_sensor: {
    title: '家具传感器有变化',
    description: '传感器不能再激活场景。\n请改为选择一个预设。',
  },
  help: {
    title: '帮助',
    description:
      '请留在正在更新的设备附近，确认设备已打开，并断开其他应用程序（如Orvanta Linvo Mesh v1）与网络的连接。',
    button_title: '了解更多',
  },
};
