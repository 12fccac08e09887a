/**
 * Swedish texts for the setup checklist and its summary of devices and rooms. Each count has two
 * forms: one contains a fixed 1 and fits exactly that number, while other inserts the count, so 4
 * rooms read "4 rum" and 0 devices "0 enheter".
 */
export default {
  checklist_title: 'Checklista',
  title: {
    devices: {
      one: '1 enhet',
      other: '{{deviceCount}} enheter',
    },
    rooms: {
      one: '1 rum',
      other: '{{roomCount}} rum',
    },
  },
  summary: {
    title: 'Sammanfattning',
    view_details: 'Detaljer',
  },
};
