/*
 * Checks the gap for a full, a loose and a single-cell row. With cells of 40, a width of 343 holds
 * five, and the 143 left over is shared by four gaps.
 */
import { expect, test } from 'vitest';
import { pickerGap } from './pickerGap';

test.each([
  [360, 24],
  [343, 35.75],
  [60, 24],
])('cells fill a row of %f from edge to edge', (width, gap) => expect(pickerGap(width)).toBe(gap));
