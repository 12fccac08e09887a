/**
 * Labels the favorites view, its filters and its color entries in Korean.
 */
export default {
  title: '즐겨찾기',
  save_button: '완료',
  filter: {
    all: '전체',
    scenes: '장면',
    groups: '그룹',
    devices: '장치',
  },
  colors: {
    add: '색상 추가',
    manage: '색상 관리',
  },
};
