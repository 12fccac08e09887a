export default {
  zentrio: 'Zentrio',
  light: 'Svetlá',
  controller: 'Vypínače',
  sensor: 'Senzory',
  other: 'Ostatné',
};
