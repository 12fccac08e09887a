export default {
  zentrio: 'Zentrio',
  light: 'Lys',
  controller: 'Brytere',
  sensor: 'Sensorer',
  other: 'Annet',
};
