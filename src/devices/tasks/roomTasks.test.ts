/*
 * Runs the tasks that put devices into groups, back into a room and from one room to another,
 * against plain objects instead of real groups and devices. Each fake room keeps a status per
 * device, and telling a device moves that status on and adds a line to the shared `work`. The
 * tests compare `work` with the exact order expected, and make devices unreachable to see where a
 * task stops and where a retry goes on.
 */
import { runInAction } from 'mobx';
import { expect, test } from 'vitest';
import type { Group } from '@/network/groups/Group';
import type { Device } from '../model/Device';
import { GroupTask } from './GroupTask';
import { MovingTask } from './MovingTask';
import { RestoreRoomTask } from './RestoreRoomTask';

/**
 * Lets the promise callbacks that are waiting run first, for tasks whose `start` or retry isn't
 * awaited.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));

/**
 * What a room has noted of a device: it is to join, it is to leave, or it has confirmed that it
 * joined. A device that has left has no entry.
 */
type Status = 'pending' | 'deleting' | 'completed';

/** Two rooms, and devices that note what they are told; `unreachable` ones fail. */
function openRooms() {
  // Shared by both rooms, so that the order between them shows too.
  const work: string[] = [];
  const unreachable = new Set<string>();
  const rooms: Group[] = [];
  const room = (id: string) => {
    const entries = new Map<string, Status>();
    const members = {
      groupDevices: [] as Device[],
      // Sets even a completed device back to pending. Without that, a later task over the same
      // devices would find nothing to tell, and an unreachable one wouldn't fail.
      enlist: ({ id: device }: Device) => entries.set(device, 'pending'),
      dismiss: ({ id: device }: Device) => entries.set(device, 'deleting'),
      has: ({ id: device }: Device) => entries.has(device),
      loadGroupDevices() {},
      setUIProcessDeviceList() {},
      async tellDevice({ id: device }: Device) {
        const status = entries.get(device);
        // A device without an entry, or one that has confirmed, is told nothing. This comes before
        // the check for unreachable ones, so such a device doesn't fail either.
        if (status !== 'pending' && status !== 'deleting') return;
        // Thrown before the status changes: the entry stays pending or deleting, and a retry can
        // find what is left to do.
        if (unreachable.has(device)) throw new Error('no answer');
        work.push(`${device} ${status === 'pending' ? 'into' : 'out of'} ${id}`);
        // Joining ends as completed, leaving removes the entry.
        if (status === 'pending') entries.set(device, 'completed');
        else entries.delete(device);
      },
      // The first device that throws ends the loop, so those after it aren't told.
      async startGroupProcessing() {
        for (const device of members.groupDevices) await members.tellDevice(device);
      },
    };
    const group = {
      id,
      members,
      contents: { devices: [] as Device[] },
      // Built from the map at each read, so a task sees the status of that moment and not the one
      // at the start.
      get deviceEntries() {
        return [...entries].map(([deviceId, status]) => ({ deviceId, status }));
      },
      // Leaves no line in `work`: a 'save' there comes from `saveNodes`, not from a group.
      save: async () => true,
      ctx: {
        groupStore: { roomGroups: rooms },
        network: { deviceStore: { saveNodes: async () => void work.push('save') } },
      },
    };
    // The double cast is needed because the object has only a few of a group's members. A task
    // that starts to use another one fails here at run time, not when compiling.
    rooms.push(group as unknown as Group);
    return { group: group as unknown as Group, entries };
  };
  const kitchen = room('kitchen');
  const hall = room('hall');

  const device = (id: string, type = 'com.orvanta.led.white', parts: Device[] = []) => {
    const made = {
      id,
      type,
      isControllable: type !== 'com.orvanta.24v.quendra',
      roomId: 'kitchen',
      draft: {
        // Writes to `made` itself, so the tests can read the new room from `roomId`.
        uiSetRoomId(roomId: string) {
          made.roomId = roomId;
        },
      },
      place: {
        setRestoreRoomTask() {},
        // Answers for the kitchen only, whatever room the device is in by now.
        get uiRoomStatus() {
          return kitchen.entries.get(id) ?? null;
        },
      },
      getVirtualDevices: () => parts,
      // The device itself comes first, then its parts.
      get nodeDevices(): unknown[] {
        return [made, ...parts];
      },
    };
    return made as unknown as Device;
  };
  return { work, unreachable, kitchen, hall, device };
}

