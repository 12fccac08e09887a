/**
 * Holds the Russian hints for empty tabs. Groups, scenes and schedules each have two versions: the
 * plain one invites the user to create the first entry, and the one ending in no_devices says that
 * a device must be added first, because there is nothing yet to build the entry from. The filtered
 * text is for a device list in which nothing matches, so it does not ask for a new device.
 */
export default {
  group_empty_placeholder_title: 'Управляйте несколькими устройствами сразу.\nСоздайте первую группу!',
  scenes_empty_placeholder_title: 'Создавайте атмосферу одним касанием.\nСоздайте первую сцену!',
  schedules_empty_placeholder_title: 'Пусть свет включается и выключается сам.\nСоздайте первое расписание!',
  schedules_empty_placeholder_title_no_devices:
    'Для расписания пока нет устройств.\nСначала добавьте светильник.',
  dashboard_empty_placeholder_title: 'Устройств пока нет.\nДобавьте первое!',
  group_empty_placeholder_title_no_devices:
    'В группу пока нечего добавить.\nСначала добавьте светильник или другое устройство.',
  scenes_empty_placeholder_title_no_devices: 'Для сцены пока нет устройств.\nСначала добавьте светильник.',
  devices_empty_filtered_placeholder_title: 'Таких устройств нет',
};
