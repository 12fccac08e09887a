/**
 * Simplified Chinese wording for finishing an installation by sharing the network, switching to
 * control mode or leaving, plus the empty state.
 */
export default {
  export: {
    title: '完成安装',
    share: {
      headline: '共享网络',
      description: '将网络发送给其他人，让他们也能使用',
    },
    control: {
      headline: '切换到控制模式',
      description: '留在此网络中进行测试并自己使用',
    },
    leave: {
      headline: '离开网络',
      description: '打开其他网络或创建新网络',
    },
  },
  empty: {
    title: '还没有设备。\n添加您的第一台设备吧！',
    add: '添加设备',
  },
};
