export default {
  title: 'Nopeampi yhteys saatavilla',
  hint: 'Päivitä laitteiden yhteysasetukset, niin ne reagoivat nopeammin ja luotettavammin.',
  button: 'Optimoi verkko',
};
