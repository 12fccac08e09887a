/*
 * Runs whole apps against simulated lamps and checks which entries the lamps' schedule registers
 * end up with when several phones, restarts, imports and lost answers get in each other's way. A
 * case opens a bench, plans through the network's schedule store, disturbs the lamp behind the
 * app's back, and then compares the registers in the lamp's memory with the expected times. A
 * change that goes through is awaited until its process is done. One that is expected to be held
 * back is awaited until the process stops running or reports a problem, and a retry then stands
 * for the user insisting. Much of the waiting is done by moving vitest's fake clock forward.
 */
import { when } from 'mobx';
import { describe, expect, test, vi } from 'vitest';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import type { ScheduledTime } from '@/bluetooth-mesh/values/ScheduledTime';
import type { ScheduledDevice } from '@/devices/parts/DeviceSchedules';
import { GroupId } from '@/mesh/formats/schedule';
import {
  EveryDay,
  EveryMonthByAll,
  EveryYear,
  SCHEDULE_ACTION,
  withoutAction,
} from '@/mesh/formats/scheduleRegister';
import { at, makeSchedule, planFor, tellAsBefore } from '@/simulator/bench/makeSchedule';
import { handOver, openNetworkFile, shareNetwork } from '@/simulator/bench/networkFile';
import { openBench } from '@/simulator/bench/openBench';
import type { SimulatedDevice } from '@/simulator/home/SimulatedDevice';
import type { Network } from '../networks/Network';
import type { Schedule } from './Schedule';

const LAMP = 'com.orvanta.led.white';
/**
 * An action that is missing here would show up as "undefined" in the planned entries, so a scene
 * recall, for example, needs a word of its own before a case can use it.
 */
const WORDS: Record<number, string> = { 0: 'off', 1: 'on' };

/** Every Monday. */
const NOON: ScheduledTime = {
  ...{ year: EveryYear, month: EveryMonthByAll, day: EveryDay, dayOfWeek: 1 },
  ...{ hour: 12, minute: 0, second: 0, action: SCHEDULE_ACTION.TURN_ON, scene: 0 },
  transition: { steps: 0, resolution: 0 },
};
/**
 * Unacknowledged messages bring no status back in Bluetooth Mesh, so whoever sends this learns
 * nothing of what was in the register before or of what became of it.
 */
const noonIn = (index: number) => Messages.SchedulerActionSetUnacknowledged(index, NOON);

/** What a lamp will do by itself, such as "22:00 on", by its registers. */
const plannedIn = ({ record }: SimulatedDevice): string[] =>
  Object.values(record.memory.states['schedules 1'] ?? {})
    .filter(({ action }) => action !== SCHEDULE_ACTION.NONE)
    .map(({ hour, minute, action }) => `${hour}:${String(minute).padStart(2, '0')} ${WORDS[action]}`);

/**
 * Sets up a bench with the given number of equal lamps. The shortcuts `lamp`, `device`, `planned`
 * and `write` all mean the first one; cases that care about the others go through `hardware` or
 * `realDevices`.
 */
async function open(lamps = 1) {
  const bench = await openBench({ devices: Array.from({ length: lamps }, () => LAMP) });
  const [lamp] = bench.hardware;
  return {
    ...bench,
    lamp: lamp!,
    device: bench.deviceStore.realDevices[0] as ScheduledDevice,
    // A function rather than a value, so that each call reads the lamp's memory as it is then. The
    // entries come in the order of the registers: what is written to register 0 is listed first,
    // whatever its time of day.
    planned: () => plannedIn(lamp!),
    /** Somebody whose phone doesn't ask the lamp has it turned on at noon. */
    async write(...indices: number[]) {
      const address = bench.deviceStore.realDevices[0]!.deviceMeshAddress;
      for (const index of indices) await bench.tell(address, noonIn(index));
      // There is no answer to wait for, so a second of fake time is given for the messages to take
      // effect before the case goes on.
      await vi.advanceTimersByTimeAsync(1000);
    },
  };
}

/**
 * Resolves only when the process is done. A process that stops without that, because a register
 * was overwritten or a lamp is silent, would leave this waiting, which is why such cases wait for
 * `running` or `problem` instead.
 */
const isSettled = (schedule: Schedule) => when(() => schedule.process!.done);

test('two phones that know nothing of each other plan with the same lamp, and each deletes its own', async () => {
  const { takePhone, planned, ...ann } = await open();
  // The file is made before Ann plans anything, so Ben's phone has no record of her 7:00 and 8:00.
  // What keeps his 20:00 out of her registers is the lamp's own account of which ones it uses,
  // which readRegisters turns into `takenByOthers`.
  const file = await shareNetwork(ann);
  await makeSchedule(ann.network, { start: at('7:00'), end: at('8:00') });
  await openNetworkFile(await takePhone('Ben'), file, false);
  const ben = await takePhone('Ben');
  const evening = await makeSchedule(ben.network, { start: at('20:00') });
  expect(planned()).toEqual(['7:00 on', '8:00 off', '20:00 on']);
  evening.startScheduleDeletion();
  await isSettled(evening);
  expect(planned()).toEqual(['7:00 on', '8:00 off']);
  const [morning] = (await takePhone('')).network.scheduleStore.scheduleList;
  morning!.startScheduleDeletion();
  await isSettled(morning!);
  expect(planned()).toEqual([]);
});

