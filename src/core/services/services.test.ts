import { Effect, Option } from 'effect';
import { afterEach, expect, test, vi } from 'vitest';
import { openKeyValueStore } from '@/platform/keyValueStore';
import { legacyStorage } from '@/platform/legacyStorage';
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import { type AppServices, runPromiseSafe, runSyncSafe } from '../runtime/linvoRuntime';
import { appService } from './AppService';
import { AsyncStorageService } from './AsyncStorageService';
import { fileService } from './FilesService';
import { idleService } from './IdleService';
import { MMKVService } from './MMKVService';
import { timeService } from './TimeService';

afterEach(() => {
  vi.restoreAllMocks();
  Object.assign(simulatedPhone.os, { name: 'android' });
});

const failing: [string, Effect.Effect<unknown, unknown, AppServices>][] = [
  ['FileError', Effect.suspend(() => fileService.readFileUri('/nowhere'))],
  ['MKKVError', MMKVService.use((storage) => storage.getString('session'))],
  ['AsyncStorageError', AsyncStorageService.use((storage) => storage.getString('session'))],
  ['TimezoneOffsetChange', timeService.nextTimezoneOffsetChange(new Date(), 'Asia/Kolkata')],
];

test.each(failing)('a facility that fails gives the error value %s with its cause', async (_tag, program) => {
  const broken = new Error('broken');
  vi.spyOn(legacyStorage, 'getItem').mockRejectedValue(broken);
  vi.spyOn(openKeyValueStore('kvo-app-db'), 'getString').mockImplementation(() => {
    throw broken;
  });
  const failure = await runPromiseSafe(Effect.flip(program));
  expect(failure).toMatchObject({ _tag, cause: expect.any(Error) });
});

test('a key that was never written is no failure', () => {
  const read = (key: string) => MMKVService.use((storage) => storage.getString(key));
  expect(runSyncSafe(read('never written'))).toEqual(Option.none());
  runSyncSafe(MMKVService.use((storage) => storage.set('key', 'text')));
  expect(runSyncSafe(read('key'))).toEqual(Option.some('text'));
});

test('an address from a picker is read on both platforms', async () => {
  const { CachesDirectoryPath } = fileService.paths;
  await fileService.writeFile(`${CachesDirectoryPath}/my #1 net.json`, 'text');
  const uri = `file://${CachesDirectoryPath}/my%20%231%20net.json`;
  for (const name of ['android', 'ios']) {
    Object.assign(simulatedPhone.os, { name });
    expect(await runPromiseSafe(fileService.readFileUri(uri))).toBe('text');
  }
});

test('the first observer of the app state hears "active" at once, later ones only changes', () => {
  const heard: string[] = [];
  const first = appService.rxAppState.subscribe((state) => heard.push(`first ${state}`));
  appService.rxAppState.subscribe((state) => heard.push(`second ${state}`));
  simulatedPhone.appState.set('background');
  first.unsubscribe();
  simulatedPhone.appState.set('active');
  expect(heard).toEqual(['first active', 'first background', 'second background', 'second active']);
});

test('the screen stays on until the last page that needs it has closed', async () => {
  const { awakeFor } = simulatedPhone;
  idleService.setIdleTimerDisabled(true);
  idleService.setIdleTimerDisabled(true);
  idleService.setIdleTimerDisabled(false);
  expect(awakeFor.size).toBe(1);
  idleService.setIdleTimerDisabled(false);
  expect(awakeFor.size).toBe(0);
});
