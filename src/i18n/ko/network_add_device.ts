/**
 * Holds the Korean scan texts; they explain that devices already in a network stay hidden until
 * reset and sleeping ones need waking.
 */
export default {
  title: '장치 추가',
  tip: '팁',
  tip_description:
    '전원이 켜져 있고 아직 네트워크에 속하지 않은 장치만 찾을 수 있습니다. 전에 사용하던 장치라면 먼저 초기화하세요.',
  asleep: '스위치나 센서가 보이지 않나요? 아무 버튼이나 누르거나 센서 앞에서 손을 움직여 깨우세요.',
  scanning: {
    environment: '가까이 있는 장치를 찾는 중...',
    empty: '새 장치를 찾을 수 없음',
    empty_placeholder: {
      description: '장치를 찾을 수 없음',
      button: '다시 찾기',
    },
  },
};
