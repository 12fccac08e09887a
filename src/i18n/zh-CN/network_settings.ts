/**
 * Simplified Chinese wording for one network's settings: name, firmware state, optimization,
 * transmission values, archiving and removal. Forgetting has a text for the only network on the
 * phone, which asks for another to be added first, and an error text saying the network is still
 * there. `description_extended` also names the network and warns that its devices can no longer be
 * controlled. The two interval texts contain no unit, so the inserted value has to include it: "20
 * ms" gives 中继重传间隔：20 ms.
 */
export default {
  suggestions: '建议',
  new_title: '新网络',
  suggestion_back: '网络',
  forget_button: '忽略网络',
  forget: {
    only_one: '这是此手机上唯一的网络。请先添加另一个网络。',
    title: '忽略网络？',
    description: '网络将从此手机中移除。',
    success: '网络已从此手机中移除',
    error: {
      title: '网络未移除',
      description: '无法读取网络，它仍在此手机上。请重试。',
    },
    description_extended:
      '如果忽略“{{name}}”，它将从此手机上消失，您也无法再控制其设备。如需保留，请先共享。',
    button: {
      cancel: '取消',
      confirm: '忽略',
    },
  },
  firmware_section: {
    title: '固件版本',
    some: {
      outdated: '有些设备需要更新',
      outdated_description: '更新到版本{{version}}即可使用所有功能',
    },
    all_updated: {
      title: '所有设备均已是最新',
      description: '正在使用Orvanta Linvo Mesh版本{{version}}',
    },
  },
  assistant: {
    section_title: '优化助手',
    done: {
      title: '您的网络已优化',
      hint: '没有需要处理的事项',
    },
    optimize: {
      title: '优化您的网络',
      hint: '有更好的连接设置可用',
      button: '优化',
    },
  },
  manual: {
    bootloader_update_title: '更新设备的基础固件',
    resettable_title: '搜索可重置的设备',
    update_title: '搜索处于更新模式的设备',
  },
  input: {
    name_label: '网络名称',
    location: {
      label: '位置',
      placeholder: '例如：家庭',
    },
  },
  transmit: {
    count: '网络传输次数：{{transmitCount}}',
    interval: '网络传输间隔：{{interval}}',
    button: '设置网络传输',
  },
  relay: {
    count: '中继重传次数：{{relayCount}}',
    interval: '中继重传间隔：{{interval}}',
    button: '设置中继',
  },
  archive: {
    title: '归档',
  },
  unarchive: {
    title: '取消归档',
  },
};
