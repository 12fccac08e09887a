/*
 * Starts the settings store again and again on the same key-value store, as an app start would,
 * and checks what survives. Each test arranges the stored record or the failure first and then
 * compares a fresh instance from startApp, so nothing is carried over in memory.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { openKeyValueStore } from '@/platform/keyValueStore';
import { legacyValues } from '@/platform/legacyStorage.node';
import { AppSettingsStore } from './AppSettingsStore';

const KEY = 'mirelo_appstore';
const store = openKeyValueStore('kvo-app-db');

async function startApp(version = '2.3.0') {
  const settings = new AppSettingsStore({ deviceInformationService: { getVersion: () => version } });
  await runPromiseSafe(settings.init());
  return settings;
}

const defaults = { appMode: 'project', appTheme: null, deviceDetailExtended: false };

// Both stores outlive a test, so without this a record left behind would turn the next first start
// into a later one.
beforeEach(() => {
  store.clearAll();
  legacyValues.clear();
});

test('choices hold at the next start', async () => {
  const settings = await startApp();
  expect(settings).toMatchObject({ ...defaults, isFirstAppStart: true });
  // Taken off the object on purpose: the handlers have to work unbound, as a view would pass them
  // on.
  const { onPressToggle, onSelectTheme, onSelectDeviceDetailsAppearance } = settings;
  onPressToggle();
  onSelectTheme('dark');
  await onSelectDeviceDetailsAppearance(true);
  const chosen = { appMode: 'user', appTheme: 'dark', deviceDetailExtended: true };
  // The second start runs 2.4.0, but the record was saved by 2.3.0, and that is the version it
  // reports as completed.
  expect(await startApp('2.4.0')).toMatchObject({
    ...chosen,
    appVersion: '2.4.0',
    onboadingCompleteVersion: '2.3.0',
    isFirstAppStart: false,
  });
});

test('a choice that the phone has no room for is none', async () => {
  const settings = await startApp();
  const full = vi.spyOn(store, 'set').mockImplementation(() => {
    throw new Error('The store is full');
  });
  await expect(settings.onSelectTheme('dark')).rejects.toThrow('Not stored');
  await expect(settings.onSelectDeviceDetailsAppearance(true)).rejects.toThrow('Not stored');
  full.mockRestore();
  expect(settings).toMatchObject(defaults);
});

test('the settings of an early version move over', async () => {
  legacyValues.set(KEY, JSON.stringify({ appVersion: '1.0.0', appMode: 'user' }));
  const moved = { ...defaults, appMode: 'user', onboadingCompleteVersion: '1.0.0' };
  expect(await startApp()).toMatchObject(moved);
  expect(legacyValues.size).toBe(0);
  // The former store is empty by now, so this start has to find the record in the new one.
  expect(await startApp()).toMatchObject(moved);
});

test('settings that cannot be read are the defaults', async () => {
  // One unknown mode spoils the whole record: even the valid theme is dropped.
  store.set(KEY, JSON.stringify({ appVersion: '1.0.0', appMode: 'guest', appTheme: 'dark' }));
  expect(await startApp()).toMatchObject({ ...defaults, isFirstAppStart: true });
});

test.each([
  ['2.3.0-beta.1', true],
  ['2.3.0-rc.1', false],
  ['2.3.0', false],
])('%s is a prerelease: %s', async (version, isPrerelease) => {
  expect((await startApp(version)).isPrereleaseApp).toBe(isPrerelease);
});