// Each row names a change, how to start it, and what the lamp holds after the retry. The schedule
// has 7:00 in register 0 and 8:00 in register 1, and noon is then written to register 0. The retry
// gives register 0 up to the other phone. The renamed schedule still needs its start, which goes
// to the next free register, 2, and so is listed after 8:00.
test.each<[string, (schedule: Schedule, network: Network) => unknown, string[]]>([
  ['deleted', (schedule) => schedule.startScheduleDeletion(), ['12:00 on']],
  ['switched off', (schedule) => schedule.toggle(), ['12:00 on']],
  [
    'renamed',
    ({ id }, { scheduleStore }) => {
      const edit = scheduleStore.editSchedule(id);
      edit.naming.setName('Lunch');
      edit.commit();
    },
    ['12:00 on', '8:00 off', '7:00 on'],
  ],
])(
  'a schedule that another phone has changed, or whose register it has used, is %s only if that is asked for again',
  async (_, change, left) => {
    const { network, write, planned } = await open();
    const schedule = await makeSchedule(network, { start: at('7:00'), end: at('8:00') });
    await write(0);
    change(schedule, network);
    // Not isSettled: the first attempt ends without being done, and waiting for that would never
    // return.
    await when(() => !schedule.process!.running);
    expect([schedule.process!.done, schedule.overwrittenDevices.length]).toEqual([false, 1]);
    // The end in register 1 is still the schedule's own, yet it stays as well: the first attempt
    // holds back the whole change, not just the part that was overwritten.
    expect(planned()).toEqual(['12:00 on', '8:00 off']);
    await schedule.process!.retry();
    expect([schedule.process!.done, planned()]).toEqual([true, left]);
  },
);

test('a schedule that is switched off leaves its register to others, and finds another one', async () => {
  const { network, write, planned } = await open();
  const schedule = await makeSchedule(network, { start: at('7:00') });
  schedule.toggle();
  await isSettled(schedule);
  await write(0);
  // No retry is needed here, unlike above. The lamp was last told to do nothing in register 0, so
  // conclude finds `wasOff` with an entry that is to act, and as 12:00 is not the schedule's 7:00,
  // it answers OF_OTHERS at once. The schedule then takes register 1.
  schedule.toggle();
  await isSettled(schedule);
  expect(planned()).toEqual(['12:00 on', '7:00 on']);
});

test('a schedule that an earlier version has left unfinished takes no register from another phone', async () => {
  const { network, device, lamp, planned, restart } = await open();
  const { scheduleStore } = network;
  // Without power the lamp confirms nothing, so the registers are noted for the schedule but the
  // process ends in a problem.
  lamp.power(false);
  const { id } = scheduleStore.findScheduleById(
    scheduleStore.addSchedule(planFor(network, { start: at('7:00') })),
  )!;
  await when(() => scheduleStore.findScheduleById(id)!.process!.problem);
  const { scheduleData } = device.record;
  // Takes `held` out of every register, which leaves a record that doesn't say what the lamp was
  // told there. Noon in register 0 must then not pass for the schedule's own entry.
  const scheduleRegisters = scheduleData!.scheduleRegisters.map(({ held: _, ...register }) => register);
  device.update({ scheduleData: { ...scheduleData!, scheduleRegisters } });
  // The changed record has to be in storage before the restart, as the app that comes up then has
  // to start from it.
  await device.saveToStorage();
  lamp.power(true);
  const again = await restart();
  const address = device.deviceMeshAddress;
  await again.tell(address, noonIn(0));
  await vi.advanceTimersByTimeAsync(1000);
  // The 7:00 is expected behind noon, in a later register: even a retry must not write over what
  // the other phone has put in register 0.
  await again.network.scheduleStore.findScheduleById(id)!.process!.retry();
  expect(planned()).toEqual(['12:00 on', '7:00 on']);
});

test('a lamp whose answers were lost holds the last of many changes, and nothing after the deletion', async () => {
  const { network, lamp, planned, restart } = await open();
  const { id } = await makeSchedule(network, { start: at('7:00'), end: at('8:00') });
  // Every restart brings a new network with new stores, so the loop carries the latest app along
  // and looks the schedule up by its id each time.
  let app = { network };
  for (const hour of [9, 10, 11]) {
    // The lamp carries the change out but its answer gets lost. The app can't tell whether the old
    // or the new entry is in the register, and has to reckon with both when it next reads it.
    const mend = lamp.fail({ does: 'lose the answer', message: 'SchedulerActionSet' });
    const { scheduleStore } = app.network;
    const schedule = scheduleStore.findScheduleById(id)!;
    // The middle round has no end, so the register of the end is to be emptied in one round and
    // filled again in the next, each time without a confirmation.
    const end = hour === 10 ? undefined : at('12:00');
    scheduleStore.updateSchedule(schedule, planFor(app.network, { start: at(`${hour}:00`), end }));
    await when(() => schedule.process!.problem);
    mend();
    app = await restart();
  }
  const schedule = app.network.scheduleStore.findScheduleById(id)!;
  await schedule.process!.retry();
  // Sorted, because it matters which entries are left and not which registers they are in. A 9:00
  // or 10:00 here would be a leftover of an earlier round.
  expect(planned().sort()).toEqual(['11:00 on', '12:00 off']);
  schedule.startScheduleDeletion();
  await isSettled(schedule);
  expect(planned()).toEqual([]);
});

