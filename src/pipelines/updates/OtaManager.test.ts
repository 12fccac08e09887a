import { reaction, when } from 'mobx';
import { expect, test } from 'vitest';
import { openBench } from '@/simulator/bench/openBench';
import type { Piece } from '@/simulator/home/seedNode';
import { OtaManager } from './OtaManager';
import { OtaTask, type OtaTaskState } from './OtaTask';

const LAMP = 'com.orvanta.led.white';

async function openRoom(...pieces: Piece[]) {
  const bench = await openBench({ devices: pieces });
  const { nodes, otaStore, network } = bench;
  const manager = new OtaManager();
  const tasks = nodes.map(({ primaryDevice }) => new OtaTask(primaryDevice!, otaStore));
  manager.loadTasks(tasks, network.groupStore.roomGroups[0]!);
  return { ...bench, manager, tasks };
}

test('the lamps of a room are updated one after the other, and each says what is done', async () => {
  const { manager, tasks, hardware } = await openRoom(
    { type: LAMP, firmware: '5.1.0' },
    { type: LAMP },
    { type: LAMP, firmware: '5.1.0' },
  );
  hardware[0]!.record.memory.settings.bootloader = '';
  const steps: OtaTaskState[] = [];
  reaction(
    () => tasks[0]!.state,
    (state) => steps.push(state),
  );
  expect([manager.isUpdateActive, manager.progress]).toEqual([false, { total: '3', done: '0', percent: 0 }]);
  manager.start();
  await when(() => tasks[0]!.state === 'updateFirmware' && tasks[0]!.percent === 0.5);
  expect(manager.progress).toEqual({ total: '3', done: '0', percent: 0.25 });
  await when(() => manager.isMultiComplete, { timeout: 300_000 });
  expect(steps).toEqual([
    'connecting',
    'prepareDevice',
    'enterBootloader',
    'updateBootloader',
    'updateFirmware',
    'searchingBattery',
    'success',
  ]);
  expect(tasks.map(({ completeReason }) => completeReason)).toEqual(['idle', 'alreadyUpdated', 'idle']);
  expect(manager.progress).toEqual({ total: '3', done: '3', percent: 1 });
});

test('a device is left out before its turn, and a lost one is named', async () => {
  const { manager, tasks, hardware } = await openRoom(
    { type: LAMP, firmware: '5.1.0' },
    { type: LAMP, firmware: '5.1.0' },
  );
  hardware[0]!.power(false);
  tasks[1]!.abortOta();
  manager.start();
  manager.onPressSkipDevice();
  await when(() => manager.isMultiComplete, { timeout: 300_000 });
  expect(tasks.map(({ state, completeReason }) => [state, completeReason])).toEqual([
    ['error', 'notFound'],
    ['success', 'skipped'],
  ]);
});

test.each([
  [[], 0],
  [
    [
      { state: 'success', isComplete: true },
      { state: 'updateFirmware', percent: 0.5, needsBootloaderUpgrade: true },
    ],
    0.875,
  ],
  [[{ state: 'updateBootloader', percent: 0.5 }, { state: 'idle' }, { state: 'idle' }], 1 / 12],
  [[{ state: 'updateFirmware', percent: 0.5 }], 0.5],
])('the progress of %j is %d', (tasks, percent) => {
  const manager = new OtaManager();
  manager.tasks = tasks as OtaTask[];
  expect(manager.progress.percent).toBeCloseTo(percent);
});
