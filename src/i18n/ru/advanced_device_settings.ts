export default {
  header: 'Расширенные настройки',
  publish: {
    none_description: 'Нет группы',
    state: {
      header: 'Публикуйте изменения состояния',
      description: 'В группу:',
    },
  },
  remote: {
    publish_retransmissions: {
      title: 'Publish retransmission settings',
      count: 'Количество повторных передач: {{retransmitCount}}',
      interval: 'Publish retransmission interval: {{retransmitInterval}}ms',
    },
  },
};
