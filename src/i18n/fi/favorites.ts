export default {
  title: 'Suosikit',
  save_button: 'Valmis',
  filter: {
    all: 'Kaikki',
    scenes: 'Tilanteet',
    groups: 'Ryhmät',
    devices: 'Laitteet',
  },
  colors: {
    add: 'Lisää väri',
    manage: 'Hallitse värejä',
  },
};
