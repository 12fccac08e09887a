/**
 * Gives the Korean text for resetting a device; `{{deviceName}}` must survive edits in both the
 * question and the sending message.
 */
export default {
  title: '장치 초기화',
  help: {
    title: '도움말',
    description:
      '장치의 전원을 껐다가 켜세요. 장치가 목록에 나타난 후 3초 이상 기다렸다가 탭하세요. 배터리 장치는 아무 버튼이나 계속 눌러 깨어 있게 하세요.',
    button_title: '더 많은 정보 얻기',
  },
  question: {
    title: '{{deviceName}} 초기화?',
    text: '장치가 네트워크에서 나가고 모든 설정이 지워집니다.',
  },
  sending: '{{deviceName}}에 명령을 보내는 중...',
  not_sent: '명령을 보내지 못했습니다. 블루투스를 켠 후 장치를 다시 탭하세요.',
};
