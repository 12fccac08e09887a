export default {
  zentrio: 'Zentrio',
  light: 'Valot',
  controller: 'Kytkimet',
  sensor: 'Anturit',
  other: 'Muut',
};
