/**
 * Plural Turkish headings for grouping devices by kind, with 'Diğer' for the rest and the product
 * name Zentrio left untranslated.
 */
export default {
  zentrio: 'Zentrio',
  light: 'Işıklar',
  controller: 'Anahtarlar',
  sensor: 'Sensörler',
  other: 'Diğer',
};
