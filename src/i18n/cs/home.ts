export default {
  tabs_title: {
    dashboard: 'Domů',
    project: 'Přehled',
    scenes: 'Scény',
    schedules: 'Plány',
    groups: 'Skupiny',
    settings: 'Nastavení',
  },
  section_title: {
    sensors: 'Senzory',
    lights: 'Světla',
    groups: 'Skupiny',
    lights_and_motors: 'Světla a motory',
    switches_and_remotes: 'Vypínače a ovladače',
    quendra: 'Zentrio',
  },
  damaged_devices: {
    title: 'Chybějící zařízení: {{count}}',
    unnamed: 'neznámé zařízení',
    description:
      'Tento telefon přišel o data pro: {{names}}.\nPokud máte soubor této sítě, importujte ho znovu. Jinak to, co chybí, resetujte a přidejte znovu.',
  },
  fab_button: {
    device: 'Přidat zařízení',
    group: 'Vytvořit skupinu',
    scene: 'Vytvořit scénu',
    network: 'Přidat síť',
    schedule: 'Vytvořit plán',
  },
};
