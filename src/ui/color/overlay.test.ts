/*
 * Checks that levels outside the table take its nearest end. Level 7 blends 11.5 per cent of 255,
 * about 29, or 1d.
 */
import { expect, test } from 'vitest';
import { overlay } from './overlay';

test.each([
  [-3, '#0d0d0d'],
  [0, '#0d0d0d'],
  [1, '#0d0d0d'],
  [7, '#1d1d1d'],
  [24, '#292929'],
  [30, '#292929'],
])('level %i of white over black', (level, color) =>
  expect(overlay(level, '#000000', '#ffffff')).toBe(color),
);
