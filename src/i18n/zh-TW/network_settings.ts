/**
 * Holds the Traditional Chinese text for network settings, firmware status, the optimisation
 * assistant and forgetting or archiving a network. Forgetting has distinct cases: only_one refuses
 * when no other network is on the phone, description_extended warns of lost control, and the error
 * says the network is still there. Transmit and relay use parallel labels but differently named
 * count slots, transmitCount and relayCount, so their strings can't be swapped. A transmitCount of
 * 3 reads "網路傳輸次數：3". The interval slots have no unit in the text, so the value supplied must
 * include one if it is to appear.
 */
export default {
  suggestions: '建議',
  new_title: '新網路',
  suggestion_back: '網路',
  forget_button: '忘記網路',
  forget: {
    only_one: '這是這支手機上唯一的網路。請先加入另一個網路。',
    title: '要忘記網路嗎？',
    description: '網路會從這支手機移除。',
    success: '網路已從這支手機移除',
    error: {
      title: '網路未移除',
      description: '無法讀取網路，它仍在這支手機上。請再試一次。',
    },
    description_extended:
      '若忘記「{{name}}」，它會從這支手機消失，您也無法再控制其中的設備。若要保留，請先分享。',
    button: {
      cancel: '取消',
      confirm: '忘記',
    },
  },
  firmware_section: {
    title: '韌體版本',
    some: {
      outdated: '有些設備需要更新',
      outdated_description: '更新到版本{{version}}，就能使用所有功能',
    },
    all_updated: {
      title: '所有設備都是最新版本',
      description: '目前使用Orvanta Linvo Mesh版本{{version}}',
    },
  },
  assistant: {
    section_title: '最佳化助理',
    done: {
      title: '您的網路已最佳化',
      hint: '沒有需要處理的事',
    },
    optimize: {
      title: '最佳化您的網路',
      hint: '有更好的連線設定可用',
      button: '最佳化',
    },
  },
  manual: {
    bootloader_update_title: '更新設備的基礎韌體',
    resettable_title: '搜尋可重置的設備',
    update_title: '搜尋更新模式中的設備',
  },
  input: {
    name_label: '網路名稱',
    location: {
      label: '地點',
      placeholder: '例如：家庭',
    },
  },
  transmit: {
    count: '網路傳輸次數：{{transmitCount}}',
    interval: '網路傳輸間隔：{{interval}}',
    button: '設定網路傳輸',
  },
  relay: {
    count: '中繼重傳次數：{{relayCount}}',
    interval: '中繼重傳間隔：{{interval}}',
    button: '設定中繼',
  },
  archive: {
    title: '封存',
  },
  unarchive: {
    title: '取消封存',
  },
};
