/**
 * Simplified Chinese wording for picking what a control acts on: a group, room, scene or device.
 * The empty states for groups, rooms and scenes tell the user to create one first.
 */
export default {
  remote: '遥控器',
  title: '选择组',
  scenelist_title: '选择场景',
  switch: {
    default: '开关',
    no: '未连接',
  },
  no_group: {
    found: '还没有组',
    found_description: '请先创建组，然后在这里选择。',
  },
  room_selection: {
    title: '选择房间',
    no_room: {
      title: '还没有房间',
      description: '请先创建房间，然后在这里选择。',
    },
  },
  device_selection: {
    title: '选择设备',
  },
  scene_selection: {
    no_scene: {
      title: '还没有场景',
      description: '请先创建场景，然后在这里选择。',
    },
  },
  devices_selection: {
    no_devices: {
      title: '还没有设备',
    },
  },
};
