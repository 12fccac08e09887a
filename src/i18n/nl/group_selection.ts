export default {
  remote: 'Afstandsbediening',
  title: 'Groep kiezen',
  scenelist_title: 'Scène kiezen',
  switch: {
    default: 'Schakelaar',
    no: 'Niet verbonden',
  },
  no_group: {
    found: 'Nog geen groepen',
    found_description: 'Maak eerst een groep en kies die dan hier.',
  },
  room_selection: {
    title: 'Kamer kiezen',
    no_room: {
      title: 'Nog geen kamers',
      description: 'Maak eerst een kamer en kies die dan hier.',
    },
  },
  device_selection: {
    title: 'Apparaten kiezen',
  },
  scene_selection: {
    no_scene: {
      title: 'Nog geen scènes',
      description: 'Maak eerst een scène en kies die dan hier.',
    },
  },
  devices_selection: {
    no_devices: {
      title: 'Nog geen apparaten',
    },
  },
};
