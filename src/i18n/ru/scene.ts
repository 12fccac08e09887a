/**
 * Supplies the Russian texts for creating, changing and deleting scenes, including the progress
 * shown while devices are updated. Saving runs through step_1 to step_3, and removal has its own
 * step_deleting. The creating, updating and deleting branches share the same three keys, title,
 * success_subtitle and unfinished, so a new kind of operation needs all three. The unfinished
 * texts describe a partial result, where some devices do not have the change yet, and must not
 * sound like either success or failure. Task lines put {{deviceName}} after a colon, so the name
 * needs no Russian case ending.
 */
export default {
  subtitle: 'Устройства: {{deviceCount}}',
  management: {
    create: 'Создать сцену',
    name_placeholder: 'Название сцены',
    settings_name: 'Настройте устройства',
    loading: {
      step_1: 'Подготовка сцены',
      step_2: 'Сохранение сцены в устройствах',
      step_3: 'Завершение сцены',
      step_deleting: 'Удаление сцены из устройств',
      success: {
        title: 'Готово!',
      },
      abort_alert: {
        title: 'Подождите',
        description: 'Приложение еще обновляет ваши устройства. Дождитесь завершения и не закрывайте его.',
      },
      unreachable: {
        no_connection: 'Устройства недоступны',
        info: 'Некоторые устройства не отвечают. Убедитесь, что на них подано питание, и подойдите ближе. Приложение продолжает попытки.',
      },
      creating: {
        title: 'Создание сцены',
        success_subtitle: 'Сцена готова к работе',
        unfinished: 'Сохранена еще не во всех устройствах',
      },
      updating: {
        title: 'Сохранение сцены',
        success_subtitle: 'Сцена сохранена',
        unfinished: 'Изменения есть еще не во всех устройствах',
      },
      deleting: {
        title: 'Удаление сцены',
        success_subtitle: 'Сцена удалена',
        unfinished: 'Удалена еще не из всех устройств',
      },
    },
    device: {
      limit: 'Достигнут предел сцен',
    },
    task: {
      adding: 'Сохранение: {{deviceName}}',
      deleting: 'Удаление: {{deviceName}}',
    },
  },
};
