/**
 * Korean warnings about connectivity, outdated firmware, unlinking a channel or button, and
 * controlling large groups. The large-group advice depends on the control: default recommends
 * separate on and off actions, while remote recommends switching everything at once. The
 * connecting and resetting texts end in a colon because a name is meant to follow, and
 * connecting_default is a generic word for network.
 */
export default {
  missmatch: '내부 DB가 일치하지 않음',
  dismiss: '닫기',
  cancel: '취소',
  control_large: {
    group: {
      default: '주의: 큰 그룹',
      description: '큰 그룹은 "그룹 켜기"와 "그룹 끄기"를 따로 사용하면 더 원활하게 제어할 수 있습니다.',
      remote: '주의: 큰 그룹',
      remote_description: '큰 그룹은 "일괄 전환"을 사용하면 더 원활하게 제어할 수 있습니다.',
    },
  },
  outdated_fw: {
    title: '펌웨어 업데이트 가능',
    button: '지금 업데이트',
  },
  network: {
    title: '네트워크 연결 없음!',
    reconnect: '다시 연결',
    searching: '찾는 중...',
    connecting: '연결 중:',
    resetting: '초기화 중:',
    connecting_default: '네트워크',
  },
  ble: {
    title: '블루투스 꺼짐',
    settings: '켜기',
  },
  location: {
    title: '위치 서비스 꺼짐',
    settings: '켜기',
  },
  no_ble: {
    title: '블루투스를 켜세요!',
    message: '블루투스가 꺼져 있습니다. 계속하려면 켜세요.',
  },
  device_module: {
    description: '현재 연결을 해제하시겠습니까?',
    remote: {
      title: '채널 연결을 해제하시겠습니까?',
    },
    wall_switch: {
      title: '버튼 연결을 해제하시겠습니까?',
    },
  },
};