/**
 * A lamp has 16 registers, 0 to 15. These thirteen together with two other entries make 15, or 14
 * with one other, and the case fills the rest by `write`.
 */
const THIRTEEN = Array.from({ length: 13 }, (_, index) => index);

test('a full lamp goes on as before, is named after a restart, too, and follows once there is room', async () => {
  const { network, write, planned, restart } = await open();
  const [morning, other] = [
    await makeSchedule(network, { name: 'Morning', start: at('7:00') }),
    await makeSchedule(network, { name: 'Other', start: at('9:00') }),
  ];
  for (const index of THIRTEEN)
    await makeSchedule(network, { name: `Schedule ${index}`, start: at('10:00') });
  // Morning has register 0, Other has 1 and the thirteen have 2 to 14, so this takes the last free
  // one.
  await write(15);
  const { scheduleStore } = network;
  // The new plan needs two registers and Morning has only one. The lamp keeps the old 7:00 as it
  // is, since 6:00 without its end would turn the light on and never off.
  scheduleStore.updateSchedule(morning, planFor(network, { start: at('6:00'), end: at('8:00') }));
  // A full lamp doesn't keep the process from being done; it is listed in `fullDevices` instead.
  await isSettled(morning);
  expect([planned()[0], morning.fullDevices.length]).toEqual(['7:00 on', 1]);

  const again = await restart();
  const [same, second] = [morning, other].map(({ id }) => again.network.scheduleStore.findScheduleById(id)!);
  expect([same!.fullDevices.length, same!.uiState, planned()[0]]).toEqual([1, 'active', '7:00 on']);
  // This frees one register, which together with Morning's own makes the two that 6:00 and 8:00
  // need. Nobody touches Morning itself: it has to follow by itself.
  second!.startScheduleDeletion();
  await when(() => same!.fullDevices.length === 0);
  await isSettled(same!);
  // The pattern drops the thirteen entries at 10:00 and the one at 12:00, so what is left is
  // Morning's.
  expect(planned().filter((entry) => !/^1[02]/.test(entry))).toEqual(['6:00 on', '8:00 off']);
});

test('a full lamp follows once there is room, though another one has yet to give back its own', async () => {
  const { network, hardware, planned } = await open(2);
  const { scheduleStore } = network;
  // Eight schedules with a start and an end each fill all 16 registers of both lamps.
  for (let hour = 1; hour <= 8; hour += 1)
    await makeSchedule(network, { name: `At ${hour}`, start: at(`${hour}:00`), end: at(`${hour}:30`) });
  const evening = await makeSchedule(network, { name: 'Evening', start: at('20:00') });
  expect(evening.fullDevices).toHaveLength(2);
  hardware[1]!.power(false);
  const [first] = scheduleStore.scheduleList;
  first!.startScheduleDeletion();
  await when(() => first!.process!.problem);
  // The second lamp is off and still holds its two entries of the deleted schedule. That must not
  // keep the first lamp, which has already given its own back, from taking the evening.
  first!.process!.cancel();
  await when(() => evening.fullDevices.length === 1);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(planned()).toContain('20:00 on');
});

test('a full lamp that another phone has told something else is left alone after some questions', async () => {
  const { network, device, lamp, write, simulator } = await open();
  const group = network.groupStore.createGroup();
  await group.draft.create();
  group.members.enlist(device);
  await group.members.tell();
  const target = { groupId: GroupId.make(group.id), action: { type: SCHEDULE_ACTION.TURN_ON } } as const;
  const morning = await makeSchedule(network, { name: 'Morning', start: at('7:00'), target });
  for (const index of THIRTEEN)
    await makeSchedule(network, { name: `Schedule ${index}`, start: at('10:00') });
  // Morning's register 0 is overwritten, and 14 and 15 are taken. With the thirteen others in 1 to
  // 13 nothing is free, and the lamp holds nothing of Morning any more.
  await write(0, 14, 15);
  // Leaving the group means that the lamp no longer has to follow Morning. Joining again below
  // makes the app look for room on a lamp that has none.
  group.members.dismiss(device);
  await group.members.tell();
  await when(() => !morning.process!.running);
  const longer = planFor(network, { start: at('7:00'), end: at('8:00'), target });
  // With an end, Morning needs two registers where there isn't even one.
  network.scheduleStore.updateSchedule(morning, longer);
  await when(() => !morning.process!.running);
  // Guards against an endless round of questions. The fake clock would not get on while the app
  // keeps asking, so the case would hang instead of failing. More than 20 questions cut the power,
  // and the check of `isPowered` at the end then reports it.
  let questions = 0;
  simulator.accident = (message) => {
    if (message.startsWith('SchedulerGet')) questions += 1;
    // No time would pass as long as it is asked.
    if (questions > 20) lamp.power(false);
    return undefined;
  };
  group.members.enlist(device);
  await group.members.tell();
  await vi.advanceTimersByTimeAsync(10_000);
  simulator.accident = () => undefined;
  expect([morning.fullDevices, lamp.isPowered]).toEqual([[device], true]);
});

