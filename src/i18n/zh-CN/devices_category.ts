/**
 * Simplified Chinese labels for device categories, with `other` for the remainder.
 */
export default {
  zentrio: 'Zentrio',
  light: '灯',
  controller: '开关',
  sensor: '传感器',
  other: '其他',
};
