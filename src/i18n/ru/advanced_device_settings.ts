/**
 * Supplies the Russian texts for a device's state publishing and retransmission settings. The
 * interval text already ends in "мс", so the caller passes a bare number of milliseconds: 50 reads
 * as "50 мс".
 */
export default {
  header: 'Расширенные настройки',
  publish: {
    none_description: 'Нет группы',
    state: {
      header: 'Публиковать изменения состояния',
      description: 'В группу:',
    },
  },
  remote: {
    publish_retransmissions: {
      title: 'Настройки повторной публикации',
      count: 'Количество повторных передач: {{retransmitCount}}',
      interval: 'Интервал повторных передач: {{retransmitInterval}} мс',
    },
  },
};
