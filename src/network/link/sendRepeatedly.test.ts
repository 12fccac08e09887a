/*
 * Checks that commands which nobody confirms reach a lamp even if it misses some, and that their
 * copies stop once a newer command is given. `open` builds a simulated home and clears its log, so
 * that `commands` shows only the on/off messages of the test. The tests then make a lamp lose
 * messages by name, or give a second command in between, and advance the time past the copies,
 * which are due 150 and 450 ms after the first. What counts in the end is mostly the state of the
 * hardware, not that of the app.
 */
import { expect, test, vi } from 'vitest';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import type { DeviceType } from '@/catalogue/vendorMap';
import type { Device } from '@/devices/model/Device';
import { openBench } from '@/simulator/bench/openBench';

const LAMP = 'com.orvanta.led.white';
const COLOUR = 'com.orvanta.led.rgb';
/**
 * All of them are made to fail, so that no case has to say which kind its action sends.
 */
const LIGHT_MESSAGES = [
  'LightLightnessSetUnacknowledged',
  'LightHslSetUnacknowledged',
  'SceneRecallUnacknowledged',
] as const;

async function open(...devices: DeviceType[]) {
  const bench = await openBench({ devices });
  bench.simulator.log.clear();
  // Reads the log anew at each call, and keeps the payloads in the order in which they were sent.
  const commands = () =>
    bench.simulator.log.messages.flatMap(({ name, payload }) =>
      name === 'GenericOnOffSetUnacknowledged' ? [payload] : [],
    );
  return { ...bench, commands, room: bench.network.groupStore.defaultRoom! };
}

type Home = Awaited<ReturnType<typeof open>> & { lamp: Device };

test('a lamp that misses a press twice is lit all the same, and its group, too', async () => {
  const { deviceStore, hardware, commands, room } = await open(LAMP);
  const [lamp] = deviceStore.realDevices;
  for (const press of [
    () => lamp!.output.toggleOnOffGeneric(),
    () => room.output.onPressToggleGenericOnOff(),
  ]) {
    const { isOn } = hardware[0]!;
    // The first message and the copy after 150 ms are lost. The one after 450 ms arrives, just
    // within the 500 that the test waits.
    hardware[0]!.fail({ does: 'lose the message', message: 'GenericOnOffSetUnacknowledged', times: 2 });
    await press();
    await vi.advanceTimersByTimeAsync(500);
    expect(hardware[0]!.isOn).toBe(!isOn);
  }
  const [first, , , second] = commands();
  // Three times the same payload for each press: a copy keeps its transaction, by which a lamp
  // that has heard it before knows that it is nothing new.
  expect(commands()).toEqual([first, first, first, second, second, second]);
});

test.each<[what: string, act: (home: Home) => Promise<unknown>]>([
  ['a new brightness', ({ lamp }) => lamp.output.light.release({ lightness: 0.2 })],
  ['a new colour', ({ lamp }) => lamp.output.light.release({ hue: 0.5, saturation: 1 })],
  ['the colour of its room', ({ room }) => room.output.light.release({ hue: 0.5, saturation: 1 })],
  ['a preset', ({ room, network }) => room.output.onPressPreset(network.sceneStore.presetScenes[1]!.light)],
  ['a scene that is told to it alone', ({ network }) => network.sceneStore.basicScenes[0]!.onPressRecall()],
])('a lamp that misses two messages of each kind shows %s all the same', async (_, act) => {
  const bench = await open(COLOUR, COLOUR);
  const { network, deviceStore, hardware, outputs } = bench;
  const [lamp, other] = deviceStore.realDevices;
  const { groupStore, sceneStore } = network;
  await lamp!.output.light.release({ lightness: 0.5, hue: 0.1, saturation: 1 });
  const group = groupStore.createGroup();
  group.draft.selection.choose([other!]);
  await group.draft.onPressCreateGroup();
  const scene = sceneStore.createScene();
  scene.draft.selection.choose([lamp!, other!]);
  await scene.draft.onPressConfirm();
  // The group holds only the other lamp, while the scene holds both. So this lamp stands outside
  // the group and has to be told of the scene by itself.
  scene.update({ groupId: group.id });
  // A look that none of the actions asks for, so that a lamp that misses everything can be told
  // from one that has changed.
  await lamp!.output.light.release({ lightness: 1, hue: 0.9, saturation: 0.3 });
  const [before] = await outputs();

  for (const message of LIGHT_MESSAGES) hardware[0]!.fail({ does: 'lose the message', message, times: 2 });
  await act({ ...bench, lamp: lamp! });
  await vi.advanceTimersByTimeAsync(1000);
  const [shown] = await outputs();
  // Without this, the test would also pass if neither the app nor the lamp had changed. The next
  // line compares what the lamp shows with what the app believes.
  expect(shown).not.toEqual(before);
  expect(Object.values(shown!)).toEqual([true, ...lamp!.value]);
});

