/**
 * Maps five device category keys to German labels, where `controller` reads as switches and
 * `other` names the remainder.
 */
export default {
  zentrio: 'Zentrio',
  light: 'Leuchten',
  controller: 'Schalter',
  sensor: 'Sensoren',
  other: 'Andere',
};
