export default {
  zentrio: 'Zentrio',
  light: 'Lampen',
  controller: 'Schakelaars',
  sensor: 'Sensoren',
  other: 'Overige',
};
