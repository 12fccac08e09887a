/*
 * Calls the function directly, without rendering, as it uses no React state.
 */
import { expect, test } from 'vitest';
import { useBadgeLabel } from './useBadgeLabel';

// In the last row 10000 becomes "9999+", and the cut to four characters then takes the plus away.
test.each([
  [undefined, undefined, ''],
  [0, undefined, '0'],
  [999, undefined, '999'],
  [1000, undefined, '999+'],
  ['update', undefined, 'upda'],
  [10, { maxCount: 9 }, '9+'],
  [10000, { maxCount: 9999 }, '9999'],
])('the label %j with %j reads %j', (label, options, text) => {
  expect(useBadgeLabel(label, options)).toBe(text);
});
