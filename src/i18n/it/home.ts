export default {
  tabs_title: {
    dashboard: 'Home',
    project: 'Panoramica',
    scenes: 'Scene',
    schedules: 'Programmi',
    groups: 'Gruppi',
    settings: 'Impostazioni',
  },
  section_title: {
    sensors: 'Sensori',
    lights: 'Luci',
    groups: 'Gruppi',
    lights_and_motors: 'Luci e motori',
    switches_and_remotes: 'Interruttori e telecomandi',
    quendra: 'Zentrio',
  },
  damaged_devices: {
    title: 'Dispositivi mancanti: {{count}}',
    unnamed: 'un dispositivo sconosciuto',
    description:
      'Questo telefono ha perso i dati di: {{names}}.\nSe hai un file di questa rete, importalo di nuovo. Altrimenti ripristina ciò che manca e aggiungilo di nuovo.',
  },
  fab_button: {
    device: 'Aggiungi dispositivo',
    group: 'Crea gruppo',
    scene: 'Crea scena',
    network: 'Aggiungi rete',
    schedule: 'Crea programma',
  },
};
