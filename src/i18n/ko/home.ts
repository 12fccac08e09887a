/**
 * Gives the Korean labels for the tabs, section headings, add menu and the notice about devices
 * whose data is gone from the phone. Key and label differ for two tabs: `dashboard` shows "홈",
 * while "대시보드" belongs to `project`. With `count` at 2 the notice title reads "찾을 수 없는 장치: 2개";
 * `unnamed` is the wording for an unknown device.
 */
export default {
  tabs_title: {
    dashboard: '홈',
    project: '대시보드',
    scenes: '장면',
    schedules: '스케줄',
    groups: '그룹',
    settings: '설정',
  },
  section_title: {
    sensors: '센서',
    lights: '조명',
    groups: '그룹',
    lights_and_motors: '조명과 모터',
    switches_and_remotes: '스위치와 리모컨',
    quendra: 'Zentrio',
  },
  damaged_devices: {
    title: '찾을 수 없는 장치: {{count}}개',
    unnamed: '알 수 없는 장치',
    description:
      '이 휴대폰에서 데이터가 사라진 장치: {{names}}.\n이 네트워크의 파일이 있으면 다시 가져오세요. 없으면 사라진 장치를 초기화한 후 다시 추가하세요.',
  },
  fab_button: {
    device: '장치 추가',
    group: '그룹 만들기',
    scene: '장면 만들기',
    network: '네트워크 추가',
    schedule: '스케줄 만들기',
  },
};
