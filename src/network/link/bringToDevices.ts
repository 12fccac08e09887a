import { when } from 'mobx';
import { ONE_ROUND, regroup } from '@/devices/tasks/regroup';
import type { Network } from '../networks/Network';

/**
 * Tells the devices what was taken over from another phone, as soon as they can be reached, and so far as nobody notices:
 * lights would show each scene that they store, and switches sleep. These stay open until somebody asks for it. Whoever
 * is away from home may open the app several times before.
 */
export async function bringToDevices(network: Network): Promise<void> {
  // The former app left it to updates to tell the devices of their rooms.
  if (!network.record.isTakenOver || network.isMigrationRequired) return;
  const { link, deviceStore, groupStore, scheduleStore } = network;
  await when(() => link.isConnected || network.isClosed);
  if (network.isClosed) return;
  // What the former app has left gets all of it together, with its new set-up.
  const devices = deviceStore.devices.filter(({ node }) => !node.needsNewSetup);
  await regroup(devices, groupStore.groups, ONE_ROUND).process();
  await groupStore.finishDeletions();
  for (const schedule of scheduleStore.scheduleList) {
    const { process } = schedule;
    if (process?.running) {
      // Some have joined a group just now, and are being told already: the others come along.
      const open = scheduleStore.openOn(scheduleStore.scheduledDevices, [schedule]);
      scheduleStore.tell(open, new Map([[schedule, process.outstandingDevices]]));
      continue;
    }
    if (!process?.canceled) continue;
    process.setMaxRetries(ONE_ROUND);
    await process.resume();
    process.setMaxRetries();
  }
  // What the end of the connection has cut off goes on when the app starts again.
  if (network.isClosed || !link.isConnected) return;
  network.update({ isTakenOver: undefined });
  await network.save();
}
