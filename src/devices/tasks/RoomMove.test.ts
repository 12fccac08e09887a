/*
 * Moves simulated lamps and boxes between two rooms and checks that the hardware follows what the
 * app shows. `openRooms` prepares a move of all devices by the calls a user's presses would make;
 * the tests then make devices silent, cut their power, let writes fail or restart the app before
 * they confirm or repair. What counts in the end is mostly read from the outputs: `obey` switches
 * each room on by its address and notes what lights up.
 */
import { autorun, when } from 'mobx';
import { expect, test, vi } from 'vitest';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { buildConfigArrayFromConfig } from '@/catalogue/format/boxConfigurationBytes';
import { mmkvService } from '@/core/services/MMKVService';
import { type BenchOptions, openBench } from '@/simulator/bench/openBench';
import { RoomMove } from './RoomMove';
import { ONE_ROUND } from './regroup';

const LIGHT = 'com.orvanta.led.white';
const lightOnPort = { type: LIGHT, ports: [0] };
const BOX = {
  type: 'com.orvanta.24v.quendra.v2',
  boxConfiguration: buildConfigArrayFromConfig([lightOnPort]),
} as const;

/** All devices are to move from their room to a new one. */
async function openRooms(devices: BenchOptions['devices']) {
  const bench = await openBench({ devices });
  const { groupStore } = bench.network;
  groupStore.createSelectedRooms([{ name: 'Kitchen', icon: 'rooms/kitchen' }]);
  const [former, kitchen] = groupStore.roomGroups;
  // The draft follows a fixed order: choosing the devices comes before confirming them, since
  // confirming copies the selection into the move.
  former!.draft.beginMove();
  const move = former!.draft.move!;
  move.onPressToggleAll();
  move.onPressConfirmDevices();
  move.setTargetRoom(kitchen!);
  let transaction = 0;
  return {
    ...bench,
    move,
    former: former!,
    kitchen: kitchen!,
    /** Which devices obey each room. */
    async obey({ tell: send }: Pick<typeof bench, 'tell'> = bench) {
      // One row for each room, the former one first, and in it one value for each output. A lamp
      // that obeys both rooms shows true in both rows.
      const lit: unknown[][] = [];
      for (const room of [former!, kitchen!]) {
        const tell = (isOn: boolean) =>
          send(room.multicastAddress, Messages.GenericOnOffSetUnacknowledged(isOn, ++transaction));
        // The room is switched off again after reading, or its lamps would still be lit when the
        // next room is measured.
        await tell(true);
        lit.push((await bench.outputs()).map((output) => output!.isOn));
        await tell(false);
      }
      return lit;
    },
  };
}

const noneAndAll = [
  [false, false, false],
  [true, true, true],
];

test.each([
  ['is silent when it is taken out of the former room', 'lose the message', 'ModelSubscriptionDelete'],
  ['is silent when it joins the new room', 'lose the message', 'ModelSubscriptionAdd'],
  ['refuses to leave the former room', 'refuse', 'ModelSubscriptionDelete'],
] as const)(
  'a device that %s holds up none of the others, and follows them by the retry',
  async (_, does, message) => {
    // A move reports `addError` only if everything that failed was joining; one device that could
    // not leave makes it `removeError`.
    const reason = message === 'ModelSubscriptionAdd' ? 'addError' : 'removeError';
    const { move, former, kitchen, hardware, obey, deviceStore, network } = await openRooms([
      LIGHT,
      BOX,
      LIGHT,
    ]);
    const mend = hardware[1]!.fail({ does, message });
    await move.onPressConfirmMoving();
    expect(move.state).toEqual({ type: 'error', reason });
    expect((await obey())[1]).toEqual([true, false, true]);
    expect(network.isUpdateAvailable).toBe(false);
    // With the fault still there, a retry ends in the same error. It neither hangs nor claims
    // success.
    await move.onPressConfirmMoving();
    expect(move.state).toEqual({ type: 'error', reason });
    mend();
    await move.onPressConfirmMoving();
    expect(move.state).toEqual({ type: 'success' });
    expect(await obey()).toEqual(noneAndAll);
    expect(former.deviceEntries).toEqual([]);
    expect(kitchen.deviceEntries.map(({ status }) => status)).toEqual([
      'completed',
      'completed',
      'completed',
    ]);
    // Four devices on three nodes: two lamps, the box and the light on its port. The parts of a
    // node move with it.
    expect(deviceStore.devices.map(({ roomId }) => roomId)).toEqual(Array(4).fill(kitchen.id));
  },
);

