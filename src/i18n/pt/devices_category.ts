export default {
  zentrio: 'Zentrio',
  light: 'Luzes',
  controller: 'Interruptores',
  sensor: 'Sensores',
  other: 'Outros',
};
