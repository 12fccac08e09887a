/*
 * Adds controls to a simulated network and checks that they work the room or group they are given.
 * The first test follows each listed type from adding to its first press; the others look at the
 * two sensors of a lighting pad and at the publications of a presence detector. In the first two,
 * a lamp placed on the bench beforehand shows the effect.
 */
import { when } from 'mobx';
import { expect, test } from 'vitest';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { DeviceType } from '@/catalogue/vendorMap';
import { openBench } from '@/simulator/bench/openBench';
import { isControlDevice } from '../parts/controls/DeviceControls';

test.each<DeviceType>([
  'com.orvanta.wallswitch',
  'com.orvanta.wallswitch.us',
  'com.orvanta.multisensor',
  'de.fela.wallswitch.1button.battery',
  'de.fela.wallswitch.2button.mains',
  'com.orvanta.wallcontroller.actuator',
  'com.orvanta.remote',
  'com.orvanta.remote.eco',
  'com.orvanta.furniture.switch',
  'com.orvanta.furniture.sensor.mains',
  'com.orvanta.furniture.sensor.battery',
  'io.mirelo.tandrel.motionsensor',
  'de.rozize.lighting.pad',
])('%s comes out of its box, is set up, and switches the room', async (type) => {
  const { add, deviceStore, network, simulator, outputs } = await openBench({ devices: ['de.rozize.zen'] });
  const node = await add(type);
  const control = node.devices.find(isControlDevice)!.controls;
  // The lamp from the bench is the one device still unbound, so adding the control has bound all
  // of its own devices.
  expect(deviceStore.devices.filter(({ isModelKeyBound }) => !isModelKeyBound)).toEqual([
    deviceStore.realDevices[0],
  ]);
  for (const module of control.modules) {
    module.chooseGroup(network.groupStore.defaultRoom!.id, true);
  }
  control.onPressStartAllModuleConfiguration();
  // The start above is not awaited. Success and failure both end the loading state, and the next
  // line tells them apart.
  await when(() => control.deviceModuleConfigurationState.type !== 'loading');
  expect(control.deviceModuleConfigurationState).toEqual({ type: 'success' });
  expect(control.uiHasChanges).toBe(false);
  // With the link of the app down, the lamp has to be switched by the simulated control itself.
  network.link.disconnect();

  // Index 0 is the lamp, index 1 the control added after it.
  const button = simulator.devices[1]!;
  // A device with a control that has a notice is moved, the others are pressed.
  if (button.controls.some(({ notice }) => notice)) button.move();
  else button.press();
  // The key 0 matches the first output, that of the lamp.
  expect(await outputs()).toMatchObject({ 0: { isOn: true } });
});

test('each of the two sensors of a lighting pad switches the room', async () => {
  const { add, deviceStore, network, simulator, outputs } = await openBench({ devices: ['de.rozize.zen'] });
  const node = await add('de.rozize.lighting.pad');
  for (const [place, { controls }] of node.devices.filter(isControlDevice).entries()) {
    const room = network.groupStore.defaultRoom!;
    await controls.moduleAddToGroup(room, controls.modules[0]!, { type: 'group', groupId: room.id });
    // The place is the index among the control devices of the node, so the passes move sensor 0
    // and then sensor 1.
    simulator.devices[1]!.move(place);
    expect(await outputs()).toMatchObject({ 0: { isOn: true } });
    await controls.moduleRemoveFromGroup(controls.modules[0]!, network.groupStore.defaultRoom!);
    // Otherwise the light left on by the first sensor would let the second pass without doing
    // anything.
    await deviceStore.realDevices[0]!.output.setGenericOff();
  }
});

test('a presence detector tells its group about motion and daylight until it is taken out', async () => {
  const { add, network } = await openBench({ devices: [] });
  const node = await add('de.steinel.sensor.truepresence');
  const control = node.devices.find(isControlDevice)!.controls;
  const module = control.modules[0]!;
  // Reads the node afresh on each call, with one entry per element that has a sensor server,
  // undefined where it publishes nowhere.
  const publications = () =>
    node.elements.flatMap((element) => {
      const model = element.getModel(ModelId.mesh.SENSOR_SERVER);
      return model ? [model.publish?.address] : [];
    });
  const { allGroup } = network.groupStore;
  await control.moduleAddToGroup(allGroup!, module, { type: 'group', groupId: allGroup!.id });
  expect(publications()).toEqual([allGroup!.hexAddress, allGroup!.hexAddress]);
  await control.moduleRemoveFromGroup(module, allGroup!);
  // Two entries remain: the models are still there, but their publications are gone.
  expect(publications()).toEqual([undefined, undefined]);
});
