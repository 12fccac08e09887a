import { when } from 'mobx';
import { expect, test } from 'vitest';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { getDefaultOnValues } from '@/catalogue/deviceTypes';
import { isControlDevice } from '@/devices/parts/controls/DeviceControls';
import { openBench } from '@/simulator/bench/openBench';

const { GENERIC_ON_OFF_SERVER } = ModelId.mesh;

test('an input that follows what it switches goes on with it, until its group is deleted', async () => {
  const { nodes, network, hardware } = await openBench({ devices: ['de.kesseboehmer.flapfitting'] });
  const group = network.groupStore.createGroup();
  network.groupStore.addGroup(group);
  const { controls } = nodes[0]!.devices.find(isControlDevice)!;
  const [module] = controls.modules;
  module!.chooseGroup(group.id);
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

test.each(['com.orvanta.pushlock', 'de.jung.inset.curtain'] as const)(
  'rooms, the home and its presets leave %s alone, also one that has followed them so far',
  async (type) => {
    const { deviceStore, network, outputs } = await openBench({ devices: [type, 'com.orvanta.led.white'] });
    const [lock] = deviceStore.realDevices;
    const { groupStore } = network;
    const places = [groupStore.allGroup!, groupStore.defaultRoom!];
    const address = lock!.deviceMeshAddress.asNumber;
    for (const { multicastAddress } of places) {
      await lock!.models.subscribeModelAsync(GENERIC_ON_OFF_SERVER, multicastAddress.asNumber, address);
    }
    const [preset] = network.sceneStore.presetScenes;
    preset!.members.enlist(lock!, getDefaultOnValues(type));
    await preset!.members.tell('updating');
    await network.networkTaskScheduler.leftovers.clear(new AbortController().signal);
    for (const place of places) {
      if (place.output.isPowerOn) await place.output.onPressToggleGenericOnOff();
      await place.output.onPressToggleGenericOnOff();
      expect(await outputs()).toMatchObject([{ isOn: false }, { isOn: true }]);
      expect(lock!.output.isDeviceOn).toBe(false);
    }
    await preset!.onPressRecall();
    expect(await outputs()).toMatchObject([{ isOn: false }, { isOn: true }]);

    const group = groupStore.createGroup();
    group.draft.selection.choose([lock!]);
    await group.draft.onPressCreateGroup();
    await group.output.onPressToggleGenericOnOff();
    expect(await outputs()).toMatchObject([{ isOn: true }, { isOn: true }]);
  },
);
