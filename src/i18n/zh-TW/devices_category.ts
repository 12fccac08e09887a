/**
 * Maps five device category keys to the Traditional Chinese headings, with other as the catch-all
 * label.
 */
export default {
  zentrio: '網路分配器',
  light: '燈具',
  controller: '開關',
  sensor: '感應器',
  other: '其他',
};
