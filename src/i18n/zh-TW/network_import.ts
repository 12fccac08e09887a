/**
 * Covers importing a network from a QR code or file in Traditional Chinese, including what happens
 * when the phone already holds it. The replace_alert texts describe separate differences: missing
 * lists items known just to this phone, returning those deleted here but present in the new copy,
 * and ending those lost either way. Combining keeps missing items and leaves returning ones
 * deleted; replacing does the opposite. clash names two items with one address, here being the one
 * to delete on this phone before reopening the file. The version subtitle is a template literal,
 * so its blank line and line breaks are shown text.
 */
export default {
  qr: {
    loading_title: '正在下載網路',
    success_description: '您的網路已下載，可以使用了',
    permissions: {
      title: '相機存取權',
      description: '應用程式需要使用相機來掃描網路的QR碼。',
      description_extension: '您隨時可以在手機的設定中變更。',
    },
    scanner: {
      title: '掃描網路QR碼',
      invalid_url: '這個QR碼不含網路，請換一個試試。',
    },
    error: {
      download: {
        title: '下載失敗',
        subtitle: '無法下載網路。請檢查網際網路連線，再試一次。',
      },
      import: {
        title: '匯入失敗',
        subtitle: '網路沒有匯入。請檢查檔案或QR碼，再試一次。',
      },
    },
    abort_alert: {
      title: '請稍候',
      description: '若現在停止，網路可能會無法使用。請等到匯入完成，並讓應用程式保持開啟。',
    },
  },
  incompatible_alert: {
    title: '不支援這個網路',
    description: '這個網路是用較新版本的應用程式建立的。請更新應用程式後再使用。',
    button: {
      update: '更新應用程式',
      cancel: '取消',
    },
  },
  import: {
    loading_title: '正在匯入網路',
    unlock_description: '應用程式已鎖定。請輸入PIN碼以匯入網路。',
    success_description: '您的網路已匯入，可以使用了',
    left_out: '部分內容無法讀取，因此缺少。其中的設備必須重置後才能重新加入：',
  },
  replace_alert: {
    title: '要取代網路嗎？',
    description: '這個網路已經在您的手機上。若取代它，您在這支手機上做的變更都會遺失。',
    missing:
      '這個網路已經在您的手機上，而且只有您的手機記得：{{names}}。\n若合併兩者，這些內容會保留，其餘全部以新網路為準。若取代網路，這些內容會遺失，其中的設備也必須重置後才能重新加入。',
    returning:
      '以下內容已在您的手機上刪除，但新網路中仍有：{{names}}。\n若取代網路，這些內容會恢復；若合併兩者，則維持刪除狀態。',
    ending: '以下內容所需的場景已在新網路中刪除，因此無論如何都會遺失：{{names}}。',
    clash:
      '{{here}}和{{there}}的位址相同，會一直同時動作。請選擇「取消」，在這支手機上刪除{{here}}，再重新開啟檔案。',
    left: '根據新網路，以下設備已被刪除或重新加入：{{names}}。\n若非如此，請選擇「取消」，否則您的手機將無法再控制這些設備。',
    replace: '取代',
    combine: '合併',
  },
  error: {
    stranger: {
      title: '這是另一個網路',
      subtitle: '它自稱是「{{name}}」，但金鑰與您的設備不符。「{{name}}」維持不變。',
    },
    version: {
      title: '不支援這個版本',
      subtitle: `這個網路是用較新版本的應用程式建立的。請更新應用程式，再重新匯入。

網路的版本：{{version}}
支援的最高版本：{{maxSupportedVersion}}`,
    },
  },
};
