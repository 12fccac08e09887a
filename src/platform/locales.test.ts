import { afterEach, expect, test, vi } from 'vitest';
import { phoneCalendar } from './calendar';
import { preferredLocales } from './locales';

afterEach(() => void vi.unstubAllGlobals());

test.each([
  [['C'], [], null],
  [['C', 'de-AT', 'zh-TW'], ['de-AT', 'zh-Hant-TW'], 2],
])('of the languages %j the app hears %j', (languages, tags, firstWeekday) => {
  vi.stubGlobal('navigator', { languages });
  expect(preferredLocales().map(({ languageTag }) => languageTag)).toEqual(tags);
  expect(phoneCalendar().firstWeekday).toBe(firstWeekday);
  expect(phoneCalendar().uses24hourClock).not.toBeNull();
});
