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
      title: 'Publish retransmission settings',
      count: '发布重传计数：{{retransmitCount}}',
      interval: 'Publish retransmission interval: {{retransmitInterval}}ms',
    },
  },
};
