/*
 * Runs groups against the simulated devices of openBench and compares what the stores show, what
 * outputs() reads from the devices and what the simulator's log holds. A test lets select fill a
 * draft as a user would, and openGroup also creates the group and waits until its members are
 * told. The app counts lightness, hue and saturation from 0 to 1, the devices from 0 to 65535, so
 * expected numbers are rounded products. Faults come from lamps without power, from messages lost
 * until mend() is called, or from a mocked link. After a restart the stores have to be taken from
 * its result, while hardware and outputs of the first bench stay in use.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import type { DeviceType } from '@/catalogue/vendorMap';
import { mmkvService } from '@/core/services/MMKVService';
import { openBench } from '@/simulator/bench/openBench';

const LAMP = 'com.orvanta.led.white';
const TUNABLE = 'de.rozize.zen';
const COLOUR = 'com.generic.led.rgb';

type Bench = Awaited<ReturnType<typeof openBench>>;

/** As the group's screens do it. */
function select({ network, deviceStore }: Bench, indexes: readonly number[]) {
  const { groupStore } = network;
  const group = groupStore.createGroup();
  group.draft.onChangeName(' Table ');
  // The selection is only a draft: nobody is told before onPressCreateGroup.
  for (const index of indexes) group.draft.selection.toggle(deviceStore.realDevices[index]!);
  return group;
}

/**
 * Without a second argument every device becomes a member; a shorter list of indexes leaves some
 * outside as a control.
 */
async function openGroup(devices: readonly DeviceType[], members = devices.map((_, index) => index)) {
  const bench = await openBench({ devices });
  const group = select(bench, members);
  await group.draft.onPressCreateGroup();
  // Emptied after the creation, so that sent lists only what the test itself causes.
  bench.simulator.log.clear();
  return { ...bench, group };
}

/** What the phone has sent to groups. */
const sent = ({ simulator }: Bench) =>
  simulator.log.messages
    .filter(({ source, destination }) => source > 0x7eff && destination >= 0xc000)
    .map(({ name }) => name);

/**
 * One word for each entry, in the order of the entries, so that a single string shows who has
 * confirmed and who hasn't.
 */
const statuses = ({ deviceEntries }: { deviceEntries: readonly { status: string }[] }) =>
  deviceEntries.map(({ status }) => status).join(' ');

test('one message switches, dims and colours the members, and nobody else', async () => {
  // The fourth lamp stays outside and has to remain dark throughout.
  const bench = await openGroup([LAMP, TUNABLE, COLOUR, LAMP], [0, 1, 2]);
  const { group, outputs } = bench;
  // 0.4 × 65535 = 26214, the number expected of all three members, whatever their type.
  await group.output.light.release({ lightness: 0.4 });
  expect(await outputs()).toMatchObject([
    { isOn: true, lightness: 26214 },
    { isOn: true, lightness: 26214 },
    { isOn: true, lightness: 26214 },
    { isOn: false },
  ]);
  await group.output.onPressToggleGenericOnOff();
  expect((await outputs()).map((output) => output!.isOn)).toEqual([false, false, false, false]);
  // Switching off must not cost the group its lightness: it comes back with 0.4, and so do the
  // lamps.
  await group.output.onPressToggleGenericOnOff();
  expect([group.output.lightness, (await outputs())[0]]).toMatchObject([
    0.4,
    { isOn: true, lightness: 26214 },
  ]);
  // 0 is the warm end of the range, 2700 on the tunable lamp. The lightness must survive both
  // changes.
  await group.output.light.release({ temperature: 0 });
  await group.output.light.release({ hue: 0.5, saturation: 1 });
  expect((await outputs()).slice(1, 3)).toMatchObject([
    { lightness: 26214, temperature: 2700 },
    { lightness: 26214, hue: 32768 },
  ]);
  // Five actions make five messages, though there are three members: none is sent once for each
  // lamp.
  expect(sent(bench)).toEqual([
    'LightLightnessSetUnacknowledged',
    'GenericOnOffSetUnacknowledged',
    'GenericOnOffSetUnacknowledged',
    'LightCtlSetUnacknowledged',
    'LightHslSetUnacknowledged',
  ]);
});

