/*
 * Walks over the colour wheel and the temperature disc in steps. Each step starts from the place
 * that the last one returned, so an error in one would carry on into the next.
 */
import { expect, test } from 'vitest';
import { type PolarPoint, polar2Color } from '@/design-system';
import { steppedColor } from './steppedColor';
import { placeOfTemperature, steppedTemperature, temperatureAt } from './temperatureDisc';

const RADIUS = 100;

test('steps to the right alone lead through all hues, from white too', () => {
  let place: PolarPoint = { theta: 0, distance: 0 };
  const hues = new Set<number>();
  for (let step = 0; step < 24; step++) {
    place = steppedColor(place, 1, 0, RADIUS);
    const { h, s } = polar2Color(place.theta, place.distance, RADIUS);
    // The first step lifts white from distance 0 to the full radius, and the later ones keep it
    // there.
    expect(s).toBe(1);
    // Neighbouring hues are 15° apart. The remainder makes 360 and 0 one hue.
    hues.add(Math.round(h * 360) % 360);
  }
  expect(hues.size).toBe(24);
});

test('steps lead from the warmest to the coldest white and no further', () => {
  let place = placeOfTemperature(0, RADIUS);
  for (let step = 0; step < 10; step++) place = steppedTemperature(place, 1, RADIUS);
  expect(temperatureAt(place, RADIUS)).toBeCloseTo(0.5);
  // Ten steps of 0.05 led to 0.5. Fifteen more would lead to 1.25, so the clamp has to stop them
  // at 1.
  for (let step = 0; step < 15; step++) place = steppedTemperature(place, 1, RADIUS);
  expect(temperatureAt(place, RADIUS)).toBeCloseTo(1);
});
