/**
 * Simplified Chinese wording for the device update flow, from searching to the final result. The
 * groups mirror the stages: preparing, finding, flashing base firmware and firmware, then
 * restoring or migrating the configuration, while `total` labels overall progress across them.
 * `fast` covers a device that already has the newest firmware, and `placeholder` covers a search
 * that finds nothing. Double-brace tokens are filled by name, so they must survive translation
 * unchanged: done 2 and total 5 turn `total.label` into 已更新的设备：2/5. `total.progress` adds no
 * percent sign, so the value has to bring its own, as in 40%.
 */
export default {
  title: '更新设备',
  search: '正在搜索设备',
  successful: '更新成功',
  failure: '更新失败',
  location: '前往设备',
  time: '等待更新',
  procedure_overview: '操作步骤',
  search_hint: '请等待连接成功',
  successful_hint: '设备已是最新，可以放心使用！',
  failure_hint: '设备未更新，请重试。',
  toast_progress: '正在更新...',
  location_hint: '您的设备在这里：',
  time_hint: '大约需要两分钟。在此期间设备可能会熄灭再亮起，并且没有反应。请保持应用程序打开。',
  news: {
    title: '新内容',
    hint: '版本{{to}}将取代{{from}}，让设备更可靠。设备的设置保持不变。',
  },
  prepare: {
    title: '准备设备',
    hint: '设备会自动进入更新模式',
  },
  found: {
    title: '已找到设备',
    hint: '请留在设备附近',
    unknown_name: '未知设备',
  },
  execute: {
    title: '更新固件',
    bootloader: '更新基础固件',
    hint: '请等待固件更新完成',
    bootloader_hint: '请等待基础固件更新完成',
  },
  placeholder: {
    title: '未找到设备',
    description: '您附近没有设备。',
  },
  complete_multiple: {
    room: '完成！',
    button: '完成',
    room_hint: '{{room}}已是最新',
    battery: {
      devices: '电池供电的设备',
      devices_hint: '已更新{{done}}/{{total}}',
    },
    power: {
      devices: '市电供电的设备',
    },
  },
  fast: {
    successful: '已是最新',
    successful_hint: '设备已安装最新固件',
  },
  restore: {
    config: '恢复配置',
    config_hint: '设备将恢复之前的配置',
  },
  migrate: {
    config: '更新配置',
    config_hint: '配置将适应新固件',
  },
  total: {
    title: '当前步骤',
    progress: '总进度：{{percent}}',
    label: '已更新的设备：{{done}}/{{total}}',
    update: {
      prepare_step: '准备设备',
      bootloader_step: '更新基础固件',
      firmware_step: '更新固件',
    },
  },
  battery_label: {
    title: '电池供电的设备',
    description: '请让设备保持唤醒：按住其中一个按键，直到更新完成。',
  },
  button: {
    start: '开始更新',
  },
  provisioning: {
    title: '需要更新',
    subtitle: '请立即更新设备，使其在您的网络中可靠运行。',
    button: '更新设备',
  },
  settings: {
    title: '处于更新模式的设备',
  },
  loading: {
    title: '正在更新设备',
    step1: '正在连接设备',
    step2: '正在更新设备',
    step3: '正在检查更新',
  },
  success: {
    title: '更新完成！',
    description: '设备已成功更新',
  },
};