test('a start whose end another phone has written over is deleted, too, if somebody asks for it again', async () => {
  const { network, device, tell, planned } = await open();
  // Monday matches the day of the noon entry, so the other phone's entry differs from the
  // schedule's end in nothing but the hour. That would look like this schedule moved to another
  // time, if isAtAnotherTime didn't leave out entries that turn off. The start would then be left
  // to others and turn the light on for ever.
  const schedule = await makeSchedule(network, { start: at('7:00'), end: at('8:00'), repeat: ['monday'] });
  const theirEnd = { ...NOON, action: SCHEDULE_ACTION.TURN_OFF };
  await tell(device.deviceMeshAddress, Messages.SchedulerActionSetUnacknowledged(1, theirEnd));
  schedule.startScheduleDeletion();
  await when(() => !schedule.process!.running);
  // The first attempt leaves both. After the retry the start is gone, and 12:00 off stays because
  // it is the other phone's.
  expect(planned()).toEqual(['7:00 on', '12:00 off']);
  await schedule.process!.retry();
  expect(planned()).toEqual(['12:00 off']);
});

test('a full lamp turns nothing on by a schedule whose end it has lost to another phone', async () => {
  const { network, write, planned } = await open();
  const schedule = await makeSchedule(network, { start: at('7:00'), end: at('8:00') });
  // Fourteen more schedules, from 9:00 to 22:00, take registers 2 to 15, so that nothing is free
  // once register 1 is lost.
  for (let hour = 9; hour <= 22; hour += 1) await makeSchedule(network, { start: at(`${hour}:00`) });
  await write(1);
  schedule.toggle();
  await when(() => !schedule.process!.running);
  schedule.toggle();
  await when(() => !schedule.process!.running);
  // To act again the schedule needs two registers, and at most its old register 0 is to be had.
  // Even if somebody insists, 7:00 must not go in alone, so neither of its two times is expected.
  await schedule.process!.retry();
  expect([schedule.fullDevices.length, planned().filter((entry) => /^[78]:/.test(entry))]).toEqual([1, []]);
});

test('a lamp loses what no schedule wants, though it has yet to confirm another one, as after an import', async () => {
  const { network, planned, device } = await open();
  const former = await makeSchedule(network, { start: at('12:00') });
  const { start } = await makeSchedule(network);
  const { scheduleRegister: entry } = start;
  // Makes up a change that was sent but not confirmed: the lamp may hold the entry with its action
  // or without it. This open question about one register must not keep another one from being
  // cleared.
  device.schedules.noteRegister(start.id, { state: 'setting', held: [entry, withoutAction(entry)] });
  // The schedule is taken out of the store directly, not by startScheduleDeletion, so its 12:00 is
  // still in the lamp with no schedule that wants it.
  network.scheduleStore.deleteSchedule(former);
  network.networkTaskScheduler.clearLeftovers();
  await vi.advanceTimersByTimeAsync(10_000);
  expect(planned()).toEqual(['22:00 on']);
});

test('a schedule for once gives its registers back when it is over, and gets new ones when it is switched on', async () => {
  const { network, planned, device } = await open();
  const schedule = await makeSchedule(network, { start: at('13:05'), end: at('13:10') });
  await vi.advanceTimersByTimeAsync(9 * 60_000);
  expect(planned()).toHaveLength(2);
  await vi.advanceTimersByTimeAsync(4 * 60_000);
  // Thirteen minutes in, the lamp is empty and the device has no registers noted for the schedule
  // either, so they are free for others. Nine minutes in, both entries were still there.
  expect([planned(), device.schedules.scheduleRegistersCount, schedule.uiState]).toEqual([[], 0, 'inactive']);
  schedule.toggle();
  await isSettled(schedule);
  expect(planned()).toEqual(['13:05 on', '13:10 off']);
});

