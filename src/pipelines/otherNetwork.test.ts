import { when } from 'mobx';
import { expect, test, vi } from 'vitest';
import { installer } from '@/simulator/bench/installer';
import { openBench } from '@/simulator/bench/openBench';

const LAMP = 'com.orvanta.led.white';

type Bench = Awaited<ReturnType<typeof openBench>>;

async function add(bench: Bench) {
  const { provisionStore, simulator } = bench;
  await installer(bench).choose(simulator.add(LAMP), 'Counter');
  provisionStore.onPressStartSecureProvisioning();
  return provisionStore.autoProvisioningAndBindingTask!;
}

async function update({ hardware, nodes, otaStore }: Bench) {
  hardware[0]!.comeback = 'as a new device';
  otaStore.updateNode(nodes[0]!);
  return otaStore.autoOtaTask!;
}

/** Somebody opens another network in the middle of it, perhaps one that isn't close by. */
async function openOther(bench: Bench, begin: typeof add | typeof update, phase: string, isNear: boolean) {
  const { networkStore, simulator } = bench;
  const task = await begin(bench);
  await when(() => task.state.type === phase, { timeout: 300_000 });
  const network = (await networkStore.imports.importAndActivateNetwork(simulator.seed([LAMP])))!;
  const own = simulator.devices.at(-1)!;
  own.power(isNear);
  network.link.connect();
  await vi.advanceTimersByTimeAsync(60_000);
  const members = simulator.devices.filter(({ record }) => record.node?.networkKey === network.networkKey);
  expect(members).toEqual([own]);
  return { network, own };
}

test.each([
  ['is being looked for', add, 'provisioning'],
  ['is being added', add, 'binding'],
  ['is expected back from its update', update, 'verifying'],
  ['has got its update', update, 'complete'],
])('a network that is opened while a lamp %s gets its connection', async (_, begin, phase) => {
  const bench = await openBench({ devices: [{ type: LAMP, firmware: '5.1.0' }] });
  const { network, own } = await openOther(bench, begin, phase, true);
  expect(network.link.isConnected).toBe(true);
  expect(bench.connectionStore.connectionManager.state).toMatchObject({ peripheral: { id: own.id } });
});

test.each([
  ['is being looked for', add, 'provisioning'],
  ['is expected back from its update', update, 'verifying'],
])('a lamp that %s does not join the network that is opened meanwhile', async (_, begin, phase) => {
  const bench = await openBench({ devices: [{ type: LAMP, firmware: '5.1.0' }] });
  const { network } = await openOther(bench, begin, phase, false);
  expect(network.deviceStore.nodes).toHaveLength(1);
});
