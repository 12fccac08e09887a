export default {
  skip: 'Hoppa över',
  title: {
    screen0: 'Välkommen till Linvo Mesh',
    screen1: 'Styr dina lampor och möbler från telefonen',
    screen2: 'Rätt stämning för varje stund',
  },
};