test('a schedule that two phones have in different registers is left in one of them when both come together', async () => {
  const { takePhone, planned, write, ...ann } = await open();
  const schedule = await makeSchedule(ann.network, { start: at('7:00') });
  // In this file the schedule is in register 0. The one made below, after it was switched off and
  // on, has it in register 1, as noon sits in 0 by then.
  const file = await shareNetwork(ann);
  // Switched on again, it finds its register taken, and goes to another one.
  schedule.toggle();
  await isSettled(schedule);
  await write(0);
  schedule.toggle();
  await isSettled(schedule);
  const ofAnn = await shareNetwork(ann);
  expect(planned()).toEqual(['12:00 on', '7:00 on']);

  await openNetworkFile(await takePhone('Ben'), file, false);
  const ben = await takePhone('Ben');
  await makeSchedule(ben.network, { name: 'Evening', start: at('20:00') });
  // Ben's phone, which started from the older file, now learns of the other register for the same
  // schedule. The 7:00 must come out of this once, neither doubled nor lost.
  await openNetworkFile(ben, ofAnn, true);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(planned().sort()).toEqual(['12:00 on', '20:00 on', '7:00 on']);
});

test('a lamp without room for all of a schedule that comes back with another phone does nothing of it', async () => {
  const { takePhone, planned, ...ann } = await open();
  for (let hour = 1; hour <= 8; hour += 1)
    await makeSchedule(ann.network, { name: `At ${hour}`, start: at(`${hour}:00`), end: at(`${hour}:30`) });
  const file = await shareNetwork(ann);
  await openNetworkFile(await takePhone('Ben'), file, false);
  const ben = await takePhone('Ben');
  const [first] = ben.network.scheduleStore.scheduleList;
  first!.startScheduleDeletion();
  await isSettled(first!);
  // Deleting the first schedule freed two of 16 registers and the evening takes one of them, so a
  // single one is left for a schedule that needs two.
  await makeSchedule(ben.network, { name: 'Evening', start: at('20:00') });
  const ofBen = await shareNetwork(ben);

  // Ann's phone still has the schedule that Ben has deleted, and brings it back when it takes in
  // his file.
  await openNetworkFile(await takePhone(''), ofBen, true);
  await vi.advanceTimersByTimeAsync(60_000);
  const { scheduleStore } = (await takePhone('')).network;
  await vi.advanceTimersByTimeAsync(60_000);
  const same = scheduleStore.findScheduleById(first!.id)!;
  // The pattern matches 1:00, 1:30 and 20:00, but not 10:00. A lone 1:00 here would be a light
  // that nothing turns off.
  expect([same.fullDevices.length, planned().filter((entry) => /^(1|20):/.test(entry))]).toEqual([
    1,
    ['20:00 on'],
  ]);
  const [device] = scheduleStore.scheduledDevices;
  // Nothing may be left half told: a register still waiting to be set or cleared would mean that
  // the lamp had been promised something that it has no room for.
  expect(device!.schedules.scheduleRegisters.filter(({ state }) => state !== 'set')).toEqual([]);
});

test('after an import, lamps hear of a schedule that they have missed, though another one joins a group first', async () => {
  const { network, hardware, deviceStore, ...app } = await open(2);
  const group = network.groupStore.createGroup();
  await group.draft.create();
  // Both lamps are off while the schedule is made and while the first one joins the group, so the
  // file carries both as unfinished. After the import the lamp with the open membership must not
  // make the app overlook the other.
  for (const lamp of hardware) lamp.power(false);
  const { scheduleStore } = network;
  const schedule = scheduleStore.findScheduleById(scheduleStore.addSchedule(planFor(network)))!;
  await when(() => schedule.process!.problem);
  schedule.process!.cancel();
  group.members.enlist(deviceStore.realDevices[0]!);
  await group.members.tell(0);
  const file = await shareNetwork(app);
  for (const lamp of hardware) lamp.power(true);
  await openNetworkFile(app, file, false);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(hardware.map(plannedIn)).toEqual([['22:00 on'], ['22:00 on']]);
});

test('two people who plan at the same moment, for the same time, have an entry each', async () => {
  const ann = await open(2);
  const ben = await ann.invite('Ben');
  // Both phones look for free registers at the same time and could pick the same ones. Their ends
  // are also equal, 9:00 off, so one entry could pass for both. If it were shared, deleting the
  // morning would take Ben's end away, and his 8:00 would never be turned off.
  const [morning] = await Promise.all([
    makeSchedule(ann.network, { start: at('7:00'), end: at('9:00') }),
    makeSchedule(ben.network, { start: at('8:00'), end: at('9:00') }),
  ]);
  morning.startScheduleDeletion();
  await isSettled(morning);
  for (const lamp of ann.hardware) expect(plannedIn(lamp)).toEqual(['8:00 on', '9:00 off']);
});

const DAY = 24 * 60 * 60_000;

test('a schedule says the next day that a lamp follows something else, and takes another register if somebody wants it', async () => {
  const { network, write, planned, restart } = await open();
  const { id } = await makeSchedule(network, { start: at('7:00'), repeat: ['friday'] });
  // Noon is for Mondays and the schedule for Fridays. As the days differ, isAtAnotherTime doesn't
  // take it for the same schedule moved to another hour, and the retry below may look for a new
  // register.
  await write(0);
  const scheduleOf = (app: { network: Network }) => app.network.scheduleStore.findScheduleById(id)!;
  // A restart on the same day doesn't reveal the change yet; the app goes by what it has noted.
  expect(scheduleOf(await restart()).uiState).toBe('active');
  vi.setSystemTime(Date.now() + DAY);
  const schedule = scheduleOf(await restart());
  await when(() => schedule.uiState === 'partially-active');
  // The question changes nothing at the lamp. With "check", conclude keeps what was told and sets
  // `isOverwritten`, and it takes the retry to put 7:00 into another register.
  expect([schedule.overwrittenDevices.length, planned()]).toEqual([1, ['12:00 on']]);
  const again = scheduleOf(await restart());
  expect(again.uiState).toBe('partially-active');
  await again.process!.retry();
  expect([again.uiState, planned()]).toEqual(['active', ['12:00 on', '7:00 on']]);
});

