export default {
  title: 'Favoris',
  save_button: 'OK',
  filter: {
    all: 'Tout',
    scenes: 'Scènes',
    groups: 'Groupes',
    devices: 'Appareils',
  },
  colors: {
    add: 'Ajouter une couleur',
    manage: 'Gérer les couleurs',
  },
};
