/**
 * Holds the Japanese titles and empty-state texts for picking groups, scenes, rooms and devices.
 * The empty branches differ in shape: no_group uses found and found_description, no_room and
 * no_scene use title and description, and no_devices has a title alone.
 */
export default {
  remote: 'リモコン',
  title: 'グループを選ぶ',
  scenelist_title: 'シーンを選ぶ',
  switch: {
    default: 'スイッチ',
    no: '未接続',
  },
  no_group: {
    found: 'グループはまだありません',
    found_description: '先にグループを作成すると、ここで選べます。',
  },
  room_selection: {
    title: '部屋を選ぶ',
    no_room: {
      title: '部屋はまだありません',
      description: '先に部屋を作成すると、ここで選べます。',
    },
  },
  device_selection: {
    title: 'デバイスを選ぶ',
  },
  scene_selection: {
    no_scene: {
      title: 'シーンはまだありません',
      description: '先にシーンを作成すると、ここで選べます。',
    },
  },
  devices_selection: {
    no_devices: {
      title: 'デバイスはまだありません',
    },
  },
};
