/**
 * Provides the Korean text for adding a device to the network, with separate advice for
 * connection, configuration and provisioning failures. The loading order is connect, read
 * information, configure; the device configuration texts have the last two the other way round, so
 * the steps cannot be swapped between them. The connection checklist is a template literal whose
 * line breaks show up in the text, hence the unindented lines. `returning` asks about ownership
 * before a device with changed identity receives the network's key, and its text must keep saying
 * that the answer covers all devices returning at that moment.
 */
export default {
  title: '{{deviceName}} 추가 중',
  error_retry_button: '다시 시도',
  connection_error: {
    title: '연결 오류',
    instructions: `다음을 확인하세요:
- 휴대폰이 장치 가까이에 있나요? 움직이지 말고 들고 계세요.
- 장치의 전원이 켜져 있나요?
- 배터리 장치인가요? 아무 버튼이나 눌러 깨우세요.
- 장치의 LED가 규칙적으로 깜박이나요?`,
  },
  configuration_error: {
    title: '설정 오류',
    instructions: '설정을 마치지 못했습니다. 다시 시도하세요. 그래도 안 되면 장치를 초기화하세요.',
    unconfigured: '이 장치의 설정이 끝나지 않았습니다. 다시 시도하거나 장치를 삭제하세요.',
  },
  v3: {
    naming: {
      placeholder: '{{deviceDefaultName}} 이름',
      unique_warning_label: '같은 이름의 장치가 이미 있습니다',
    },
    room: {
      title: '방 선택',
      button: '네트워크에 추가',
    },
  },
  device: {
    notification_complete: '장치를 추가했습니다',
  },
  loading: {
    step_1: '장치에 연결하는 중',
    step_2: '장치 정보를 받는 중',
    step_3: '장치를 설정하는 중',
    abort_alert: {
      title: '잠시 기다리세요',
      description:
        '지금 중단하면 장치를 사용하지 못하게 될 수 있습니다. 끝날 때까지 앱을 열어 두고 기다리세요.',
    },
  },
  provisioning_error: {
    title: '장치를 추가하지 못함',
    instructions:
      '장치를 네트워크에 추가하지 못했습니다. 휴대폰을 장치 가까이 대고 다시 시도하세요. 그래도 안 되면 장치를 초기화하세요.',
  },
  returning: {
    title: '내 장치가 맞나요?',
    description:
      '{{deviceName}} 장치가 돌아온 것 같지만 식별 정보가 바뀌었습니다. 지금 근처에서 다른 사람이 장치를 설정하고 있지 않을 때만 "예"를 선택하세요. 이 장치는 네트워크의 키를 받게 됩니다. 답변은 지금 돌아오는 모든 장치에 적용됩니다.',
    own: '예, 제 것입니다',
    foreign: '아니요',
    waiting: '답변을 기다리는 중',
    waiting_hint: '장치가 돌아온 것일 수 있습니다. 앱이 계속할 수 있도록 내 장치인지 알려 주세요.',
  },
};
