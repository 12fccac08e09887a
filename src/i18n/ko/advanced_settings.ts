/**
 * Korean wording for expert options that change how the mesh network behaves, including timing,
 * device reset, the provisioner address and update mode. Under parameter, network concerns
 * messages a node sends itself, while relay concerns those it forwards for others, each with a
 * repeat count and a delay in ms. Applying values network-wide reaches devices that are always
 * awake, so info_without lists the others through {{names}}. Changing the provisioner address
 * alters the unicast address of the phone or tablet itself. The update mode help gives an order to
 * keep: power-cycle, wait at least 3 seconds once listed, then tap.
 */
export default {
  update_devices_header: '장치 업데이트',
  advanced_section_header: '고급 앱 설정',
  device_list_info: {
    header: '장치 정보 표시',
    description: '해당 Zentrio 이름 보기',
  },
  group_publish: {
    header: '그룹 장치 동기화',
    description: '모든 장치가 상태 변경을 게시합니다',
  },
  enable: {
    header: '매개변수 설정 사용',
    description: '기술적인 매개변수 조정',
    info: {
      header: '중요',
      description: '문제가 생기지 않도록 Bluetooth Mesh의 매개변수를 잘 아는 경우에만 이 설정을 사용하세요!',
    },
  },
  global: {
    parameter_header: '전체 매개변수 설정',
    network_paramerters: {
      header: '노드 전송 설정',
      description: '네트워크 매개변수 변경',
    },
    process: {
      title: '네트워크 매개변수 업데이트 중',
      done: '네트워크 매개변수 업데이트 완료',
      info: '네트워크의 모든 장치에 매개변수를 적용했습니다',
      info_without: '항상 깨어 있는 장치에 새 매개변수를 적용했습니다. 적용되지 않음: {{names}}',
      description: '{{deviceName}} 설정 중',
    },
  },
  parameter: {
    time: { header: '시간 요청', description: '장치들이 서로 시간을 물어봅니다' },
    time_reach: { header: '시간 요청 도달 범위(TTL)', description: '요청을 전달하는 장치의 수' },
    presets_header: '네트워크 매개변수 프리셋',
    set_all: '모든 장치에 설정',
    preset: {
      description: '네트워크 규모',
      default: '기본',
      small: '소규모',
    },
    network: {
      retransmissions_count: {
        header: '보내는 메시지 횟수',
        description: '네트워크 계층에서 보내는 메시지 횟수',
      },
      transmissions_interval: {
        header: '보내는 메시지 간격',
        description: '보내는 메시지 사이의 지연(ms)',
      },
    },
    relay: {
      count: {
        header: '전달하는 메시지 횟수',
        description: '네트워크 계층에서 전달하는 메시지 횟수',
      },
      interval: {
        header: '전달하는 메시지 간격',
        description: '전달하는 메시지 사이의 지연(ms)',
      },
    },
  },
  generic: {
    progress: '진행 상황',
    configured: '설정한 장치',
    failed: '실패한 장치',
    retry: '재 시도',
    minutes_remaining: '몇 분 남음',
    seconds_remaining: '몇 초 남음',
  },
  reset: {
    header: '장치 초기화',
    title: '앱으로 장치 초기화',
    description: '초기화할 수 있는 장치 찾기',
  },
  expert: {
    activate: '전문가 설정 사용',
  },
  provisioner: {
    title: '프로비저너',
    address: '현재 프로비저너 주소',
    alert: {
      title: '프로비저너 주소를 변경하시겠습니까?',
      description: '현재 프로비저너(휴대폰 또는 태블릿)의 유니캐스트 주소가 변경됩니다',
      change: '변경',
    },
  },
  gateway: {
    title: 'Linvo 게이트웨이',
    wifi: {
      title: 'WiFi 옵션 사용',
      subtitle: 'WiFi 지원(실험 기능)',
    },
  },
  ota: {
    title: '업데이트 모드',
    item: {
      title: '앱으로 업데이트 모드 전환',
      description: '장치를 업데이트 모드로 전환',
    },
    help: {
      title: '도움말',
      description:
        '업데이트 모드로 전환할 장치의 전원을 껐다가 켜세요. 장치가 목록에 나타난 후 3초 이상 기다렸다가 탭하세요. 배터리 장치는 아무 버튼이나 계속 눌러 깨어 있게 하세요.',
      button_title: '더 많은 정보 얻기',
    },
  },
};
