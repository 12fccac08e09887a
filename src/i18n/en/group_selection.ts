export default {
  remote: 'Remote',
  title: 'Group selection',
  scenelist_title: 'Scenelist title',
  switch: {
    default: 'Default',
    no: 'No',
  },
  no_group: {
    found: 'Found',
    found_description: 'Found description',
  },
  room_selection: {
    title: 'Room selection',
    no_room: {
      title: 'No room',
      description: 'No room',
    },
  },
  device_selection: {
    title: 'Device selection',
  },
  scene_selection: {
    no_scene: {
      title: 'No scene',
      description: 'No scene',
    },
  },
  devices_selection: {
    no_devices: {
      title: 'No devices',
    },
  },
} as const;
