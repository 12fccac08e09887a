/*
 * Joins the release notes of both major versions and a page title into one flat object.
 */
import version1 from './version1';
import version2 from './version2';

/**
 * Spread order decides key order here: the title comes first, then the version 2 notes, then those
 * of version 1, so reading the keys in sequence runs from newest to oldest. A later spread would
 * overwrite an equal key, but the prefixes `v2_` and `v1_` keep the two sets apart. Since `title`
 * sits beside the notes, code that walks through the entries has to leave it out.
 */
export default {
  title: '¿Qué hay de nuevo?',
  ...version2,
  ...version1,
};
