export default {
  skip: 'Spring over',
  title: {
    screen0: 'Velkommen til Linvo Mesh',
    screen1: 'Styr dine lamper og møbler fra telefonen',
    screen2: 'Den rette stemning til hvert øjeblik',
  },
};
