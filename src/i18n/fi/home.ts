export default {
  tabs_title: {
    dashboard: 'Koti',
    project: 'Yleisnäkymä',
    scenes: 'Tilanteet',
    schedules: 'Ajastukset',
    groups: 'Ryhmät',
    settings: 'Asetukset',
  },
  section_title: {
    sensors: 'Anturit',
    lights: 'Valot',
    groups: 'Ryhmät',
    lights_and_motors: 'Valot ja moottorit',
    switches_and_remotes: 'Kytkimet ja kaukosäätimet',
    quendra: 'Zentrio',
  },
  damaged_devices: {
    title: 'Puuttuvat laitteet: {{count}}',
    unnamed: 'tuntematon laite',
    description:
      'Tästä puhelimesta puuttuvat tiedot: {{names}}.\nJos sinulla on tämän verkon tiedosto, tuo se uudelleen. Muuten nollaa puuttuvat ja lisää ne uudelleen.',
  },
  fab_button: {
    device: 'Lisää laite',
    group: 'Luo ryhmä',
    scene: 'Luo tilanne',
    network: 'Lisää verkko',
    schedule: 'Luo ajastus',
  },
};
