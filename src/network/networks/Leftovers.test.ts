import { when } from 'mobx';
import { expect, test } from 'vitest';
import { isControlDevice } from '@/devices/parts/controls/DeviceControls';
import { openBench } from '@/simulator/bench/openBench';

test('an input that follows what it switches goes on with it, until its group is deleted', async () => {
  const { nodes, network, hardware } = await openBench({ devices: ['de.kesseboehmer.flapfitting'] });
  const group = network.groupStore.createGroup();
  network.groupStore.addGroup(group);
  const { controls } = nodes[0]!.devices.find(isControlDevice)!;
  const [module] = controls.modules;
  module!.setUiGroup(group.id);
  module!.onPressConfirmGroup();
  module!.onPressStartConfiguration();
  await when(() => !module!.uiIsProcessing);
  const listeners = () =>
    hardware[0]!.elements
      .flatMap(({ models }) => models)
      .filter(({ subscriptions }) => subscriptions.includes(group.multicastAddress.asNumber)).length;
  const before = listeners();
  const { leftovers } = network.networkTaskScheduler;
  await leftovers.clear(new AbortController().signal);
  expect([before > 0, listeners()]).toEqual([true, before]);

  await group.delete();
  await leftovers.clear(new AbortController().signal);
  expect([listeners(), module!.hasChanges]).toEqual([0, false]);
});
