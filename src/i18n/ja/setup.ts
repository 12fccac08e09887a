/**
 * Japanese setup summary, where one has a fixed number and other takes the count.
 */
export default {
  checklist_title: 'チェックリスト',
  title: {
    devices: {
      one: 'デバイス1台',
      other: 'デバイス{{deviceCount}}台',
    },
    rooms: {
      one: '1部屋',
      other: '{{roomCount}}部屋',
    },
  },
  summary: {
    title: '概要',
    view_details: '詳細を見る',
  },
};