test('a finger on the colour wheel costs two messages, and the last colour stays', async () => {
  const bench = await openGroup([COLOUR]);
  const { group, outputs } = bench;
  for (let step = 1; step <= 10; step++) group.output.light.move({ hue: step / 10, saturation: 1 });
  // The first step leaves at once: 0.1 × 65535 = 6553.5, rounded to 6554.
  expect((await outputs())[0]).toMatchObject({ hue: 6554 });
  // Gives the last step, hue 1, time to follow. With two messages in all, steps 2 to 9 were never
  // sent.
  await vi.advanceTimersByTimeAsync(300);
  expect((await outputs())[0]).toMatchObject({ hue: 65535 });
  expect(sent(bench)).toHaveLength(2);
});

test('values of a moving slider are left out while one is on its way, but never the last', async () => {
  const bench = await openGroup([LAMP]);
  const { group, network, outputs } = bench;
  const send = vi.spyOn(network.bleMeshLibrary, 'asyncSendAccessMessageUnacknowledged');
  let fail = () => {};
  // Holds back the first message only; the next call reaches the real library again. The promise
  // runs its function at once, so fail is already the rejecting one when the test calls it.
  send.mockReturnValueOnce(
    new Promise((_, reject) => {
      fail = () => reject(new Error('The link is lost'));
    }),
  );
  for (const lightness of [0.1, 0.2, 0.3]) group.output.light.move({ lightness });
  // Not awaited here: the release waits for the message under way, which ends only with fail()
  // below.
  const released = group.output.light.release({ lightness: 0.5 });
  // 0.1 is on its way; 0.2, 0.3 and the released 0.5 have caused no call yet.
  expect(send).toHaveBeenCalledTimes(1);
  fail();
  await released;
  // The second call carries 0.5, which becomes 32768. The values 0.2 and 0.3 are dropped, and the
  // lost first message doesn't make the release reject.
  expect(send).toHaveBeenCalledTimes(2);
  expect((await outputs())[0]).toMatchObject({ lightness: 32768 });
  expect(group.output.light.isMoving).toBe(false);
  send.mockRestore();
});

test('a preset that is chosen while the slider still sends wins', async () => {
  const { group, network, outputs } = await openGroup([COLOUR]);
  group.output.light.move({ lightness: 1 });
  group.output.onPressPreset(network.sceneStore.presetScenes[1]!.light);
  // Long enough for a late value of the slider to show up. Lightness 1 would read 65535 instead of
  // 19661, which is 0.3 × 65535 rounded.
  await vi.advanceTimersByTimeAsync(1000);
  expect((await outputs())[0]).toMatchObject({ lightness: 19661, hue: 6371, saturation: 52428 });
});

test('a room that was dimmed to 0 is on while a lamp on a plug is lit, and one press switches that off', async () => {
  const { network, outputs } = await openBench({ devices: [LAMP, 'com.orvanta.socket.actuator'] });
  const { output: room } = network.groupStore.defaultRoom!;
  await room.onPressToggleGenericOnOff();
  room.light.move({ lightness: 0.1 });
  // The drag passes 0.1 on its way to 0, so that a lightness from the middle of it could wrongly
  // be remembered.
  room.light.move({ lightness: 0 });
  await room.light.release({ lightness: 0 });
  // Lightness 0 darkens the lamp but not the plug, so the room counts as on and the next press has
  // to switch off, not on.
  expect([room.isPowerOn, room.lightness]).toEqual([true, 0]);
  await room.onPressToggleGenericOnOff();
  expect(await outputs()).toMatchObject([{ isOn: false }, { isOn: false }]);
  await room.onPressToggleGenericOnOff();
  // The lamp returns at full, neither at 0 nor at the 0.1 that the drag went through.
  expect(await outputs()).toMatchObject([{ isOn: true, lightness: 0xffff }, { isOn: true }]);
});

