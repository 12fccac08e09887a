/**
 * Supplies the Russian texts for warnings and connection notices: large groups, new firmware,
 * network state, Bluetooth, location and unlinking a button or channel. The connecting and
 * resetting labels end in a colon and contain no mark, so the name that follows is joined on by
 * the caller. The large-group advice has one wording for groups and one for remotes, both
 * recommending separate actions for on and off. One unlinking question sits beside the two titles
 * for remotes and wall switches.
 */
export default {
  missmatch: 'Несоответствие во внутренней базе данных',
  dismiss: 'Отклонить',
  cancel: 'Отмена',
  control_large: {
    group: {
      default: 'Внимание: большая группа',
      description:
        'Большими группами удобнее управлять, когда включение и выключение — отдельные действия. Используйте отдельные кнопки для включения и выключения группы.',
      remote: 'Внимание: большая группа',
      remote_description:
        'Большими группами удобнее управлять с раздельным переключением. Включите этот вариант.',
    },
  },
  outdated_fw: {
    title: 'Обновление прошивки доступно',
    button: 'Обновить сейчас',
  },
  network: {
    title: 'Нет сетевого подключения!',
    reconnect: 'Переподключиться',
    searching: 'Ищу ...',
    connecting: 'Подключение:',
    resetting: 'Сброс:',
    connecting_default: 'Сеть',
  },
  ble: {
    title: 'Bluetooth Off',
    settings: 'Включить',
  },
  location: {
    title: 'Геолокация выключена',
    settings: 'Включить',
  },
  no_ble: {
    title: 'Включите Bluetooth!',
    message: 'Bluetooth выключен. Включите его, чтобы продолжить.',
  },
  device_module: {
    description: 'Вы действительно хотите удалить текущее подключение?',
    remote: {
      title: 'Отсоединить канал?',
    },
    wall_switch: {
      title: 'Отсоединить кнопку?',
    },
  },
};
