/**
 * Maps device category keys to Danish headings in a flat object, where other gives the heading
 * "Andet" for what the named categories don't cover.
 */
export default {
  zentrio: 'Zentrio',
  light: 'Lamper',
  controller: 'Kontakter',
  sensor: 'Sensorer',
  other: 'Andet',
};
