export default {
  checklist_title: 'Lista zadań',
  title: {
    devices: {
      one: 'Urządzenia: 1',
      other: 'Urządzenia: {{deviceCount}}',
    },
    rooms: {
      one: 'Pomieszczenia: 1',
      other: 'Pomieszczenia: {{roomCount}}',
    },
  },
  summary: {
    title: 'Podsumowanie',
    view_details: 'Szczegóły',
  },
};
