export default {
  skip: 'Overslaan',
  title: {
    screen0: 'Welkom bij Linvo Mesh',
    screen1: 'Bedien je lampen en meubels met je telefoon',
    screen2: 'De juiste sfeer voor elk moment',
  },
};
