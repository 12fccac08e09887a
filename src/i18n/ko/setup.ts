/**
 * Holds the Korean titles for the setup checklist and its summary. Counted titles come in pairs:
 * the one form has the 1 written into the text, and only the other form takes deviceCount or
 * roomCount, so 3 devices read as '장치 3개'.
 */
export default {
  checklist_title: '체크리스트',
  title: {
    devices: {
      one: '장치 1개',
      other: '장치 {{deviceCount}}개',
    },
    rooms: {
      one: '방 1개',
      other: '방 {{roomCount}}개',
    },
  },
  summary: {
    title: '요약',
    view_details: '자세히 보기',
  },
};
