/**
 * Labels the Russian pickers for groups, scenes, rooms and devices. When a list is empty, the
 * group, room and scene texts tell the user to create an entry first and then choose it here,
 * while the device list has a title alone.
 */
export default {
  remote: 'Пульт',
  title: 'Выберите группу',
  scenelist_title: 'Выберите сцену',
  switch: {
    default: 'Выключатель',
    no: 'Не подключен',
  },
  no_group: {
    found: 'Групп пока нет',
    found_description: 'Сначала создайте группу, затем выберите ее здесь.',
  },
  room_selection: {
    title: 'Выберите комнату',
    no_room: {
      title: 'Комнат пока нет',
      description: 'Сначала создайте комнату, затем выберите ее здесь.',
    },
  },
  device_selection: {
    title: 'Выберите устройства',
  },
  scene_selection: {
    no_scene: {
      title: 'Сцен пока нет',
      description: 'Сначала создайте сцену, затем выберите ее здесь.',
    },
  },
  devices_selection: {
    no_devices: {
      title: 'Устройств пока нет',
    },
  },
};
