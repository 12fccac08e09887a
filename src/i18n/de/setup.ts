/**
 * Supplies the German checklist and summary texts; a count of 1 takes one, while 0 or 4 takes
 * other.
 */
export default {
  checklist_title: 'Checkliste',
  title: {
    devices: {
      one: '1 Gerät',
      other: '{{deviceCount}} Geräte',
    },
    rooms: {
      one: '1 Raum',
      other: '{{roomCount}} Räume',
    },
  },
  summary: {
    title: 'Zusammenfassung',
    view_details: 'Details',
  },
};
