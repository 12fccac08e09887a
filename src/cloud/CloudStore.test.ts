import { Exit } from 'effect';
import { beforeEach, expect, test } from 'vitest';
import { runPromiseSafe as run, runPromiseExit } from '@/core/runtime/linvoRuntime';
import { openKeyValueStore } from '@/platform/keyValueStore';
import { openBench } from '@/simulator/bench/openBench';
import { simulatedCloud } from '@/simulator/cloud/SimulatedCloud';
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import type { CloudStore } from './CloudStore';
import { sessionService } from './SecureSessionService';

const PASSWORD = 'correct horse';
const { linvo } = simulatedCloud;

let accounts = 0;

async function openWithAccount(options?: Parameters<typeof openBench>[0]) {
  const bench = await openBench(options);
  const email = `ada${++accounts}@home.example`;
  bench.cloudStore.onChangeEmail(email);
  bench.cloudStore.onChangePassword(PASSWORD);
  await run(bench.cloudStore.tryRegister());
  return { ...bench, email };
}

const logIn = (cloudStore: CloudStore, password = PASSWORD) => {
  cloudStore.onChangePassword(password);
  return runPromiseExit(cloudStore.tryLogin());
};

beforeEach(() => sessionService.clearSession());

test('an account is registered, verified by the mailed code, left and entered again', async () => {
  const { cloudStore, email } = await openWithAccount();
  expect(cloudStore).toMatchObject({ isLoggedIn: true, isVerified: false, password: '' });

  const { code = '', link } = linvo.mails.at(-1)!;
  const flow = new URL(link).searchParams.get('flow')!;
  await run(cloudStore.verifyAccount({ code, flow }));
  expect(cloudStore.isVerified).toBe(true);
  expect(Exit.isFailure(await runPromiseExit(cloudStore.verifyAccount({ code, flow })))).toBe(true);

  await run(cloudStore.logout());
  expect(cloudStore.isLoggedIn).toBe(false);
  expect(await logIn(cloudStore, 'wrong')).toMatchObject({
    cause: { reasons: [{ error: { _tag: 'CloudLoginError' } }] },
  });
  expect(await logIn(cloudStore)).toMatchObject({ _tag: 'Success' });
  expect(cloudStore).toMatchObject({ isLoggedIn: true, isVerified: true, loggedInEmail: email });
});

test('a network goes up, and comes down on another phone with an address of its own', async () => {
  const { cloudStore, networkStore, network, email, restart } = await openWithAccount({
    devices: ['com.orvanta.led.white'],
  });
  await run(cloudStore.uploadNetwork(network));
  expect(cloudStore.networkList.map((entry) => [entry.name, entry.cloudState])).toEqual([
    [network.name, 'synced'],
  ]);
  expect(await simulatedPhone.files.readDir(simulatedPhone.files.paths.CachesDirectoryPath)).toEqual([]);

  await networkStore.resetAll();
  await sessionService.clearSession();
  for (const store of ['kvo-mesh-db', 'ble-mesh-stack']) openKeyValueStore(store).clearAll();
  const other = await restart();
  other.cloudStore.onChangeEmail(email);
  await logIn(other.cloudStore);
  const [entry] = other.cloudStore.networkList;
  expect(entry?.cloudState).toBe('cloud-only');
  await entry?.download();
  expect(entry?.cloudState).toBe('synced');
  await other.networkStore.activateNetworkById(network.id);
  const copy = other.networkStore.networkActive!;
  expect(copy.deviceStore.realDevices).toHaveLength(1);
  expect(copy.provisionerMeshAddress.asNumber).not.toBe(network.provisionerMeshAddress.asNumber);
  expect(entry?.cloudState).toBe('synced');
});
