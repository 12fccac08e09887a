/**
 * Provides the Simplified Chinese labels for publishing state changes; the unit is part of the
 * interval text, so retransmitInterval must be a bare millisecond number, with 50 giving "50毫秒".
 */
export default {
  header: '高级设置',
  publish: {
    none_description: '没有组',
    state: {
      header: '发布状态变化',
      description: '发布到组：',
    },
  },
  remote: {
    publish_retransmissions: {
      title: '发布重传设置',
      count: '发布重传计数：{{retransmitCount}}',
      interval: '发布重传间隔：{{retransmitInterval}}毫秒',
    },
  },
};
