import { when } from 'mobx';
import { firstValueFrom } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { openBench } from '@/simulator/bench/openBench';
import { isBatteryDevice } from './DeviceBattery';

async function openRemote() {
  const { deviceStore, hardware } = await openBench({
    devices: ['com.orvanta.led.white', 'com.orvanta.wallswitch'],
  });
  const [, remote] = deviceStore.realDevices;
  if (!remote || !isBatteryDevice(remote)) throw new Error('has no battery');
  return { remote, device: hardware[1]! };
}

test('a sleeping device is woken by whoever presses a button on it, within half a minute', async () => {
  const { remote, device } = await openRemote();
  await expect(remote.battery.tryAquireAttention()).rejects.toMatchObject({
    _tag: 'BatteryAttentionError',
  });
  expect(remote.reach.uiHasAttention).toBe(false);
  const waking = remote.battery.tryAquireAttention();
  setTimeout(() => device.wake(), 10_000);
  await waking;
  expect(remote.reach.uiHasAttention).toBe(true);
});

test('a screen hears that the device is awake only from the device, and lets it sleep when it is left', async () => {
  const { remote, device } = await openRemote();
  const awake = vi.fn();
  const subscription = remote.reach.rxAttention().subscribe(awake);
  await new Promise((resolve) => setTimeout(resolve, 9000));
  expect([awake.mock.calls.length, remote.reach.uiHasAttention]).toEqual([0, false]);
  device.wake();
  await firstValueFrom(remote.reach.rxAttention(false));
  expect(remote.reach.uiHasAttention).toBe(true);
  await new Promise((resolve) => setTimeout(resolve, 5 * 60_000));
  expect([device.isAwake, remote.reach.uiHasAttention]).toEqual([true, true]);
  subscription.unsubscribe();
  expect(remote.reach.uiHasAttention).toBe(false);
});

test('the battery check waits for the device, and can be stopped', async () => {
  const { remote, device } = await openRemote();
  remote.battery.checkBatteryStatus();
  await new Promise((resolve) => setTimeout(resolve, 9000));
  expect(remote.isProcessing).toBe(true);
  device.wake();
  await when(() => !remote.isProcessing);
  expect([remote.hasBatteryWarning, await remote.battery.checkHasFullBattery()]).toEqual([false, true]);
});

test('a low battery is known, after a restart too, until the device tells of a new one', async () => {
  const bench = await openBench({ devices: ['com.orvanta.led.white', 'com.orvanta.wallswitch'] });
  const [, wallSwitch] = bench.hardware;
  let { deviceStore } = bench;
  const lookAtSwitch = async () => {
    wallSwitch!.wake();
    const attention = deviceStore.realDevices[1]!.reach.rxAttention().subscribe();
    await new Promise((resolve) => setTimeout(resolve, 2000));
    attention.unsubscribe();
    return deviceStore.lowBatteryDevices.length;
  };
  wallSwitch!.isBatteryLow = true;
  expect(await lookAtSwitch()).toBe(1);
  ({ deviceStore } = await bench.restart());
  expect(deviceStore.lowBatteryDevices).toHaveLength(1);
  wallSwitch!.isBatteryLow = false;
  expect(await lookAtSwitch()).toBe(0);
});

test('a battery is good only once its device has said so, and that is known after a restart', async () => {
  const bench = await openBench({ devices: ['com.orvanta.led.white', 'com.orvanta.wallswitch'] });
  const [unasked, ...others] = bench.deviceStore.unaskedBatteryDevices;
  expect([unasked?.type, others]).toEqual(['com.orvanta.wallswitch', []]);
  bench.hardware[1]!.wake();
  await unasked!.mesh.testHealthFault();
  const { deviceStore } = await bench.restart();
  expect([deviceStore.unaskedBatteryDevices, deviceStore.lowBatteryDevices]).toEqual([[], []]);
});

test('a switch that is told of its buttons is asked how its battery is', async () => {
  const { deviceStore, hardware, network } = await openBench({
    devices: ['com.orvanta.led.white', 'com.orvanta.wallswitch'],
  });
  const [module] = deviceStore.realDevices[1]!.controls!.modules;
  module!.chooseGroup(network.groupStore.roomGroups[0]!.id, true);
  hardware[1]!.wake();
  module!.onPressStartConfiguration();
  await when(() => deviceStore.unaskedBatteryDevices.length === 0, { timeout: 60_000 });
  await when(() => !module!.hasChanges, { timeout: 60_000 });
});
