/**
 * Holds the Korean wording for configuring a device: the offer to link devices to a new switch,
 * port and sensor headings, EnOcean pairing, progress steps and removal. It is a plain nested
 * object without logic, so text is reached by key path and a renamed key breaks whatever reads it.
 * The double-brace parts, `{{names}}` and `{{deviceName}}`, are ordinary characters here and must
 * keep their spelling to be filled in elsewhere. The `wakeup` texts differ by kind of device:
 * remotes and switches are woken by a long button press, the furniture sensor by moving a hand in
 * front of it.
 */
export default {
  storage: '저장 공간',
  after_setup_quick_group: {
    title: '지금 바로 연결할까요?',
    description: '새 스위치로 제어할 장치를 선택하세요. 앱이 장치를 하나의 그룹으로 묶어 줍니다.',
    hint: '스위치 페이지에서 언제든지 변경할 수 있습니다.',
    skip_button: '나중에',
    start_button: '장치 선택',
  },
  heading: {
    ports: '포트',
    sensors: '센서',
    enocean: 'EnOcean',
    sensors_empty: '센서 없음',
  },
  enocean: {
    qr_description: '스위치 뒷면의 QR 코드를 스캔하세요',
    detail: {
      device_id_title: '장치 ID',
      unlink_button: '스위치 연결 해제',
      title: 'EnOcean 스위치',
    },
    autocommission: {
      description: '그림의 단계를 따르세요. 장치가 스위치 신호를 받으면 바로 사용할 수 있습니다.',
      wait_label: '스위치를 기다리는 중...',
      button: {
        autocommission_instead: '버튼으로 등록',
        qr_instead: 'QR 코드 스캔',
      },
    },
    pairing: {
      title: 'EnOcean 스위치',
      subtitle: '이 장치에 EnOcean 스위치를 추가할 수 있습니다',
    },
    limit: {
      title: 'EnOcean 사용 불가',
      description:
        '포트가 저장 공간을 많이 차지하여 EnOcean 스위치를 추가할 수 없습니다. 추가하려면 사용하는 포트를 줄이세요.',
    },
  },
  loading: {
    title: '장치 설정 중',
    step_1: '장치에 연결하는 중',
    step_2: '장치를 설정하는 중',
    step_3: '장치 정보를 받는 중',
    step_4: '설정을 마치는 중',
    optional: '선택 사항',
  },
  success: {
    title: '완료되었습니다!',
    description: '이제 네트워크에서 장치를 사용할 수 있습니다',
  },
  removal: {
    title: '네트워크에서 삭제하시겠습니까?',
    text: '네트워크와 그룹, 장면에서 삭제됩니다: {{names}}',
  },
  wakeup: {
    title: '{{deviceName}} 깨우기',
    remote: '연결될 때까지 리모컨의 아무 버튼이나 길게 누르세요.',
    wallswitch: '연결될 때까지 스위치의 아무 버튼이나 길게 누르세요.',
    furnitureSwitch: '연결될 때까지 가구 스위치의 아무 버튼이나 길게 누르세요.',
    furnitureSensor: '연결될 때까지 가구 센서 앞에서 손을 움직이세요.',
  },
  sensor_port: {
    enable: '센서 포트',
    info: '센서가 꽂혀 있으면 켜세요',
  },
};
