export default {
  skip: 'Überspringen',
  title: {
    screen0: 'Willkommen bei Linvo Mesh',
    screen1: 'Steuern Sie Leuchten und Möbel mit Ihrem Smartphone',
    screen2: 'Die richtige Stimmung für jeden Moment',
  },
};
