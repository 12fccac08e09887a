/*
 * Combines the heading and the release notes of two versions into one flat Simplified Chinese
 * object.
 */
import version1 from './version1';
import version2 from './version2';

/**
 * The spreads merge top-level keys only, and a later one wins: a key present in both versions
 * keeps the text from version1, and a title key in either would replace the heading here. Each
 * version therefore needs keys of its own. String keys keep insertion order, so version2 entries
 * come before version1 entries when the object is enumerated; a new version goes above them to
 * stay newest first.
 */
export default {
  title: '版本历史',
  ...version2,
  ...version1,
};
