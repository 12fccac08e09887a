/**
 * Labels the favorites page in English, with a filter for everything or one kind of entry and a
 * save button that reads "Done".
 */
export default {
  title: 'Favorites',
  save_button: 'Done',
  filter: {
    all: 'All',
    scenes: 'Scenes',
    groups: 'Groups',
    devices: 'Devices',
  },
  colors: {
    add: 'Add color',
    manage: 'Manage colors',
  },
} as const;
