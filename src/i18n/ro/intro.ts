/**
 * Supplies the Romanian skip label and the titles of three introduction screens, keyed screen0 to
 * screen2.
 */
export default {
  skip: 'Sari peste',
  title: {
    screen0: 'Bun venit la Linvo Mesh',
    screen1: 'Controlează-ți luminile și mobila de pe telefon',
    screen2: 'Atmosfera potrivită pentru fiecare moment',
  },
};
