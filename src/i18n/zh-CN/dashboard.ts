/**
 * Holds the Simplified Chinese texts for the home screen: favourites, hints about unfinished work
 * and a setup checklist. Checklist entries mostly pair a title with one text per outcome, so the
 * caller picks the key from the state it finds. Under rooms.empty, none means that no room lacks
 * devices and takes no number. The single and multiple texts are identical because the Chinese
 * noun does not change with the count; 3 gives "3个房间没有分配设备". Both keys stay so that either choice
 * finds a text.
 */
export default {
  room_title: '房间',
  empty_hint: '还没有收藏。\n收藏组、场景和设备，它们就会集中显示在这里',
  finish_installation: '完成安装',
  room_title_all: '所有房间',
  unconfigured_gateway: {
    title: '配置网关',
    description: '网络中已添加网关，网络的所有者现在可以配置它',
    button: '开始配置',
  },
  unlinked: {
    title: '关联Alexa技能',
    description: '将您的Linvo Cloud账户与Alexa关联，即可用语音控制设备',
    button: '关联Alexa技能',
  },
  checklist: {
    unfinished: {
      title: '完成设备设置',
    },
    sensors: {
      title: '连接传感器',
      connected: '所有传感器均已连接',
      not_connected: '有些传感器尚未连接',
    },
    batteries: {
      title: '检查电池',
      good_condition: '所有电池状态良好',
      bad_condition: '有些电池需要更换',
      no_warning: '没有电池警告',
    },
    firmware: {
      title: '更新固件',
      updated: '所有设备均为最新版本',
      update_required: '有些设备需要更新',
    },
    rooms: {
      title: '将设备添加到房间',
      empty: {
        none: '所有房间都已分配设备',
        single: '{{count}}个房间没有分配设备',
        multiple: '{{count}}个房间没有分配设备',
      },
    },
  },
  unfinished_device: {
    title: '设置未完成',
    description: '您的一台设备在设置时被中断，暂时无法使用。',
  },
  battery_infobox: {
    title: '更换电池',
    description: '您的一台设备电量不足。\n请尽快更换电池，以确保正常使用。',
    goto: '前往设备',
  },
  empty: {
    hint: '收藏的组、场景和设备会显示在这里。',
    button: '管理收藏',
  },
  migration: {
    title: '迁移尚未完成',
    description: '还有设备没有迁移。完成迁移后即可使用所有新功能。',
    button: '继续',
  },
};