test('who waits for a move sees which devices have left and joined, with one that is silent at the end', async () => {
  const { move, hardware, network } = await openRooms([LIGHT, LIGHT, LIGHT]);
  hardware[0]!.power(false);
  network.networkTaskScheduler.resume();
  await vi.advanceTimersByTimeAsync(5000);
  const seen: string[] = [];
  // Runs again whenever the step or the state of a device changes, so that short-lived states are
  // recorded, too.
  const end = autorun(() => {
    const states = move.uiDeviceTasks.map(({ state }) => state);
    seen.push([move.uiTaskIndex, ...states].join(' '));
  });
  await move.onPressConfirmMoving();
  end();
  // Lines that repeat the one before are dropped. The step turns to 2 while the silent lamp has
  // yet to leave, because the others join before its turn comes. It is the first lamp of the
  // hardware, but stands in the last column.
  expect(seen.filter((line, index) => line !== seen[index - 1])).toEqual([
    '0',
    '1 pending pending pending',
    '1 active pending pending',
    '1 done pending pending',
    '1 done active pending',
    '1 done done pending',
    '2 active pending pending',
    '2 done pending pending',
    '2 done active pending',
    '2 done done pending',
    '2 done done active',
    '2 done done error',
  ]);
});

test('lamps follow their new room at once, though another one is known to have no power', async () => {
  const { move, kitchen, hardware, network } = await openRooms([LIGHT, LIGHT, LIGHT]);
  hardware[1]!.power(false);
  network.networkTaskScheduler.resume();
  await vi.advanceTimersByTimeAsync(5000);
  // Not awaited: the move still has the lamp without power to deal with, while the other two must
  // have joined within this second.
  void move.onPressConfirmMoving();
  await vi.advanceTimersByTimeAsync(1000);
  expect(kitchen.deviceEntries.map(({ status }) => status)).toEqual(['completed', 'pending', 'completed']);
});

test.each([
  ['stays open', 'has noticed'],
  ['stays open', 'has not noticed'],
  ['is closed meanwhile', 'has noticed'],
])(
  'a lamp that was moved without power follows its new room once it has power again: the app %s, and %s that it is silent',
  async (app, notice) => {
    const bench = await openRooms([LIGHT, LIGHT, LIGHT]);
    const { move, hardware, network, deviceStore, end, restart, obey } = bench;
    const [, lamp] = deviceStore.realDevices;
    hardware[1]!.power(false);
    await move.onPressConfirmMoving();
    expect(move.state.type).toBe('error');
    // Otherwise the move has failed, but the app has not yet marked the node as silent when the
    // power returns.
    if (notice === 'has noticed') {
      network.networkTaskScheduler.resume();
      await when(() => lamp!.node.isSilent);
    }
    if (app === 'is closed meanwhile') end();
    hardware[1]!.power(true);
    const opened = app === 'is closed meanwhile' ? await restart() : bench;
    // Nobody presses anything here: within this minute the app has to bring the lamp into its room
    // by itself.
    await vi.advanceTimersByTimeAsync(60_000);
    expect(await obey(opened)).toEqual(noneAndAll);
    expect(opened.deviceStore.realDevices[1]!.place.isDeviceRoomPending).toBe(false);
  },
);

test('after a move that no lamp has heard of, one that stays silent keeps no other from its new room', async () => {
  const { move, former, kitchen, hardware, obey, deviceStore } = await openRooms([LIGHT, LIGHT, LIGHT]);
  // All three lamps lose the message, but only the last two get their `mend` called, so the first
  // stays silent until the end.
  const [, ...mends] = hardware.map((lamp) =>
    lamp.fail({ does: 'lose the message', message: 'ModelSubscriptionDelete' }),
  );
  await move.onPressConfirmMoving();
  for (const mend of mends) mend();

  // The first lamp is the silent one, wherever somebody tries again.
  const [, second, third] = deviceStore.realDevices;
  second!.place.onPressRestoreRoom();
  await expect.poll(() => second!.place.repair!.state.type).toBe('success');
  await former.members.tell(ONE_ROUND);
  expect(former.members.ids).toEqual([deviceStore.realDevices[0]!.id]);
  third!.place.onPressRestoreRoom();
  await expect.poll(() => third!.place.repair!.state.type).toBe('success');
  expect(await obey()).toEqual([
    [true, false, false],
    [false, true, true],
  ]);

  // Moved again, it can be put into its room again.
  hardware[1]!.power(false);
  const back = new RoomMove(kitchen, [second!]);
  back.setTargetRoom(former);
  await back.onPressConfirmMoving();
  // Moving it ends the repair that succeeded for the former target, which says nothing about the
  // new room. The lamp has no power, so it is pending again.
  expect([second!.place.isDeviceRoomPending, second!.place.repair]).toEqual([true, null]);

  // Whoever lets it join takes it out of the other room, too.
  hardware[1]!.power(true);
  await former.members.tell(ONE_ROUND);
  // One round for the room it joins is enough: the second lamp obeys that room and no longer the
  // kitchen.
  expect(await obey()).toEqual([
    [true, true, false],
    [false, false, true],
  ]);
});

