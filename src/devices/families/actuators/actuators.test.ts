/*
 * Drives lifts, locks and a flap fitting in a simulated home and checks what they send, show and
 * save. `openActuator` opens a home with a single device and returns it with a reader for the on
 * and off commands that the simulator has logged. The tests depend on timing, so the waits between
 * their steps are part of what they check.
 */
import { expect, test, vi } from 'vitest';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import type { DeviceKind } from '@/catalogue/DeviceKind';
import type { DeviceType } from '@/catalogue/vendorMap';
import { openBench } from '@/simulator/bench/openBench';
import type { DeviceOfKind } from '../DeviceOfKind';

const seconds = (count: number) => new Promise((resolve) => setTimeout(resolve, count * 1000));

/**
 * `Kind` isn't checked against `type`: the caller has to name the kind that fits, or `own` has the
 * wrong type.
 */
async function openActuator<Kind extends DeviceKind>(type: DeviceType) {
  const home = await openBench({ devices: [type] });
  const [actuator] = home.deviceStore.realDevices;
  // Pairs of element offset and first payload byte, so `[1, 0]` is an off to the second element.
  const commands = () =>
    home.simulator.log.messages
      .filter(({ name }) => name === 'GenericOnOffSetUnacknowledged')
      .map(({ destination, payload }) => [destination - actuator!.deviceMeshAddress.asNumber, payload[0]]);
  return { actuator: actuator as DeviceOfKind<Kind>, commands };
}

// Up is sent at 0 and 0.5 seconds, down at 0.9. The stop at 1.2 comes before down would repeat at
// 1.4, and sends off to both elements. Two more seconds show that nothing follows.
test('a lift moves for as long as its button is held, one way at a time', async () => {
  const { actuator: lift, commands } = await openActuator<'lift'>('com.orvanta.tvlift');
  lift.own.onPressLiftUp();
  await seconds(0.9);
  lift.own.onPressLiftDown();
  await seconds(0.3);
  lift.own.onPressLiftStop();
  await seconds(2);
  expect(commands()).toEqual([
    [0, 1],
    [0, 1],
    [1, 1],
    [0, 0],
    [1, 0],
  ]);
});

// The report at 3 seconds starts the time anew, so the lock is still open at 7 and closed at 8.5.
// Neither the off from the app nor the reported one counts in between, and only the first on was
// sent.
test('a timed lock shows that it locks itself, five seconds after it was last opened', async () => {
  const { actuator: lock, commands } = await openActuator<'closingLock'>('com.orvanta.pushlock.5s');
  await lock.output.setGenericOn();
  await seconds(3);
  lock.mesh.takeReportedState(Messages.GenericOnOffStatus(true));
  await lock.output.setGenericOff();
  lock.mesh.takeReportedState(Messages.GenericOnOffStatus(false));
  await seconds(4);
  expect([lock.value, commands()]).toEqual([[1], [[0, 1]]]);
  await seconds(1.5);
  expect(lock.value).toEqual([0]);
});

test('a lock that has left its node does nothing more when its time is up', async () => {
  const { actuator: lock } = await openActuator<'closingLock'>('com.orvanta.pushlock.5s');
  await lock.output.setGenericOn();
  lock.node.removeDevice(lock.id);
  // Watched only from here on, since opening the lock saves as well.
  const save = vi.spyOn(lock.node, 'save');
  await seconds(6);
  expect(save).not.toHaveBeenCalled();
});

test('a plain lock stays open until it is locked', async () => {
  const { actuator: lock } = await openActuator<'lock'>('com.orvanta.pushlock');
  await lock.output.setGenericOn();
  // Twice the time after which the other type would have closed.
  await seconds(10);
  expect(lock.value).toEqual([1]);
  await lock.output.setGenericOff();
  expect(lock.value).toEqual([0]);
});

test('a flap fitting keeps its settings in its record', async () => {
  const { deviceStore } = await openBench({ devices: ['de.kesseboehmer.flapfitting'] });
  const flap = deviceStore.realDevices[0] as DeviceOfKind<'flapFitting'>;
  const { own } = flap;
  expect([own.showQuickSetup, own.isDirty, own.uiBlockingTime]).toEqual([true, true, 180]);
  await own.setDoorType('glass');
  expect([own.showQuickSetup, own.isDirty]).toEqual([false, false]);
  own.setUiHoldOpenTime(50);
  expect(own.isDirty).toBe(true);
  // Set up after `setDoorType`, which saves too, so that the one call counted is that of
  // `writeSettings`.
  const save = vi.spyOn(flap.node, 'save');
  await own.writeSettings();
  expect(save).toHaveBeenCalledOnce();
  expect(flap.asKvoJson.flapFittingSettings).toEqual({ blockingTime: 180, holdOpenTime: 50 });
  const [light, input] = [own.light, own.sensor];
  expect([light?.isCtl, input?.isSensor]).toEqual([true, true]);
});
