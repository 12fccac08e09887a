export default {
  tabs_title: {
    dashboard: 'Accueil',
    project: 'Aperçu',
    scenes: 'Scènes',
    schedules: 'Programmes',
    groups: 'Groupes',
    settings: 'Réglages',
  },
  section_title: {
    sensors: 'Capteurs',
    lights: 'Lumières',
    groups: 'Groupes',
    lights_and_motors: 'Lumières et moteurs',
    switches_and_remotes: 'Interrupteurs et télécommandes',
    quendra: 'Zentrio',
  },
  damaged_devices: {
    title: 'Appareils manquants : {{count}}',
    unnamed: 'un appareil inconnu',
    description:
      'Ce téléphone a perdu les données de : {{names}}.\nSi vous avez un fichier de ce réseau, importez-le à nouveau. Sinon, réinitialisez ce qui manque et ajoutez-le de nouveau.',
  },
  fab_button: {
    device: 'Ajouter un appareil',
    group: 'Créer un groupe',
    scene: 'Créer une scène',
    network: 'Ajouter un réseau',
    schedule: 'Créer un programme',
  },
};
