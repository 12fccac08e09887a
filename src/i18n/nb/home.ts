export default {
  tabs_title: {
    dashboard: 'Hjem',
    project: 'Oversikt',
    scenes: 'Scener',
    schedules: 'Tidsplaner',
    groups: 'Grupper',
    settings: 'Innstillinger',
  },
  section_title: {
    sensors: 'Sensorer',
    lights: 'Lys',
    groups: 'Grupper',
    lights_and_motors: 'Lys og motorer',
    switches_and_remotes: 'Brytere og fjernkontroller',
    quendra: 'Zentrio',
  },
  damaged_devices: {
    title: 'Manglende enheter: {{count}}',
    unnamed: 'en ukjent enhet',
    description:
      'Denne telefonen har mistet dataene for: {{names}}.\nHar du en fil med nettverket, kan du importere den på nytt. Hvis ikke tilbakestiller du det som mangler, og legger det til igjen.',
  },
  fab_button: {
    device: 'Legg til enhet',
    group: 'Opprett gruppe',
    scene: 'Opprett scene',
    network: 'Legg til nettverk',
    schedule: 'Opprett tidsplan',
  },
};
