/**
 * Simplified Chinese wording for how lights behave after a power outage: stay off, turn on, return
 * to the last state or start with a custom one. The default covers devices added later; existing
 * ones change through 应用到所有设备. That phrase in `info.description` quotes `default.button`, and
 * `default.update` quotes `button_update`, so each pair must be edited together.
 */
export default {
  header: '停电后的状态',
  configured: '已配置的设备',
  failed: '失败的设备',
  not_supported: '此设备不支持停电后的设置。',
  not_supported_short: '不支持',
  turn: {
    off: {
      title: '关',
      description: '停电后，灯保持关闭',
    },
    on: {
      title: '开',
      description: '停电后，灯打开',
    },
  },
  alert: {
    title: '同时更改现有的灯吗？',
    description: '在大型网络中，这可能需要一些时间。',
    later: '稍后',
    now: '现在',
  },
  remember: {
    title: '上次状态',
    description: '停电后，灯恢复到上次的状态',
  },
  default: {
    title: '自定义状态',
    subtitle: '停电后，灯按您设定的状态启动',
    button: '应用到所有设备',
    update: '点按“使用当前设置”，灯就会以现在的设置启动',
    button_update: '使用当前设置',
    description: {
      title: '自定义状态',
      description: '您还可以设定灯如何启动。请为每盏灯单独设定：打开灯的页面，然后打开其设置。',
    },
  },
  info: {
    title: '停电后的默认状态',
    description: '此设置适用于您今后添加的设备。如需更改现有设备，请点按“应用到所有设备”。',
  },
  process: {
    title: '正在更新停电后的状态',
    done: '停电后的状态已更新',
    info: '设置已应用到您网络中的所有设备',
    info_without: '设置已应用到所有支持它的设备。未更改：{{names}}',
    description: '配置{{deviceName}}',
  },
};
