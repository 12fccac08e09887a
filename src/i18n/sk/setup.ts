/**
 * Slovak texts for the setup checklist and summary. `one` has the digit written in, while `other`
 * takes the count: 3 devices give "Zariadenia: 3".
 */
export default {
  checklist_title: 'Čo zostáva',
  title: {
    devices: {
      one: 'Zariadenia: 1',
      other: 'Zariadenia: {{deviceCount}}',
    },
    rooms: {
      one: 'Miestnosti: 1',
      other: 'Miestnosti: {{roomCount}}',
    },
  },
  summary: {
    title: 'Súhrn',
    view_details: 'Podrobnosti',
  },
};
