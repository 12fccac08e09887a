export default {
  zentrio: 'Zentrio',
  light: 'Lumini',
  controller: 'Întrerupătoare',
  sensor: 'Senzori',
  other: 'Altele',
};
