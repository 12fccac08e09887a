/**
 * Names the device categories in Korean; note that `controller` reads as "switch".
 */
export default {
  zentrio: 'Zentrio',
  light: '조명',
  controller: '스위치',
  sensor: '센서',
  other: '기타',
};
