/*
 * Plays a simulated home and checks how the app deals with devices that sleep to spare their
 * battery: waking them, asking for their level, remembering the answer over a restart, and ending
 * the relaying that would drain them. Each test opens a bench of its own, where
 * `deviceStore.realDevices` holds the app's side and `hardware` the simulated device at the same
 * index. The tests wake or press the hardware, let time pass, and read the result from the stores
 * or the message log. After a `restart`, the stores that it returns take the place of the earlier
 * ones.
 */
import { when } from 'mobx';
import { firstValueFrom } from 'rxjs';
import { expect, onTestFinished, test, vi } from 'vitest';
import type { DeviceType } from '@/catalogue/vendorMap';
import { openBench } from '@/simulator/bench/openBench';
import { lifelikeMesh, type MeshManners, quickMesh } from '@/simulator/home/Simulator';
import type { Device } from '../model/Device';
import type { DeviceModule } from './controls/DeviceModule';
import { type DeviceBattery, isBatteryDevice } from './DeviceBattery';

async function openRemote() {
  const { deviceStore, hardware } = await openBench({
    devices: ['com.orvanta.led.white', 'com.orvanta.wallswitch'],
  });
  const [, remote] = deviceStore.realDevices;
  // The check also narrows the type, so tests reach `remote.battery` without asserting it.
  if (!remote || !isBatteryDevice(remote)) throw new Error('has no battery');
  return { remote, device: hardware[1]! };
}

test('a sleeping device is woken by whoever presses a button on it, within half a minute', async () => {
  const { remote, device } = await openRemote();
  // Nobody wakes it here: the tries, a second apart, run out after half a minute, and the last
  // failure comes wrapped in the error.
  await expect(remote.battery.tryAquireAttention()).rejects.toMatchObject({
    _tag: 'BatteryAttentionError',
  });
  expect(remote.reach.uiHasAttention).toBe(false);
  // Not awaited yet, or the timer that wakes the device would be set too late. Its 10 seconds lie
  // within the 30 that the tries last.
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
  // Five minutes are 300 seconds, more than the 255 that the one-byte attention timer of Bluetooth
  // Mesh can hold. One request can't last that long, so it has to be renewed while somebody is
  // subscribed.
  await new Promise((resolve) => setTimeout(resolve, 5 * 60_000));
  expect([device.isAwake, remote.reach.uiHasAttention]).toEqual([true, true]);
  subscription.unsubscribe();
  // Read without waiting: the flag has to fall as soon as the last subscriber leaves.
  expect(remote.reach.uiHasAttention).toBe(false);
});

test('the battery check waits for the device, and can be stopped', async () => {
  const { remote, device } = await openRemote();
  remote.battery.checkBatteryStatus();
  await new Promise((resolve) => setTimeout(resolve, 9000));
  // `repeatUntilDone` has no time limit, so a device that still sleeps after 9 seconds leaves the
  // check running.
  expect(remote.isProcessing).toBe(true);
  device.wake();
  await when(() => !remote.isProcessing);
  // This asks the device a second time. Only an answer with the battery's id and without the low
  // warning gives true; silence would give false.
  expect([remote.hasBatteryWarning, await remote.battery.checkHasFullBattery()]).toEqual([false, true]);
});

test('a low battery is known, after a restart too, until the device tells of a new one', async () => {
  const bench = await openBench({ devices: ['com.orvanta.led.white', 'com.orvanta.wallswitch'] });
  const [, wallSwitch] = bench.hardware;
  let { deviceStore } = bench;
  // Reads the variable `deviceStore` on each call, so after the restart it looks at the new store.
  // The 2 seconds leave time for the device to be asked and to answer.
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
  // Nobody has woken the switch since the restart, so the warning can only come from what was
  // stored.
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
  // Any answer takes the switch off the first list, but only a good one keeps it off the second.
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
  // The test never asks for the level itself: the question has to follow from saving the buttons.
  await when(() => deviceStore.unaskedBatteryDevices.length === 0, { timeout: 60_000 });
  await when(() => !module!.hasChanges, { timeout: 60_000 });
});

const HOUR = 60 * 60_000;

