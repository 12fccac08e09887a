import { expect, test } from 'vitest';
import {
  daysOfWeekToBitfield,
  getDaysOfWeek,
  getSortedDaysOfWeek,
  monthsOfYear,
  monthsToBitfield,
} from './daysOfWeek';

test.each([
  [[], 0],
  [['saturday', 'sunday'], 96],
  [['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'], 127],
])('the days %j have the bits %i', (days, bits) => {
  expect(daysOfWeekToBitfield(days)).toBe(bits);
  expect(getDaysOfWeek(bits)).toEqual(days);
});

test.each([
  [[1], 1],
  [[3, 12], 0b1000_0000_0100],
  [[1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12], 4095],
])('the months %j have the bits %i', (months, bits) => {
  expect(monthsToBitfield(months)).toBe(bits);
  expect(monthsOfYear(bits)).toEqual(months);
});

test('the week starts on the given day, else on Monday', () => {
  expect(getSortedDaysOfWeek('sunday')).toEqual(['sunday', ...getSortedDaysOfWeek().slice(0, 6)]);
  expect(getSortedDaysOfWeek('someday')[0]).toBe('monday');
});
