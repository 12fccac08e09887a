/**
 * Words the end of an installation in Korean, with sharing, switching to control mode or leaving
 * as choices, plus the empty state.
 */
export default {
  export: {
    title: '설치 마치기',
    share: {
      headline: '네트워크 공유',
      description: '다른 사람에게 네트워크 보내기',
    },
    control: {
      headline: '제어 모드로 전환',
      description: '이 네트워크를 시험해 보고 직접 사용하기',
    },
    leave: {
      headline: '네트워크 나가기',
      description: '다른 네트워크를 열거나 새로 만들기',
    },
  },
  empty: {
    title: '아직 장치가 없습니다.\n첫 번째 장치를 추가하세요!',
    add: '장치 추가',
  },
};
