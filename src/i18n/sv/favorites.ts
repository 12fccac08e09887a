export default {
  title: 'Favoriter',
  save_button: 'Klar',
  filter: {
    all: 'Alla',
    scenes: 'Scener',
    groups: 'Grupper',
    devices: 'Enheter',
  },
  colors: {
    add: 'Lägg till färg',
    manage: 'Hantera färger',
  },
};
