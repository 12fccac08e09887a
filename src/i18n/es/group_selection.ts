export default {
  remote: 'Mando',
  title: 'Elegir un grupo',
  scenelist_title: 'Elegir una escena',
  switch: {
    default: 'Interruptor',
    no: 'Sin conectar',
  },
  no_group: {
    found: 'Aún no hay grupos',
    found_description: 'Crea primero un grupo y elígelo después aquí.',
  },
  room_selection: {
    title: 'Elegir una habitación',
    no_room: {
      title: 'Aún no hay habitaciones',
      description: 'Crea primero una habitación y elígela después aquí.',
    },
  },
  device_selection: {
    title: 'Elegir dispositivos',
  },
  scene_selection: {
    no_scene: {
      title: 'Aún no hay escenas',
      description: 'Crea primero una escena y elígela después aquí.',
    },
  },
  devices_selection: {
    no_devices: {
      title: 'Aún no hay dispositivos',
    },
  },
};
