export default {
  title: 'Favorieten',
  save_button: 'Gereed',
  filter: {
    all: 'Alles',
    scenes: 'Scènes',
    groups: 'Groepen',
    devices: 'Apparaten',
  },
  colors: {
    add: 'Kleur toevoegen',
    manage: 'Kleuren beheren',
  },
};
