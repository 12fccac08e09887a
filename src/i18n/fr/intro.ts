export default {
  skip: 'Passer',
  title: {
    screen0: 'Bienvenue sur Linvo Mesh',
    screen1: 'Commandez vos lumières et vos meubles depuis votre téléphone',
    screen2: 'La bonne ambiance à chaque instant',
  },
};
