/**
 * Simplified Chinese checklist and summary wording; `one` hardcodes 1, while `other` inserts the
 * count.
 */
export default {
  checklist_title: '检查清单',
  title: {
    devices: {
      one: '1台设备',
      other: '{{deviceCount}}台设备',
    },
    rooms: {
      one: '1个房间',
      other: '{{roomCount}}个房间',
    },
  },
  summary: {
    title: '摘要',
    view_details: '查看详情',
  },
};
