import { expect, test } from 'vitest';
import { dynamicColumnLayout } from './dynamicColumnLayout';

test.each([
  ['two tiles that fit beside one another', [148, 168], [1, 0]],
  ['three that need two rows', [148, 168, 188], [2, 0]],
  ['five that would leave a sliver of the third column', [148, 168, 188, 138, 158], [2, 14]],
  ['tiles exactly as wide as the room', [188, 188], [2, 0]],
  ['a sliver of exactly 16 points, which is left alone', [360, 10, 200, 10], [2, 0]],
  ['nothing', [], [1, 0]],
])('%s', (_, widths, [rowCount, extraPadding]) => {
  expect(dynamicColumnLayout(widths, 400, 2)).toEqual({ rowCount, extraPadding });
});
