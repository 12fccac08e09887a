/*
 * Checks that the app follows a lamp that a wall switch turns off: its level falls to 0 while its
 * colour values stay, so [30000, 3500] becomes [0, 3500].
 */
import { expect, test, vi } from 'vitest';
import { isActuator } from '@/catalogue/deviceTypes';
import type { DeviceType } from '@/catalogue/vendorMap';
import { openBench } from '@/simulator/bench/openBench';

test.each<[DeviceType, number[]]>([
  ['de.rozize.esp.r1m', [30_000]],
  ['de.rozize.zen', [30_000, 3500]],
  ['com.orvanta.zentrio.eco.rgb.1c', [30_000, 0, 65_535]],
])('the app shows what a switch has made of the light of a %s that tells its room', async (type, light) => {
  const { deviceStore, network, hardware } = await openBench({
    devices: [type, { type: 'com.orvanta.wallswitch', switchesRoom: true }],
  });
  const lamp = deviceStore.devices.find(({ type }) => isActuator(type))!;
  await lamp.membership.onToggleGroup(network.groupStore.roomGroups[0]!);
  lamp.setValue(light);
  await lamp.output.syncValue();

  // The first press lights the room, the second one darkens it.
  hardware[1]!.press();
  hardware[1]!.press();
  // The lamp's report takes a while to arrive, so the value is compared only once the app shows
  // the lamp as off.
  await vi.waitUntil(() => !lamp.output.isDeviceOn);
  expect(lamp.value).toEqual([0, ...light.slice(1)]);
});
