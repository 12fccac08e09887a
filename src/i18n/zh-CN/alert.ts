/**
 * Supplies the Simplified Chinese texts for warnings about connection, Bluetooth, location and
 * large groups. Under control_large.group, default pairs with description and remote with
 * remote_description. The remote advice quotes the option “固定切换”, which is the title of
 * remote.behaviour.alternate in device_settings.ts, so renaming one without the other would send
 * users looking for a missing option.
 */
export default {
  missmatch: '内部数据库不匹配',
  dismiss: '关闭',
  cancel: '取消',
  control_large: {
    group: {
      default: '注意：大型组',
      description: '使用不同的按键分别打开和关闭大型组，控制效果会更好。',
      remote: '注意：大型组',
      remote_description: '大型组使用“固定切换”选项，控制效果会更好。',
    },
  },
  outdated_fw: {
    title: '固件更新可用',
    button: '立即更新',
  },
  network: {
    title: '没有网络连接！',
    reconnect: '重新连接',
    searching: '搜索中…',
    connecting: '正在连接',
    resetting: '正在重置',
    connecting_default: '网络',
  },
  ble: {
    title: '蓝牙已关闭',
    settings: '开启',
  },
  location: {
    title: '定位服务已关闭',
    settings: '开启',
  },
  no_ble: {
    title: '请开启蓝牙！',
    message: '蓝牙已关闭。请开启蓝牙以继续。',
  },
  device_module: {
    description: '您确定要移除当前连接吗？',
    remote: {
      title: '断开通道连接？',
    },
    wall_switch: {
      title: '断开按键连接？',
    },
  },
};
