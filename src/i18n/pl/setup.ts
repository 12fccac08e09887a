export default {
  checklist_title: 'Lista zadań',
  title: {
    devices: {
      one: '1 urządzenie',
      other: 'Urządzenia: {{deviceCount}}',
    },
    rooms: {
      one: '1 pomieszczenie',
      other: 'Pomieszczenia: {{roomCount}}',
    },
  },
  summary: {
    title: 'Podsumowanie',
    view_details: 'Pokaż szczegóły',
  },
};
