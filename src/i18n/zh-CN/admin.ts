/**
 * Supplies the Simplified Chinese texts for locking the app with a PIN and unlocking it again.
 * Setting a PIN goes through set and then repeat; if the entries differ, mismatch tells the user
 * to start over. A wrong PIN at unlocking uses error instead, which simply asks for another try.
 */
export default {
  settings: {
    kiosk: {
      title: '使用PIN码',
    },
    pin: {
      entry: {
        error: 'PIN码错误，请重试。',
        mismatch: '两次输入的PIN码不一致。请重新开始。',
      },
      unlock: {
        title: '解锁管理员权限',
        description: '输入PIN码以解锁管理员权限',
      },
      lock: {
        title: {
          set: '设置PIN码',
          repeat: '重复PIN码',
        },
        description: {
          set: '创建一个PIN码，再次解锁应用程序时需要输入。',
          repeat: '请再次输入PIN码。',
        },
      },
    },
    info: {
      description: '锁定模式可保护您的网络不被意外更改，只提供控制设备的功能',
      header: '锁定',
      activate: '激活',
    },
  },
  alert: {
    title: '权限不足',
    description: '您想获得解锁权限吗？',
    button: {
      cancel: '取消',
      go_to_settings: '设置',
    },
  },
};
