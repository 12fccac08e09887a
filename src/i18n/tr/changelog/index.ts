/*
 * Joins the Turkish release notes of both major versions and their heading into one flat object.
 */
import version1 from './version1';
import version2 from './version2';

/**
 * Spread order sets key order: after the title come the version 2 entries and then those of
 * version 1, so walking the object runs from newest to oldest. The title is a sibling of the
 * releases, so such a walk has to skip it. If both parts held the same key, the version 1 text
 * would win; the v1_ and v2_ prefixes prevent that.
 */
export default {
  title: 'Yeni ne var?',
  ...version2,
  ...version1,
};
