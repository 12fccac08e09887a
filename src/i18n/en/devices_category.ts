export default {
  zentrio: 'Zentrio',
  light: 'Light',
  controller: 'Controller',
  sensor: 'Sensor',
  other: 'Other',
} as const;
