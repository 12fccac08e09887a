/*
 * Files that hold a network must not stay on the phone longer than needed, and these tests count
 * what is left in the folders after each event that should clear them. They cover files the app
 * has written for sharing as well as files that came in from outside. The last two make the
 * simulated phone refuse storage access or the share sheet, and look at how onPressShare copes.
 */
import { expect, test, vi } from 'vitest';
import { fileService } from '@/core/services/FilesService';
import { openBench } from '@/simulator/bench/openBench';

const FOLDER = `${fileService.paths.DocumentDirectoryPath}/Download`;
const shared = async () => (await fileService.readDir(FOLDER)).length;

test('a shared file with all keys goes when it has been read, when its network goes, and with the next start', async () => {
  const { network, networkStore, restart } = await openBench({ devices: ['com.orvanta.led.white'] });
  // Time stands still from here, so the file can't vanish before it has been counted.
  vi.setTimerTickMode('manual');
  const share = async () => {
    await network.onPressShare();
    expect(await shared()).toBe(1);
  };
  await share();
  // That is 900,000 ms, by the end of which the file has to be gone without any other event.
  await vi.advanceTimersByTimeAsync(15 * 60 * 1000);
  expect(await shared()).toBe(0);

  await share();
  // Timers fire by themselves again while the restart is awaited.
  vi.setTimerTickMode('nextTimerAsync');
  await restart();
  expect(await shared()).toBe(0);

  // With time stopped once more, forgetting the network has to remove the file, not a timer.
  vi.setTimerTickMode('manual');
  await share();
  await networkStore.forgetNetworkById(network.id);
  expect(await shared()).toBe(0);
});

const { CachesDirectoryPath: cache, DocumentDirectoryPath: documents } = fileService.paths;

test.each([
  ['another app handed over', `${documents}/Inbox`],
  ['somebody picked', `${cache}/DocumentPicker`],
])('a file that %s goes when it has been read, with the next start or a network', async (_, inbox) => {
  const { network, networkStore, restart } = await openBench({ devices: ['com.orvanta.led.white'] });
  const names = async () => (await fileService.readDir(inbox)).map(({ name }) => name);
  await fileService.mkdir(inbox);
  for (const name of ['Our home.linvo', 'forgotten.linvo'])
    await fileService.writeFile(`${inbox}/${name}`, '');
  // The address has %20 where the file name has a space. Only the file that was read may go; the
  // other waits for the restart.
  await networkStore.imports.processImport(`file://${inbox}/Our%20home.linvo`);
  expect(await names()).toEqual(['forgotten.linvo']);
  await restart();
  expect(await names()).toEqual([]);
  // This file has nothing to do with the network, yet forgetting one has to clear it as well.
  await fileService.writeFile(`${inbox}/unread.linvo`, '');
  await networkStore.forgetNetworkById(network.id);
  expect(await names()).toEqual([]);
});

test('a network is shared by a phone whose owner allows no access to the storage of all apps', async () => {
  const { network, simulator } = await openBench({ devices: ['com.orvanta.led.white'] });
  const { files } = simulator.phone;
  const inOwnFolder = (path: string) => !path.startsWith(files.paths.ExternalStorageDirectoryPath);
  // Taken before the spies are set, since the mocks would otherwise call themselves.
  const { exists, mkdir } = files;
  // A forbidden folder looks as if it didn't exist, while creating it fails outright.
  vi.spyOn(files, 'exists').mockImplementation(async (path) => inOwnFolder(path) && exists(path));
  vi.spyOn(files, 'mkdir').mockImplementation((path) =>
    inOwnFolder(path) ? mkdir(path) : Promise.reject(new Error('not allowed')),
  );
  await network.onPressShare();
  expect(await shared()).toBe(1);
});

test('a share that fails is no success', async () => {
  const { network, simulator } = await openBench({ devices: ['com.orvanta.led.white'] });
  // Only the next attempt to open the sheet fails, and onPressShare has to pass that failure on to
  // its caller.
  vi.spyOn(simulator.phone.shareSheet, 'open').mockRejectedValueOnce(new Error('No app takes the file'));
  await expect(network.onPressShare()).rejects.toThrow();
});
