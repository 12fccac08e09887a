/**
 * Traditional Chinese wording for the PIN lock that leaves only device control available. A PIN is
 * set by entering it twice: `mismatch` covers two different entries and restarts the process,
 * while `error` covers a wrong PIN.
 */
export default {
  settings: {
    kiosk: {
      title: '使用PIN碼',
    },
    pin: {
      entry: {
        error: 'PIN碼錯誤，請再試一次。',
        mismatch: '兩次輸入的PIN碼不同。請重新開始。',
      },
      unlock: {
        title: '解鎖',
        description: '輸入PIN碼，取得管理員權限',
      },
      lock: {
        title: {
          set: '設定PIN碼',
          repeat: '再次輸入PIN碼',
        },
        description: {
          set: '請建立一組PIN碼，之後解鎖應用程式時會用到。',
          repeat: '請再輸入一次PIN碼。',
        },
      },
    },
    info: {
      description: '鎖定模式可避免網路遭到意外變更，只保留控制設備的功能',
      header: '鎖定',
      activate: '啟用',
    },
  },
  alert: {
    title: '沒有權限',
    description: '您想取得解鎖權限嗎？',
    button: {
      cancel: '取消',
      go_to_settings: '設定',
    },
  },
};
