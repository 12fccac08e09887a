/**
 * Words the device reset flow in Traditional Chinese; deviceName fills both the question and the
 * sending message, while not_sent covers a command that never went out.
 */
export default {
  title: '重置設備',
  help: {
    title: '幫助',
    description:
      '請關閉設備電源，再重新開啟。設備在清單中出現至少三秒後，再點選它。設備使用電池嗎？請按住任一按鍵，讓它保持喚醒。',
    button_title: '瞭解更多',
  },
  question: {
    title: '要重置{{deviceName}}嗎？',
    text: '設備會離開它的網路，並清除所有設定。',
  },
  sending: '正在將指令傳送到{{deviceName}}...',
  not_sent: '指令沒有送出。請開啟藍牙，再點選一次設備。',
};
