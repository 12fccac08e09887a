export default {
  zentrio: 'Zentrio',
  light: 'Światła',
  controller: 'Włączniki',
  sensor: 'Czujniki',
  other: 'Inne',
};