/** A lamp, and a remote that dims its room. */
async function openRoomWithRemote(others: readonly DeviceType[] = [], mesh?: MeshManners) {
  const bench = await openBench({
    devices: ['com.orvanta.led.white', 'com.orvanta.remote', ...others],
    mesh,
  });
  const [lamp, remote] = bench.hardware;
  // Begins the save while the remote may still sleep, then wakes it. Resolves with how the save
  // ended, such as 'success' or 'error'.
  const save = async (module: DeviceModule) => {
    module.onPressStartConfiguration();
    remote!.wake();
    await when(() => !module.uiIsProcessing);
    return module.deviceModuleConfigurationState.type;
  };
  const [channel] = bench.deviceStore.realDevices[1]!.controls!.modules;
  channel!.chooseGroup(bench.network.groupStore.defaultRoom!.id, true);
  expect(await save(channel!)).toBe('success');
  return { ...bench, lamp: lamp!, remote: remote!, save };
}

test('whoever uses a device hears of its low battery, and it is asked once a day', async () => {
  const { remote, restart, simulator } = await openRoomWithRemote();
  remote.isBatteryLow = true;
  // The hours add up from call to call. After 1 hour the last question is too recent; after 25 the
  // first press asks and the second doesn't, as `batteryAskedAt` is new by then; 1 hour later
  // nothing is asked, but the stored warning remains.
  const useRemote = async (hoursLater: number) => {
    vi.setSystemTime(Date.now() + hoursLater * HOUR);
    const { deviceStore, network } = await restart();
    await when(() => network.link.isConnected);
    // Drops what was sent while connecting, so that the two presses alone are counted.
    simulator.log.clear();
    for (const _ of ['once', 'and again']) {
      remote.press();
      await vi.advanceTimersByTimeAsync(2000);
    }
    const questions = simulator.log.messages.filter(({ name }) => name === 'HealthFaultGet');
    return [questions.length, deviceStore.lowBatteryDevices.length];
  };
  expect(await useRemote(1)).toEqual([0, 0]);
  expect(await useRemote(24)).toEqual([1, 1]);
  expect(await useRemote(1)).toEqual([0, 1]);
});

/** Lamps, and as many remotes, each of which switches one of them. */
async function openManyRemotes(count: number) {
  const bench = await openBench({
    devices: [
      ...Array.from({ length: count }, () => 'com.orvanta.led.white' as const),
      ...Array.from({ length: count }, () => 'com.orvanta.remote' as const),
    ],
    mesh: { ...quickMesh, proxies: 'old' },
  });
  const { network, deviceStore, hardware } = bench;
  // Lamps come first: with a count of 7 they have the indexes 0 to 6 and the remotes 7 to 13, so
  // remote 0 is `realDevices[7]` and switches lamp 0.
  const remotes = hardware.slice(count);
  for (const [index, remote] of remotes.entries()) {
    const group = network.groupStore.createGroup();
    group.draft.selection.choose([deviceStore.realDevices[index]!]);
    await group.draft.create();
    const [channel] = deviceStore.realDevices[count + index]!.controls!.modules;
    channel!.chooseGroup(group.id);
    channel!.onPressStartConfiguration();
    remote.wake();
    await when(() => !channel!.uiIsProcessing);
  }
  return { ...bench, remotes };
}

test.each([
  ['in an evening', 0, 1],
  ['within days, though two others lie in a drawer', 2, 10],
])(
  'through a proxy that hands on few groups, all remotes are asked how their battery is %s',
  async (_, unused, days) => {
    const { restart, remotes } = await openManyRemotes(5 + unused);
    // Five remotes are used in either case: all of 5, or the last 5 of 7.
    const used = remotes.slice(unused);
    for (const remote of used) remote.isBatteryLow = true;
    let low = 0;
    for (let day = 0; day < days; day += 1) {
      // A full day makes `isToBeAsked` true again for each remote. In the ten-day case the two
      // unused ones also pass the week after which `isPerhapsPutAway` holds.
      vi.setSystemTime(Date.now() + 24 * HOUR);
      const { deviceStore, network } = await restart();
      await when(() => network.link.isConnected);
      // Three rounds of presses give a remote that wasn't heard the first time two more chances
      // that day.
      for (const remote of [...used, ...used, ...used]) {
        remote.press();
        await vi.advanceTimersByTimeAsync(3000);
      }
      low = deviceStore.lowBatteryDevices.length;
    }
    expect(low).toBe(used.length);
  },
);

