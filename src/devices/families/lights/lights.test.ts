/*
 * Runs lights and a socket against the simulator bench and checks what their outputs show. The
 * first test goes from direct control through group messages to leaving the group; the next two
 * cover a refused subscription and a type that the catalogue lacks. The last one binds each
 * matching type of the vendor map.
 */
import { expect, test } from 'vitest';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { Transition } from '@/bluetooth-mesh/values/Transition';
import { vendorMap } from '@/catalogue/vendorMap';
import { openBench } from '@/simulator/bench/openBench';

/**
 * The largest 16-bit value, which a share of 1 becomes.
 */
const FULL = 0xffff;

test('a lamp, a tunable white, a colour light and a socket are controlled, grouped and taken out', async () => {
  const home = await openBench({
    devices: ['com.orvanta.led.white', 'de.rozize.zen', 'com.generic.led.rgb', 'com.orvanta.socket.actuator'],
  });
  const { network, outputs, tell } = home;
  const group = network.groupStore.createGroup();
  const [lamp, tunable, colour, socket] = home.deviceStore.realDevices;
  await lamp!.output.light.release({ lightness: 0.5 });
  await tunable!.output.light.release({ lightness: 0.5, temperature: 0.5 });
  await colour!.output.light.release({ lightness: 1, hue: 0.5, saturation: 1 });
  await socket!.output.onPressUiToggleDevice();
  // A share of 0.5 gives 32768, since half of 65535 is 32767.5 and is rounded up. The temperature
  // of 3850 lies midway between the 2700 and 5000 sent further down.
  expect(await outputs()).toEqual([
    { isOn: true, lightness: 32768 },
    { isOn: true, lightness: 32768, temperature: 3850 },
    { isOn: true, lightness: FULL, hue: 32768, saturation: FULL },
    { isOn: true },
  ]);

  const members = [lamp!, tunable!, colour!, socket!];
  for (const device of members) await device.membership.addToGroup(group);
  // The transaction numbers run from 1 to 8 through this test, because a mesh node may take a
  // repeated number from the same sender for a retransmission and ignore it.
  await tell(group.multicastAddress, Messages.GenericOnOffSetUnacknowledged(false, 1));
  expect((await outputs()).map((output) => output && 'isOn' in output && output.isOn)).toEqual(
    members.map(() => false),
  );
  await tell(group.multicastAddress, Messages.GenericOnOffSetUnacknowledged(true, 2));
  await tell(group.multicastAddress2, Messages.LightCtlTemperatureSetUnacknowledged(2700, 0, 3));
  // Generic levels are signed and lie 32768 below the state they are bound to: -32768 + 32768 = 0,
  // the value expected for hue and saturation.
  await tell(group.multicastAddress3, Messages.GenericLevelSetUnacknowledged(-32768, 4));
  await tell(group.multicastAddress4, Messages.GenericLevelSetUnacknowledged(-32768, 5));
  // Kept whole, as the state that must still hold after the devices have left.
  const grouped = await outputs();
  expect(grouped).toMatchObject([
    { isOn: true },
    { isOn: true, temperature: 2700 },
    { isOn: true, hue: 0, saturation: 0 },
    { isOn: true },
  ]);

  for (const device of members) await device.membership.removeFromGroup(group, 0);
  // Each of these messages asks for something other than the present state, so a subscription left
  // behind would show in the outputs.
  await tell(group.multicastAddress, Messages.GenericOnOffSetUnacknowledged(false, 6));
  await tell(group.multicastAddress2, Messages.LightCtlTemperatureSetUnacknowledged(5000, 0, 7));
  await tell(
    group.multicastAddress3,
    Messages.GenericMoveSetUnacknowledged(3276, 8, Transition.fromSteps(10, 0), 0),
  );
  // Compares the complete outputs, not just the fields matched above.
  expect(await outputs()).toEqual(grouped);
});

test('a light that has no room for another group says so, and is no member', async () => {
  const { deviceStore, network, hardware, tell, outputs } = await openBench({
    devices: ['com.orvanta.led.white'],
  });
  const group = network.groupStore.createGroup();
  const [lamp] = deviceStore.realDevices;
  // Only one subscription request is refused, so the second attempt below can succeed.
  hardware[0]!.fail({ does: 'refuse', message: 'ModelSubscriptionAdd', times: 1 });
  await expect(lamp!.membership.addToGroup(group)).rejects.toMatchObject({ _tag: 'MeshSubscriptionError' });
  // The lamp stays off, which shows that the failed attempt left it deaf to the group.
  await tell(group.multicastAddress, Messages.GenericOnOffSetUnacknowledged(true, 1));
  expect(await outputs()).toMatchObject([{ isOn: false }]);
  await lamp!.membership.addToGroup(group);
  expect(lamp!.place.groupRegistersCount).toBe(3);
});

test('a device of a type that only newer apps know can leave its group', async () => {
  const { deviceStore, network } = await openBench({ devices: ['com.orvanta.led.white'] });
  const group = network.groupStore.createGroup();
  const [lamp] = deviceStore.realDevices;
  await lamp!.membership.addToGroup(group);
  // Renamed after joining, so that only the leaving has to cope with the unknown type.
  lamp!.update({ type: 'com.orvanta.led.of.tomorrow' });
  await expect(lamp!.membership.removeFromGroup(group, 0)).resolves.toBeUndefined();
});

const familyTypes = [...vendorMap].flatMap(([type, { category, isActuator }]) =>
  isActuator && category !== 'zentrio' && category !== 'permanent' ? [type] : [],
);

test('every light and actuator has the models that its class binds, within its elements', async () => {
  const { deviceStore } = await openBench({ devices: familyTypes });
  const devices = deviceStore.realDevices;
  // Without this check, a device missing from the store would be skipped by the loop unnoticed.
  expect(devices).toHaveLength(familyTypes.length);
  for (const device of devices) {
    await device.bindModels(true);
    // The type stands beside the flag so that a failure names the device concerned.
    expect([device.type, device.isModelKeyBound]).toEqual([device.type, true]);
    expect(device.elementCount).toBeLessThanOrEqual(device.node.elements.length);
  }
});
