export default {
  tabs_title: {
    dashboard: 'Hjem',
    project: 'Dashboard',
    scenes: 'Scenarier',
    schedules: 'Tidsplaner',
    groups: 'Grupper',
    settings: 'Indstillinger',
  },
  section_title: {
    sensors: 'Sensorer',
    lights: 'Lamper',
    groups: 'Grupper',
    lights_and_motors: 'Lamper og motorer',
    switches_and_remotes: 'Kontakter og fjernbetjeninger',
    quendra: 'Zentrio',
  },
  damaged_devices: {
    title: 'Manglende enheder: {{count}}',
    unnamed: 'en ukendt enhed',
    description:
      'Denne telefon har mistet sine data for: {{names}}.\nHvis du har en fil med netværket, så importer den igen. Ellers skal du nulstille det, der mangler, og tilføje det igen.',
  },
  fab_button: {
    device: 'Tilføj enhed',
    group: 'Opret gruppe',
    scene: 'Opret scenarie',
    network: 'Tilføj netværk',
    schedule: 'Opret tidsplan',
  },
};
