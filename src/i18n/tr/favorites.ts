export default {
  title: 'Favoriler',
  save_button: 'Bitti',
  filter: {
    all: 'Tümü',
    scenes: 'Sahneler',
    groups: 'Gruplar',
    devices: 'Cihazlar',
  },
  colors: {
    add: 'Renk ekle',
    manage: 'Renkleri yönet',
  },
};
