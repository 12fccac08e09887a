/**
 * Words the Russian setup checklist and summary, where the one forms have the number 1 written in
 * and the other forms insert the count, so 3 rooms read "Комнаты: 3".
 */
export default {
  checklist_title: 'Что осталось сделать',
  title: {
    devices: {
      one: 'Устройства: 1',
      other: 'Устройства: {{deviceCount}}',
    },
    rooms: {
      one: 'Комнаты: 1',
      other: 'Комнаты: {{roomCount}}',
    },
  },
  summary: {
    title: 'Сводка',
    view_details: 'Подробнее',
  },
};
