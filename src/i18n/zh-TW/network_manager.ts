/**
 * Supplies the Traditional Chinese text for managing the networks on a phone: creating, importing,
 * scanning, synchronising, sharing and resetting. The four options differ by source: a fresh
 * start, a file, a QR code or the cloud. The file extension in the import description is fixed
 * text, so it has to be edited by hand if the format's name changes. The reset alert states that
 * every network on the phone is deleted for good and advises sharing first, a warning that must
 * survive rewording.
 */
export default {
  activate_button_label: '啟用',
  export_popup_label: '分享網路',
  active_label: '使用中',
  local: '我的網路',
  archived: '已封存的網路',
  reset: {
    button_label: '重置應用程式',
    alert: {
      title: '要重置應用程式嗎？',
      description: '這支手機上的所有網路都會刪除，而且無法復原。若要保留網路，請先分享。',
    },
  },
  device: {
    update: {
      device_button: '更新設備',
    },
  },
  empty: {
    placeholder: '還沒有網路',
  },
  options: {
    create: {
      title: '建立網路',
      description: '從新的網路開始',
    },
    import: {
      title: '匯入網路',
      description: '開啟.linvo檔案',
    },
    scan: {
      title: '掃描QR碼',
      description: '下載準備好的網路',
    },
    synchronize: {
      title: '同步網路',
      description: '從雲端載入網路',
    },
  },
  rooms: {
    common: '常見的房間',
    others: '其他房間',
    custom: {
      title: '您自己的房間',
      create: '加入自己的房間',
    },
  },
  create: {
    button: '建立網路',
    success_description: '您的網路準備好了。現在加入第一台設備吧。',
    error: {
      title: '網路未建立',
      description: '手機無法儲存網路。請釋出一些空間，再試一次。',
    },
  },
  share_error: {
    title: '網路未分享',
    description: '無法分享檔案。請在手機上釋出一些空間，再試一次。',
  },
  open_error: {
    title: '網路未開啟',
    description: '無法讀取這個網路。若有人分享過給您，或您有它的檔案，請重新匯入。',
  },
};
