/**
 * Holds the Korean titles and empty-state texts for picking a group, room, device or scene. The
 * shapes differ: `no_group` uses `found` and `found_description`, the others nest a `title`, and
 * `no_devices` has no description. Reserved words such as `switch` and `default` are valid
 * property names.
 */
export default {
  remote: '리모컨',
  title: '그룹 선택',
  scenelist_title: '장면 선택',
  switch: {
    default: '스위치',
    no: '연결 안 됨',
  },
  no_group: {
    found: '아직 그룹이 없습니다',
    found_description: '먼저 그룹을 만든 후 여기에서 선택하세요.',
  },
  room_selection: {
    title: '방 선택',
    no_room: {
      title: '아직 방이 없습니다',
      description: '먼저 방을 만든 후 여기에서 선택하세요.',
    },
  },
  device_selection: {
    title: '장치 선택',
  },
  scene_selection: {
    no_scene: {
      title: '아직 장면이 없습니다',
      description: '먼저 장면을 만든 후 여기에서 선택하세요.',
    },
  },
  devices_selection: {
    no_devices: {
      title: '아직 장치가 없습니다',
    },
  },
};
