/**
 * Holds the Korean text for a network's settings: naming, forgetting, firmware state,
 * optimization, transmission values and archiving. `suggestion_back` begins with a space on
 * purpose, as it works as an ending: "집" followed by it gives "집 네트워크". The firmware sentences
 * write particles in both forms, `(으)로` and `을(를)`, since the inserted version decides which one
 * fits. `forget.only_one` covers the case where no other network is left on the phone and asks for
 * another one first. `transmit` and `relay` have parallel keys but separate placeholder names for
 * their counts, `transmitCount` and `relayCount`.
 */
export default {
  suggestions: '추천',
  new_title: '새 네트워크',
  suggestion_back: ' 네트워크',
  forget_button: '네트워크 등록 해제',
  forget: {
    only_one: '이 휴대폰에 있는 유일한 네트워크입니다. 먼저 다른 네트워크를 추가하세요.',
    title: '네트워크 등록을 해제하시겠습니까?',
    description: '네트워크가 이 휴대폰에서 삭제됩니다.',
    success: '네트워크를 이 휴대폰에서 삭제했습니다',
    error: {
      title: '등록을 해제하지 못함',
      description: '네트워크를 읽지 못해 이 휴대폰에 그대로 남아 있습니다. 다시 시도하세요.',
    },
    description_extended:
      '"{{name}}" 네트워크의 등록을 해제하면 이 휴대폰에서 사라지고 장치를 더 이상 제어할 수 없습니다. 보관하려면 먼저 공유하세요.',
    button: {
      cancel: '취소',
      confirm: '등록 해제',
    },
  },
  firmware_section: {
    title: '펌웨어 버전',
    some: {
      outdated: '업데이트가 필요한 장치가 있습니다',
      outdated_description: '모든 기능을 사용하려면 버전 {{version}}(으)로 업데이트하세요',
    },
    all_updated: {
      title: '모든 장치가 최신 상태입니다',
      description: 'Orvanta Linvo Mesh 버전 {{version}}을(를) 사용해 보세요',
    },
  },
  assistant: {
    section_title: '최적화 도우미',
    done: {
      title: '네트워크가 최적화되어 있습니다',
      hint: '더 할 일이 없습니다',
    },
    optimize: {
      title: '네트워크 최적화',
      hint: '더 나은 연결 설정이 있습니다',
      button: '최적화',
    },
  },
  manual: {
    bootloader_update_title: '장치의 기본 펌웨어 업데이트',
    resettable_title: '초기화할 수 있는 장치 찾기',
    update_title: '업데이트 모드의 장치 찾기',
  },
  input: {
    name_label: '네트워크 이름',
    location: {
      label: '위치',
      placeholder: '예: 집',
    },
  },
  transmit: {
    count: '네트워크 전송 횟수: {{transmitCount}}',
    interval: '네트워크 전송 간격: {{interval}}',
    button: '네트워크 전송 설정',
  },
  relay: {
    count: '릴레이 재전송 횟수: {{relayCount}}',
    interval: '릴레이 재전송 간격: {{interval}}',
    button: '릴레이 설정',
  },
  archive: {
    title: '보관',
  },
  unarchive: {
    title: '보관 취소',
  },
};
