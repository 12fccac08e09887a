/*
 * Checks where the arc ends and when its long-arc flag is set.
 */
import { expect, test } from 'vitest';
import { arcPath } from './arcPath';

// The centre is at 8 + 2 = 10, so a quarter ends at (18, 10).
test.each([
  [0, 0, [10, 2]],
  [0.25, 0, [18, 10]],
  [0.5, 0, [10, 18]],
  [0.5001, 1, [10, 18]],
  [0.75, 1, [2, 10]],
])('%d of a ring with radius 8 and stroke 2', (fraction, isLong, [endX, endY]) => {
  const [, start, x, y] = arcPath(fraction, 8, 2).match(/^(M 10 2 A 8 8 1 [01] 1) (\S+) (\S+)$/)!;
  expect(start).toBe(`M 10 2 A 8 8 1 ${isLong} 1`);
  expect([Number(x), Number(y)]).toEqual([expect.closeTo(endX!, 1), expect.closeTo(endY!, 1)]);
});
