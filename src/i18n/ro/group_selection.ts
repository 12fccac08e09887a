export default {
  remote: 'Telecomandă',
  title: 'Alege un grup',
  scenelist_title: 'Alege o scenă',
  switch: {
    default: 'Întrerupător',
    no: 'Neconectat',
  },
  no_group: {
    found: 'Încă nu există grupuri',
    found_description: 'Creează întâi un grup, apoi alege-l aici.',
  },
  room_selection: {
    title: 'Alege o cameră',
    no_room: {
      title: 'Încă nu există camere',
      description: 'Creează întâi o cameră, apoi alege-o aici.',
    },
  },
  device_selection: {
    title: 'Alege dispozitive',
  },
  scene_selection: {
    no_scene: {
      title: 'Încă nu există scene',
      description: 'Creează întâi o scenă, apoi alege-o aici.',
    },
  },
  devices_selection: {
    no_devices: {
      title: 'Încă nu există dispozitive',
    },
  },
};
