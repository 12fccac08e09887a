/**
 * Supplies the Norwegian checklist and summary texts, where `one` has the number written in and
 * `other` takes it from {{deviceCount}} or {{roomCount}}, so 3 rooms read "3 rom".
 */
export default {
  checklist_title: 'Sjekkliste',
  title: {
    devices: {
      one: '1 enhet',
      other: '{{deviceCount}} enheter',
    },
    rooms: {
      one: '1 rom',
      other: '{{roomCount}} rom',
    },
  },
  summary: {
    title: 'Sammendrag',
    view_details: 'Vis detaljer',
  },
};