test.each([0, 3, 5])(
  'write %i of a move fails: the lamps follow the room that the app shows, without a restart',
  async (index) => {
    const { move, obey, deviceStore, former, kitchen } = await openRooms([LIGHT, LIGHT, LIGHT]);
    const { mmkv } = mmkvService;
    // Taken before the spy is set, so that the mock reaches the real `set` and doesn't call
    // itself.
    const write = mmkv.set.bind(mmkv);
    let writes = 0;
    const set = vi.spyOn(mmkv, 'set').mockImplementation((...record) => {
      // Counted from 0, and only this one write fails: with 3, three records are stored, the
      // fourth throws and later ones succeed again. So the move can still store where the devices
      // are after the failure.
      if (writes++ === index) throw new Error('The store is full');
      write(...record);
    });
    await move.onPressConfirmMoving();
    set.mockRestore();
    for (const { place } of deviceStore.realDevices) {
      place.onPressRestoreRoom();
      // A lamp without a repair counts as success, because it had nothing to put right.
      await expect.poll(() => place.repair?.state.type ?? 'success').toBe('success');
    }
    // Where a lamp stands depends on which write failed, so the expected rows are derived from
    // `roomId`: a lamp has to obey that room and not the other.
    expect(await obey()).toEqual(
      [former, kitchen].map(({ id }) => deviceStore.realDevices.map(({ roomId }) => roomId === id)),
    );
  },
);

test('a light may be in another room than its box, until that room is deleted', async () => {
  const ports = buildConfigArrayFromConfig([lightOnPort, { type: LIGHT, ports: [1] }]);
  const { former, kitchen, deviceStore, network, hardware, tell } = await openRooms([
    { ...BOX, boxConfiguration: ports },
  ]);
  const [box, first, second] = deviceStore.devices;
  // Only the second light is assigned to the kitchen; the box and its first light stay in the
  // former room.
  second!.update({ roomId: kitchen.id });
  former.members.enlist(first!);
  box!.place.onPressRestoreRoom();
  await expect.poll(() => box!.place.repair!.state.type).toBe('success');
  // Repairing the box brings each light into its own room, not into that of the box.
  expect([former.members.ids, kitchen.members.ids]).toEqual([[first!.id], [second!.id]]);
  expect(kitchen.contents.listed).toEqual([second]);

  await kitchen.onPressDeleteRoom();
  expect(network.groupStore.roomGroups).toEqual([former]);
  await tell(former.multicastAddress, Messages.GenericOnOffSetUnacknowledged(true, 1));
  // A single message to the remaining room lights both outputs, so the second light has joined it
  // on the hardware, too.
  await expect.poll(() => hardware[0]!.outputs).toMatchObject([{ isOn: true }, { isOn: true }]);
});

test('a switch that a box hears stays in its room when the box moves, and goes with it when that room is deleted', async () => {
  const { deviceStore, move, former, kitchen } = await openRooms([BOX]);
  const [box] = deviceStore.realDevices;
  const hanging = box!.box.cloneVirtualBoxConfig('com.orvanta.enocean.switch.double', 1, []);
  hanging.update({ roomId: former.id });
  box!.node.addDevice(hanging);
  await move.onPressConfirmMoving();
  // Only the box has moved; the switch keeps the room that it was given.
  expect([box!.roomId, hanging.roomId]).toEqual([kitchen.id, former.id]);
  await former.onPressDeleteRoom();
  expect(former.isDeleted).toBe(true);
  // With its own room gone, the switch takes the room where its box now is.
  expect(hanging.roomId).toBe(kitchen.id);
});
