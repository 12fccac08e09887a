/*
 * Checks which reason a task gives when a second phone can't reach a device directly. Each test
 * opens a simulated bench, invites Ben, lets his stores work on a device of Ann's network and
 * waits for the task to fail. A device that the others can still reach gives `indirect`, one that
 * is off gives `notFound`.
 */
import { when } from 'mobx';
import { expect, test } from 'vitest';
import { openBench } from '@/simulator/bench/openBench';

const LAMP = 'com.orvanta.led.white';
const OLD = { type: LAMP, firmware: '5.0.0' } as const;

test.each([
  ['another phone is connected to', 'is taken', 'indirect'],
  ['is far away', 'is far', 'indirect'],
  ['has no power', 'is off', 'notFound'],
])('the update of a lamp that %s says what can be done', async (_, state, reason) => {
  const ann = await openBench({ devices: [OLD, LAMP, LAMP] });
  const [lamp] = ann.hardware;
  const ben = await ann.invite('Ben');
  // The link is there before Ben tries. It is all that 'is taken' needs, as neither condition
  // below changes the lamp in that case.
  expect(lamp!.antenna.hasLink).toBe(true);
  if (state === 'is far') lamp!.reach = 'by devices';
  if (state === 'is off') lamp!.power(false);
  const { otaStore, deviceStore } = ben;
  otaStore.updateNode(deviceStore.nodes[0]!);
  const task = otaStore.autoOtaTask!;
  // `when` rejects after five minutes, so a task that doesn't fail ends the test instead of
  // leaving it waiting.
  await when(() => task.state.type === 'error', { timeout: 300_000 });
  expect(task.otaPrepareTask!.state).toMatchObject({ reason });
});

test('a box with which another phone is connected says so when its ports are changed', async () => {
  const ann = await openBench({
    devices: [{ type: 'com.orvanta.24v.quendra.v2', boxConfiguration: [3, 20, 0, 1, 2] }, LAMP],
  });
  const { deviceStore, provisionStore } = await ann.invite('Ben');
  // Only a device whose box has a port plan will do; the lamp on the same bench is passed over.
  const box = deviceStore.realDevices.find(({ box: { portPlan } }) => portPlan)!;
  expect(ann.hardware[0]!.antenna.hasLink).toBe(true);
  // The box is given the configuration that it already has, so the failure doesn't depend on a new
  // choice of ports.
  provisionStore.loadAutoConfigAndBindingTask(box, { boxConfiguration: box.boxConfiguration });
  provisionStore.startConfiguration();
  const task = provisionStore.autoConfigAndBindingTask!;
  await when(() => task.state.type === 'error', { timeout: 300_000 });
  expect(task.state).toMatchObject({ taskState: { reason: 'indirect' } });
});