test('a schedule that another phone has moved is neither deleted nor moved behind its back, until this one has it from there', async () => {
  const ann = await open(2);
  const morning = await makeSchedule(ann.network, { start: at('7:00'), repeat: ['friday'] });
  const ben = await ann.invite('Ben');
  const same = ben.network.scheduleStore.findScheduleById(morning.id)!;
  const move = (app: { network: Network }, schedule: Schedule, time: string) =>
    app.network.scheduleStore.updateSchedule(
      schedule,
      planFor(app.network, { start: at(time), repeat: ['friday'] }),
    );
  move(ben, same, '6:00');
  await isSettled(same);
  // Each of these is a first attempt, even after the previous one has failed, so every one of them
  // is held back in the same way. Nobody calls retry, which would count as insisting.
  for (const change of [
    () => move(ann, morning, '9:00'),
    () => morning.toggle(),
    () => morning.startScheduleDeletion(),
  ]) {
    change();
    await when(() => !morning.process!.running);
    expect([morning.process!.done, ann.planned()]).toEqual([false, ['6:00 on']]);
  }
  expect(ann.network.scheduleStore.scheduleList).toEqual([morning]);
  // Once she has it from him, it is the same again.
  await handOver(ben, ann, false);
  // Looked up again through the active network, as the schedule that Ann held before need not be
  // the one that is in use after the handover.
  const latest = ann.networkStore.networkActive!.scheduleStore.findScheduleById(morning.id)!;
  await vi.advanceTimersByTimeAsync(60_000);
  latest.startScheduleDeletion();
  await isSettled(latest);
  expect(ann.planned()).toEqual([]);
});

test('a schedule of an earlier version that another phone has switched off and on is still the same', async () => {
  const ann = await open(2);
  const morning = await makeSchedule(ann.network, { start: at('7:00'), repeat: ['friday'] });
  await tellAsBefore(ann.network, morning);
  const ben = await ann.invite('Ben');
  const same = ben.network.scheduleStore.findScheduleById(morning.id)!;
  for (const state of ['inactive', 'active']) {
    same.toggle();
    await when(() => same.state === state);
  }
  // Asks the lamps right now instead of waiting for the next day. Ben has emptied the registers
  // and filled them again with the same entry, and Ann's app has to recognise that as its own, or
  // the deletion below would be held back.
  await ann.network.scheduleStore.upkeep.check(new AbortController().signal);
  expect([morning.uiState, morning.overwrittenDevices]).toEqual(['active', []]);
  morning.startScheduleDeletion();
  await isSettled(morning);
  expect(ann.hardware.map(plannedIn)).toEqual([[], []]);
});

test('a schedule that is deleted while another phone asks the full lamp for it stays deleted', async () => {
  const ann = await open(2);
  const schedules = [];
  for (let hour = 1; hour <= 8; hour += 1) {
    const times = { start: at(`${hour}:00`), end: at(`${hour}:30`) };
    schedules.push(await makeSchedule(ann.network, { ...times, repeat: ['friday'] }));
  }
  const last = schedules.at(-1)!;
  ann.simulator.accident = (message) => {
    // Starts the deletion just while an entry is being read, when the reader may still count on
    // the schedule being there. The condition keeps further questions from starting it again while
    // it runs.
    if (message.startsWith('SchedulerActionGet') && !last.isDeleting) last.startScheduleDeletion();
    return undefined;
  };
  const ben = await ann.invite('Ben');
  await when(() => last.isDeleted, { timeout: 60_000 });
  await vi.advanceTimersByTimeAsync(10_000);
  // A restart gives Ben's app another chance to bring the schedule back from its own record. Seven
  // schedules with two entries each make the 14 that are expected.
  await ben.restart();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(ann.planned()).toHaveLength(14);
});

