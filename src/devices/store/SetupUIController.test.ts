/*
 * Reads the set-up summary and the checklist from a simulated network while that network changes.
 * The steps share one bench and build on each other: the wall switch holds the checklist open
 * until it is deleted, then a backup and an empty room open it again.
 */
import { expect, test } from 'vitest';
import { openBench } from '@/simulator/bench/openBench';

test('the summary follows the chosen room, the checklist the whole network', async () => {
  const { network, deviceStore } = await openBench({
    devices: [
      'com.orvanta.socket.actuator',
      'com.orvanta.wallswitch',
      'com.orvanta.led.white',
      'com.orvanta.led.white',
    ],
  });
  const setup = deviceStore.setupUIController;
  const names = setup.categoryEntries.map(([category]) => category);
  expect(names).toEqual([...new Set(names)]);
  expect(names.slice(0, 2)).toEqual(['light', 'controller']);
  expect(setup.categoryCounts.reduce((sum, count) => sum + count)).toBe(setup.deviceCount);
  // Index 1 is the controller category. Its wall switch fills one of two sections and the empty
  // one is dropped, hence [1].
  expect(setup.sectionDataList[1]!.data.map(({ data }) => data.length)).toEqual([1]);
  expect([setup.isSensorConfigurationCompleted, setup.isSetupCompleted]).toEqual([false, false]);
  await deviceStore.realDevices.find(({ type }) => type === 'com.orvanta.wallswitch')!.node.deleteNode();
  expect([setup.emptyRoomCount, setup.isSetupCompleted]).toEqual([0, true]);

  const [lamp] = deviceStore.nodes;
  // A node with a backup counts as unfinished, though not as outdated.
  lamp!.backups.create();
  expect([setup.isEveryDeviceSetUp, setup.isNoneOutdatedDevices]).toEqual([false, true]);
  lamp!.backups.delete();

  const empty = network.groupStore.createDefaultRoom();
  setup.setSelectedRoom(empty);
  expect([setup.deviceCount, setup.categoryCounts, setup.sectionDataList]).toEqual([0, [], []]);
  expect([setup.emptyRoomCount, setup.isSetupCompleted]).toEqual([1, false]);
});
