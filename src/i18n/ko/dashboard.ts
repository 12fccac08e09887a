/**
 * Fills the Korean dashboard with favorites hints, notices and an installation checklist. Each
 * checklist topic pairs a title with the wording for its finished and unfinished states, so the
 * same row can report either; batteries also have no_warning, which claims less than
 * good_condition. For rooms without devices, single and multiple hold the same sentence because
 * Korean needs no plural form here, and with 2 such rooms it ends in 2개. The unfinished_device
 * text concerns an interrupted setup, whereas migration concerns devices that have not been moved
 * over yet.
 */
export default {
  room_title: '방',
  empty_hint: '아직 즐겨찾기가 없습니다.\n그룹, 장면, 장치를 즐겨찾기에 추가하면 여기에 표시됩니다',
  finish_installation: '설치 마치기',
  room_title_all: '모든 방',
  unconfigured_gateway: {
    title: '게이트웨이 설정',
    description: '네트워크에 게이트웨이가 추가되었습니다. 네트워크 소유자가 설정할 수 있습니다',
    button: '설정 시작',
  },
  unlinked: {
    title: '알렉사 스킬 연결',
    description: 'Linvo Cloud 계정을 알렉사에 연결하면 음성 명령으로 장치를 제어할 수 있습니다',
    button: '알렉사 스킬 연결',
  },
  checklist: {
    unfinished: {
      title: '장치 설정 마치기',
    },
    sensors: {
      title: '센서 연결',
      connected: '모든 센서가 연결되어 있습니다',
      not_connected: '연결되지 않은 센서가 있습니다',
    },
    batteries: {
      title: '배터리 확인',
      good_condition: '모든 배터리가 정상입니다',
      bad_condition: '교체해야 할 배터리가 있습니다',
      no_warning: '배터리 경고 없음',
    },
    firmware: {
      title: '펌웨어 업데이트',
      updated: '모든 장치가 최신 상태입니다',
      update_required: '업데이트가 필요한 장치가 있습니다',
    },
    rooms: {
      title: '방에 장치 추가',
      empty: {
        none: '모든 방에 장치가 있습니다',
        single: '장치가 없는 방: {{count}}개',
        multiple: '장치가 없는 방: {{count}}개',
      },
    },
  },
  unfinished_device: {
    title: '설정이 끝나지 않음',
    description: '설정이 중단되어 아직 작동하지 않는 장치가 있습니다.',
  },
  battery_infobox: {
    title: '배터리를 교체하세요',
    description: '배터리가 얼마 남지 않은 장치가 있습니다.\n계속 잘 작동하도록 빨리 교체하세요.',
    goto: '장치로 이동',
  },
  empty: {
    hint: '즐겨찾는 그룹, 장면, 장치가 여기에 표시됩니다.',
    button: '즐겨찾기 관리',
  },
  migration: {
    title: '마이그레이션이 끝나지 않았습니다',
    description:
      '아직 마이그레이션하지 않은 장치가 있습니다. 새로운 기능을 모두 사용하려면 마이그레이션을 마치세요.',
    button: '계속',
  },
};
