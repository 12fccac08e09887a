export default {
  remote: 'Diaľkový ovládač',
  title: 'Vyberte skupinu',
  scenelist_title: 'Vyberte scénu',
  switch: {
    default: 'Vypínač',
    no: 'Nepripojené',
  },
  no_group: {
    found: 'Zatiaľ žiadne skupiny',
    found_description: 'Najprv vytvorte skupinu, potom ju tu vyberte.',
  },
  room_selection: {
    title: 'Vyberte miestnosť',
    no_room: {
      title: 'Zatiaľ žiadne miestnosti',
      description: 'Najprv vytvorte miestnosť, potom ju tu vyberte.',
    },
  },
  device_selection: {
    title: 'Vyberte zariadenia',
  },
  scene_selection: {
    no_scene: {
      title: 'Zatiaľ žiadne scény',
      description: 'Najprv vytvorte scénu, potom ju tu vyberte.',
    },
  },
  devices_selection: {
    no_devices: {
      title: 'Zatiaľ žiadne zariadenia',
    },
  },
};
