/*
 * Runs the store on the app's shared services, while the simulated phone plays the system and its
 * owner. Each test prepares the owner's answers, starts a store and reads its flags and the list
 * of questions asked. Storage and the simulated permissions outlive a test, so both are reset
 * before each one.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { appService } from '@/core/services/AppService';
import { permissionsService } from '@/core/services/permissionsService';
import { openKeyValueStore } from '@/platform/keyValueStore';
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import { bleManagerService } from './BleManagerService';
import { PermissionsStore } from './PermissionsStore';

const { permissions } = simulatedPhone;

/**
 * Resolves once the stored flags are read. The first permission checks may still be running then,
 * so tests wait for the granted flag.
 */
async function started() {
  const store = new PermissionsStore({ permissionsService, appService, bleManagerService });
  await runPromiseSafe(store.init());
  return store;
}

beforeEach(() => {
  // The asked flags live here. Left in place, they would turn the next test's request into a mere
  // check.
  openKeyValueStore('kvo-app-db').clearAll();
  permissions.asked.splice(0);
  for (const name of ['BLUETOOTH_SCAN', 'BLUETOOTH_CONNECT', 'CAMERA'] as const) {
    permissions.set(name, false);
    delete permissions.answers[name];
  }
});

test('the app asks once for Bluetooth, and knows that after a restart', async () => {
  permissions.answers.BLUETOOTH_CONNECT = 'denied';
  const store = await started();
  expect(store.didAskForBlePermissionsOnce).toBe(false);
  expect(await store.requestBlePermissions()).toBe(false);
  expect(store.didAskForBlePermissionsOnce).toBe(true);

  // A second store on the same storage acts as the restarted app. Its request only checks, so the
  // list below keeps a single pair.
  const restarted = await started();
  expect(restarted.didAskForBlePermissionsOnce).toBe(true);
  expect(await restarted.requestBlePermissions()).toBe(false);
  expect(permissions.asked).toEqual(['BLUETOOTH_SCAN', 'BLUETOOTH_CONNECT']);
});

test('what the owner grants counts when the app is active again, until a scan knows better', async () => {
  const store = await started();
  store.onPressRequestBlePermissions();
  await vi.waitFor(() => expect(store.isBleMeshPermissionsGranted).toBe(true));
  store.handleScanPermissionError();
  expect(store.isBleMeshPermissionsGranted).toBe(false);
  expect(store.rxBlePermissionGranted.value).toBe(false);
});

test('an iPhone that refuses to scan while it asks its owner scans as soon as Bluetooth is allowed', async () => {
  simulatedPhone.os.name = 'ios';
  onTestFinished(() => {
    simulatedPhone.os.name = 'android';
  });
  const store = await started();
  await vi.waitFor(() => expect(store.isBleMeshPermissionsGranted).toBe(true));
  store.handleScanPermissionError();
  simulatedPhone.bluetooth.turn(false);
  simulatedPhone.bluetooth.turn(true);
  await vi.waitFor(() => expect(store.isBleMeshPermissionsGranted).toBe(true));
});

test('the camera is asked for by itself', async () => {
  const store = await started();
  expect(await store.requestCameraPermissions()).toBe(true);
  // The second request answers false from a check, as the question was put already, and CAMERA is
  // listed once.
  permissions.set('CAMERA', false);
  expect(await store.requestCameraPermissions()).toBe(false);
  expect(permissions.asked).toEqual(['CAMERA']);
  expect(store.didAskForBlePermissionsOnce).toBe(false);
});
