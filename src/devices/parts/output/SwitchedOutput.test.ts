import { expect, test } from 'vitest';
import type { DeviceType } from '@/catalogue/vendorMap';
import { openBench } from '@/simulator/bench/openBench';

const TWO_SECONDS = 0x42;

test.each<[type: DeviceType, sent: number[][], shown: number[][]]>([
  [
    'com.orvanta.motor',
    [
      [1, TWO_SECONDS, 0],
      [1, TWO_SECONDS, 0],
    ],
    [[1], [0]],
  ],
  ['de.ledvance.socket', [[1], [0]], [[1], [0]]],
  ['com.orvanta.led.white', [[1], [0]], [[65535], [0]]],
  ['com.orvanta.dali.relay', [[1], [0]], [[1], [0]]],
  ['de.kesseboehmer.flapfitting', [[1], [0]], [[1], [0]]],
  ['com.orvanta.24v.quendra.v2', [], [[0], [0]]],
  ['com.orvanta.wallswitch', [], [[0], [0]]],
])('%s is switched on and off', async (type, sent, shown) => {
  const { deviceStore, simulator } = await openBench({ devices: [type, 'com.orvanta.led.white'] });
  const device = deviceStore.realDevices[0]!;
  device.setValue([0]);
  device.setLastValue([0]);
  const values = [];
  for (let press = 0; press < 2; press++) {
    await device.output.toggleOnOffGeneric();
    values.push(device.value);
  }
  const messages = simulator.log.messages
    .filter(({ name }) => name === 'GenericOnOffSetUnacknowledged')
    .map(({ payload: [isOn, _transaction, ...change] }) => [isOn, ...change]);
  expect([messages, values]).toEqual([sent, shown]);
});

test('a light comes back as bright as it was, in the colour of now', async () => {
  const { deviceStore } = await openBench({ devices: ['de.rozize.zen'] });
  const light = deviceStore.realDevices[0]!;
  light.setValue([20_000, 3000]);
  await light.output.setGenericOff();
  expect(light.value).toEqual([0, 3000]);
  // Its group is switched off while the light is off already.
  light.output.handleGenericOff();
  light.output.setTemperature(4000);
  await light.output.setGenericOn();
  expect(light.value).toEqual([20_000, 4000]);
});
