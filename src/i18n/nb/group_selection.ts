export default {
  remote: 'Fjernkontroll',
  title: 'Velg en gruppe',
  scenelist_title: 'Velg en scene',
  switch: {
    default: 'Bryter',
    no: 'Ikke koblet til',
  },
  no_group: {
    found: 'Ingen grupper ennå',
    found_description: 'Opprett en gruppe først, og velg den her.',
  },
  room_selection: {
    title: 'Velg et rom',
    no_room: {
      title: 'Ingen rom ennå',
      description: 'Opprett et rom først, og velg det her.',
    },
  },
  device_selection: {
    title: 'Velg enheter',
  },
  scene_selection: {
    no_scene: {
      title: 'Ingen scener ennå',
      description: 'Opprett en scene først, og velg den her.',
    },
  },
  devices_selection: {
    no_devices: {
      title: 'Ingen enheter ennå',
    },
  },
};