test('devices join their groups one after another; the first that fails ends the batch', async () => {
  const { work, unreachable, kitchen, hall, device } = openRooms();
  const groups = [kitchen.group, hall.group];
  // The box isn't controllable, and the expected work has no line for it, only for 'a' and 'b'.
  const deviceGroups = [device('box', 'com.orvanta.24v.quendra'), device('a'), device('b')].map((each) => ({
    device: each,
    groups,
  }));
  const task = new GroupTask({ deviceGroups });
  const states: string[] = [];
  task.rxState.subscribe(({ type }) => states.push(type));
  await task.publishToGroups();
  // The order goes device by device: 'a' joins both groups before 'b' joins the first.
  expect(work).toEqual(['a into kitchen', 'a into hall', 'b into kitchen', 'b into hall']);
  expect(states).toEqual(['idle', 'grouping', 'complete']);

  unreachable.add('a');
  const failing = new GroupTask({ deviceGroups });
  await failing.publishToGroups();
  // 'a' fails at its first group and 'b' isn't tried, so `work` still has the four lines of the
  // first run.
  expect([failing.groupingState, work.length]).toEqual([{ type: 'error', reason: 'groupingError' }, 4]);

  // `slice(2)` leaves 'b' alone. The cancel comes when its first group is already under way: that
  // one goes through, the hall is left out.
  const cancelled = new GroupTask({ deviceGroups: deviceGroups.slice(2) });
  cancelled.start();
  cancelled.cancel();
  await settled();
  expect(work.slice(4)).toEqual(['b into kitchen']);
});

test('a device is put back into its room by the way that is left to go', async () => {
  const { work, unreachable, kitchen, device } = openRooms();
  const lamp = device('lamp');
  unreachable.add('lamp');
  const task = new RestoreRoomTask(lamp, kitchen.group);
  task.start();
  await settled();
  // The failed attempt leaves the lamp pending in the kitchen. The retry starts from that entry,
  // which is why it fails with a different reason below.
  expect(task.state).toEqual({ type: 'error', reason: 'groupingError' });
  task.onPressRetry();
  await settled();
  expect(task.state).toEqual({ type: 'error', reason: 'processError' });
  unreachable.clear();
  task.onPressRetry();
  await settled();
  expect([task.state.type, work]).toEqual(['success', ['lamp into kitchen']]);
});

test('a move that failed half-way goes on where it stopped', async () => {
  const { work, unreachable, kitchen, hall, device } = openRooms();
  const port = device('port');
  const box = device('box', 'com.orvanta.24v.quendra', [port]);
  const lamp = device('lamp');
  runInAction(() => {
    kitchen.group.members.groupDevices.push(port, lamp);
    Object.assign(kitchen.group, { contents: { devices: [box, lamp] } });
  });
  // The port and the lamp are confirmed members of the kitchen. The box gets no entry, as it can't
  // be controlled; only its port has to change groups.
  for (const { id } of [port, lamp]) kitchen.entries.set(id, 'completed');

  const task = new MovingTask({}, kitchen.group);
  task.prepareMoveDevice(box);
  // The room that the box is in isn't offered as a target.
  expect([task.primaryDevices, task.selectableRooms]).toEqual([[box], [hall.group]]);
  task.setTargetRoom(hall.group);
  unreachable.add('port');
  await task.onPressConfirmMoving();
  expect([task.state, task.uiTaskIndex]).toEqual([{ type: 'error', reason: 'removeError' }, 1]);
  // The port couldn't be told to leave, yet it and its box already have the new room, and that was
  // saved. The lamp isn't part of the box and stays.
  expect([box.roomId, port.roomId, lamp.roomId, work]).toEqual(['hall', 'hall', 'kitchen', ['save']]);
  unreachable.clear();
  await task.onPressRetryMoving();
  expect([task.state.type, task.taskState]).toEqual(['success', null]);
  // The single 'save' shows that the retry doesn't repeat the step that succeeded. The port leaves
  // the old room before it joins the new one.
  expect(work).toEqual(['save', 'port out of kitchen', 'port into hall']);
});
