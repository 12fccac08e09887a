export default {
  title: 'Oblíbené',
  save_button: 'Hotovo',
  filter: {
    all: 'Vše',
    scenes: 'Scény',
    groups: 'Skupiny',
    devices: 'Zařízení',
  },
  colors: {
    add: 'Přidat barvu',
    manage: 'Spravovat barvy',
  },
};
