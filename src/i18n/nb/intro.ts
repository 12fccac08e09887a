export default {
  skip: 'Hopp over',
  title: {
    screen0: 'Velkommen til Linvo Mesh',
    screen1: 'Styr lys og møbler fra telefonen',
    screen2: 'Riktig stemning til hver stund',
  },
};
