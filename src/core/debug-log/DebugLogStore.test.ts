/*
 * Runs the debug log store against the simulated phone's files and storage, and reads back what it
 * wrote. Records go in through an ordinary logger, reach the store through the sinks in the shared
 * logSettings, and come out as lines of JSON in the caches folder. Sinks, files and the stored
 * setting outlive a single store, so they are cleared after each test.
 */
import { autorun } from 'mobx';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import { Logger, logSettings } from '../logger/Logger';
import { runPromiseSafe } from '../runtime/linvoRuntime';
import { fileService } from '../services/FilesService';
import { MMKVService } from '../services/MMKVService';
import { shareService } from '../services/ShareService';
import { DebugLogStore } from './DebugLogStore';

const CACHES = fileService.paths.CachesDirectoryPath;
const logger = new Logger('test');

/**
 * Constructing a store already adds a sink that keeps early records, so a logger reaches it before
 * init or startLogging. Tests pass their own files to make single operations fail.
 */
const storeOn = (platform = 'android', files = fileService) =>
  new DebugLogStore({ env: { version: '2.4.0', platform }, fileService: files, shareService });

/**
 * Each record ends in a newline; without trimEnd the split would leave an empty last piece, on
 * which JSON.parse throws.
 */
const linesOf = async (name: string | undefined) =>
  (await fileService.readFile(`${CACHES}/${name}`))
    .trimEnd()
    .split('\n')
    .map((line) => JSON.parse(line));

beforeEach(() => {
  // Only Date is faked, which fixes the time in file names and records while real timers go on
  // serving asynchronous work.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2024-05-01T12:34:56.789Z') });
});

afterEach(async () => {
  vi.useRealTimers();
  // A store that was never started or initialised still has its early sink here, and would go on
  // collecting the next test's records.
  logSettings.sinks = [];
  for (const { path } of await fileService.readDir(CACHES)) await fileService.unlink(path);
  // A setting left at "all" would make the next init open a log file of its own.
  await runPromiseSafe(MMKVService.use((storage) => storage.delete(DebugLogStore.settingsKey)));
});

test('every record is a line of JSON, in order, after three that tell the build', async () => {
  const store = storeOn();
  await store.toggleLogging();
  // Read before the second toggle, because stopping clears currentLogfile.
  const name = store.currentLogfile;
  for (let index = 0; index < 50; index++) logger.info(`record ${index}`);
  await store.toggleLogging();
  logger.info('too late');

  // The colons of the ISO time become hyphens: 12:34:56.789Z turns into 12-34-56.789Z.
  expect(name).toBe('log-2024-05-01T12-34-56.789Z.log');
  const messages = (await linesOf(name)).map(({ message }) => message);
  expect(messages.slice(0, 3)).toEqual(['app version: 2.4.0', 'commit: ', 'platform: android']);
  expect(messages.slice(3)).toEqual(Array.from({ length: 50 }, (_, index) => `record ${index}`));
  expect(store).toMatchObject({ logSettings: 'none', currentLogfile: undefined, logFiles: [{ name }] });
});

test('a file is never listed both as the current one and as a finished one', async () => {
  const store = storeOn();
  const listed: unknown[] = [];
  // autorun runs once at once and again after each change it sees, so a moment with the name in
  // both places would show up as an extra entry.
  const stopListing = autorun(() =>
    listed.push([store.currentLogfile, ...store.logFiles.map(({ name }) => name)].filter(Boolean)),
  );
  await store.startLogging();
  const name = store.currentLogfile;
  await store.stopLogging();
  stopListing();
  // Before the start, after it, and after the stop. The last change moves the name in one MobX
  // action, hence a single entry.
  expect(listed).toEqual([[], [name], [name]]);
});

test('a run that writes its log keeps what happened before the file was open', async () => {
  await runPromiseSafe(MMKVService.use((storage) => storage.set(DebugLogStore.settingsKey, 'all')));
  const store = storeOn();
  // No file is open yet, so the record waits in the store's memory and is written once init has
  // started logging.
  logger.error('a record of the network cannot be read');
  await runPromiseSafe(store.init());
  const name = store.currentLogfile;
  await store.stopLogging();
  const messages = (await linesOf(name)).map(({ message }) => message);
  // Exactly one match also shows that the record isn't written twice, by the early sink and by the
  // file's own.
  expect(messages.filter((message) => message.includes('network'))).toEqual([
    'a record of the network cannot be read',
  ]);
});