test('the colours run, also of lamps that are dark beside a lit plug, until they are stopped', async () => {
  const bench = await openGroup([COLOUR, 'com.orvanta.socket.actuator']);
  const { group, outputs, simulator, deviceStore, network } = bench;
  // Only the plug is lit: the group is on while its lamp is dark.
  await deviceStore.realDevices[1]!.output.onPressUiToggleDevice();
  // Fails a single command. The start has to reject and leave the lightness at 0; the second start
  // goes through.
  vi.spyOn(network.link, 'command').mockRejectedValueOnce(new Error('The link is lost'));
  await expect(group.output.startColorEffect('fast')).rejects.toThrow();
  expect(group.output.lightness).toBe(0);
  const hue = async () => ((await outputs())[0] as { hue: number }).hue;
  const start = await hue();
  await group.output.startColorEffect('fast');
  await outputs();
  simulator.clock.advance(5000);
  expect([group.output.colorRun, (await outputs())[0]]).toMatchObject(['fast', { isOn: true }]);
  await group.output.stopColorEffect();
  const end = await hue();
  // 4 × 3276 = 13104, about a fifth of the hue range, so the colour has really travelled and not
  // just jumped a little.
  expect(end - start).toBeGreaterThan(4 * 3276);
  // The same span again, now without an effect: the hue must not move at all.
  simulator.clock.advance(5000);
  expect(await hue()).toBe(end);
});

test('a silent lamp holds up no other, and joins with the retry after a restart', async () => {
  const bench = await openBench({ devices: [LAMP, LAMP, LAMP] });
  bench.hardware[0]!.power(false);
  const group = select(bench, [0, 1, 2]);
  // Not awaited, so that the process can be watched. Everything up to members.tell() runs
  // synchronously, which is why the three tasks can be counted on the next line.
  void group.draft.onPressCreateGroup();
  expect(group.members.process.tasks).toHaveLength(3);
  await expect.poll(() => group.members.process.problem, { timeout: 10_000 }).toBe(true);
  // The silent lamp comes first in the list, yet both behind it are done.
  expect(statuses(group)).toBe('pending completed completed');

  const after = await bench.restart();
  // Found by its id, as the restarted app has built a new object from what was stored. The open
  // entry must have been stored too.
  const again = after.network.groupStore.findGroupById(group.id)!;
  expect([again.name, statuses(again), again.members.areOpen]).toEqual([
    'Table',
    'pending completed completed',
    true,
  ]);
  bench.hardware[0]!.power(true);
  // Only the pending lamp is left to be told; the message after it shows that it really listens.
  await again.members.tell();
  expect(statuses(again)).toBe('completed completed completed');
  await again.output.light.release({ lightness: 0.5 });
  expect((await bench.outputs()).map((output) => output!.isOn)).toEqual([true, true, true]);
});

test('edited, the group tells only the devices that come or go', async () => {
  const bench = await openGroup([LAMP, LAMP, LAMP], [0, 1]);
  const { group, deviceStore, hardware, outputs } = bench;
  const [, second, third] = deviceStore.realDevices;
  // Kept for comparison, since saving the selection replaces the process.
  const former = group.members.process;
  group.draft.loadSelection();
  // Freshly loaded, the selection equals the wanted members, so there is nothing to save.
  expect(group.draft.uiIsSelectionChanged).toBe(false);
  for (const device of [second!, third!]) group.draft.selection.toggle(device);
  expect(group.draft.uiIsSelectionChanged).toBe(true);
  const isEdited = group.draft.onPressSaveSelection();
  expect(group.members.process).not.toBe(former);
  // One task for the second lamp, which leaves, and one for the third, which comes. The first
  // stays and gets none.
  expect(group.members.process.tasks.map(({ uiContext: { type } }) => type)).toEqual([
    'deletion',
    'creation',
  ]);
  await isEdited;
  await group.output.light.release({ lightness: 0.5 });
  expect((await outputs()).map((output) => output!.isOn)).toEqual([true, false, true]);

  // A removal that didn't get through is no wish to keep the device.
  hardware[2]!.power(false);
  // The selection still holds the first and third lamps from the last save, so this toggle takes
  // the third out.
  group.draft.selection.toggle(third!);
  void group.draft.onPressSaveSelection();
  await expect.poll(() => group.members.process.problem, { timeout: 10_000 }).toBe(true);
  group.members.process.cancel();
  group.draft.loadSelection();
  // The entry stays as deleting until the lamp confirms, but such a device no longer counts as
  // wanted and isn't selected again.
  expect([group.draft.selection.has(third!), statuses(group)]).toEqual([false, 'completed deleting']);
});

