import { when } from 'mobx';
import { expect, test, vi } from 'vitest';
import { runPromiseSafe as run } from '@/core/runtime/linvoRuntime';
import { isControlDevice } from '@/devices/parts/controls/DeviceControls';
import { installer } from '@/simulator/bench/installer';
import { logIn, openWithAccount } from '@/simulator/bench/openWithAccount';
import type { CloudStore } from './CloudStore';

const LAMP = 'com.orvanta.led.white';

/** What the page shows of the one network. */
async function lookUp(cloudStore: CloudStore) {
  await run(cloudStore.fetchNetworks());
  return cloudStore.networkList[0]!;
}

/** A home that two phones have from one account. Only one of them is used at a time. */
async function openShared() {
  const bench = await openWithAccount({ devices: [LAMP, LAMP, 'com.orvanta.wallswitch'] });
  const { cloudStore, network, email } = bench;
  await run(cloudStore.uploadNetwork(network));
  const take = async (name: string) => {
    const phone = await bench.takePhone(name);
    await logIn(phone.cloudStore, email);
    const entry = await lookUp(phone.cloudStore);
    if (entry.cloudState === 'cloud-only') {
      await entry.download();
      await phone.networkStore.openNetworkById(network.id);
    }
    const open = phone.networkStore.networkActive!;
    await when(() => open.link.isConnected, { timeout: 60_000 });
    return { ...phone, network: open, deviceStore: open.deviceStore, entry };
  };
  return { ...bench, take };
}

test('what one phone has changed comes to the other, and both are in step', async () => {
  const { take, restart } = await openShared();
  const ben = await take('Ben');
  const { draft } = ben.network.groupStore.createGroup('group', { name: 'Reading' });
  draft.selection.choose(ben.deviceStore.realDevices);
  await draft.create();
  expect(ben.entry.cloudState).toBe('updated-locally');
  await ben.entry.update();

  const ann = await take('');
  expect(ann.entry.cloudState).toBe('updated-remotely');
  const comparison = { missing: [], clashes: [] };
  await expect(ann.entry.download()).rejects.toMatchObject({ _tag: 'CloudDuplicateError', comparison });
  await ann.entry.download('replaced');
  // The lamps are told of the group anew, and somebody shares the home with a third phone.
  const { groupStore } = ann.networkStore.networkActive!;
  await when(() => !groupStore.listData[0]!.members.areOpen, { timeout: 60_000 });
  await ann.networkStore.networkActive!.onPressShare();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(ann.entry.cloudState).toBe('synced');
  const later = await restart();
  expect((await lookUp(later.cloudStore)).cloudState).toBe('synced');
  expect((await take('Ben')).entry.cloudState).toBe('synced');
});

test('what one phone has told a switch, the other one asks for no more', async () => {
  const { take, hardware } = await openShared();
  const buttonOf = ({ networkStore }: Pick<Awaited<ReturnType<typeof take>>, 'networkStore'>) =>
    networkStore.networkActive!.deviceStore.devices.find(isControlDevice)!.controls.modules[0]!;
  await take('Ben');
  const ann = await take('');
  hardware[2]!.wake();
  const button = buttonOf(ann);
  button.chooseGroup(ann.network.groupStore.defaultRoom!.id, true);
  button.onPressStartConfiguration();
  await when(() => button.uiIsSuccess, { timeout: 60_000 });
  await ann.entry.update();
  const ben = await take('Ben');
  await ben.entry.download('replaced');
  expect(buttonOf(ben)).toMatchObject({ held: button.target, hasChanges: false });
});

test('a phone that has the latest key of a lamp offers it to the others', async () => {
  const { take, hardware } = await openShared();
  const ben = await take('Ben');
  hardware[0]!.peripheral.reset();
  const person = installer(ben);
  await person.choose(hardware[0]!, 'Back again');
  expect(await person.start()).toBe('complete/success');
  const keys = ben.deviceStore.nodes.map(({ deviceKey }) => deviceKey);

  const ann = await take('');
  ann.network.draft.onChangeNetworkName('Manor');
  await ann.network.draft.onPressSaveName();
  await ann.entry.update();

  const { entry, networkStore } = await take('Ben');
  expect(entry.cloudState).toBe('updated-both');
  await entry.download('replaced');
  const { deviceStore, name } = networkStore.networkActive!;
  expect([name, deviceStore.nodes.map(({ deviceKey }) => deviceKey)]).toEqual(['Manor', keys]);
  expect(entry.cloudState).toBe('updated-locally');
  await entry.update();
  const { entry: last } = await take('');
  await last.download('replaced');
  expect(last.cloudState).toBe('synced');
});
