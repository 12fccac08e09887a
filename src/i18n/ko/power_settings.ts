/**
 * Words the choice of what lights do after a power cut: stay off, turn on, return to the last
 * state or use a preset. Some sentences quote button labels, so they must be edited together:
 * `default.update` quotes `button_update`, and `info.description` quotes `default.button`. The
 * setting applies to devices added later, which is why `alert` asks separately about existing
 * lights. `info_without` replaces the plain success text when `{{names}}` lists devices that were
 * left out.
 */
export default {
  header: '정전 후 동작',
  configured: '설정한 장치',
  failed: '실패한 장치',
  not_supported: '이 장치는 정전 후 동작 설정을 지원하지 않습니다.',
  not_supported_short: '지원 안 함',
  turn: {
    off: {
      title: '꺼짐',
      description: '정전 후 조명이 꺼진 상태로 있습니다',
    },
    on: {
      title: '켜짐',
      description: '정전 후 조명이 켜집니다',
    },
  },
  alert: {
    title: '기존 조명도 변경하시겠습니까?',
    description: '큰 네트워크에서는 시간이 걸릴 수 있습니다.',
    later: '나중에',
    now: '지금',
  },
  remember: {
    title: '마지막 상태',
    description: '정전 후 조명이 마지막 상태로 돌아갑니다',
  },
  default: {
    title: '사용자 지정',
    subtitle: '정전 후 조명이 미리 설정해 둔 상태로 켜집니다',
    button: '모든 장치에 설정',
    update: '"현재 설정 사용"을 탭하면 조명이 지금 상태 그대로 켜집니다',
    button_update: '현재 설정 사용',
    description: {
      title: '사용자 지정',
      description:
        '조명이 켜질 때의 상태를 직접 정할 수도 있습니다. 조명 페이지를 하나씩 연 후 각각의 설정에서 정하세요.',
    },
  },
  info: {
    title: '정전 후 기본 동작',
    description:
      '이 설정은 앞으로 추가하는 장치에 적용됩니다. 기존 장치도 변경하려면 "모든 장치에 설정"을 탭하세요.',
  },
  process: {
    title: '정전 후 동작 업데이트 중',
    done: '정전 후 동작 업데이트 완료',
    info: '네트워크의 모든 장치에 설정을 적용했습니다',
    info_without: '이 설정을 지원하는 모든 장치에 적용했습니다. 적용되지 않음: {{names}}',
    description: '{{deviceName}} 설정 중',
  },
};
