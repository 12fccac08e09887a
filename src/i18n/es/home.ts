export default {
  tabs_title: {
    dashboard: 'Inicio',
    project: 'Panel',
    scenes: 'Escenas',
    schedules: 'Programas',
    groups: 'Grupos',
    settings: 'Ajustes',
  },
  section_title: {
    sensors: 'Sensores',
    lights: 'Luces',
    groups: 'Grupos',
    lights_and_motors: 'Luces y motores',
    switches_and_remotes: 'Interruptores y mandos',
    quendra: 'Zentrio',
  },
  damaged_devices: {
    title: 'Dispositivos que faltan: {{count}}',
    unnamed: 'un dispositivo desconocido',
    description:
      'Este teléfono ha perdido los datos de: {{names}}.\nSi tienes un archivo de esta red, impórtalo otra vez. Si no, restablece lo que falta y vuelve a añadirlo.',
  },
  fab_button: {
    device: 'Añadir dispositivo',
    group: 'Crear grupo',
    scene: 'Crear escena',
    network: 'Añadir red',
    schedule: 'Crear programa',
  },
};
