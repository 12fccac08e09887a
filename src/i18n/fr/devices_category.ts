export default {
  zentrio: 'Zentrio',
  light: 'Lumières',
  controller: 'Interrupteurs',
  sensor: 'Capteurs',
  other: 'Autres',
};
