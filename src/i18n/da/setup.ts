/**
 * Danish setup summary texts; 'one' hard-codes the number, so 1 gives '1 rum', while 'other' turns
 * 3 into '3 rum'.
 */
export default {
  checklist_title: 'Tjekliste',
  title: {
    devices: {
      one: '1 enhed',
      other: '{{deviceCount}} enheder',
    },
    rooms: {
      one: '1 rum',
      other: '{{roomCount}} rum',
    },
  },
  summary: {
    title: 'Oversigt',
    view_details: 'Vis detaljer',
  },
};
