/**
 * Words the firmware update in Korean, from finding and preparing the device to the result, for
 * single devices and for several at once. Placeholders are matched by name, so each sentence may
 * order them freely: with `done` 3 and `total` 8, `total.label` gives "3/8" while `devices_hint`
 * gives "8개 중 3개". The `(으)로` in `news.hint` covers both particle forms, because the right one
 * depends on how the inserted version is pronounced. `location_hint` ends in a space so that a
 * place name can follow it directly. The loading keys are `step1` to `step3`, without the
 * underscore used in the device configuration texts.
 */
export default {
  title: '장치 업데이트',
  search: '장치 찾기',
  successful: '업데이트 완료',
  failure: '업데이트 실패',
  location: '장치 가까이 가기',
  time: '업데이트 기다리기',
  procedure_overview: '진행 순서',
  search_hint: '연결될 때까지 기다리세요',
  successful_hint: '업데이트된 장치를 사용해 보세요!',
  failure_hint: '장치가 업데이트되지 않았습니다. 다시 시도하세요.',
  toast_progress: '업데이트 중...',
  location_hint: '장치 위치: ',
  time_hint: '약 2분 걸립니다. 그동안 장치가 꺼졌다 켜지거나 반응하지 않을 수 있습니다. 앱을 열어 두세요.',
  news: {
    title: '새로운 점',
    hint: '버전이 {{from}}에서 {{to}}(으)로 바뀌어 장치가 더 안정적으로 작동합니다. 설정은 그대로 유지됩니다.',
  },
  prepare: {
    title: '장치 준비',
    hint: '장치가 자동으로 업데이트 모드로 전환됩니다',
  },
  found: {
    title: '장치를 찾음',
    hint: '장치 가까이에 있어 주세요',
    unknown_name: '알 수 없는 장치',
  },
  execute: {
    title: '펌웨어 업데이트',
    bootloader: '기본 펌웨어 업데이트',
    hint: '펌웨어가 업데이트될 때까지 기다리세요',
    bootloader_hint: '기본 펌웨어가 업데이트될 때까지 기다리세요',
  },
  placeholder: {
    title: '장치를 찾을 수 없음',
    description: '가까이에 장치가 없습니다.',
  },
  complete_multiple: {
    room: '완료!',
    button: '완료',
    room_hint: '{{room}}: 최신 상태입니다',
    battery: {
      devices: '배터리 장치',
      devices_hint: '{{total}}개 중 {{done}}개 업데이트됨',
    },
    power: {
      devices: '상시 전원 장치',
    },
  },
  fast: {
    successful: '이미 최신 상태',
    successful_hint: '장치에 최신 펌웨어가 설치되어 있습니다',
  },
  restore: {
    config: '설정 복원',
    config_hint: '장치를 이전 설정으로 되돌립니다',
  },
  migrate: {
    config: '설정 업데이트',
    config_hint: '설정을 새 펌웨어에 맞춥니다',
  },
  total: {
    title: '현재 단계',
    progress: '전체 진행률: {{percent}}',
    label: '업데이트된 장치: {{done}}/{{total}}',
    update: {
      prepare_step: '장치 준비',
      bootloader_step: '기본 펌웨어 업데이트',
      firmware_step: '펌웨어 업데이트',
    },
  },
  battery_label: {
    title: '배터리 장치',
    description: '업데이트가 끝날 때까지 버튼 하나를 계속 눌러 장치가 깨어 있게 하세요.',
  },
  button: {
    start: '업데이트 시작',
  },
  provisioning: {
    title: '업데이트 필요',
    subtitle: '네트워크에서 안정적으로 작동하도록 지금 장치를 업데이트하세요.',
    button: '장치 업데이트',
  },
  settings: {
    title: '업데이트 모드의 장치',
  },
  loading: {
    title: '장치 업데이트 중',
    step1: '장치에 연결하는 중',
    step2: '장치를 업데이트하는 중',
    step3: '업데이트를 확인하는 중',
  },
  success: {
    title: '업데이트를 마쳤습니다!',
    description: '장치가 업데이트되었습니다',
  },
};
