export default {
  checklist_title: 'Čo zostáva',
  title: {
    devices: {
      one: '1 zariadenie',
      other: 'Zariadenia: {{deviceCount}}',
    },
    rooms: {
      one: '1 miestnosť',
      other: 'Miestnosti: {{roomCount}}',
    },
  },
  summary: {
    title: 'Súhrn',
    view_details: 'Zobraziť podrobnosti',
  },
};
