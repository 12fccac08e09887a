/**
 * Japanese names for the device categories, with controller shown as "switch" and other as the
 * remaining group.
 */
export default {
  zentrio: 'Zentrio',
  light: 'ライト',
  controller: 'スイッチ',
  sensor: 'センサー',
  other: 'その他',
};
