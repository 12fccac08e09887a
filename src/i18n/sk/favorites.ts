export default {
  title: 'Obľúbené',
  save_button: 'Hotovo',
  filter: {
    all: 'Všetko',
    scenes: 'Scény',
    groups: 'Skupiny',
    devices: 'Zariadenia',
  },
  colors: {
    add: 'Pridať farbu',
    manage: 'Spravovať farby',
  },
};
