export default {
  checklist_title: 'Что осталось сделать',
  title: {
    devices: {
      one: '1 устройство',
      other: 'Устройства: {{deviceCount}}',
    },
    rooms: {
      one: '1 комната',
      other: 'Комнаты: {{roomCount}}',
    },
  },
  summary: {
    title: 'Сводка',
    view_details: 'Подробнее',
  },
};
