export default {
  tabs_title: {
    dashboard: 'Zuhause',
    project: 'Übersicht',
    scenes: 'Szenen',
    schedules: 'Zeitpläne',
    groups: 'Gruppen',
    settings: 'Einstellungen',
  },
  section_title: {
    sensors: 'Sensoren',
    lights: 'Leuchten',
    groups: 'Gruppen',
    lights_and_motors: 'Leuchten und Motoren',
    switches_and_remotes: 'Schalter und Fernbedienungen',
    quendra: 'Zentrio',
  },
  damaged_devices: {
    title: 'Fehlende Geräte: {{count}}',
    unnamed: 'ein unbekanntes Gerät',
    description:
      'Auf diesem Smartphone fehlen die Daten für: {{names}}.\nWenn Sie eine Datei dieses Netzwerks haben, importieren Sie sie noch einmal. Setzen Sie sonst jedes dieser Geräte zurück und fügen Sie es neu hinzu.',
  },
  fab_button: {
    device: 'Gerät hinzufügen',
    group: 'Gruppe erstellen',
    scene: 'Szene erstellen',
    network: 'Netzwerk hinzufügen',
    schedule: 'Zeitplan erstellen',
  },
};
