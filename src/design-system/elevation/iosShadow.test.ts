/*
 * Checks shadows at fixed and at moving levels, inside the table and beyond its ends.
 */
import type { SharedValue } from 'react-native-reanimated';
import { expect, test } from 'vitest';
import { calculateIOSElevation, getIOSElevationShadow, type Shadow } from './iosShadow';

const shadow = (height: number, opacity: number, radius: number): Partial<Shadow> => ({
  shadowOffset: { width: 0, height: expect.closeTo(height) },
  shadowOpacity: expect.closeTo(opacity),
  shadowRadius: expect.closeTo(radius),
});

// 2.5, 25 and -1 have no entry and get the shadow of level 0.
test.each([
  [3, shadow(1, 0.22, 2.22)],
  [2.5, shadow(0, 0, 0.59)],
  [25, shadow(0, 0, 0.59)],
  [-1, shadow(0, 0, 0.59)],
])('the fixed level %d', (level, expected) => {
  expect(calculateIOSElevation(level)).toMatchObject(expected);
});

// 0.5 lies halfway between the radii 0.59 and 1, which makes 0.795; 24.7 stays at level 24.
test.each([
  [0.5, shadow(0.5, 0.09, 0.795)],
  [2.5, shadow(1, 0.21, 1.815)],
  [24.7, shadow(12, 0.58, 16)],
  [-3, shadow(0, 0, 0.59)],
])('the moving level %d', (level, expected) => {
  const elevation = { get: () => level } as SharedValue<number>;
  expect(getIOSElevationShadow(elevation)).toMatchObject(expected);
});
