/*
 * Checks that limits are exclusive, so 20 is already dusk, and that bandOf finds bands by their
 * own brightness.
 */
import { expect, test } from 'vitest';
import { bandOf, brightnessBands } from './brightnessBands';

test.each([
  [0, 'night'],
  [19, 'night'],
  [20, 'dusk'],
  [74, 'dusk'],
  [75, 'roomlight'],
  [90, 'daylight'],
  [100, 'daylight'],
])('%d percent is called %s', (percent, value) => {
  expect(bandOf(percent).value).toBe(value);
});

test('each band stands for a brightness of its own', () => {
  for (const band of brightnessBands) expect(bandOf(band.brightness)).toBe(band);
});
