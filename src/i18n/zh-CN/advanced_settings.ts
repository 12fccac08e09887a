/**
 * Holds the Simplified Chinese texts for expert options: mesh parameters, device reset, the
 * provisioner address and update mode. Under parameter, network concerns messages a device sends
 * itself and relay those it forwards; both intervals are described in milliseconds, so displayed
 * values must use that unit. After a run, process.info claims success on every device, while
 * info_without limits the claim to devices that are always awake and lists the rest through
 * {{names}}. The time labels in generic contain no number, so the value has to be shown beside
 * them. The update help keeps a fixed order: cycle the power, wait at least three seconds after
 * the device is listed, then tap it.
 */
export default {
  update_devices_header: '更新设备',
  advanced_section_header: '应用程序高级设置',
  device_list_info: {
    header: '显示设备信息',
    description: '显示相应的Zentrio名称',
  },
  group_publish: {
    header: '同步组内设备',
    description: '所有设备都会发布状态变化',
  },
  enable: {
    header: '启用参数设置',
    description: '调整技术参数',
    info: {
      header: '重要提示',
      description: '只有在您熟悉蓝牙Mesh参数时才使用这些设置，以免出现问题！',
    },
  },
  global: {
    parameter_header: '全局参数设置',
    network_paramerters: {
      header: '节点传输设置',
      description: '更改网络参数',
    },
    process: {
      title: '正在更新网络参数',
      done: '网络参数已更新',
      info: '参数已应用到网络中的所有设备',
      info_without: '始终处于唤醒状态的设备已获得新参数。未更改：{{names}}',
      description: '配置{{deviceName}}',
    },
  },
  parameter: {
    time: { header: '查询时间', description: '设备之间互相查询时间' },
    time_reach: { header: '时间查询的范围（TTL）', description: '一次查询经过多少个设备转发' },
    presets_header: '网络参数预设',
    set_all: '应用到所有设备',
    preset: {
      description: '网络规模',
      default: '默认',
      small: '小型',
    },
    network: {
      retransmissions_count: {
        header: '发出消息的次数',
        description: '每条消息发送多少次',
      },
      transmissions_interval: {
        header: '发出消息的间隔',
        description: '发出消息之间的延迟（毫秒）',
      },
    },
    relay: {
      count: {
        header: '转发消息的次数',
        description: '每条消息转发多少次',
      },
      interval: {
        header: '转发消息的间隔',
        description: '转发消息之间的延迟（毫秒）',
      },
    },
  },
  generic: {
    progress: '进度',
    configured: '已配置的设备',
    failed: '失败的设备',
    retry: '重试',
    minutes_remaining: '剩余分钟',
    seconds_remaining: '剩余秒数',
  },
  reset: {
    header: '重置设备',
    title: '通过应用程序重置设备',
    description: '搜索可重置的设备',
  },
  expert: {
    activate: '激活专家设置',
  },
  provisioner: {
    title: '配网设备',
    address: '当前配网设备地址',
    alert: {
      title: '更改配网设备地址？',
      description: '当前配网设备（手机或平板电脑）的单播地址将被修改',
      change: '更改',
    },
  },
  gateway: {
    title: 'Linvo网关',
    wifi: {
      title: '启用WiFi选项',
      subtitle: '实验性WiFi支持',
    },
  },
  ota: {
    title: '更新模式',
    item: {
      title: '通过应用程序进入更新模式',
      description: '让设备进入更新模式',
    },
    help: {
      title: '帮助',
      description:
        '请将需要进入更新模式的设备断电后重新通电。设备出现在列表中后至少等待三秒，再点按该设备。对于电池供电的设备，请按住任意按键使其保持唤醒。',
      button_title: '了解更多',
    },
  },
};
