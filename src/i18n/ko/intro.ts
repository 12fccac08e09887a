/**
 * Words the introduction screens, whose title keys count from zero.
 */
export default {
  skip: '건너뛰기',
  title: {
    screen0: 'Linvo Mesh에 오신 것을 환영합니다',
    screen1: '휴대폰으로 조명과 가구를 제어하세요',
    screen2: '모든 순간에 어울리는 분위기를 만드세요',
  },
};
