/*
 * Opens the time picker against a fake that picks the time an hour after the one it shows, then
 * checks both the text shown and the local time that comes back. The cases cover a changed time
 * zone, a zone that changes in the middle of the conversion, and a day that lacks the picked hour.
 */
import { setLocalTimeZone } from '@internationalized/date';
import { expect, onTestFinished, test, vi } from 'vitest';
// The browser's form would be taken without the ending.
import { openTimePicker } from './timePicker.ts';

interface Picker {
  value: Date;
  timeZoneName?: string;
  onValueChange(event: object, chosen: Date): void;
}
const HOUR = 3_600_000;
let shown = '';

vi.mock('@react-native-community/datetimepicker', () => ({
  DateTimePickerAndroid: {
    /** Somebody picks the time that is an hour later. */
    open({ value, timeZoneName: timeZone, onValueChange }: Picker) {
      // Read in the zone that the caller names: local 7:30 arrives as 7:30 GMT and shows as
      // "07:30" wherever the test runs.
      shown = value.toLocaleTimeString('en-GB', { timeZone, timeStyle: 'short' });
      onValueChange({}, new Date(value.getTime() + HOUR));
    },
  },
}));

const pickFrom = async (date: Date) => {
  const chosen = await openTimePicker({ date, uses24hourClock: true, color: '' });
  return [shown, chosen!.getHours(), chosen!.getMinutes()];
};

test('after a journey, the time that somebody picks is the one that the phone has shown', async () => {
  // Dates have followed the phone by now, from where the app was started.
  setLocalTimeZone('America/New_York');
  expect(await pickFrom(new Date(2026, 2, 2, 7, 30))).toEqual(['07:30', 8, 30]);
});

test('so it is when dates notice the other time zone just then', async () => {
  const { setHours } = Date.prototype;
  // Only the first setHours is six hours off: the picked 8:30 becomes 14:30, fromPickerTime sees
  // that 14 isn't 8, and its second call sets 8:30.
  vi.spyOn(Date.prototype, 'setHours').mockImplementationOnce(function (this: Date, hours, ...others) {
    return setHours.call(this, hours + 6, ...others);
  });
  const date = new Date(2026, 2, 2, 7, 30);
  expect(await pickFrom(date)).toEqual(['07:30', 8, 30]);
});

test('so it is on the day on which the clocks skip that hour', async () => {
  // Where Central European clocks apply, this day goes from 2:00 straight to 3:00. The expected
  // 2:30 exists only because fromPickerTime builds it on another day.
  vi.useFakeTimers({ now: new Date(2026, 2, 29, 12) });
  onTestFinished(() => void vi.useRealTimers());
  expect(await pickFrom(new Date(2026, 2, 29, 1, 30))).toEqual(['01:30', 2, 30]);
});
