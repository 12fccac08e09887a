/*
 * Checks the choice of a visible colour, where order counts before clearness. In the last case no
 * colour reaches the needed contrast, so the one furthest from the ground wins.
 */
import { expect, it } from 'vitest';
import { visibleOn } from './visibleOn';

it.each<[string, [string, ...string[]], string, string]>([
  ['#3773CF', ['#FFFFFF', '#141619'], '#FFFFFF', 'the first where it can be seen'],
  ['#DAC373', ['#FFFFFF', '#141619'], '#141619', 'another where the first is too faint'],
  ['#808080', ['#A0A0A0', '#505050', '#707070'], '#505050', 'the clearest of faint ones'],
])('on %s of %j takes %s: %s', (ground, colors, color) => {
  expect(visibleOn(ground, colors)).toBe(color);
});
