/*
 * Runs one scenario in a simulated home: a phone sets up two lamps and a wall switch, and each
 * step of configuration is followed by a message that shows whether it was enough. The steps build
 * on each other, so their order is part of the test. The phone speaks to the group first, and
 * later the switch does.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { Simulator } from './Simulator';
import { settled, TestPhone } from './TestPhone';

const { GENERIC_ON_OFF_SERVER, GENERIC_ON_OFF_CLIENT, LIGHT_LIGHTNESS_SERVER } = ModelId.mesh;
const GROUP = 0xc001;

// The fake clock moves on to the next timer by itself, so awaited pauses take no real time.
beforeEach(() => void vi.useFakeTimers().setTimerTickMode('nextTimerAsync'));
afterEach(() => void vi.useRealTimers());

test('lamps light up for a group and for a switch, but only with key, binding and subscription', async () => {
  const simulator = new Simulator();
  const phone = new TestPhone(simulator);
  await phone.start();
  const lamps = [simulator.add('com.orvanta.led.white'), simulator.add('com.orvanta.led.white')];
  const wallSwitch = simulator.add('com.orvanta.wallswitch');
  const [first, second] = [await phone.provision(lamps[0]!), await phone.provision(lamps[1]!)];
  const switchAddress = await phone.provision(wallSwitch);
  // Provisioning leaves the phone connected to the switch, the last one to join.
  await phone.connect(lamps[0]!);

  const lit = async (isOn: boolean) => {
    await phone.send(GROUP, Messages.GenericOnOffSetUnacknowledged(isOn, Date.now()));
    await settled();
    return lamps.map((lamp) => lamp.isOn);
  };
  expect(await lit(true)).toEqual([false, false]);
  for (const address of [first, second, switchAddress]) await phone.addKey(address);
  for (const address of [first, second]) {
    // Subscribing the lightness model serves the on/off model too: their states are bound.
    await phone.configure(address, Messages.ModelSubscriptionAdd(address, GROUP, LIGHT_LIGHTNESS_SERVER));
  }
  // Key and subscription are there now, yet nothing lights up until a model is bound to the key.
  expect(await lit(true)).toEqual([false, false]);
  await phone.bind(first, GENERIC_ON_OFF_SERVER);
  expect(await lit(true)).toEqual([true, false]);
  await phone.bind(second, GENERIC_ON_OFF_SERVER);
  expect(await lit(true)).toEqual([true, true]);

  const press = async () => {
    wallSwitch.press();
    await settled();
    return lamps.map((lamp) => lamp.isOn);
  };
  await phone.publish(switchAddress, GENERIC_ON_OFF_CLIENT, GROUP);
  // Puts the lamps out first, so the next press starts from a known state. The switch has an
  // address to publish to, but no key bound to its client.
  expect(await lit(false)).toEqual([false, false]);
  expect(await press()).toEqual([false, false]);
  await phone.bind(switchAddress, GENERIC_ON_OFF_CLIENT);
  expect(await press()).toEqual([true, true]);
  expect(await press()).toEqual([false, false]);
});
