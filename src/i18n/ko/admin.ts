/**
 * Korean texts for locking the app with a PIN. Setting one takes two entries, set and then repeat;
 * if they differ, mismatch sends the user back to the first entry, whereas error answers a wrong
 * PIN. The alert offers the settings when a locked action is tried.
 */
export default {
  settings: {
    kiosk: {
      title: 'PIN 사용',
    },
    pin: {
      entry: {
        error: 'PIN이 올바르지 않습니다. 다시 입력하세요.',
        mismatch: '두 PIN이 서로 다릅니다. 처음부터 다시 입력하세요.',
      },
      unlock: {
        title: '관리자 권한 잠금 해제',
        description: 'PIN을 입력하면 관리자 기능을 사용할 수 있습니다',
      },
      lock: {
        title: {
          set: 'PIN 설정',
          repeat: 'PIN 다시 입력',
        },
        description: {
          set: '앱 잠금을 해제할 때 사용할 PIN을 만드세요.',
          repeat: 'PIN을 다시 입력하세요.',
        },
      },
    },
    info: {
      description: '잠금 모드에서는 장치 조작만 할 수 있어 네트워크가 실수로 변경되지 않습니다',
      header: '잠금',
      activate: '활성화',
    },
  },
  alert: {
    title: '권한 없음',
    description: '잠금을 해제하시겠습니까?',
    button: {
      cancel: '취소',
      go_to_settings: '설정',
    },
  },
};
