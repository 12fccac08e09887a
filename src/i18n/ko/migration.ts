/**
 * Carries the Korean text that leads a user through updating a whole network room by room and then
 * introduces the new features. The sequence runs from the reasons for updating, through going to a
 * room and updating its devices, to a success message and the onboarding pages. `loading.stop`
 * means stopping after the current device, which is gentler than the interruption that
 * `abort_alert` warns could leave the network unusable. `success` keeps separate sentences for
 * updated devices and updated configurations. With 3 of 5 devices finished, `updated_count` reads
 * "업데이트됨(3/5)", so both placeholders have to stay inside the parentheses.
 */
export default {
  title: '마이그레이션',
  info: {
    title:
      '이 버전의 앱을 사용하려면 장치를 업데이트해야 합니다. 그 후에는 새로운 기능을 모두 사용할 수 있습니다.',
    hint: '네트워크 규모에 따라 시간이 걸릴 수 있습니다.',
    features: {
      look: '더 좋아진 디자인과 사용감',
      cloud: 'Linvo Cloud와 알렉사',
      scheduling: '스케줄과 색상 순환',
      scenes: '모든 방의 장치를 담는 장면',
    },
  },
  wallswitch: {
    title: '벽 스위치가 바뀝니다',
    subtitle:
      '지금까지는 같은 방법으로 눌러 그룹을 켜고 껐습니다. 업데이트 후에는 켜는 동작과 끄는 동작이 나뉩니다.\n그래서 조명이 항상 생각한 대로 작동합니다.',
  },
  location: {
    title: '방으로 이동',
    room: '방: {{roomName}}',
    subtitle: '휴대폰이 장치와 잘 연결되도록 이 방으로 들어가세요.',
    confirm: '도착했습니다',
  },
  room: {
    title: '방 선택',
    updated: '업데이트 완료',
    updated_count: '업데이트됨({{updatedDeviceCount}}/{{deviceCount}})',
  },
  task: {
    not_updated: '아직 업데이트 안 됨',
    progress: '업데이트 중...',
    error: '업데이트 실패. 다시 시도하려면 탭하세요.',
    low_battery: '배터리 부족',
  },
  loading: {
    title: '{{roomName}} 업데이트 중',
    all: '모두 업데이트',
    stop: '이 장치까지만 하고 중지',
    tasks: {
      prepare: '업데이트 준비 중',
      update: '장치 업데이트 중',
      migrate: '설정 복원 중',
    },
    abort_alert: {
      title: '잠시 기다리세요',
      description:
        '지금 중단하면 네트워크를 사용하지 못하게 될 수 있습니다. 업데이트가 끝날 때까지 앱을 열어 두고 기다리세요.',
    },
  },
  success: {
    title: '완료되었습니다!',
    subtitle: '{{roomName}}의 모든 장치를 업데이트했습니다',
    configuration: '{{roomName}}의 모든 장치 설정을 업데이트했습니다',
  },
  onboarding: {
    app: {
      title: '새로운 앱에 오신 것을 환영합니다!\n네트워크가 최신 상태입니다. 새로운 기능을 살펴보세요.',
      button: '새로운 기능 보기',
    },
    scenes: {
      title: '장면',
      description:
        '장면은 이제 그룹에 속하지 않습니다. 별도의 탭이 생겼고 모든 방의 장치를 담을 수 있습니다.',
    },
    home: {
      title: '홈',
      description:
        '홈 화면에서 방과 장치로 바로 이동할 수 있습니다. 그룹, 장면, 장치를 즐겨찾기에 추가하면 여기에 표시됩니다.',
    },
    schedules: {
      title: '스케줄',
      description: '원하는 시간에 조명이 저절로 켜지고 꺼지게 하세요.',
    },
  },
  configuration: {
    title: '일부 설정이 바뀝니다',
    description:
      '스케줄 같은 새로운 기능을 위해 한 장치에서 동시에 쓸 수 있는 기능이 줄어듭니다. 그래서 다음 장치에서는 EnOcean이 꺼집니다.',
    info: '나중에 EnOcean 스위치를 다시 추가하려면 사용하는 포트를 줄이세요.',
    device_subtitle: '설정 한도 도달',
  },
  furniture_sensor: {
    title: '가구 센서가 바뀝니다',
    description: '이제 센서로 장면을 실행할 수 없습니다.\n대신 프리셋을 선택하세요.',
  },
  help: {
    title: '도움말',
    description:
      '업데이트하는 장치 가까이에서 장치가 켜져 있는지 확인하고, Orvanta Linvo Mesh v1 같은 다른 앱은 네트워크에서 연결을 끊으세요.',
    button_title: '더 많은 정보 얻기',
  },
};
