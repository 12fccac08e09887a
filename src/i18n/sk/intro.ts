/**
 * Slovak texts for the welcome screens, whose title keys count from zero: `screen0` to `screen2`.
 */
export default {
  skip: 'Preskočiť',
  title: {
    screen0: 'Víta vás Linvo Mesh',
    screen1: 'Ovládajte svetlá a nábytok z telefónu',
    screen2: 'Správna nálada pre každú chvíľu',
  },
};
