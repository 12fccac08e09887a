/*
 * Checks devices on a simulated bench: which features a firmware version brings, how a name is
 * passed on, and how a light reads incomplete or excessive values.
 */
import { expect, test } from 'vitest';
import type { DeviceType } from '@/catalogue/vendorMap';
import { openBench } from '@/simulator/bench/openBench';

async function openDevice(type: DeviceType) {
  // The type under test comes first in the list, which is why `realDevices[0]` is the one
  // returned.
  const { deviceStore, network } = await openBench({ devices: [type, 'com.orvanta.led.white'] });
  return { device: deviceStore.realDevices[0]!, network };
}

test('features come with the firmware; a mere build number has them all', async () => {
  const { device } = await openDevice('com.orvanta.remote.v2');
  // 4.6.9 and 4.8.14 lie just below the versions that bring a feature. 2994 is no semantic
  // version, and such numbers count as recent.
  const features = ['4.6.9', '4.7.0', '4.8.14', '4.8.15', '2994'].map((version) => {
    device.node.setFirmwareVersion(version);
    return [device.supportsRemoteBehaviour, device.supportsTapOnHoldOffRemoteBehaviourOnly];
  });
  expect(features).toEqual([
    [false, false],
    [true, false],
    [true, false],
    [true, true],
    [true, true],
  ]);
});

test('the keys of a wall controller bear its name', async () => {
  const { device } = await openDevice('com.orvanta.wallcontroller.actuator');
  device.setName('Hall');
  expect(device.getVirtualDevices().map(({ name }) => name)).toEqual(['Hall']);
});

// An empty record still reads as 2700 for the temperature and 0 elsewhere. This kind stores
// lightness and temperature only, so setting a hue leaves no trace in `value`.
test('a light has the values of its kind alone, and readable ones when its record lacks them', async () => {
  const { device: light } = await openDevice('de.rozize.zen');
  light.setValue([]);
  expect([
    light.output.lightness,
    light.output.temperature,
    light.output.hue,
    light.output.saturation,
    light.output.isDeviceOn,
  ]).toEqual([0, 2700, 0, 0, false]);
  light.output.setHue(7);
  light.output.setTemperature(3000);
  light.output.setLightness(70_000);
  // The stored lightness stays at 70,000; only reading it through `output` limits it to 65,535.
  expect([light.value, light.output.lightness]).toEqual([[70_000, 3000], 65_535]);
});
