/**
 * Labels a setup checklist and summary in Dutch, with counts split into singular and plural: one
 * spells out its own 1, while other takes the number, so a deviceCount of 3 reads '3 apparaten'.
 */
export default {
  checklist_title: 'Checklist',
  title: {
    devices: {
      one: '1 apparaat',
      other: '{{deviceCount}} apparaten',
    },
    rooms: {
      one: '1 kamer',
      other: '{{roomCount}} kamers',
    },
  },
  summary: {
    title: 'Overzicht',
    view_details: 'Details',
  },
};
