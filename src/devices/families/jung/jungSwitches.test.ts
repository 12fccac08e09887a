import { when } from 'mobx';
import { expect, test, vi } from 'vitest';
import { toHex } from '@/bluetooth-mesh/values/bytes';
import type { DeviceKind } from '@/catalogue/DeviceKind';
import type { DeviceType } from '@/catalogue/vendorMap';
import type { DeviceModule } from '@/devices/parts/controls/DeviceModule';
import { recallPreset } from '@/devices/parts/controls/recallPreset';
import { targetValueForValue } from '@/mesh/lights/lightValues';
import { installer } from '@/simulator/bench/installer';
import { openBench } from '@/simulator/bench/openBench';
import type { ApplianceSettings } from '@/simulator/devices/Appliance';
import type { DeviceOfKind } from '../DeviceOfKind';

const LIGHT = 'com.orvanta.led.white';
const DIMMER = 2;

/** Three lamps, the second of them in a group, and a new device that controls others. */
async function openHome<Kind extends DeviceKind>(
  type: DeviceType,
  settings: Partial<ApplianceSettings> = {},
) {
  const bench = await openBench({ devices: [LIGHT, LIGHT, LIGHT] });
  const { network, simulator, deviceStore } = bench;
  const hardware = simulator.add(type, settings);
  const node = await bench.add(hardware);
  const group = network.groupStore.createGroup();
  network.groupStore.addGroup(group);
  group.members.enlist(deviceStore.realDevices[1]!);
  return {
    ...bench,
    group,
    hardware,
    controller: node.primaryDevice as DeviceOfKind<Kind>,
    lit: async () => (await bench.outputs()).slice(0, 3).map((output) => output?.isOn),
  };
}

async function configure(module: DeviceModule) {
  module.onPressStartConfiguration();
  await when(() => !module.uiIsProcessing);
  return module.deviceModuleConfigurationState.type;
}

test('a rocker switches and dims its group without the phone, another one recalls a light preset', async () => {
  const home = await openHome<'jungDoubleSwitch'>('de.jung.wallswitch.2button.mains', { insert: DIMMER });
  const { network, group, controller, hardware, lit, outputs } = home;
  expect(controller.nodeDevices.map(({ type }) => type)).toEqual([controller.type, 'de.jung.inset.dimmer']);
  expect([controller.controls.layout, controller.controls.showQuickSetup]).toEqual([
    'doubleGangRockerRocker',
    true,
  ]);

  const [left, right] = controller.controls.modules;
  left!.chooseGroup(group.id);
  const tap = recallPreset(network.sceneStore, 'dimmed');
  const { defaultBehaviour } = controller.controls;
  right!.choose({ type: 'group', groupId: group.id, ...defaultBehaviour, tap, hold: { type: 'none' } });
  expect([await configure(left!), await configure(right!)]).toEqual(['success', 'success']);
  expect([controller.controls.uiHasChanges, controller.controls.showQuickSetup]).toEqual([false, false]);

  network.link.disconnect();
  hardware.press('Left rocker');
  expect(await lit()).toEqual([false, true, false]);
  hardware.press('Right rocker');
  const [, dimmed] = await outputs();
  expect(dimmed).toMatchObject({ lightness: targetValueForValue(0.3) });
  const hold = async (rocker: string) => {
    hardware.hold(rocker);
    await vi.advanceTimersByTimeAsync(1000);
    hardware.release(rocker);
    return (await outputs())[1];
  };
  expect(await hold('Right rocker')).toEqual(dimmed);
  expect(await hold('Left rocker')).not.toEqual(dimmed);
  hardware.press('Left rocker');
  expect(await lit()).toEqual([false, false, false]);
});

test('a key that is to do nothing leaves the others as they are, whatever sits behind them', async () => {
  const { group, controller, hardware, lit } = await openHome<'jungDoubleSwitch'>(
    'de.jung.wallswitch.2button.mains',
    { insert: DIMMER },
  );
  const [left, right] = controller.controls.modules;
  for (const key of [left!, right!]) {
    key.chooseGroup(group.id);
    await configure(key);
  }
  right!.choose(null);
  expect(await configure(right!)).toBe('success');
  hardware.press('Right rocker');
  expect(await lit()).toEqual([false, false, false]);
  hardware.press('Left rocker');
  expect(await lit()).toEqual([false, true, false]);
});

test('a key is given a scene in its own bytes, and is not confirmed when it refuses them', async () => {
  const { network, controller, hardware, simulator } = await openHome<'jungDoubleSwitch'>(
    'de.jung.wallswitch.1button.mains',
  );
  const [key] = controller.controls.modules;
  const { allGroup } = network.groupStore;
  const trigger = () => controller.controls.moduleTriggerScene({ sceneNumber: 258 }, allGroup!, key!);
  const element = controller.controls.switchMeshAddress;
  simulator.log.clear();
  await trigger();
  expect(
    simulator.log.messages
      .filter(({ destination }) => destination === element)
      .map(({ payload }) => toHex(payload)),
  ).toEqual(['03500302', '025003020100000000']);

  hardware.fail({ does: 'refuse', times: 1 });
  await expect(trigger()).rejects.toMatchObject({ _tag: 'JungPropertyDoesNotExistError' });
});

