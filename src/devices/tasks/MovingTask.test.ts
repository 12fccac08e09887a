/*
 * Moves a whole room while the box in it loses one kind of message, and checks the result by
 * sending commands to the rooms' addresses and seeing which outputs light up. The same course is
 * run for a failure when leaving and for one when joining.
 */
import { expect, test } from 'vitest';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { buildConfigArrayFromConfig } from '@/catalogue/format/boxConfigurationBytes';
import { openBench } from '@/simulator/bench/openBench';
import { MovingTask } from './MovingTask';

const LIGHT = 'com.orvanta.led.white';
const lightOnPort = { type: LIGHT, ports: [0] };

/** A lamp, a box with a light on it and another lamp are to move from their room to a new one. */
async function openRooms() {
  const bench = await openBench({
    devices: [
      LIGHT,
      { type: 'com.orvanta.24v.quendra.v2', boxConfiguration: buildConfigArrayFromConfig([lightOnPort]) },
      LIGHT,
    ],
  });
  const { groupStore } = bench.network;
  groupStore.createSelectedRooms([{ name: 'Kitchen', icon: 'rooms/kitchen' }]);
  const [former, kitchen] = groupStore.roomGroups;
  const task = new MovingTask({}, former!);
  task.onPressToggleAll();
  task.onPressConfirmDevices();
  task.setTargetRoom(kitchen!);
  // Counts up with each command, since a mesh device may take a repeated transaction number for a
  // repetition of the last message.
  let transaction = 0;
  return {
    ...bench,
    task,
    former: former!,
    kitchen: kitchen!,
    /** Which devices obey each room. */
    async obey() {
      const lit: unknown[][] = [];
      for (const room of [former!, kitchen!]) {
        const tell = (isOn: boolean) =>
          bench.tell(room.multicastAddress, Messages.GenericOnOffSetUnacknowledged(isOn, ++transaction));
        // On, read, off: the second room then starts from dark outputs. Row 0 is the former room,
        // row 1 the kitchen.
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
  ['is taken out of the former room', 'ModelSubscriptionDelete', 'removeError'],
  ['joins the new room', 'ModelSubscriptionAdd', 'addError'],
] as const)(
  'a device that is silent when it %s holds up none of the others, and follows them by the retry',
  async (_, message, reason) => {
    const { task, former, kitchen, hardware, obey, deviceStore } = await openRooms();
    // hardware[1] is the box; the lamps at 0 and 2 keep answering.
    const mend = hardware[1]!.fail({ does: 'lose the message', message });
    await task.onPressConfirmMoving();
    expect(task.state).toEqual({ type: 'error', reason });
    expect((await obey())[1]).toEqual([true, false, true]);
    // The fault still holds, so this retry must end with the same reason.
    await task.onPressRetryMoving();
    expect(task.state).toEqual({ type: 'error', reason });
    mend();
    await task.onPressRetryMoving();
    expect(task.state).toEqual({ type: 'success' });
    expect(await obey()).toEqual(noneAndAll);
    expect(former.deviceEntries).toEqual([]);
    expect(kitchen.deviceEntries.map(({ status }) => status)).toEqual([
      'completed',
      'completed',
      'completed',
    ]);
    // Four devices, but three entries above: the box itself gets the new room id without following
    // the rooms' messages.
    expect(deviceStore.devices.map(({ roomId }) => roomId)).toEqual(Array(4).fill(kitchen.id));
  },
);
