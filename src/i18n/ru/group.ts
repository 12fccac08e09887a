/**
 * Holds the Russian texts for creating, editing and deleting device groups. Creation and deletion
 * each have a success text and a warning to keep the app open, since the change is still being
 * written to the devices. The count stands after a colon, so "Устройства: 5" is correct for any
 * number, whereas a count before the noun would need a different Russian ending for 1, 2 and 5.
 * The existing texts cover a new group made of exactly the same devices as an old one and offer a
 * choice between reusing it and creating another.
 */
export default {
  naming_button_next: 'Далее',
  edition_success: 'Группа сохранена',
  image_selection_title: 'Выберите картинку',
  device_count: 'Устройства: {{deviceCount}}',
  settings_controls: {
    on: 'Вкл.',
    off: 'Выкл.',
  },
  creation: {
    success: 'Группа готова к работе',
    success_title: 'Готово!',
    loading_abort_alert_description:
      'Группа еще сохраняется в устройствах. Дождитесь завершения и не закрывайте приложение.',
    unreachable: {
      no_connection: 'Устройства недоступны',
      info: 'Некоторые устройства не отвечают. Убедитесь, что на них подано питание, и подойдите ближе.',
    },
  },
  deletion: {
    title: 'Удаление группы',
    success: 'Группа удалена',
    success_title: 'Готово!',
    loading_abort_alert_description:
      'Группа еще удаляется из устройств. Дождитесь завершения и не закрывайте приложение.',
    progress: {
      prepare: 'Подготовка',
      remove: {
        devices: 'Удаление устройств из группы',
        group: 'Удаление группы',
      },
    },
  },
  problems: {
    processing: 'Некоторые устройства пропустили изменение',
  },
  existing: {
    title: 'Такая группа уже есть',
    description: 'У вас есть группа точно из этих устройств. Использовать ее?',
    create: 'Создать новую группу',
    connect: 'Использовать эту группу',
  },
};