// The last column counts files beginning with "log-": the former one, plus a new one if logging
// goes on. "errors" ends up as "all", since starting a log stores that.
test.each([
  ['all', 'all', 2],
  ['errors', 'all', 2],
  ['none', 'none', 1],
])('a start after a run with the setting "%s"', async (stored, settings, files) => {
  await runPromiseSafe(MMKVService.use((storage) => storage.set(DebugLogStore.settingsKey, stored)));
  const former = 'log-2024-01-01T00-00-00.000Z.log';
  await fileService.writeFile(`${CACHES}/${former}`, 'x'.repeat(1536));
  await fileService.writeFile(`${CACHES}/a.log`, '');
  await fileService.writeFile(`${CACHES}/notes.txt`, '');

  const store = storeOn();
  await runPromiseSafe(store.init());

  // 1536 bytes are 1.5 times 1024. Names sort in descending order, notes.txt fails the ".log"
  // filter, and the file now being written isn't listed as finished.
  expect(store.logFiles).toEqual([
    { name: former, size: '1.50KB' },
    { name: 'a.log', size: '0.00B' },
  ]);
  expect(store.logSettings).toBe(settings);
  const written = (await fileService.readDir(CACHES)).filter(({ name }) => name.startsWith('log-'));
  expect(written).toHaveLength(files);
});

test.each([
  ['android', 'old.log', `file://${CACHES}/old.log`],
  ['ios', 'old.log', `${CACHES}/old.log`],
  ['android', '100% #1?.log', `file://${CACHES}/100% #1?.log`],
])('a file is shared on %s: %s', async (platform, name, url) => {
  await fileService.writeFile(`${CACHES}/${name}`, 'text');
  await storeOn(platform).shareFile(name);
  expect(simulatedPhone.shareSheet.shared.at(-1)).toMatchObject({
    title: 'Logfile',
    url,
    name,
    type: 'text/plain',
  });
});

test('deleting takes the finished files, and again what could not be deleted before', async () => {
  const names = ['a.log', 'b.log', 'c.log'];
  for (const name of names) await fileService.writeFile(`${CACHES}/${name}`, '');
  let isBroken = true;
  const unlink = async (path: string) => {
    if (isBroken && path.endsWith('b.log')) throw new Error('busy');
    return fileService.unlink(path);
  };
  const store = storeOn('android', { ...fileService, unlink });
  await runPromiseSafe(store.init());

  await expect(store.deleteAll()).rejects.toThrow('busy');
  // Deletion runs c, b, a. c.log is gone before b.log throws, so b.log and the untried a.log
  // remain for the second call.
  expect(store.logFiles.map(({ name }) => name)).toEqual(['b.log', 'a.log']);
  isBroken = false;
  await store.deleteAll();
  expect(await fileService.readDir(CACHES)).toEqual([]);
});

test('a full disk loses records, not the app', async () => {
  let isFull = false;
  const appendFile = (path: string, text: string) =>
    isFull ? Promise.reject(new Error('disk full')) : fileService.appendFile(path, text);
  const store = storeOn('android', { ...fileService, appendFile });
  await store.startLogging();
  const name = store.currentLogfile;
  // The store calls appendFile during the logger call itself, so switching the flag between calls
  // decides the fate of each record without any waiting.
  isFull = true;
  logger.info('lost');
  // JSON.stringify throws on a BigInt, so this record fails before appendFile is even called; the
  // store has to catch that as well as the rejected write.
  logger.info('also lost', { cyclic: logSettings, itself: 1n });
  isFull = false;
  logger.info('kept');
  await store.stopLogging();
  expect((await linesOf(name)).map(({ message }) => message).slice(3)).toEqual(['kept']);

  const writeFile = () => Promise.reject(new Error('disk full'));
  const unable = storeOn('android', { ...fileService, writeFile });
  // Without a file the start rejects, and the store must fall back to "none" with no current file.
  await expect(unable.startLogging()).rejects.toThrow('disk full');
  expect(unable).toMatchObject({ logSettings: 'none', currentLogfile: undefined });
});

test('a file that people share holds no secret', async () => {
  const store = storeOn();
  await store.startLogging();
  const name = store.currentLogfile;
  const request = { headers: { Authorization: 'Bearer SECRET-1' }, data: 'SECRET-2' };
  // JSON.stringify calls toJSON before the replacer, which would put the request in the log.
  // SECRET-2 lies under the plain name "data", so only reducing the error to name and message
  // keeps it out.
  const error = Object.assign(new Error('status 401'), { request, toJSON: () => request });
  logger.error('the login failed', { reason: error });
  logger.info('node', { id: '1A', deviceKey: 'SECRET-3', login: { password: 'SECRET-4' } });
  const networkKey = '7dd7364cd842ad18c17c2b820c84c3d6';
  // Here the key stands inside the message text, where no field name gives it away; it is found by
  // its 32 hexadecimal digits.
  logger.warn('the network cannot be read', new Error(`Expected 3 keys, got [{"key":"${networkKey}"}]`));
  await store.stopLogging();

  const text = await fileService.readFile(`${CACHES}/${name}`);
  expect(text).toContain('status 401');
  expect(text).toContain('1A');
  expect(text).toContain('Expected 3 keys');
  expect(text).not.toMatch(new RegExp(`SECRET|${networkKey}`));
});
