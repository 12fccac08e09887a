/**
 * Korean publish settings of a device; ms is already in the interval text, so 50 reads 50ms.
 */
export default {
  header: '고급 설정',
  publish: {
    none_description: '그룹 없음',
    state: {
      header: '상태 변경 게시',
      description: '그룹:',
    },
  },
  remote: {
    publish_retransmissions: {
      title: '게시 재전송 설정',
      count: '게시 재전송 횟수: {{retransmitCount}}',
      interval: '게시 재전송 간격: {{retransmitInterval}}ms',
    },
  },
};