test('a lamp that misses its brightness twice beside a motor is dimmed all the same', async () => {
  const { deviceStore, hardware, network, outputs } = await open(LAMP, 'com.orvanta.motor');
  const group = network.groupStore.createGroup();
  group.draft.selection.choose(deviceStore.realDevices);
  await group.draft.onPressCreateGroup();
  // An on/off command to this group would not be repeated because of the motor. A brightness is,
  // since only lights understand it.
  hardware[0]!.fail({ does: 'lose the message', message: 'LightLightnessSetUnacknowledged', times: 2 });
  await group.output.light.release({ lightness: 0.5 });
  await vi.advanceTimersByTimeAsync(1000);
  // Half of the 16-bit range: 0.5 × 65,535 is 32,767.5, rounded up. The motor has not reacted.
  expect(await outputs()).toMatchObject([{ lightness: 32768 }, { isOn: false }]);
});

test('whoever switches the lamp in the next moment has the last word', async () => {
  const { deviceStore, hardware, commands, room, tell } = await open(LAMP, LAMP);
  const [lamp] = deviceStore.realDevices;
  await room.output.onPressToggleGenericOnOff();
  // The room's copies are still due at this point. One of them would light this lamp again, so a
  // command to a single lamp has to end those to its room as well.
  await lamp!.output.toggleOnOffGeneric();
  await vi.advanceTimersByTimeAsync(1000);
  expect(hardware.map(({ isOn }) => isOn)).toEqual([false, true]);
  const before = commands().length;
  await lamp!.output.toggleOnOffGeneric();
  await tell(room.multicastAddress, Messages.GenericOnOffSetUnacknowledged(false, 200));
  await vi.advanceTimersByTimeAsync(1000);
  expect(hardware.map(({ isOn }) => isOn)).toEqual([false, false]);
  // The press and the command to the room, once each. The latter bears another transaction and so
  // ends the copies of the press, which would have made it four.
  expect(commands()).toHaveLength(before + 2);
});

// The first copies are leaving, or the second, or the third.
test.each([100, 450, 1000])(
  'a room whose lamps are lit one by one is dark if somebody taps it off after %i ms',
  async (pause) => {
    const { deviceStore, hardware, room, simulator } = await open(
      ...Array(8).fill(LAMP),
      'com.orvanta.socket.actuator',
    );
    simulator.radio.confirmations = Array(200).fill(25);
    // Every lamp gets a brightness of its own, from 1/8 to 1, so that one message for the whole
    // room cannot restore them.
    for (const [index, { output }] of deviceStore.realDevices.slice(0, 8).entries())
      await output.light.release({ lightness: (index + 1) / 8 });
    await room.output.light.release({ lightness: 0 });
    // Lets the copies of these commands run out, so that only those of the two taps can meet.
    await vi.advanceTimersByTimeAsync(2000);
    // Not awaited, as the second tap has to come while the first is still being carried out.
    const isOn = room.output.onPressToggleGenericOnOff();
    await vi.advanceTimersByTimeAsync(pause);
    const isOff = room.output.onPressToggleGenericOnOff();
    await Promise.all([isOn, isOff]);
    await vi.advanceTimersByTimeAsync(2000);
    // Ten values: the room as the app sees it, eight lamps and the socket.
    expect([room.output.isPowerOn, ...hardware.map((lamp) => lamp.isOn)]).toEqual(Array(10).fill(false));
  },
);

test('all lamps of a room are lit, also if somebody taps another one meanwhile', async () => {
  const { deviceStore, hardware, network, room, simulator } = await open(...Array(8).fill(LAMP));
  const lamps = deviceStore.realDevices;
  const group = network.groupStore.createGroup();
  group.draft.selection.choose(lamps.slice(0, 1));
  await group.draft.onPressCreateGroup();
  for (const [index, { output }] of lamps.entries())
    await output.light.release({ lightness: (index + 1) / 8 });
  await room.output.light.release({ lightness: 0 });
  await vi.advanceTimersByTimeAsync(2000);
  simulator.radio.confirmations = Array(200).fill(25);
  const isLit = room.output.onPressToggleGenericOnOff();
  // Earlier than the first copies, which are due after 150 ms. The tap on the group must not keep
  // any lamp from getting its first message.
  await vi.advanceTimersByTimeAsync(60);
  await group.output.onPressToggleGenericOnOff();
  await isLit;
  // The first lamp is left out, because it belongs to the group that was tapped in between.
  expect(hardware.slice(1).map(({ isOn }) => isOn)).toEqual(Array(7).fill(true));
});

test('an app whose timers stood still while nobody saw it repeats nothing on its return', async () => {
  const { deviceStore, commands } = await open(LAMP);
  await deviceStore.realDevices[0]!.output.toggleOnOffGeneric();
  // Moves the clock without running any timer, as if the phone had held them up. The copy was due
  // after 150 ms and is wanted for one more second, so when its timer fires a minute later it is
  // dropped.
  vi.setSystemTime(Date.now() + 60_000);
  await vi.advanceTimersByTimeAsync(1000);
  expect(commands()).toHaveLength(1);
});

test.each(['com.orvanta.pushlock', 'com.orvanta.tvlift', 'com.orvanta.motor'] as const)(
  'what moves is told once: %s',
  async (type) => {
    const { deviceStore, commands, room } = await open(type, LAMP);
    await deviceStore.realDevices[0]!.output.toggleOnOffGeneric();
    await vi.advanceTimersByTimeAsync(1000);
    // `mayMove` keeps these types out of what is repeated, so nothing follows after 150 or 450 ms.
    expect(commands()).toHaveLength(1);
    expect(room.members.devices).toContain(deviceStore.realDevices[0]);
  },
);
