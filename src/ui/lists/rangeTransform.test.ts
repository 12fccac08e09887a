/*
 * Checks both directions of the transform between slider positions and entries, with ten unevenly
 * reachable sums of 0.1 per stop as the hard case.
 */
import { expect, test } from 'vitest';
import { rangeTransform } from './rangeTransform';

const seconds = [30, 60, 90, 120, 150, 180, 210, 240, 270, 300];

// Adding 0.1 again and again drifts from whole numbers, so a bare floor could land one entry too
// low. The position is capped at 9, the last index.
test('a slider in tenths stops at each entry of its range', () => {
  const { sliderValueToValue, valueToSliderValue } = rangeTransform(seconds);
  let position = 0;
  const stops = new Set<number>();
  for (let step = 0; step <= 90; step++) {
    expect(sliderValueToValue(position)).toBe(seconds[Math.floor(step / 10)]);
    stops.add(sliderValueToValue(position));
    position = Math.min(position + 0.1, 9);
  }
  expect([...stops]).toEqual(seconds);
  expect(seconds.map(valueToSliderValue)).toEqual(seconds.map((_, index) => index));
});

// Steps down from each entry but the first, so 300 leads to 270. The default is there because
// `keyStep` is optional in the type.
test('each press of an arrow key leads to the next entry', () => {
  const { sliderValueToValue, valueToSliderValue, keyStep = 0 } = rangeTransform(seconds);
  const reached = seconds.slice(1).map((value) => sliderValueToValue(valueToSliderValue(value) - keyStep));
  expect(reached).toEqual(seconds.slice(0, -1));
});

// 45 is midway between 30 and 60 and goes to the lower; values outside the range stand at its
// ends.
test.each([
  [7, 0],
  [45, 0],
  [46, 1],
  [285, 8],
  [500, 9],
])('%d stands at stop %d', (value, stop) => {
  expect(rangeTransform(seconds).valueToSliderValue(value)).toBe(stop);
});

test('a range of one entry has one stop', () => {
  const { sliderValueToValue, valueToSliderValue } = rangeTransform([5]);
  expect([valueToSliderValue(1), valueToSliderValue(9), sliderValueToValue(0)]).toEqual([0, 0, 5]);
});
