/**
 * Gives the Russian headings under which devices are sorted by kind, with other as the heading for
 * what fits none of the named kinds.
 */
export default {
  zentrio: 'Zentrio',
  light: 'Свет',
  controller: 'Выключатели',
  sensor: 'Датчики',
  other: 'Другое',
};
