/**
 * Words the English selection pages for groups, scenes, rooms and devices, including what to show
 * when there is nothing to choose. Most empty states add a description that tells the user to
 * create the item first, but `devices_selection.no_devices` has a title alone, so code that shows
 * these states can't count on a description. `device_selection` and `devices_selection` are
 * separate keys: the first holds the page title, the second the empty state.
 */
export default {
  remote: 'Remote',
  title: 'Choose a group',
  scenelist_title: 'Choose a scene',
  switch: {
    default: 'Switch',
    no: 'Not connected',
  },
  no_group: {
    found: 'No groups yet',
    found_description: 'Create a group first, then choose it here.',
  },
  room_selection: {
    title: 'Choose a room',
    no_room: {
      title: 'No rooms yet',
      description: 'Create a room first, then choose it here.',
    },
  },
  device_selection: {
    title: 'Choose devices',
  },
  scene_selection: {
    no_scene: {
      title: 'No scenes yet',
      description: 'Create a scene first, then choose it here.',
    },
  },
  devices_selection: {
    no_devices: {
      title: 'No devices yet',
    },
  },
} as const;
