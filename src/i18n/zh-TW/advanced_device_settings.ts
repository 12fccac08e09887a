/**
 * Traditional Chinese wording for a device's publishing settings. The interval text already ends
 * in ms, so 50 gives 50ms.
 */
export default {
  header: '進階設定',
  publish: {
    none_description: '無群組',
    state: {
      header: '發佈狀態變更',
      description: '發佈至群組：',
    },
  },
  remote: {
    publish_retransmissions: {
      title: '發佈重傳設定',
      count: '發布重傳次數: {{retransmitCount}}',
      interval: '發佈重傳間隔時間: {{retransmitInterval}}ms',
    },
  },
};