describe('a schedule that another phone has switched on again', () => {
  const TIMES = { start: at('7:00'), end: at('8:00'), repeat: ['friday' as const] };
  // Ben is invited while the schedule is off, and his app sees the registers empty. Ann then
  // switches it on, so his record says off while the lamps turn on at 7:00 and off at 8:00.
  async function openWithBen() {
    const ann = await open(2);
    const schedule = await makeSchedule(ann.network, TIMES);
    schedule.toggle();
    await isSettled(schedule);
    const ben = await ann.invite('Ben');
    // His app asks the lamps as soon as it is connected.
    await vi.advanceTimersByTimeAsync(10_000);
    schedule.toggle();
    await isSettled(schedule);
    return {
      ann,
      schedule,
      ben: ben.network,
      same: ben.network.scheduleStore.findScheduleById(schedule.id)!,
    };
  }

  test.each<[string, (schedule: Schedule, network: Network) => void]>([
    ['deleted', (schedule) => schedule.startScheduleDeletion()],
    [
      'saved as it is',
      (schedule, network) =>
        network.scheduleStore.updateSchedule(schedule, planFor(network, { ...TIMES, active: false })),
    ],
  ])('is %s where it passes for off only if that is asked for again', async (_, change) => {
    const { ann, ben, same } = await openWithBen();
    // The lamp tells him which registers it uses.
    const other = await makeSchedule(ben, { name: 'Evening', start: at('20:00') });
    other.startScheduleDeletion();
    await isSettled(other);
    change(same, ben);
    await when(() => !same.process!.running);
    expect([same.process!.done, same.overwrittenDevices.length]).toEqual([false, 2]);
    expect(ann.planned()).toEqual(['7:00 on', '8:00 off']);
    // The lamps hold the very times that Ben's app knows, so isThisSchedule is true and "again"
    // yields OURS: the registers are cleared. Had they held another time, as with noon above,
    // OF_OTHERS would have left them alone.
    await same.process!.retry();
    expect([same.process!.done, ann.planned()]).toEqual([true, []]);
  });

  test('is held once when this one does so, too', async () => {
    const { ann, same } = await openWithBen();
    // His entry, 7:00 on, now equals what the lamp holds, so conclude counts it as `own` although
    // the lamp was last told off from here. The registers are adopted, and no second pair is
    // taken.
    same.toggle();
    await isSettled(same);
    expect(ann.planned()).toEqual(['7:00 on', '8:00 off']);
  });

  test('is held once when this one, which saw the lamps without it, saves it', async () => {
    const { ann, ben, same, schedule } = await openWithBen();
    same.toggle();
    await isSettled(same);
    schedule.toggle();
    await isSettled(schedule);
    // Ann's schedule is off at this moment, so Ben's app finds empty registers and notes them as
    // without action. She switches it on again right after, which he doesn't hear of.
    await ben.scheduleStore.upkeep.check(new AbortController().signal);
    expect(same.uiState).toBe('partially-active');
    schedule.toggle();
    await isSettled(schedule);
    // The lamps hold 7:00, his entry says 6:00, and his notes say 7:00 without action. Because
    // 7:00 is known from the notes, conclude finds this schedule and answers OURS, so 6:00
    // replaces it. Otherwise 7:00 would stay beside 6:00.
    ben.scheduleStore.updateSchedule(same, planFor(ben, { ...TIMES, start: at('6:00') }));
    await isSettled(same);
    expect(ann.planned()).toEqual(['6:00 on', '8:00 off']);
  });

  test('is said to be changed when the lamps are asked', async () => {
    const { ben, same } = await openWithBen();
    expect(same.uiState).toBe('inactive');
    // With "check", an entry in a switched-off register is passed over if its time is a different
    // one, as others may use that register. Here the time is the same, so it is reported.
    await ben.scheduleStore.upkeep.check(new AbortController().signal);
    expect([same.uiState, same.overwrittenDevices.length]).toEqual(['partially-inactive', 2]);
  });
});

test('a schedule that another phone has moved keeps its end there, also if somebody insists on the deletion', async () => {
  const ann = await open(2);
  const times = { start: at('7:00'), end: at('8:00'), repeat: ['friday' as const] };
  const morning = await makeSchedule(ann.network, times);
  const ben = await ann.invite('Ben');
  const same = ben.network.scheduleStore.findScheduleById(morning.id)!;
  // Only the start moves, to 6:00. The end is still the entry that Ben's app has told, and by
  // itself would count as his to delete.
  ann.network.scheduleStore.updateSchedule(morning, planFor(ann.network, { ...times, start: at('6:00') }));
  await isSettled(morning);
  same.startScheduleDeletion();
  await when(() => !same.process!.running);
  // On the retry the start is found at another time on the same day, so isMoved holds and both
  // registers are left to others, the matching 8:00 included. Ben's schedule goes, and Ann's keeps
  // its end.
  await same.process!.retry();
  expect([same.isDeleted, ann.planned()]).toEqual([true, ['6:00 on', '8:00 off']]);
});

test('a lamp that two phones tell of a schedule that it has missed holds it once', async () => {
  const ann = await open(2);
  ann.lamp.power(false);
  const { scheduleStore } = ann.network;
  const id = scheduleStore.addSchedule(planFor(ann.network, { start: at('7:00'), end: at('8:00') }));
  const schedule = scheduleStore.findScheduleById(id)!;
  await when(() => schedule.process!.problem);
  schedule.process!.cancel();
  const ben = await ann.invite('Ben');
  const same = ben.network.scheduleStore.findScheduleById(id)!;
  same.process!.cancel();
  ann.lamp.power(true);
  await schedule.process!.retry();
  // Ben's phone has told the lamp nothing, yet finds 7:00 on and 8:00 off there, just as its
  // schedule says. It has to take these over as its own rather than write them again into two free
  // registers.
  await same.process!.retry();
  expect([schedule.uiState, same.uiState, ann.planned()]).toEqual([
    'active',
    'active',
    ['7:00 on', '8:00 off'],
  ]);
});

