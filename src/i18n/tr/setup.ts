/**
 * Provides the Turkish setup summary labels, with one fixed at "1" and other taking the number, so
 * deviceCount 3 gives "3 cihaz".
 */
export default {
  checklist_title: 'Kontrol listesi',
  title: {
    devices: {
      one: '1 cihaz',
      other: '{{deviceCount}} cihaz',
    },
    rooms: {
      one: '1 oda',
      other: '{{roomCount}} oda',
    },
  },
  summary: {
    title: 'Özet',
    view_details: 'Ayrıntıları göster',
  },
};
