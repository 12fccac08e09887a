/**
 * Slovak texts for the home tabs, their section headings, the lost-device notice and the add
 * button. The key `quendra` shows "Zentrio", so the key is no guide to the visible name.
 * `damaged_devices.title` puts the number after a colon, so the noun never has to agree with it: 1
 * gives "Chýbajúce zariadenia: 1" and 5 gives "Chýbajúce zariadenia: 5".
 */
export default {
  tabs_title: {
    dashboard: 'Domov',
    project: 'Prehľad',
    scenes: 'Scény',
    schedules: 'Plány',
    groups: 'Skupiny',
    settings: 'Nastavenia',
  },
  section_title: {
    sensors: 'Senzory',
    lights: 'Svetlá',
    groups: 'Skupiny',
    lights_and_motors: 'Svetlá a motory',
    switches_and_remotes: 'Vypínače a ovládače',
    quendra: 'Zentrio',
  },
  damaged_devices: {
    title: 'Chýbajúce zariadenia: {{count}}',
    unnamed: 'neznáme zariadenie',
    description:
      'Tento telefón prišiel o údaje pre: {{names}}.\nAk máte súbor tejto siete, importujte ho znova. Inak to, čo chýba, resetujte a pridajte znova.',
  },
  fab_button: {
    device: 'Pridať zariadenie',
    group: 'Vytvoriť skupinu',
    scene: 'Vytvoriť scénu',
    network: 'Pridať sieť',
    schedule: 'Vytvoriť plán',
  },
};