test('quick set-up gives rockers and buttons uses of their own', async () => {
  const { network, controller, group } = await openHome<'jungDoubleSwitch'>(
    'de.jung.wallswitch.2button.mains',
    {
      buttonLayout: 4,
    },
  );
  controller.controls.quickSetup(group.id);
  const preset = (name: 'bright' | 'dimmed') => recallPreset(network.sceneStore, name);
  expect(controller.controls.modules.map(({ target }) => target)).toMatchObject([
    { tap: preset('bright'), hold: { type: 'none' } },
    { tap: preset('dimmed'), hold: { type: 'none' } },
    { tap: { type: 'toggle' }, hold: { type: 'brightnessUpDown' } },
  ]);
});

test('a detector switches its group in the dark, by settings that it has confirmed', async () => {
  const home = await openHome<'jungMotionSensor'>('de.jung.sensor.motion.1m');
  const { network, group, controller, hardware, lit, simulator } = home;
  const { module } = controller.controls;
  module!.chooseGroup(group.id);
  expect(await configure(module!)).toBe('success');

  controller.controls.setUiSensorThreshold(12.6);
  controller.controls.setUiDelay(60);
  controller.controls.setUiSensitivity(63, 2);
  simulator.log.clear();
  await controller.controls.writeSettings();
  const toDetector = simulator.log.messages.filter(({ destination }) => destination === hardware.address);
  expect(toDetector.map(({ payload }) => toHex(payload))).toEqual([
    '0F60010D00',
    '15600100',
    '1060013C00',
    '08600164',
    '0960014B',
  ]);

  const mend = hardware.fail({ does: 'lose the message' });
  controller.controls.setUiSensorThreshold(500);
  await expect(controller.controls.writeSettings()).rejects.toMatchObject({
    _tag: 'MeshMissingResponseError',
  });
  expect(controller.controls.sensorSettings).toMatchObject({
    switchOnBrightness: 13,
    delayTime: 60,
    sensitivityPIR2: 75,
  });
  mend();

  await controller.controls.setAlarmEnabled(true);
  // The record of another phone doesn't say so.
  controller.update({ jungSensorSettings: undefined });
  await controller.controls.askModes();
  expect(controller.controls.sensorSettings.presenceAlarmEnabled).toBe(true);
  await controller.controls.setAlarmEnabled(false);

  hardware.light(100);
  hardware.move();
  expect(await lit()).toEqual([false, false, false]);
  network.link.disconnect();
  hardware.light(5);
  hardware.move();
  expect(await lit()).toEqual([false, true, false]);
});

test('a key that was once chosen to turn on, or to dim one way, keeps that', async () => {
  const { group, controller, ...bench } = await openHome<'jungSwitch'>('de.jung.wallswitch.1button.mains');
  const [key] = controller.controls.modules;
  key!.choose({
    type: 'group',
    groupId: group.id,
    tap: { type: 'on' },
    hold: { type: 'temperatureUp' },
    tapTap: { type: 'none' },
    tapHold: { type: 'none' },
  });
  expect(await configure(key!)).toBe('success');
  const { deviceStore } = await bench.restart();
  const [later] = deviceStore.findById(controller.id)!.controls!.modules;
  expect(later).toMatchObject({
    hasChanges: false,
    held: { tap: { type: 'on' }, hold: { type: 'temperatureUp' } },
  });
});

test('a dimmer keeps its place in the home while the switch before it does not tell what it sits on', async () => {
  const { group, controller, simulator } = await openHome<'jungDoubleSwitch'>(
    'de.jung.wallswitch.2button.mains',
    { insert: DIMMER },
  );
  const { node } = controller;
  const [, dimmer] = node.devices;
  group.members.enlist(dimmer!);
  // The property that tells its actuator.
  simulator.accident = (message) => (/^Vendor.* 0200 /.test(message) ? 'lose the answer' : undefined);
  await expect(node.bindDeviceNordic()).rejects.toMatchObject({ _tag: 'MeshMissingResponseError' });
  expect([node.devices, group.members.has(dimmer!)]).toEqual([[controller, dimmer], true]);
  simulator.accident = () => undefined;
  await node.bindDeviceNordic();
  expect(group.members.has({ id: dimmer!.id })).toBe(true);
});

test('a detector that was reset gets its settings back with its place', async () => {
  const home = await openHome<'jungMotionSensor'>('de.jung.sensor.motion.1m');
  const { controller, hardware } = home;
  controller.controls.setUiSensitivity(50, 2);
  await controller.controls.writeSettings();
  hardware.peripheral.reset();
  const person = installer(home);
  await person.choose(hardware, 'Hall');
  expect(await person.start()).toBe('complete/success');
  const { controls } = controller.node.primaryDevice as typeof controller;
  expect(await controls.readSensitivity(2)).toBe(50);
});
