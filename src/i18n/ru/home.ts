/**
 * Names the Russian tabs, sections and add buttons of the main screen and words the notice about
 * devices whose data is lost on this phone. That notice takes {{count}} in its title and the list
 * {{names}} in its description, with unnamed as the wording for a device that has no known name.
 * Its advice has an order: import the network file again if there is one, and only otherwise reset
 * the devices and add them anew.
 */
export default {
  tabs_title: {
    dashboard: 'Главная',
    project: 'Обзор',
    scenes: 'Сцены',
    schedules: 'Расписания',
    groups: 'Группы',
    settings: 'Настройки',
  },
  section_title: {
    sensors: 'Датчики',
    lights: 'Свет',
    groups: 'Группы',
    lights_and_motors: 'Свет и моторы',
    switches_and_remotes: 'Выключатели и пульты',
    quendra: 'Zentrio',
  },
  damaged_devices: {
    title: 'Недостает устройств: {{count}}',
    unnamed: 'неизвестное устройство',
    description:
      'На этом телефоне потеряны данные устройств: {{names}}.\nЕсли у вас есть файл этой сети, импортируйте его снова. Если нет, сбросьте то, чего недостает, и добавьте заново.',
  },
  fab_button: {
    device: 'Добавить устройство',
    group: 'Создать группу',
    scene: 'Создать сцену',
    network: 'Добавить сеть',
    schedule: 'Создать расписание',
  },
};
