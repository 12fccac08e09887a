export default {
  remote: 'Telecomando',
  title: 'Scegli un gruppo',
  scenelist_title: 'Scegli una scena',
  switch: {
    default: 'Interruttore',
    no: 'Non collegato',
  },
  no_group: {
    found: 'Ancora nessun gruppo',
    found_description: 'Crea prima un gruppo, poi sceglilo qui.',
  },
  room_selection: {
    title: 'Scegli una stanza',
    no_room: {
      title: 'Ancora nessuna stanza',
      description: 'Crea prima una stanza, poi sceglila qui.',
    },
  },
  device_selection: {
    title: 'Scegli dispositivi',
  },
  scene_selection: {
    no_scene: {
      title: 'Ancora nessuna scena',
      description: 'Crea prima una scena, poi sceglila qui.',
    },
  },
  devices_selection: {
    no_devices: {
      title: 'Ancora nessun dispositivo',
    },
  },
};
