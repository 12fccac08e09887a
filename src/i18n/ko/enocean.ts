/**
 * Provides the Korean text for adding an EnOcean switch: choosing single or double, naming,
 * placing, picking the receiving device, registering and setting the orientation. Registration has
 * two routes that point to each other, through `teach_in_instead` and `scan_instead`. The button
 * route needs separate instructions because a double switch uses the upper left button rather than
 * just the upper one. `second` is a fixed "1초" beside the variable `seconds`, and `parent.count`
 * with 2 and 4 reads "2/4".
 */
export default {
  add_title: 'EnOcean 스위치 추가',
  add_button: 'EnOcean 스위치 추가',
  selection: {
    title: 'EnOcean',
    description:
      'EnOcean 스위치는 전선과 배터리 없이 작동합니다. 더블 스위치에는 로커 두 개가 나란히 있습니다.',
    single: 'EnOcean 스위치',
    double: 'EnOcean 더블 스위치',
    manufacturer: 'EnOcean',
  },
  naming: {
    placeholder: '스위치 이름',
  },
  position: {
    title: '위치',
    instructions: '스위치를 사용할 곳에 두세요.\n신호를 받을 장치와 가까워야 합니다.',
  },
  parent: {
    title: '수신 장치',
    description: '어떤 장치가 스위치의 신호를 받을까요? 스위치와 가까운 장치를 선택하세요.',
    config_error: '이 장치에는 EnOcean 스위치를 추가할 수 없습니다',
    almost: '거의 다 됐습니다',
    ready: '이제 장치가 스위치의 신호를 받을 수 있습니다. 다음으로 사용할 스위치를 등록하세요.',
    count: 'EnOcean 스위치: {{enocean}}/{{slot}}',
  },
  scan: {
    title: 'QR 코드 스캔',
    instructions: '스위치 뒷면의 QR 코드를 스캔하세요',
    teach_in_instead: 'QR 코드가 없으면 버튼으로 등록',
    teaching: '스위치 추가 중...',
    wrong_code: '다른 제품의 코드입니다. 스위치 뒷면에 있는 코드를 스캔하세요.',
    no_answer: '수신 장치가 응답하지 않았습니다. 코드를 다시 스캔하세요.',
  },
  teach_in: {
    title: '버튼으로 등록',
    instructions_single:
      '위쪽 버튼을 여기에 표시된 시간만큼 두 번 길게 누르세요. 앱이 다음으로 넘어가지 않으면 다시 해 보세요.',
    instructions_double:
      '왼쪽 위 버튼을 여기에 표시된 시간만큼 두 번 길게 누르세요. 앱이 다음으로 넘어가지 않으면 다시 해 보세요.',
    seconds: '{{seconds}}초',
    second: '1초',
    scan_instead: 'QR 코드 스캔',
  },
  orientation: {
    title: '방향',
    missing: '스위치를 사용하려면 버튼을 한 번 더 눌러야 합니다',
    instructions: '그림에서 색이 있는 버튼을 눌러 스위치의 위쪽이 어디인지 알려 주세요',
  },
  room: {
    title: '방',
  },
};
