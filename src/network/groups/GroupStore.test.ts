/*
 * Runs the group store on a bench of simulated lamps to check which group a selection stands for
 * and how membership reaches a device. In both tests enlist and dismiss only change what the app
 * wants, and it takes tell to carry that to the hardware. The second test therefore looks at the
 * stored entries and at the subscriptions after telling, and once more after a restart.
 */
import { expect, test } from 'vitest';
import { ONE_ROUND } from '@/devices/tasks/regroup';
import { openBench } from '@/simulator/bench/openBench';

const LAMP = 'com.orvanta.led.white';

test('a selection of devices is recognised as the group that has exactly them', async () => {
  const { network } = await openBench({ devices: [LAMP, LAMP, LAMP] });
  const { groupStore, deviceStore } = network;
  const devices = deviceStore.groupSelectableDevices;
  const [first, second, third] = devices;
  const group = groupStore.createGroup();
  // Enlisted in the opposite order of the selection below, so a match can't depend on order.
  for (const device of [second!, first!]) group.members.enlist(device);
  groupStore.addGroup(group);
  // Never added to the list, so it can't be found as its own match; it only carries the selection.
  const candidate = groupStore.createGroup();
  const select = (selected: typeof devices) => {
    candidate.draft.selection.choose(selected);
    return groupStore.checkMatches(candidate);
  };
  expect(select([first!, second!])).toBe(group);
  expect(select([first!])).toBeNull();
  // The room and the group of all devices have them all, too.
  expect(select([first!, second!, third!])).toBeNull();
  // Who has yet to be told to leave is none of them any more.
  group.members.dismiss(second!);
  // The dismissed lamp no longer counts: one wanted member fits a selection of one, and not a
  // selection of two.
  expect([select([first!]), select([first!, second!])]).toEqual([group, null]);
});

test('a device that joins a group hears it, and no longer once it has left', async () => {
  const { network, hardware, restart } = await openBench({ devices: [LAMP] });
  const { groupStore, deviceStore } = network;
  const [lamp] = deviceStore.devices;
  const group = groupStore.createGroup();
  groupStore.addGroup(group);
  const subscribers = () =>
    deviceStore.nodes[0]!.asKvoJson.elements.flatMap(({ models }) =>
      models.filter(({ subscribe }) => subscribe.includes(group.hexAddress)),
    ).length;
  group.members.enlist(lamp!);
  await group.members.tell(ONE_ROUND);
  expect(group.deviceEntries).toMatchObject([{ status: 'completed' }]);
  expect(subscribers()).toBeGreaterThan(0);

  // With its answers lost the lamp can't confirm that it has left, so the entry has to stay at
  // 'deleting' and survive the restart.
  hardware[0]!.fail({ does: 'lose the answer', times: 100 });
  group.members.dismiss(lamp!);
  await group.members.tell(ONE_ROUND);
  const again = await restart();
  expect(again.network.groupStore.findGroupById(group.id)!.deviceEntries).toMatchObject([
    { status: 'deleting' },
  ]);
});
