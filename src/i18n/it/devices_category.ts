export default {
  zentrio: 'Zentrio',
  light: 'Luci',
  controller: 'Interruttori',
  sensor: 'Sensori',
  other: 'Altro',
};
