export default {
  remote: 'Kumanda',
  title: 'Grup seç',
  scenelist_title: 'Sahne seç',
  switch: {
    default: 'Anahtar',
    no: 'Bağlı değil',
  },
  no_group: {
    found: 'Henüz grup yok',
    found_description: 'Önce bir grup oluşturun, sonra onu burada seçin.',
  },
  room_selection: {
    title: 'Oda seç',
    no_room: {
      title: 'Henüz oda yok',
      description: 'Önce bir oda oluşturun, sonra onu burada seçin.',
    },
  },
  device_selection: {
    title: 'Cihazları seç',
  },
  scene_selection: {
    no_scene: {
      title: 'Henüz sahne yok',
      description: 'Önce bir sahne oluşturun, sonra onu burada seçin.',
    },
  },
  devices_selection: {
    no_devices: {
      title: 'Henüz cihaz yok',
    },
  },
};
