/*
 * Runs the adapter store against a simulated phone whose Bluetooth, location, version and app
 * state the tests change. Each test starts a store, which asks the phone once and then follows it,
 * and looks at the state that results. Some wait a little, because a check gets its answers
 * asynchronously.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { defaultEnv } from '@/core/environment/Env';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { appService } from '@/core/services/AppService';
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import { BleAdapterStore } from './BleAdapterStore';
import { bleManagerService } from './BleManagerService';

async function started(env = {}) {
  const store = new BleAdapterStore({ env: { ...defaultEnv, ...env }, appService, bleManagerService });
  // When this is done, the first check is over and the store listens to the phone.
  await runPromiseSafe(store.init());
  return store;
}

// The simulated phone is shared, so each test begins on Android 34 with everything on.
beforeEach(() => {
  Object.assign(simulatedPhone.os, { name: 'android', version: 34 });
  simulatedPhone.bluetooth.turn(true);
  simulatedPhone.location.turn(true);
});

test.each([
  ['android', 34, { bluetooth: true, location: false }, 'poweredOn', true],
  ['android', 34, { bluetooth: false, location: true }, 'poweredOff', false],
  ['android', 30, { bluetooth: true, location: true }, 'poweredOn', true],
  ['android', 30, { bluetooth: true, location: false }, 'locationMissing', false],
  ['ios', 17, { bluetooth: false, location: false }, 'poweredOn', true],
])(
  'on %s %i with %j the adapter is %s',
  async (name, version, { bluetooth, location }, state, isAvailable) => {
    // Android 30 needs location to find devices, 34 doesn't. The iPhone counts as on although its
    // Bluetooth is off, since it has told of no change yet.
    Object.assign(simulatedPhone.os, { name, version });
    simulatedPhone.bluetooth.turn(bluetooth);
    simulatedPhone.location.turn(location);
    const store = await started();
    expect(store.adapterState).toBe(state);
    expect(store.isBleAvailable).toBe(isAvailable);
  },
);

test('the store follows the phone while the app runs', async () => {
  const store = await started();
  simulatedPhone.bluetooth.turn(false);
  expect(store.adapterState).toBe('poweredOff');
  simulatedPhone.bluetooth.turn(true);
  simulatedPhone.location.turn(false);
  expect(store).toMatchObject({ adapterState: 'locationMissing', isLocationEnabled: false });
  simulatedPhone.location.turn(true);
  // Location is back, but the adapter keeps its old state until the check that this started has
  // its answer.
  expect(store).toMatchObject({ adapterState: 'locationMissing', isLocationEnabled: true });
  await vi.waitFor(() => expect(store.isBleAvailable).toBe(true));
});

test('Bluetooth that comes on while the phone is being asked counts as on', async () => {
  simulatedPhone.bluetooth.turn(false);
  const store = await started();
  // This starts a check while Bluetooth is off. The change that follows must win over an answer
  // from before it.
  simulatedPhone.appState.set('background');
  simulatedPhone.bluetooth.turn(true);
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(store.isBleAvailable).toBe(true);
});

test('an iPhone whose Bluetooth went off is known to be off, also when the app comes back from elsewhere', async () => {
  simulatedPhone.os.name = 'ios';
  const store = await started();
  simulatedPhone.bluetooth.turn(false);
  simulatedPhone.appState.set('background');
  // Coming back starts a check as well. An iPhone would answer that it is on, which must not
  // replace the change it told.
  simulatedPhone.appState.set('active');
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(store.isBleAvailable).toBe(false);
  simulatedPhone.bluetooth.turn(true);
  expect(store.isBleAvailable).toBe(true);
});

test('location that the phone switches on for the app makes Bluetooth available at once', async () => {
  simulatedPhone.os.version = 30;
  simulatedPhone.location.turn(false);
  const store = await started();
  store.enableLocation();
  // Refers to the check that follows the owner's consent, hence the wait.
  await vi.waitFor(() => expect(store.isBleAvailable).toBe(true));
});

test('an emulator counts as switched on', async () => {
  simulatedPhone.bluetooth.turn(false);
  const { adapterState } = await started({ isSimulator: true });
  expect(adapterState).toBe('poweredOn');
});