test('a second press on "Create" makes no second group; deleted, it is gone from the lamps', async () => {
  const bench = await openBench({ devices: [LAMP] });
  const { groupStore } = bench.network;
  const group = select(bench, [0]);
  // Counted after createGroup, which doesn't list the group yet; only the press on "Create" adds
  // it.
  const before = groupStore.groups.length;
  const lamp = bench.deviceStore.realDevices[0]!;
  // Bound before the spy takes its place, or the mock would call itself.
  const add = lamp.membership.addToGroup.bind(lamp.membership);
  const presses: Promise<unknown>[] = [];
  let isBusy = false;
  let wasBusy = false;
  vi.spyOn(lamp.membership, 'addToGroup').mockImplementation(async (...call) => {
    // Remembers whether the lamp was ever told to join while an earlier call was still running.
    wasBusy ||= isBusy;
    isBusy = true;
    // Presses twice more from within the first call, the moment when a repeated press could do
    // harm.
    if (presses.length === 0)
      presses.push(group.draft.onPressCreateGroup(), group.draft.onPressCreateGroup());
    await add(...call);
    isBusy = false;
  });
  await group.draft.onPressCreateGroup();
  await Promise.all(presses);
  expect(groupStore.groups).toHaveLength(before + 1);
  // A single entry: the repeated presses haven't enlisted the lamp again, and no two calls
  // overlapped.
  expect([statuses(group), wasBusy]).toEqual(['completed', false]);
  await group.onPressDeleteGroup();
  expect(groupStore.groups).toHaveLength(before);
  await group.output.onPressToggleGenericOnOff();
  await group.output.onPressToggleGenericOnOff();
  expect((await bench.outputs())[0]).toMatchObject({ isOn: false });
});

test('a deletion that is put off and tried again at once lets the lamp leave first', async () => {
  const { group, hardware } = await openGroup([LAMP]);
  const mend = hardware[0]!.fail({ does: 'lose the message', message: 'ModelSubscriptionDelete' });
  const isDeleted = group.onPressDeleteGroup();
  await expect.poll(() => group.members.process.problem, { timeout: 10_000 }).toBe(true);
  group.members.process.cancel();
  // Called in the same turn as cancel(), before the waiting deletion can go on. It must join in,
  // or the group would be removed while the lamp still listens to its address.
  const isTold = group.members.tell();
  mend();
  await isTold;
  expect(group.deviceEntries).toEqual([]);
  await isDeleted;
  expect(group.isDeleted).toBe(true);
});

test('a deletion that the end of the app has cut off is finished by the next try', async () => {
  const { group, hardware, restart } = await openGroup([LAMP, LAMP]);
  for (const device of hardware) device.power(false);
  void group.onPressDeleteGroup();
  await expect.poll(() => group.members.process.problem, { timeout: 30_000 }).toBe(true);
  const { groupStore } = (await restart()).network;
  for (const device of hardware) device.power(true);
  // The stored record says isToBeDeleted, while the new object's uiDeletionState is still prepare.
  // By this pair onPressRetry knows a deletion that was cut off and starts it again, instead of
  // only telling the members.
  await groupStore.findGroupById(group.id)!.onPressRetry();
  expect(groupStore.listData).toEqual([]);
});

