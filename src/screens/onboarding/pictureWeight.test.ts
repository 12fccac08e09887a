import { expect, test } from 'vitest';
import { pictureWeight } from './pictureWeight';

test('a picture is whole at its place in the loop, and the first one again at its end', () => {
  const weights = (place: number) => [0, 1, 2, 3].map((picture) => pictureWeight(picture, place, 4));
  expect(weights(0)).toEqual([1, 0, 0, 0]);
  expect(weights(2)).toEqual([0, 0, 1, 0]);
  expect(weights(3.5)).toEqual([0.5, 0, 0, 0.5]);
  expect(weights(4)).toEqual([1, 0, 0, 0]);
  for (let place = 0; place <= 4; place += 0.1) {
    expect(weights(place).reduce((sum, weight) => sum + weight)).toBeCloseTo(1);
  }
});
