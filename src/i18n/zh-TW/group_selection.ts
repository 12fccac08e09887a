/**
 * Words the pickers for groups, scenes, rooms and devices in Traditional Chinese. The empty states
 * for groups, rooms and scenes tell the user to create the item first and then come back to choose
 * it.
 */
export default {
  remote: '遙控器',
  title: '選擇群組',
  scenelist_title: '選擇場景',
  switch: {
    default: '開關',
    no: '未連接',
  },
  no_group: {
    found: '還沒有群組',
    found_description: '請先建立群組，再到這裡選擇。',
  },
  room_selection: {
    title: '選擇房間',
    no_room: {
      title: '還沒有房間',
      description: '請先建立房間，再到這裡選擇。',
    },
  },
  device_selection: {
    title: '選擇設備',
  },
  scene_selection: {
    no_scene: {
      title: '還沒有場景',
      description: '請先建立場景，再到這裡選擇。',
    },
  },
  devices_selection: {
    no_devices: {
      title: '還沒有設備',
    },
  },
};