describe('a lamp that is set up anew', () => {
  // Hands the schedule over without waiting for its process, so that each case can choose the
  // moment at which the lamp is set up anew.
  async function openWithSchedule() {
    const bench = await open();
    const { network, deviceStore, device, nodes } = bench;
    const { scheduleStore } = network;
    const id = scheduleStore.addSchedule(planFor(network, { start: at('7:00'), end: at('8:00') }));
    return {
      ...bench,
      schedule: scheduleStore.findScheduleById(id)!,
      // Puts a second device made from the same node and the present record in the place of the
      // first, which may still be in the middle of being told. The schedules are restored on it
      // only after five seconds, so the old work and the new can overlap.
      async setUpAnew() {
        const [node] = nodes;
        const successor = deviceStore.instanciateDevice(node!, device.asKvoJson);
        successor.loadDefaultValues();
        node!.addDevice(successor);
        await vi.advanceTimersByTimeAsync(5000);
        scheduleStore.restoreSchedules([successor]);
      },
    };
  }

  test('while it hears of a schedule holds that once', async () => {
    const { schedule, device, setUpAnew, planned } = await openWithSchedule();
    // The start is set and the process need not be through with the end yet. Whatever the former
    // device still does must not give the lamp a second 7:00 or 8:00.
    await when(() => device.schedules.scheduleInfo(schedule.start)?.state === 'set');
    await setUpAnew();
    await isSettled(schedule);
    expect([schedule.uiState, planned()]).toEqual(['active', ['7:00 on', '8:00 off']]);
  });

  test('while it is to forget a schedule forgets all of it', async () => {
    const { schedule, device, setUpAnew, planned } = await openWithSchedule();
    await isSettled(schedule);
    schedule.startScheduleDeletion();
    // The start is already forgotten while the end may still be there. The successor must finish
    // the deletion and not take the rest for a schedule to be restored.
    await when(() => !device.schedules.scheduleInfo(schedule.start));
    await setUpAnew();
    await when(() => schedule.isDeleted);
    await vi.advanceTimersByTimeAsync(60_000);
    expect(planned()).toEqual([]);
  });
});

test('a lamp that lost its schedule is told only if somebody wants it, though others join meanwhile', async () => {
  const { network, hardware, deviceStore, restart } = await openBench({ devices: [LAMP, LAMP] });
  // Takes the second lamp out of the group first, so that the schedule starts with one lamp and
  // the other can join later.
  network.groupStore.allGroup!.members.forget(deviceStore.realDevices[1]!);
  const { id } = await makeSchedule(network, { start: at('7:00'), repeat: ['friday'] });
  const [lost] = deviceStore.realDevices as ScheduledDevice[];
  // Empties register 0 straight through the mesh, past the notes of the app, which goes on
  // believing that the lamp holds 7:00 until it asks the next day.
  await lost!.mesh.setSchedulerAction(0, { ...NOON, action: SCHEDULE_ACTION.NONE });
  vi.setSystemTime(Date.now() + DAY);
  const again = await restart();
  const schedule = again.network.scheduleStore.findScheduleById(id)!;
  await when(() => schedule.uiState === 'partially-active');
  const [, joining] = again.deviceStore.realDevices;
  again.network.groupStore.allGroup!.members.enlist(joining!);
  again.network.scheduleStore.followMembership(joining!);
  await vi.advanceTimersByTimeAsync(10_000);
  // The lamp that joins gets its 7:00, while the one that lost it stays empty until the retry:
  // following a membership is no request to repair others.
  expect([schedule.uiState, hardware.map(plannedIn)]).toEqual(['partially-active', [[], ['7:00 on']]]);
  await schedule.process!.retry();
  expect([schedule.uiState, hardware.map(plannedIn)]).toEqual(['active', [['7:00 on'], ['7:00 on']]]);
});

test('an app that stays open says that another phone has moved a schedule, once that one is quiet', async () => {
  const ann = await open(2);
  const morning = await makeSchedule(ann.network, { start: at('7:00'), repeat: ['friday'] });
  const ben = await ann.invite('Ben');
  const { scheduleStore } = ben.network;
  const same = scheduleStore.findScheduleById(morning.id)!;
  scheduleStore.updateSchedule(same, planFor(ben.network, { start: at('6:00'), repeat: ['friday'] }));
  await isSettled(same);
  // Ben's app is closed, and Ann's is neither restarted nor told to check. It has to find out by
  // itself that both lamps now hold 6:00.
  ben.end();
  expect(morning.uiState).toBe('active');
  await when(() => morning.overwrittenDevices.length === 2);
  expect(morning.uiState).toBe('partially-active');
});
