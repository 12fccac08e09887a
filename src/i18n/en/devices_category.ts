/**
 * Maps device category keys to their English headings, where `controller` is shown as "Switches".
 */
export default {
  zentrio: 'Zentrio',
  light: 'Lights',
  controller: 'Switches',
  sensor: 'Sensors',
  other: 'Other',
} as const;
