/**
 * Words the search for new devices in Traditional Chinese. The tips explain why a device may stay
 * hidden: it has no power, already belongs to a network, or is asleep.
 */
export default {
  title: '加入設備',
  tip: '提示',
  tip_description: '應用程式只會找到已通電、且還沒加入網路的設備。您的設備以前用過嗎？請先重置它。',
  asleep: '找不到開關或感應器嗎？按一下任一按鍵，或在它前面揮揮手，就能喚醒它。',
  scanning: {
    environment: '正在尋找附近的設備...',
    empty: '找不到新設備',
    empty_placeholder: {
      description: '找不到設備',
      button: '重新搜尋',
    },
  },
};
