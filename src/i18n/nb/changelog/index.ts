/*
 * Joins the Norwegian release notes of both major versions and their title into one flat object.
 */
import version1 from './version1';
import version2 from './version2';

/**
 * Spreading version2 first keeps the entries running from newest to oldest, as string keys like
 * these stay in insertion order. The v2_ and v1_ prefixes keep the keys apart; with equal keys the
 * later spread would win.
 */
export default {
  title: 'Hva er nytt?',
  ...version2,
  ...version1,
};
