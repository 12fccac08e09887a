/*
 * Merges the page title and the release notes of both major versions into one flat object.
 */
import version1 from './version1';
import version2 from './version2';

/**
 * Spread order sets key order: the title, then 2.1.6 down to 2.0.0, then the 1.x notes, so
 * enumerating the object gives the newest first. A later spread overwrites an equal key; the v1_
 * and v2_ prefixes keep the two sets apart, and a title key in either would replace the one here.
 */
export default {
  title: 'Quoi de neuf ?',
  ...version2,
  ...version1,
};
