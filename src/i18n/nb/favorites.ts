export default {
  title: 'Favoritter',
  save_button: 'Ferdig',
  filter: {
    all: 'Alle',
    scenes: 'Scener',
    groups: 'Grupper',
    devices: 'Enheter',
  },
  colors: {
    add: 'Legg til farge',
    manage: 'Administrer farger',
  },
};
