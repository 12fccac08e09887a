export default {
  title: 'Favorite',
  save_button: 'Gata',
  filter: {
    all: 'Toate',
    scenes: 'Scene',
    groups: 'Grupuri',
    devices: 'Dispozitive',
  },
  colors: {
    add: 'Adaugă culoare',
    manage: 'Gestionează culorile',
  },
};
