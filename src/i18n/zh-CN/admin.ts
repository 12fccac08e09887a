export default {
  settings: {
    kiosk: {
      title: '使用PIN码',
    },
    pin: {
      entry: {
        error: 'PIN码错误，请重试。',
      },
      unlock: {
        title: '解锁管理员权限',
        description: '输入PIN码以解锁管理员权限',
      },
      lock: {
        title: {
          set: 'Set PIN',
          repeat: 'Repeat PIN',
        },
        description: {
          set: 'Create a PIN that will be required to unlock the app again.',
          repeat: 'Re-enter your PIN.',
        },
      },
    },
    info: {
      description: '锁定模式可保护您的网络不被意外更改，只提供控制设备的功能',
      header: 'Lock',
      activate: 'Activate',
    },
  },
  alert: {
    title: '权限不足',
    description: '您想获得解锁权限吗？',
    button: {
      cancel: '退出',
      go_to_settings: '设置',
    },
  },
};
