export default {
  remote: 'Dálkový ovladač',
  title: 'Vyberte skupinu',
  scenelist_title: 'Vyberte scénu',
  switch: {
    default: 'Vypínač',
    no: 'Nepřipojeno',
  },
  no_group: {
    found: 'Zatím žádné skupiny',
    found_description: 'Nejdřív vytvořte skupinu, pak ji tu vyberte.',
  },
  room_selection: {
    title: 'Vyberte místnost',
    no_room: {
      title: 'Zatím žádné místnosti',
      description: 'Nejdřív vytvořte místnost, pak ji tu vyberte.',
    },
  },
  device_selection: {
    title: 'Vyberte zařízení',
  },
  scene_selection: {
    no_scene: {
      title: 'Zatím žádné scény',
      description: 'Nejdřív vytvořte scénu, pak ji tu vyberte.',
    },
  },
  devices_selection: {
    no_devices: {
      title: 'Zatím žádná zařízení',
    },
  },
};
