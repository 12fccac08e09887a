/**
 * Holds the Korean texts of the settings: section and item labels, the operating modes, theme and
 * appearance choices, and the editing of presets. The questions under mode.switch.to are keyed by
 * the mode being switched to, so setup asks about entering setup mode and control about going
 * back; the locked mode has a name but no question there. The alerts under presets.progress speak
 * of presets, so they are kept apart from the similar scene alerts and have to be changed
 * separately. No text here takes a placeholder, and the variable check fails if one is added that
 * English lacks.
 */
export default {
  lock: '잠금',
  share: '공유',
  disconnect: '나가기',
  about_title: '앱 정보',
  unlock: '잠금 해제',
  connect: '연결',
  section: {
    about: '정보',
  },
  item: {
    rooms: '방',
    expert: '전문가 설정',
    about: '앱 정보',
    demo: '데모 모드',
    debug: '디버그 로그',
    network: '네트워크',
    terms: '이용 약관',
    feedback: '의견 보내기',
    privacy: '개인정보 보호',
    help: '도움말 및 사용 설명서',
    power_settings: '정전 후 동작',
    firmware_updates: '펌웨어 업데이트',
    add_device: '장치 추가',
    whats_new: '버전 기록',
    version: '버전',
    theme: '테마',
    network_settings: '네트워크 설정',
    appearance: '화면',
  },
  mode: {
    control: '제어 모드',
    setup: '설치 모드',
    locked: '잠금 모드',
    switch: {
      confirm: '전환',
      to: {
        setup: {
          title: '설치 모드로 전환하시겠습니까?',
          description: '설치 모드는 전문가를 위한 모드입니다. 장치를 추가하고 설정합니다.',
        },
        control: {
          title: '제어 모드로 전환하시겠습니까?',
          description: '언제든지 설치 모드로 돌아갈 수 있습니다.',
        },
      },
    },
  },
  theme: {
    system: '휴대폰과 같게',
    light: '라이트',
    dark: '다크',
  },
  appearance: {
    device_details: {
      title: '장치 세부 정보',
      default: '기본',
      extended: '자세히',
    },
  },
  presets: {
    title: '프리셋',
    description: '이 네트워크의 프리셋 편집',
    light_settings: {
      title: '조명 설정',
      brightness: '밝기',
      temperature: '색온도',
      color: '색상',
      save: '모든 장치에 저장',
    },
    progress: {
      success: {
        title: '완료되었습니다!',
        subtitle: '프리셋을 저장했습니다',
      },
      abort_alert: {
        title: '잠시 기다리세요',
        description: '프리셋을 장치에 저장하고 있습니다. 끝날 때까지 앱을 열어 두고 기다리세요.',
      },
      unreachable: {
        no_connection: '장치 응답 없음',
        info: '일부 장치가 응답하지 않습니다. 전원이 켜져 있고 가까이에 있는지 확인하세요. 앱이 계속 연결을 시도합니다.',
      },
      updating: {
        title: '프리셋 저장 중',
      },
    },
  },
};
