/*
 * Drives a simulated phone through scanning, connecting, provisioning, sending and a loss of
 * Bluetooth, gathers the log records in one array, and then searches their JSON text for keys and
 * a password. Time is faked, so timers fire only when the test lets time pass. The order matters:
 * the device key that the later sends use exists only after provisioning.
 */
import { Effect, ManagedRuntime } from 'effect';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { APPLICATION_KEY, NETWORK_KEY } from '@/bluetooth-mesh/device/testHome';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { fromHex } from '@/bluetooth-mesh/values/bytes';
import { KvoProperty } from '@/bluetooth-mesh/values/KvoProperty';
import { type LogRecord, logSettings } from '@/core/logger/Logger';
import { MeshService } from '@/core/services/MeshService';
import { meshServiceLive } from './messages/MeshServiceLive';
import { testLink } from './testLink';

const pass = (milliseconds = 1) => vi.advanceTimersByTimeAsync(milliseconds);

const records: LogRecord[] = [];
beforeEach(() => {
  vi.useFakeTimers();
  logSettings.sinks = [(record) => records.push(record)];
});
afterEach(() => {
  vi.useRealTimers();
  logSettings.sinks = [];
});

/** How bytes may show in a log. */
const formsOf = (bytes: readonly number[]): string[] => [
  Buffer.from(bytes).toString('hex'),
  Buffer.from(bytes).toString('base64').replace(/=+$/, ''),
  Buffer.from(bytes).toString(),
  bytes.join(),
];

test('no secret is logged while the phone scans, connects, provisions, sends and fails', async () => {
  const { home, bridge, library, connectionStore, scanStore } = await testLink();
  const mesh = ManagedRuntime.make(meshServiceLive(bridge)).runSync(MeshService);
  const device = home.add('A');
  const password = Array.from(new TextEncoder().encode('correct horse'));
  const { opcode, payload } = Messages.KvoPropertySet(KvoProperty.ids.GatewayWifi, password);
  const send = async (key: string) => {
    // Not awaited, since under fake timers the send can't time out until the next line lets time
    // pass. The exit holds a failure as a value, so a failed send leaves no unhandled rejection.
    Effect.runPromiseExit(mesh.send(1, opcode.value, payload, key !== APPLICATION_KEY, fromHex(key)));
    await pass(5000);
  };

  scanStore.startScan();
  connectionStore.createConnectionTaskForId('A', 'test').start();
  await pass(1000);
  library.identifyNode(NETWORK_KEY, 5, '41414141-4141-4141-4141-414141414141');
  await pass();
  library.startProvisioningWithNoOOB();
  await pass(1000);
  const { deviceKey } = device.node!.state;
  device.disconnect();
  await pass(1000);
  await send(APPLICATION_KEY);
  await send(deviceKey);
  home.radio.switch('bluetooth', false);
  await send(deviceKey);

  const log = JSON.stringify(records).toLowerCase();
  // An empty log would hold no secret either, so the log must first show that the scan, the
  // connection and a failed send took place.
  for (const step of ['-> scanning', '-> connected', 'could not be sent']) expect(log).toContain(step);
  const secrets = [...[NETWORK_KEY, APPLICATION_KEY, deviceKey].map(fromHex), password];
  // Log and forms are both in lower case, so hex digits are found however they were written.
  for (const form of secrets.flatMap(formsOf)) expect(log).not.toContain(form.toLowerCase());
});
