/**
 * Supplies the Romanian texts for searching for new devices. The tips carry the conditions a
 * device must meet to be found: it has power, belongs to no network yet, and has been woken if it
 * is a switch or sensor.
 */
export default {
  title: 'Adaugă dispozitiv',
  tip: 'Sfat',
  tip_description:
    'Aplicația găsește doar dispozitive alimentate, care nu fac încă parte dintr-o rețea. Al tău a mai fost folosit? Resetează-l întâi.',
  asleep:
    'Lipsește un întrerupător sau un senzor? Apasă orice buton al lui sau mișcă mâna prin fața lui ca să îl trezești.',
  scanning: {
    environment: 'Se caută dispozitive în apropiere...',
    empty: 'Niciun dispozitiv nou găsit',
    empty_placeholder: {
      description: 'Niciun dispozitiv găsit',
      button: 'Caută din nou',
    },
  },
};