test('a group whose only lamp is to leave stays, with its schedules, when the lamp is told again', async () => {
  const { network, group, hardware, deviceStore } = await openGroup([LAMP]);
  const mend = hardware[0]!.fail({ does: 'lose the message', message: 'ModelSubscriptionDelete' });
  // Leaves the selection empty. Saving it clears isToBeDeleted, which sets this case apart from a
  // deletion of the group.
  group.draft.selection.toggle(deviceStore.realDevices[0]!);
  const isChanged = group.draft.onPressSaveSelection();
  await expect.poll(() => group.members.process.problem, { timeout: 60_000 }).toBe(true);
  group.members.process.cancel();
  mend();
  // Without isToBeDeleted the retry only tells the members, so the emptied group stays in the
  // list.
  await group.onPressRetry();
  await isChanged;
  expect(network.groupStore.listData).toEqual([group]);
  expect(group.deviceEntries).toEqual([]);
});

test('a large group is stored a few times, not once for each lamp', async () => {
  const { mmkv } = mmkvService;
  const set = vi.spyOn(mmkv, 'set');
  // The storage service is shared, so the spy has to go even if an expectation fails.
  onTestFinished(() => set.mockRestore());
  const { network, group } = await openGroup(Array.from({ length: 40 }, () => LAMP));
  expect(
    statuses(group)
      .split(' ')
      .every((status) => status === 'completed'),
  ).toBe(true);
  // Counts only what is stored for this network. Fewer than 15 writes for 40 lamps means that
  // several confirmations share one.
  const writes = set.mock.calls.filter(([key]) => key.startsWith('network') && key.includes(network.id));
  expect(writes.length).toBeLessThan(15);
});

test('people see and hear a name of their own language for the group of all devices', async () => {
  const { network } = await openBench({ devices: [LAMP] });
  // For the type "all", uiNameLabel takes the translation and ignores the name in the record.
  expect(network.groupStore.allGroup!.uiNameLabel).toBe('All devices');
});

test('the name follows the icon until the user types one', async () => {
  const { network } = await openBench({ devices: [LAMP] });
  const room = network.groupStore.createGroup();
  const iconOf = (source: string) => ({ type: 'icon' as const, name: source, source });
  room.draft.onChangeRoomIcon(iconOf('rooms/kitchen'));
  expect(room.draft.uiName).toBe('Kitchen');
  // The default icon has no name to give, so the one taken from the kitchen icon is cleared.
  room.draft.onChangeRoomIcon(iconOf('rooms/defaultroom'));
  expect(room.draft.uiName).toBe('');
  room.draft.onChangeName('Den');
  // "Den" was typed and stays, though the same icon gave the name before.
  room.draft.onChangeRoomIcon(iconOf('rooms/kitchen'));
  expect([room.draft.uiName, room.draft.uiHasUniqueName]).toEqual(['Den', true]);
  // The blanks are trimmed before the comparison, so they don't make a taken name unique.
  room.draft.onChangeName(` ${network.groupStore.defaultRoom!.name} `);
  expect(room.draft.uiHasUniqueName).toBe(false);
});

test('a group shows what its members do, whoever has switched them, and after a restart too', async () => {
  const { group, hardware, outputs, restart } = await openGroup([LAMP, TUNABLE]);
  expect(group.output.isPowerOn).toBe(false);
  const { deviceStore, network } = await restart();
  const [lamp] = deviceStore.realDevices;
  const [again] = network.groupStore.listData;
  expect(again!.output.isPowerOn).toBe(false);
  await lamp!.output.onPressUiToggleDevice();
  // One lit member is enough for the group to count as on, and the next press therefore switches
  // both off.
  expect(again!.output.isPowerOn).toBe(true);

  await again!.output.onPressToggleGenericOnOff();
  expect((await outputs()).map((output) => output!.isOn)).toEqual([false, false]);
  await again!.output.onPressToggleGenericOnOff();
  expect(hardware.map(({ isOn }) => isOn)).toEqual([true, true]);

  // Somebody else dims both lamps: while they differ, the group stays where it is.
  const [first, second] = deviceStore.realDevices;
  await first!.output.light.release({ lightness: 0.7 });
  await outputs();
  // The members are at 0.7 and 1, so the group keeps its last value until they agree.
  expect(again!.output.lightness).toBe(1);
  await second!.output.light.release({ lightness: 0.7 });
  await outputs();
  expect([again!.output.lightness, again!.output.uiHasIndividualLightness]).toEqual([0.7, false]);
  await again!.output.light.release({ temperature: 0 });
  // 0.7 × 65535 gives 45875: a new temperature keeps the lightness that the group took over from
  // its lamps.
  expect((await outputs())[1]).toMatchObject({ lightness: 45875, temperature: 2700 });
});

