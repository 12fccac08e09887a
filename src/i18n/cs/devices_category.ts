export default {
  zentrio: 'Zentrio',
  light: 'Světla',
  controller: 'Vypínače',
  sensor: 'Senzory',
  other: 'Ostatní',
};
