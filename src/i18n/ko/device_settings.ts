/**
 * Collects the Korean wording for a device's controls, settings and sensor options as nested plain
 * data. Two removals must stay distinct: `delete` takes the device out of the network and resets
 * it, while `forget_popup` says the device keeps its settings and needs a manual reset before
 * being added again. Some texts repeat behaviour as fixed numbers, such as the brightness bands
 * (1~20, 20~75, 75~90, above 90 percent) and the five-minute test mode, so they must change along
 * with that behaviour. Placeholders are filled elsewhere: with `seconds` at 30, `time_label` reads
 * "한 바퀴에 30초".
 */
export default {
  title: '장치',
  brightness: '밝기',
  temperature: '색온도',
  color: '색상',
  forget: '장치 등록 해제',
  firmware: '펌웨어',
  bootloader: '기본 펌웨어',
  default_device_name: '새 장치',
  edit_config: '다시 설정',
  closet_activate: '모터 작동',
  color_run: '색상 순환',
  upgrade: {
    title: '장치 업데이트',
    not_reachable: {
      title: '장치 응답 없음',
      hint: '장치의 전원이 켜져 있고 가까이에 있는지 확인하세요.',
    },
    indirect: {
      title: '직접 연결할 수 없음',
      hint: '이 장치는 다른 장치를 통해서만 응답합니다. 장치에 더 가까이 가서 다시 시도하세요. 그래도 안 되면 다른 휴대폰이 연결되어 있을 수 있습니다. 그 휴대폰에서 앱을 닫으세요.',
    },
    low_battery: {
      title: '배터리 부족',
      hint: '배터리를 교체하거나 충전한 후 다시 시도하세요.',
    },
    not_possible: {
      title: '업데이트할 수 없음',
      hint: '앱에서 이 장치를 업데이트할 수 없습니다. 지금 그대로 계속 사용할 수 있습니다.',
    },
  },
  header_device: {
    name: '장치 이름',
  },
  controls: {
    on: '켜짐',
    off: '꺼짐',
    unreachable: '응답 없음',
    unreachable_hint:
      '장치의 전원이 켜져 있는지 확인하세요. 초기화했다면 다시 추가하세요. 다른 휴대폰에서 변경했다면 그 휴대폰에서 네트워크를 다시 공유하세요.',
  },
  check: {
    battery: {
      default: '배터리 확인',
      status: {
        title: '배터리 상태',
        description: {
          full: '배터리가 정상입니다',
          empty: '배터리가 얼마 남지 않았습니다. 빨리 교체하세요.',
        },
      },
    },
  },
  delete: {
    popup: {
      title: '{{type}} 삭제?',
      text: '장치가 네트워크에서 삭제되고 초기화됩니다. 그 후 다시 추가할 수 있습니다.\n\n배터리 장치는 아무 버튼이나 길게 눌러 깨우세요.',
    },
    unreachable_popup: {
      Button: '그래도 삭제',
      title: '장치 응답 없음',
      text: '장치의 전원이 켜져 있고 가까이에 있는지 확인하세요. 배터리 장치는 아무 버튼이나 길게 누르세요.\n대신 등록을 해제하면 장치를 직접 초기화해야 합니다.',
    },
  },
  not_controllable: '이 장치는 앱에서 제어할 수 없습니다. 이름과 설정은 위쪽 메뉴에서 바꿀 수 있습니다.',
  curtain_position: '위치',
  forget_popup: {
    title: '{{type}} 등록 해제?',
    text: '장치가 앱에서 사라지지만 장치의 설정은 그대로 남습니다. 다시 추가하기 전에 사용 설명서에 따라 직접 초기화하세요.',
    confirm: '등록 해제',
  },
  lift: {
    up: 'TV 올리기',
    down: 'TV 내리기',
  },
  quendra: {
    title: 'Zentrio',
    ports: '포트',
    channel: '채널',
    save_config_button: '설정 저장',
    which_devices: '어떤 장치가 꽂혀 있나요?',
    firmware_to_low: '이 장치를 설정하려면 펌웨어를 업데이트하세요',
    update_device_version: '장치 업데이트',
    sensor: {
      title: '센서',
      button: '센서 연결',
      button_no_sensor: '센서 없음',
      port: '센서 포트',
      port_no_sensor: '센서 포트 사용 안 함',
    },
    empty: {
      hint: '아직 설정된 장치가 없습니다.\n지금 추가해 보세요!',
      slot: '비어 있음',
      add_button: '장치 추가',
      enocean_slot: 'EnOcean 스위치 없음',
      config: {
        title: '아직 설정되지 않음',
        description: '포트에 꽂혀 있는 장치를 추가하세요.',
      },
    },
    no_config: {
      title: '아직 설정되지 않음',
      description: '설정하기',
    },
    enocean: {
      port: 'EnOcean',
      port_unconfigured_warning: '아직 등록되지 않음',
    },
  },
  device_no_config: {
    title: '아직 설정되지 않음',
    description: '사용하기 전에 이 장치를 설정하세요.',
  },
  alert_not_provisioned: {
    title: '이 장치는 아직 네트워크에 추가되지 않았습니다',
    button: '장치 추가',
  },
  battery_powered: {
    error: '배터리가 다 닳았습니다. 교체하세요.',
    warning: '배터리가 부족합니다. 빨리 교체하세요.',
    selection: {
      default: '무엇을 제어할까요?',
      none: '없음',
      none_description: '이 스위치로 장치를 제어하지 않습니다',
      group: {
        title: '그룹',
        description: '이 스위치로 그룹을 제어합니다',
        on: '켜기',
        off: '끄기',
        on_description: '그룹을 켭니다',
        off_description: '그룹을 끕니다',
      },
    },
    select: {
      group: {
        default: '그룹 선택',
        title: '그룹',
        description: '스위치로 제어하는 장치',
      },
    },
  },
  lighting_pad_selection: {
    none: '없음',
    group: '그룹',
    self: '이 Lighting Pad',
    none_description: '이 센서로 조명을 제어하지 않습니다',
    group_description: '이 센서로 그룹을 제어합니다',
    self_description: '이 센서로 본체의 조명을 제어합니다',
    disable_sensor: '센서 끄기',
    enable_sensor: '센서 켜기',
    control_replacement: '다른 것을 제어하고 싶으신가요?\n"제어 대상"에 있는 바꾸기 아이콘을 사용하세요.',
  },
  remote: {
    behaviour: {
      scene_title: '리모컨 작동 방식',
      section_title: '가운데 버튼',
      toggle: {
        title: '개별 전환',
        hint: '켜진 조명은 꺼지고 꺼진 조명은 켜집니다',
      },
      alternate: {
        title: '일괄 전환',
        hint: '한 번 누르면 그룹이 켜지고 다시 누르면 꺼집니다',
      },
      v2: {
        section_title: '가운데 버튼',
        alternate_hint: '짧게 누르면 그룹이 켜지고 길게 누르면 꺼집니다',
      },
    },
  },
  furniture_sensor: {
    settings_section_label: '설정',
    action: '동작',
    after_run_time: '꺼짐 지연이 지난 후',
    motion_detected: '움직임이 감지되면',
    selection: {
      group_description: '이 센서로 그룹을 제어합니다',
    },
    brightness: {
      title: '밝기 기준',
      subtitle_active: '충분히 어두울 때만 켭니다',
      subtitle_inactive: '밝기와 관계없이 켭니다',
      range_night: '밤, 1~20%',
      range_dusk: '해 질 녘, 20~75%',
      range_roomlight: '실내 조명, 75~90%',
      range_daylight: '낮, 90% 초과',
    },
    runtime: {
      title: '꺼짐 지연',
      description: '마지막 움직임 후 장치가 켜져 있는 시간',
    },
    fadeOff: {
      title: '페이드아웃 시간',
      description: '조명이 꺼질 때 서서히 어두워지는 시간',
    },
    onDelay: {
      title: '켜짐 지연',
      description: '센서가 장치를 켜기 전에 기다리는 시간',
    },
  },
  color_effects: {
    title: '색상 효과',
    start_button: '색상 순환 시작',
    stop_button: '색상 순환 중지',
    speed: {
      slow: '느리게',
      fast: '빠르게',
      time_label: '한 바퀴에 {{seconds}}초',
      default: '보통',
      description: '속도',
    },
  },
  gateway: {
    setup:
      '게이트웨이가 이 네트워크에 추가되어 있습니다.\n\n네트워크를 넘겨받은 소유자는 제어 모드로 전환한 후 아마존 계정을 연결하여 설정을 마칩니다.',
    limitation: {
      title: '네트워크당 게이트웨이 하나',
      description:
        '이 네트워크에는 이미 게이트웨이가 있습니다. 다른 게이트웨이를 추가하려면 먼저 삭제하세요.',
    },
  },
  shutter: {
    up: '올리기',
    down: '내리기',
  },
  socket: {
    power: '켜기 또는 끄기',
  },
  information: {
    title: '장치 정보',
    up_to_date: '장치가 최신 상태입니다',
    update_available: '장치의 업데이트가 있습니다',
    version_unknown: '펌웨어 버전을 아직 알 수 없습니다',
    firmware: '펌웨어 버전 {{version}}',
    bootloader: '기본 펌웨어 버전 {{version}}',
  },
  settings: {
    title: '설정',
    settings_section: '설정',
    information_section: '정보',
    ble: {
      title: '블루투스 연결',
      connected: '연결됨',
      not_connected: '연결 안 됨',
      connect: '연결',
      disconnect: '연결 끊기',
    },
    limits: {
      title: '한도',
      help: '장치마다 저장할 수 있는 그룹, 장면, 스케줄의 수가 정해져 있습니다. 한도에 도달하면 그중 하나에서 장치를 뺀 후 다른 곳에 추가하세요.',
    },
  },
  enocean: {
    add: 'EnOcean 스위치 추가',
  },
  move: {
    title: '다른 방으로 이동',
  },
  flap_fitting: {
    unconfigured: '이 플랩 장치는 아직 설정되지 않았습니다.\n지금 시작해 보세요!',
    door_type: {
      title: '문 종류',
      wood: '나무',
      glass: '유리',
    },
    settings: {
      title: '장치 설정',
      blocking_time: {
        title: '차단 시간',
        description: '플랩 장치가 움직이지 않는 시간',
      },
      hold_open_time: {
        title: '열림 유지 시간',
        description: '플랩을 열어 두는 시간',
      },
    },
  },
  jung_button: {
    layout: {
      change_layout: '배열 변경',
      title: '배열',
      configure: '설정하기',
      reconnect: '배열을 바꾸면 버튼을 다시 연결해야 합니다.',
      singleGangButtons: '버튼 2개',
      singleGangRocker: '로커',
      doubleGangButtonsButtons: '버튼 2개 + 버튼 2개',
      doubleGangRockerButtons: '로커 + 버튼 2개',
      doubleGangButtonsRocker: '버튼 2개 + 로커',
      doubleGangRockerRocker: '로커 + 로커',
    },
  },
  jung_sensor: {
    run_time_active: '마지막 움직임 후 조명을 다시 끕니다',
    run_time_inactive: '조명을 켜기만 합니다',
    advanced_section: '고급 설정',
    sensitivity: {
      title: '감도',
      description: '센서가 움직임에 반응하는 정도',
    },
    advanced: {
      testMode: {
        description: '센서가 어디까지 감지하는지 시험해 보세요. 테스트 모드는 5분 후에 저절로 끝납니다.',
        activate: '테스트 모드 시작',
        stop: '테스트 모드 중지',
      },
      alarmMode: {
        description: '센서가 움직임을 감지하는 동안 조명을 반복해서 켭니다.',
        activate: '알람 모드 시작',
        stop: '알람 모드 중지',
      },
    },
  },
  debug_device: {
    title: '장치 디버그',
  },
  debug_node: {
    title: '노드 디버그',
  },
  debug_model: {
    title: '모델 디버그',
  },
  permanent_power: {
    state: '항상 켜짐',
    label: '전원',
  },
};
