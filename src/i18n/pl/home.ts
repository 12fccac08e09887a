export default {
  tabs_title: {
    dashboard: 'Dom',
    project: 'Przegląd',
    scenes: 'Sceny',
    schedules: 'Plany',
    groups: 'Grupy',
    settings: 'Ustawienia',
  },
  section_title: {
    sensors: 'Czujniki',
    lights: 'Światła',
    groups: 'Grupy',
    lights_and_motors: 'Światła i silniki',
    switches_and_remotes: 'Włączniki i piloty',
    quendra: 'Zentrio',
  },
  damaged_devices: {
    title: 'Brakujące urządzenia: {{count}}',
    unnamed: 'nieznane urządzenie',
    description:
      'Ten telefon utracił dane urządzeń: {{names}}.\nJeśli masz plik tej sieci, zaimportuj go ponownie. Jeśli nie, zresetuj to, czego brakuje, i dodaj jeszcze raz.',
  },
  fab_button: {
    device: 'Dodaj urządzenie',
    group: 'Utwórz grupę',
    scene: 'Utwórz scenę',
    network: 'Dodaj sieć',
    schedule: 'Utwórz plan',
  },
};