test('a remote that was out of reach after its update is ready once it is used, and tells its version', async () => {
  const { nodes, remote } = await openRoomWithRemote();
  const [, node] = nodes;
  node!.backups.createForUpdate();
  node!.setFirmwareVersion(null);
  remote.press();
  // Both are needed: `takeChance` ends the update first and goes no further while the setup is
  // incomplete.
  await when(() => node!.setupComplete && node!.firmwareVersion !== null, { timeout: 10_000 });
});

test.each<[string, (home: Awaited<ReturnType<typeof openRoomWithRemote>>) => Promise<unknown>]>([
  [
    'it was set up, though nothing came back',
    async ({ deviceStore, remote }) => {
      const mend = remote.fail({ does: 'lose the message', message: 'RelaySet' });
      remote.wake();
      await deviceStore.realDevices[1]!.controls!.bind(true);
      mend();
    },
  ],
  ['the app ended while others joined a group through it', ({ restart }) => restart()],
  [
    'it went to sleep before others could join a group through it',
    async ({ deviceStore, network, remote, save }) => {
      const [lamp, device] = deviceStore.realDevices;
      const group = network.groupStore.createGroup();
      group.draft.selection.choose([lamp!]);
      await group.draft.create();
      const [channel] = device!.controls!.modules;
      channel!.chooseGroup(group.id);
      // With `RelaySet` lost, the relay can't be switched and the save fails. `mend` lifts that
      // before the final press, which has to get its own `RelaySet` through.
      const mend = remote.fail({ does: 'lose the message', message: 'RelaySet' });
      expect(await save(channel!)).toBe('error');
      mend();
    },
  ],
])('a remote that passes messages on stops once it is used: %s', async (_, interrupt) => {
  const home = await openRoomWithRemote();
  const { remote, simulator } = home;
  // The first byte of a relay status is the state: 1 is on, 0 is off. The latest status in the log
  // counts.
  const isRelay = () => simulator.log.messages.findLast(({ name }) => name === 'RelayStatus')?.payload[0];
  remote.wake();
  const [, device] = home.deviceStore.realDevices;
  await device!.battery!.startRelaying();
  await interrupt(home);
  // Makes sure that the interruption really left the relay on; otherwise the 0 at the end would
  // prove nothing.
  expect(isRelay()).toBe(1);
  remote.press();
  await vi.advanceTimersByTimeAsync(2000);
  expect(isRelay()).toBe(0);
});

test.each<[string, (sensor: Device & { battery: DeviceBattery }, done: () => void) => unknown]>([
  ['keeps it awake for its settings', ({ reach }, done) => reach.rxAttention().subscribe(done)],
  ['asks how its battery is', ({ battery }, done) => battery.checkBatteryStatus(done)],
  ['is about to update it', ({ battery }, done) => battery.otaBatteryDevice(done)],
])('a mesh that is never quiet keeps nobody for ever who wakes a sensor and %s', async (_, begin) => {
  const { deviceStore, hardware, remote } = await openRoomWithRemote(
    ['com.orvanta.furniture.sensor.battery'],
    lifelikeMesh,
  );
  const sensor = deviceStore.realDevices[2]!;
  if (!isBatteryDevice(sensor)) throw new Error('has no battery');
  let steps = 0;
  // Keeps the mesh busy with a step every 150 ms: up for steps 1 to 3, down for 4 to 7, up for 8
  // to 11, and so on, so the light swings instead of stopping at an end.
  const wheel = setInterval(() => remote.turn(++steps % 8 < 4 ? 1 : -1), 150);
  // Registered at once, so the interval ends even if an expectation fails.
  onTestFinished(() => clearInterval(wheel));
  const done = vi.fn();
  begin(sensor, done);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(done).not.toHaveBeenCalled();
  // A single wake could fall between two tries, so the sensor is woken every 10 seconds, about
  // twelve times before the last check.
  const hand = setInterval(() => hardware[2]!.wake(), 10_000);
  onTestFinished(() => clearInterval(hand));
  await vi.advanceTimersByTimeAsync(120_000);
  expect(done).toHaveBeenCalled();
});
