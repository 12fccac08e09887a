export default {
  tabs_title: {
    dashboard: 'Thuis',
    project: 'Dashboard',
    scenes: 'Scènes',
    schedules: "Schema's",
    groups: 'Groepen',
    settings: 'Instellingen',
  },
  section_title: {
    sensors: 'Sensoren',
    lights: 'Lampen',
    groups: 'Groepen',
    lights_and_motors: 'Lampen en motoren',
    switches_and_remotes: 'Schakelaars en afstandsbedieningen',
    quendra: 'Zentrio',
  },
  damaged_devices: {
    title: 'Ontbrekende apparaten: {{count}}',
    unnamed: 'een onbekend apparaat',
    description:
      'Deze telefoon is de gegevens kwijt van: {{names}}.\nHeb je een bestand van dit netwerk? Importeer het dan opnieuw. Reset anders wat ontbreekt en voeg het opnieuw toe.',
  },
  fab_button: {
    device: 'Apparaat toevoegen',
    group: 'Groep maken',
    scene: 'Scène maken',
    network: 'Netwerk toevoegen',
    schedule: 'Schema maken',
  },
};
