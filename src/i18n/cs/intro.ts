export default {
  skip: 'Přeskočit',
  title: {
    screen0: 'Vítá vás Linvo Mesh',
    screen1: 'Ovládejte světla a nábytek z telefonu',
    screen2: 'Správná atmosféra pro každou chvíli',
  },
};
