export default {
  zentrio: 'Zentrio',
  light: 'Luces',
  controller: 'Interruptores',
  sensor: 'Sensores',
  other: 'Otros',
};
