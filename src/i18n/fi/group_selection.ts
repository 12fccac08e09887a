export default {
  remote: 'Kaukosäädin',
  title: 'Valitse ryhmä',
  scenelist_title: 'Valitse tilanne',
  switch: {
    default: 'Kytkin',
    no: 'Ei yhdistetty',
  },
  no_group: {
    found: 'Ei vielä ryhmiä',
    found_description: 'Luo ensin ryhmä ja valitse se sitten tästä.',
  },
  room_selection: {
    title: 'Valitse huone',
    no_room: {
      title: 'Ei vielä huoneita',
      description: 'Luo ensin huone ja valitse se sitten tästä.',
    },
  },
  device_selection: {
    title: 'Valitse laitteet',
  },
  scene_selection: {
    no_scene: {
      title: 'Ei vielä tilanteita',
      description: 'Luo ensin tilanne ja valitse se sitten tästä.',
    },
  },
  devices_selection: {
    no_devices: {
      title: 'Ei vielä laitteita',
    },
  },
};
