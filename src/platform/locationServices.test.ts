/*
 * Runs the phone's form of requestOn against a location provider that refuses each time, and
 * checks that the time until the refusal decides the outcome: a slow one reaches the caller, a
 * quick one opens the settings.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
// The browser's form would be taken without the ending.
import { locationServices } from './locationServices.ts';

const phone = vi.hoisted(() => ({ timeToAnswer: 0, opened: [] as string[] }));
vi.mock('expo-location', () => ({
  hasServicesEnabledAsync: async () => false,
  enableNetworkProviderAsync: () =>
    new Promise((_, reject) => setTimeout(() => reject(new Error('It stays off')), phone.timeToAnswer)),
}));
vi.mock('expo-linking', () => ({ sendIntent: async (name: string) => phone.opened.push(name) }));

test.each([
  ['asks its owner, who refuses,', 3000, 'refused', []],
  ['has nobody who asks', 10, 'shown', ['android.settings.LOCATION_SOURCE_SETTINGS']],
])('a phone that %s shows its settings only where nothing else helps', async (_, time, end, opened) => {
  // Each wait moves the faked clock on to its next timer, and Date.now() with it, so requestOn
  // measures 3000 ms that nobody sits through.
  vi.useFakeTimers().setTimerTickMode('nextTimerAsync');
  onTestFinished(() => void vi.useRealTimers());
  phone.timeToAnswer = time;
  phone.opened = [];
  const request = locationServices.requestOn().then(
    () => 'shown',
    () => 'refused',
  );
  expect([await request, phone.opened]).toEqual([end, opened]);
});
