/**
 * Supplies the Traditional Chinese checklist and summary texts, with separate forms for one and
 * for several.
 */
export default {
  checklist_title: '檢查清單',
  title: {
    devices: {
      one: '1台設備',
      other: '{{deviceCount}}台設備',
    },
    rooms: {
      one: '1個房間',
      other: '{{roomCount}}個房間',
    },
  },
  summary: {
    title: '摘要',
    view_details: '查看詳細資料',
  },
};
