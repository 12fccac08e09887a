/**
 * Presents the end of an installation in Traditional Chinese as three choices: share the network,
 * switch to control mode, or leave it. A separate text invites adding the first device to an empty
 * network.
 */
export default {
  export: {
    title: '完成安裝',
    share: {
      headline: '分享網路',
      description: '將網路傳給其他人，讓他們也能使用',
    },
    control: {
      headline: '切換到控制模式',
      description: '留在這個網路中測試，並自己使用',
    },
    leave: {
      headline: '離開網路',
      description: '開啟其他網路，或建立新的網路',
    },
  },
  empty: {
    title: '還沒有設備。\n加入您的第一台設備吧！',
    add: '加入設備',
  },
};
