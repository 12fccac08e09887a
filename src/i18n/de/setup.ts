export default {
  checklist_title: 'Checkliste',
  title: {
    devices: {
      one: 'ein Gerät',
      other: '{{deviceCount}} Geräte',
    },
    rooms: {
      one: 'ein Raum',
      other: '{{roomCount}} Räume',
    },
  },
  summary: {
    title: 'Zusammenfassung',
    view_details: 'Details',
  },
};
