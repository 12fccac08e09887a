import { when } from 'mobx';
import { expect, test } from 'vitest';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { openBench } from '@/simulator/bench/openBench';

test('the network parameters reach every device that is always awake, and one that was silent in the end', async () => {
  const { deviceStore, network, nodes, hardware } = await openBench({
    devices: ['de.rozize.zen', 'com.orvanta.led.white', 'com.orvanta.wallswitch'],
  });
  network.settings.setDefaultNetworkTransmissionCount(2);
  network.settings.setDefaultRelayCount(3);
  hardware[0]!.fail({ does: 'lose the message', message: 'NetworkTransmitSet', times: 3 });
  const ended = deviceStore.networkWide.configureAllConnectionParameters();
  const process = deviceStore.networkWide.configurationProcess!;
  expect(process.tasks.map(({ uiContext }) => uiContext.id)).toEqual(
    deviceStore.realDevices.slice(0, 2).map(({ id }) => id),
  );
  expect(deviceStore.networkWide.sleepingDevices).toEqual([deviceStore.realDevices[2]]);
  await ended;
  expect([process.done, process.retries]).toEqual([true, 1]);
  expect(nodes.map(({ kvo_node }) => [kvo_node.networkTransmitCount, kvo_node.relayCount])).toEqual([
    [2, 2],
    [2, 2],
    [4, 0],
  ]);
});

test('power-up settings can wait for later, and a new choice replaces those that wait', async () => {
  const { deviceStore, network } = await openBench({
    devices: ['de.rozize.zen', 'com.orvanta.wallswitch', 'com.orvanta.motor', 'de.jung.socket'],
  });
  const store = deviceStore.networkWide;
  const [lamp, , , plug] = deviceStore.realDevices;
  network.settings.setPowerManagementDefault('turnOff');
  deviceStore.networkWide.updateAllPowerSettings();
  const waiting = store.powerSettingsProcess!;
  expect([waiting.done, waiting.tasks.length, lamp!.powerManagementDefault]).toEqual([false, 1, 'lastState']);
  await deviceStore.networkWide.configureAllPowerSettings();
  expect([store.powerSettingsProcess!.done, lamp!.powerManagementDefault]).toEqual([true, 'turnOff']);
  expect(waiting.canceled).toBe(true);
  expect(store.devicesWithoutPowerSetting).toEqual([plug]);
});

test('of six equal lamps in a large group one goes on telling what it does', async () => {
  const { deviceStore, network } = await openBench({ devices: Array(6).fill('de.rozize.zen') });
  const { groupStore } = network;
  const group = groupStore.createGroup();
  groupStore.addGroup(group);
  const lamps = deviceStore.realDevices;
  for (const lamp of lamps) group.members.enlist(lamp);
  await lamps[5]!.models.publishModelAsync(
    ModelId.mesh.LIGHT_CTL_SERVER,
    groupStore.defaultRoom!.multicastAddress.asNumber,
    lamps[5]!.deviceMeshAddress.asNumber,
  );
  const { otimizingTasks } = deviceStore.networkWide;
  const optimize = async () => {
    deviceStore.networkWide.onStartOptimizingTasks([group], lamps);
    await when(() => !otimizingTasks.isActive);
    expect(otimizingTasks.isComplete).toBe(true);
    return lamps.map(({ place }) => place.publish ?? 0);
  };
  const address = group.multicastAddress.asNumber;
  expect(await optimize()).toEqual([address, 0, 0, 0, 0, 0]);
  // The group still counts as large.
  expect(await optimize()).toEqual([address, 0, 0, 0, 0, 0]);
});
