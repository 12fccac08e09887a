export default {
  zentrio: 'Zentrio',
  light: 'Lampor',
  controller: 'Brytare',
  sensor: 'Sensorer',
  other: 'Övrigt',
};
