/**
 * Supplies the Traditional Chinese text that accompanies a firmware update, from finding the
 * device through preparation and execution to success or failure. Base firmware and firmware have
 * separate wording in execute and total.update, because they appear as separate steps. Named slots
 * let the sentence order differ from the order of the values: news.hint puts to before from, so
 * 2.1 replacing 2.0 reads "版本2.1會取代2.0". The progress text has no percent sign of its own, so the
 * value in percent must bring one if it is to show. With done 3 and total 5, devices_hint becomes
 * "已更新3/5".
 */
export default {
  title: '更新設備',
  search: '正在搜尋設備',
  successful: '更新成功',
  failure: '更新失敗',
  location: '走到設備旁邊',
  time: '等待更新',
  procedure_overview: '更新步驟',
  search_hint: '請等到連接完成',
  successful_hint: '設備已是最新版本，請放心使用！',
  failure_hint: '設備沒有更新，請再試一次。',
  toast_progress: '正在更新...',
  location_hint: '您的設備在這裡：',
  time_hint: '大約需要兩分鐘。這段時間設備可能會熄滅再亮起，也不會有反應。請讓應用程式保持開啟。',
  news: {
    title: '新功能',
    hint: '版本{{to}}會取代{{from}}，讓設備更穩定。原有的設定不會改變。',
  },
  prepare: {
    title: '準備設備',
    hint: '設備會自動進入更新模式',
  },
  found: {
    title: '已找到設備',
    hint: '請待在設備附近',
    unknown_name: '未知的設備',
  },
  execute: {
    title: '更新韌體',
    bootloader: '更新基礎韌體',
    hint: '請等到韌體更新完成',
    bootloader_hint: '請等到基礎韌體更新完成',
  },
  placeholder: {
    title: '找不到設備',
    description: '您附近沒有設備。',
  },
  complete_multiple: {
    room: '完成了！',
    button: '完成',
    room_hint: '{{room}}已是最新版本',
    battery: {
      devices: '使用電池的設備',
      devices_hint: '已更新{{done}}/{{total}}',
    },
    power: {
      devices: '使用市電的設備',
    },
  },
  fast: {
    successful: '已是最新版本',
    successful_hint: '設備已有最新的韌體',
  },
  restore: {
    config: '還原配置',
    config_hint: '設備會恢復先前的配置',
  },
  migrate: {
    config: '更新配置',
    config_hint: '配置會依照新韌體調整',
  },
  total: {
    title: '目前步驟',
    progress: '整體進度：{{percent}}',
    label: '已更新的設備：{{done}}/{{total}}',
    update: {
      prepare_step: '準備設備',
      bootloader_step: '更新基礎韌體',
      firmware_step: '更新韌體',
    },
  },
  battery_label: {
    title: '使用電池的設備',
    description: '請讓設備保持喚醒：按住其中一個按鍵，直到更新完成。',
  },
  button: {
    start: '開始更新',
  },
  provisioning: {
    title: '需要更新',
    subtitle: '請現在更新設備，讓它在您的網路中穩定運作。',
    button: '更新設備',
  },
  settings: {
    title: '更新模式中的設備',
  },
  loading: {
    title: '正在更新設備',
    step1: '正在連接設備',
    step2: '正在更新設備',
    step3: '正在檢查更新',
  },
  success: {
    title: '更新完成！',
    description: '設備已成功更新',
  },
};
