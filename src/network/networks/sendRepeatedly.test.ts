import { expect, test, vi } from 'vitest';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import type { DeviceType } from '@/catalogue/vendorMap';
import { openBench } from '@/simulator/bench/openBench';

const LAMP = 'com.orvanta.led.white';

async function open(...devices: DeviceType[]) {
  const bench = await openBench({ devices });
  bench.simulator.log.clear();
  const commands = () =>
    bench.simulator.log.messages.flatMap(({ name, payload }) =>
      name === 'GenericOnOffSetUnacknowledged' ? [payload] : [],
    );
  return { ...bench, commands, room: bench.network.groupStore.defaultRoom! };
}

test('a lamp that misses a press twice is lit all the same, and its group, too', async () => {
  const { deviceStore, hardware, commands, room } = await open(LAMP);
  const [lamp] = deviceStore.realDevices;
  for (const press of [
    () => lamp!.output.toggleOnOffGeneric(),
    () => room.output.onPressToggleGenericOnOff(),
  ]) {
    const { isOn } = hardware[0]!;
    hardware[0]!.fail({ does: 'lose the message', message: 'GenericOnOffSetUnacknowledged', times: 2 });
    await press();
    await vi.advanceTimersByTimeAsync(500);
    expect(hardware[0]!.isOn).toBe(!isOn);
  }
  const [first, , , second] = commands();
  expect(commands()).toEqual([first, first, first, second, second, second]);
});

test('whoever switches the lamp in the next moment has the last word', async () => {
  const { deviceStore, hardware, commands, room, tell } = await open(LAMP, LAMP);
  const [lamp] = deviceStore.realDevices;
  await room.output.onPressToggleGenericOnOff();
  await lamp!.output.toggleOnOffGeneric();
  await vi.advanceTimersByTimeAsync(1000);
  expect(hardware.map(({ isOn }) => isOn)).toEqual([false, true]);
  const before = commands().length;
  await lamp!.output.toggleOnOffGeneric();
  await tell(room.multicastAddress, Messages.GenericOnOffSetUnacknowledged(false, 200));
  await vi.advanceTimersByTimeAsync(1000);
  expect(hardware.map(({ isOn }) => isOn)).toEqual([false, false]);
  expect(commands()).toHaveLength(before + 2);
});

test.each(['com.orvanta.pushlock', 'com.orvanta.tvlift', 'com.orvanta.motor'] as const)(
  'what moves is told once: %s',
  async (type) => {
    const { deviceStore, commands, room } = await open(type, LAMP);
    await deviceStore.realDevices[0]!.output.toggleOnOffGeneric();
    await vi.advanceTimersByTimeAsync(1000);
    expect(commands()).toHaveLength(1);
    expect(room.members.devices).toContain(deviceStore.realDevices[0]);
  },
);
