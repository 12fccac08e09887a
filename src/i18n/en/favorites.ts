export default {
  title: 'Favorites',
  save_button: 'Save button',
  filter: {
    all: 'All',
    scenes: 'Scenes',
    groups: 'Groups',
    devices: 'Devices',
  },
  colors: {
    add: 'Add',
    manage: 'Manage',
  },
} as const;