test('after a restart a group shows what its lamps do, and an empty one is off', async () => {
  const { deviceStore, network, restart } = await openGroup([LAMP, TUNABLE, COLOUR]);
  const [white, tunable, colour] = deviceStore.realDevices;
  await white!.output.light.release({ lightness: 0.42 });
  await tunable!.output.light.release({ lightness: 0.5, temperature: 1 });
  await colour!.output.light.release({ lightness: 0.52, hue: 0.25, saturation: 0.75 });
  network.groupStore.createSelectedRooms([{ name: 'Attic', icon: 'rooms/attic' }]);
  // The attic has to be stored before the restart, or only one room would come back.
  await network.save();
  const { groupStore, link } = (await restart()).network;
  const shown = groupStore.listData[0]!.output;
  // Lightness is the mean, (0.42 + 0.5 + 0.52) / 3 = 0.48. Temperature comes from the tunable lamp
  // alone, hue and saturation from the colour lamp.
  expect([shown.lightness, shown.temperature, shown.hue, shown.saturation]).toEqual([
    0.48,
    1,
    expect.closeTo(0.25),
    expect.closeTo(0.75),
  ]);
  const areOn = () => groupStore.roomGroups.map(({ output }) => output.isPowerOn);
  expect(areOn()).toEqual([true, false]);

  // Nothing changes without members, nor without a connection.
  const [room, attic] = groupStore.roomGroups;
  await attic!.output.onPressToggleGenericOnOff();
  link.disconnect();
  await expect(room!.output.onPressToggleGenericOnOff()).rejects.toThrow();
  // The failed press rejects and must not show the lit room as off.
  expect(areOn()).toEqual([true, false]);
});

test('lamps are shown as they take what the group is told, and scenes keep that', async () => {
  const bench = await openBench({ devices: ['de.rozize.lighting.pad', TUNABLE, COLOUR] });
  const { network, deviceStore, outputs } = bench;
  // The pad is picked by the type of its direct part, so the list of all devices is searched here,
  // not realDevices.
  const lamps = deviceStore.devices.filter(({ type }) =>
    ['de.rozize.lighting.pad.direct', TUNABLE, COLOUR].includes(type),
  );
  const group = network.groupStore.createGroup();
  group.draft.selection.choose(lamps);
  await group.draft.onPressCreateGroup();
  await group.output.light.release({ lightness: 0.8 });
  // Puts one lamp out of step. The next message for temperature brings it back to the group's 0.8,
  // which is 52428.
  await lamps[1]!.output.light.release({ lightness: 0.2 });
  await group.output.light.release({ temperature: 1 });
  await group.output.light.release({ hue: 0.5, saturation: 1 });
  const shown = [
    [52428, 4000],
    [52428, 5000],
    [52428, 32768, 0xffff],
  ];
  // The first field is left out, so each row starts with the lightness. The same temperature 1
  // ends at 4000 on the pad and at 5000 on the tunable lamp.
  expect((await outputs()).map((output) => Object.values(output!).slice(1))).toEqual(shown);
  expect(lamps.map(({ value }) => value)).toEqual(shown);

  const scene = network.sceneStore.createScene();
  scene.draft.selection.choose(lamps);
  await scene.draft.onPressConfirm();
  // The scene takes over the values that the app holds for the lamps, so a wrong one would be
  // stored with it.
  expect(Object.values(scene.deviceSettings).map(({ sceneValue }) => sceneValue)).toEqual(shown);
});
