/*
 * Runs schedules against simulated lamps and compares three things: what the app says of a
 * schedule, which actions the lamps hold in their registers, and when their light is on. Most
 * tests open a fresh home with open(), plan a schedule, disturb it by a power cut, a restart, an
 * edit or a passing hour, and then wait for an observable state before they look. Time is faked:
 * it runs from timer to timer by itself until a test switches the tick mode to manual and moves it
 * by hand. The phone's time zone and the key-value store are shared by the tests, so whoever
 * changes them has to put them back.
 */
import { Time } from '@internationalized/date';
import { autorun, when } from 'mobx';
import { describe, expect, onTestFinished, test, vi } from 'vitest';
import type { DeviceType } from '@/catalogue/vendorMap';
import { mmkvService } from '@/core/services/MMKVService';
import type { ScheduledDevice } from '@/devices/parts/DeviceSchedules';
import { GroupId } from '@/mesh/formats/schedule';
import { SCHEDULE_ACTION, SceneNumber } from '@/mesh/formats/scheduleRegister';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { DayOfWeek } from '@/mesh/schedules/daysOfWeek';
import { NetworkTime } from '@/mesh/schedules/networkTime';
import { scheduledTimeOf } from '@/mesh/schedules/scheduledTimeOf';
import { installer } from '@/simulator/bench/installer';
import { killAfter } from '@/simulator/bench/limitWrites';
import { tellAsBefore } from '@/simulator/bench/makeSchedule';
import { openBench } from '@/simulator/bench/openBench';
import type { Schedule } from './Schedule';
import type { ScheduleEditData } from './scheduleRegisters';

/**
 * Has to be hoisted because vi.mock is moved above the imports, and its factory would otherwise
 * refer to a constant that doesn't exist yet.
 */
const phone = vi.hoisted(() => ({ timeZone: 'Europe/Berlin' }));
// Hands out the same object on each call, so a test that assigns phone.timeZone changes what later
// callers read.
vi.mock('@/platform/calendar', () => ({ phoneCalendar: () => phone }));

const LAMP = 'com.orvanta.led.white';
const { TURN_ON, TURN_OFF, SCENE_RECALL, NONE } = SCHEDULE_ACTION;

const at = (hour: number, minute = 0) => NetworkTime(new Time(hour, minute));

/**
 * The other devices are listed before the lamps, so index 0 is a lamp only when none are given:
 * open(1, [box]) asks the bench for the box first and the lamp second.
 */
async function open(lamps = 2, others: readonly DeviceType[] = []) {
  const app = await openBench({ devices: [...others, ...Array(lamps).fill(LAMP)] });
  const { scheduleStore, groupStore } = app.network;
  const groupId = GroupId.make(groupStore.allGroup!.id);
  // The changes are spread last and replace whole fields. An explicit "end: undefined" therefore
  // removes the end at 06:00, and a new target has to bring its own action, as nothing of the
  // default one is merged in.
  const plan = (changes: Partial<ScheduleEditData> = {}): ScheduleEditData => ({
    name: 'Night',
    target: { groupId, action: { type: TURN_ON } },
    start: at(22),
    end: at(6),
    transitionTime: { resolution: 0, steps: 0 },
    repeat: [],
    active: true,
    ...changes,
  });
  return {
    ...app,
    plan,
    scheduleStore,
    lamps: app.deviceStore.realDevices as ScheduledDevice[],
    // Returns only once the schedule is active, so a test starts from lamps that have been told.
    // Tests that cut the power before planning call addSchedule themselves and don't wait here.
    add: async (changes?: Partial<ScheduleEditData>) => {
      const schedule = scheduleStore.findScheduleById(scheduleStore.addSchedule(plan(changes)))!;
      await when(() => schedule.state === 'active');
      return schedule;
    },
    // The lamps switch by their own clocks, so tests that use litAt call this first. The five
    // seconds give the resumed scheduler's tasks time to run.
    setClocks: async () => {
      app.network.networkTaskScheduler.resume();
      await vi.advanceTimersByTimeAsync(5000);
    },
    /** The lamps that are lit at that time. */
    litAt: (time: string) => {
      // Advances by the difference to the simulator's present time, so times have to be asked for
      // in rising order; an earlier one would give a negative step.
      const { clock } = app.simulator;
      clock.advance(Date.parse(time) - clock.now);
      // One word for each device, in the order of the hardware: "off on" means that the first is
      // dark and the second is lit.
      return app.hardware.map(({ isOn }) => (isOn ? 'on' : 'off')).join(' ');
    },
    /** The actions in each lamp's registers. */
    held: () =>
      app.hardware.map((device) =>
        Object.values(device.record.memory.states['schedules 1'] ?? {}).map(({ action }) => action),
      ),
  };
}

// The end at 06:00 belongs to the night that began the day before. Saturday's start thus ends on
// Sunday morning although Sunday isn't in the repeat, and on Sunday at 22:01 the lamp stays dark.
test('a weekly schedule over midnight acts on the right days, also when summer time begins', async () => {
  const { add, setClocks, litAt } = await open(1);
  const repeat: DayOfWeek[] = ['friday', 'saturday'];
  await add({ repeat });
  // Comes after add, which waits for the schedule to become active: in manual mode nobody would
  // move the time on meanwhile.
  vi.setTimerTickMode('manual');
  await setClocks();
  // 6 March 2026 is a Friday. In the night to 29 March the clocks go forward, so the light burns
  // for seven hours instead of eight, and the offset in the expected times changes from +01:00 to
  // +02:00.
  const nights = [
    ['2026-03-06T21:59+01:00', 'off'],
    ['2026-03-06T22:01+01:00', 'on'],
    ['2026-03-07T05:59+01:00', 'on'],
    ['2026-03-07T06:01+01:00', 'off'],
    ['2026-03-07T22:01+01:00', 'on'],
    ['2026-03-08T06:01+01:00', 'off'],
    ['2026-03-08T22:01+01:00', 'off'],
    ['2026-03-28T22:01+01:00', 'on'],
    ['2026-03-29T05:59+02:00', 'on'],
    ['2026-03-29T06:01+02:00', 'off'],
    ['2026-04-03T21:59+02:00', 'off'],
    ['2026-04-03T22:01+02:00', 'on'],
  ] as const;
  // Puts the measured light beside each time, so that a failure shows at which moment the lamp was
  // wrong.
  expect(nights.map(([time]) => [time, litAt(time)])).toEqual(nights);
});

test('in another time zone, phone and lamps soon agree on when a schedule acts', async () => {
  const { add, litAt, lamps, setClocks } = await open(1);
  // On phones, dates keep their offset on a journey.
  phone.timeZone = 'America/New_York';
  // Registered before anything can fail, as the object is shared with the tests that follow.
  onTestFinished(() => {
    phone.timeZone = 'Europe/Berlin';
  });
  await setClocks();
  await vi.advanceTimersByTimeAsync(60_000);
  // 07:03 in New York is 13:03 in Berlin on this day. The lamp is lit two and a half minutes later
  // only if phone and lamp both reckon with the new zone; by Berlin time the start would be hours
  // away.
  await add({ start: at(7, 3), end: at(7, 5) });
  await vi.advanceTimersByTimeAsync(2.5 * 60_000);
  expect(lamps[0]!.output.isDeviceOn).toBe(true);
  await add({ start: at(12), end: undefined });
  expect([litAt('2026-03-02T11:59-05:00'), litAt('2026-03-02T12:01-05:00')]).toEqual(['off', 'on']);
});

test('deleted while a lamp has no power, a schedule is cleared there too once the lamp is back', async () => {
  const { add, hardware, held, restart } = await open();
  const { id } = await add();
  expect(held()).toEqual([
    [TURN_ON, TURN_OFF],
    [TURN_ON, TURN_OFF],
  ]);
  // The power goes before the restart, so the app that deletes the schedule is a new one that
  // knows of it only from what was stored.
  hardware[0]!.power(false);
  const { network } = await restart();
  const schedule = network.scheduleStore.findScheduleById(id)!;
  schedule.startScheduleDeletion();
  // A problem is reported when a failed lamp is being tried again. By then the lamp with power has
  // been cleared, which the next check relies on.
  await when(() => schedule.process!.problem);
  expect(held()).toEqual([
    [TURN_ON, TURN_OFF],
    [NONE, NONE],
  ]);

  // Restarts in the middle of the deletion: the unfinished state and the one lamp that is left
  // have to come back from the store.
  const { scheduleStore } = (await restart()).network;
  const again = scheduleStore.findScheduleById(id)!;
  expect([again.state, again.uiState]).toEqual(['deleting', 'partially-inactive']);
  expect(again.process!.outstandingDevices).toHaveLength(1);
  hardware[0]!.power(true);
  await again.process!.retry();
  expect(held()[0]).toEqual([NONE, NONE]);
  expect(scheduleStore.scheduleList).toEqual([]);
  // A deleted schedule leaves the list, but can still be found by its id, so whoever holds the id
  // gets the same object.
  expect(scheduleStore.findScheduleById(id)).toBe(again);
  expect((await restart()).network.scheduleStore.scheduleList).toEqual([]);
});

// Both ways of leaving have to take the lamp out of the running process. Otherwise it would go on
// trying a device that is gone, and the schedule would never count as active.
test.each<[string, (node: MeshDbNode) => Promise<void>]>([
  ['is deleted with its box', (node) => node.deleteNode()],
  ['is taken off its box', (node) => node.deleteAllVirtualDevices()],
])('a lamp that has missed a schedule and %s is no problem any more', async (_, leave) => {
  const { scheduleStore, plan, hardware, nodes } = await open(1, ['com.orvanta.zentrio.esp.rgb.1c']);
  // Index 0 is the box, for the device and for its node. The plain lamp keeps its power and is
  // told, so nothing is outstanding once the box has left.
  hardware[0]!.power(false);
  const schedule = scheduleStore.findScheduleById(scheduleStore.addSchedule(plan()))!;
  await when(() => schedule.process!.problem);
  await leave(nodes[0]!);
  expect([schedule.uiState, schedule.process!.outstandingDevices.length]).toEqual(['active', 0]);
});

test('a lamp that a full phone could not delete is still to be told of its schedule', async () => {
  const { scheduleStore, plan, hardware, nodes, lamps } = await open();
  hardware[0]!.power(false);
  const schedule = scheduleStore.findScheduleById(scheduleStore.addSchedule(plan()))!;
  await when(() => schedule.process!.problem);
  // The store fails only after the schedule has been planned and the lamp has missed it; failing
  // earlier would keep the plan itself from being saved.
  const isFull = vi.spyOn(mmkvService.mmkv, 'set').mockThrow(new Error('The store is full'));
  await expect(nodes[0]!.deleteNode()).rejects.toThrow('Not stored');
  isFull.mockRestore();
  expect(schedule.process!.outstandingDevices.map(({ id }) => id)).toEqual([lamps[0]!.id]);
});

test('a lamp that was reset and joins again is told of its schedules', async () => {
  const home = await open();
  const { id } = await home.add();
  const [lamp] = home.hardware;
  lamp!.peripheral.reset();
  // The reset lamp has no register states at all, so held gives an empty list for it, unlike a
  // cleared lamp, whose registers remain with the action NONE.
  expect(home.held()).toEqual([[], [TURN_ON, TURN_OFF]]);
  const person = installer(home);
  await person.choose(lamp!, 'Reading lamp');
  await person.start();
  const schedule = home.scheduleStore.findScheduleById(id)!;
  // A schedule that was active goes back to activating, as a lamp has yet to hear of it.
  expect(schedule.uiState).toBe('activating');
  await when(() => schedule.state === 'active');
  expect(home.held()).toEqual([
    [TURN_ON, TURN_OFF],
    [TURN_ON, TURN_OFF],
  ]);
});

test('a lamp that has left the group is cleared, too', async () => {
  const { add, network, lamps, held } = await open();
  const schedule = await add();
  const group = network.groupStore.allGroup!;
  // The lamp is no longer a member but still holds both registers. If the schedule only told
  // present members, this lamp would go on switching at 22:00 and 06:00.
  group.members.forget(lamps[0]!);
  schedule.toggle();
  await when(() => schedule.state === 'inactive');
  expect(held()).toEqual([
    [NONE, NONE],
    [NONE, NONE],
  ]);
  // Both lamps hold only NONE, yet they differ: the former member has given its registers back,
  // while the member keeps its two for when the schedule is switched on again.
  expect(lamps.map((lamp) => lamp.schedules.scheduleRegistersCount)).toEqual([0, 2]);
  schedule.toggle();
  await when(() => schedule.state === 'active');
  await network.groupStore.removeGroup(group);
  schedule.startScheduleDeletion();
  await when(() => network.scheduleStore.scheduleList.length === 0);
  expect(held()).toEqual([
    [NONE, NONE],
    [NONE, NONE],
  ]);
});

test('a schedule for a scene goes on with the lamps that the scene has by then', async () => {
  const { add, network, lamps, held } = await open();
  const scene = network.sceneStore.createScene();
  scene.draft.selection.choose([lamps[0]!]);
  await scene.draft.onPressConfirm();
  const schedule = await add({
    target: { sceneNumber: SceneNumber.make(scene.sceneNumber) },
    end: undefined,
  });
  expect(held()).toEqual([[SCENE_RECALL], []]);
  scene.draft.selection.choose([lamps[1]!]);
  await scene.draft.onPressConfirmEdit();
  // The state was already active before the scene was edited, so it can't show by itself that the
  // lamps have heard of the change; the process has to be done, too.
  await when(() => schedule.state === 'active' && schedule.process!.done);
  expect(held()).toEqual([[NONE], [SCENE_RECALL]]);
});

test('a lamp with one free register takes no start without its end, and loses no register', async () => {
  const { add, lamps, held, network } = await open();
  const [full] = lamps;
  // The scene contains only the first lamp, so the schedules below fill that one and leave the
  // other empty.
  const scene = network.sceneStore.createScene();
  scene.draft.selection.choose([full!]);
  await scene.draft.onPressConfirm();
  const target = { sceneNumber: SceneNumber.make(scene.sceneNumber) };
  // A scene schedule without an end takes one register, so these fill 15 and leave one free. The
  // next schedule needs two, for start and end, and must not take the last one for a start that
  // nothing would end.
  for (let count = 0; count < 15; count += 1) await add({ target, end: undefined });
  const schedule = await add();
  expect(schedule.process!.tasks.map(({ state }) => state)).toEqual(['skipped', 'done']);
  expect(schedule.fullDevices).toEqual([full]);
  expect([full!.schedules.scheduleRegistersCount, held()[1]]).toEqual([15, [TURN_ON, TURN_OFF]]);
  schedule.startScheduleDeletion();
  await when(() => schedule.process!.done);
  // The lamp never had a register of this schedule. Its count must stay at 15 after the deletion,
  // or a register of another schedule was cleared.
  expect([full!.schedules.scheduleRegistersCount, full!.schedules.conflictingSchedules]).toEqual([15, []]);
});

test('from the list a silent lamp is tried five times, and then for as long as somebody wants who asks for it', async () => {
  const { add, hardware, simulator } = await open(1);
  const schedule = await add();
  hardware[0]!.power(false);
  schedule.toggle(true);
  expect(schedule.uiState).toBe('deactivating');
  // Still counts the first attempt, although toggle has started the process: telling a device
  // awaits the saving of the plan before it calls reach.
  const attempts = vi.spyOn(schedule.process!.outstandingDevices[0]!.reach, 'call');
  await when(() => schedule.uiState === 'partially-inactive');
  // Another minute after giving up shows that no sixth attempt follows.
  await vi.advanceTimersByTimeAsync(60_000);
  expect([attempts.mock.calls.length, schedule.process!.retries]).toEqual([5, 0]);
  expect(simulator.devices).toHaveLength(1);

  // Not awaited, because retry removes the limit and the lamp stays without power, so the promise
  // would not settle during the test.
  void schedule.process!.retry();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(schedule.process).toMatchObject({ running: true, problem: true });
});

test('a schedule with a special time keeps it when it is switched off and on, and when it gets a new name', async () => {
  const { add, scheduleStore } = await open(1);
  const transitionTime = { resolution: 3, steps: 3 } as const;
  // Hour 24 and second 61 are no time of day. They survive only if the register's own values are
  // kept and not converted to a clock time and back.
  const schedule = await add({ start: { hour: 24, minute: 5, second: 61 }, end: undefined, transitionTime });
  const special = { hour: 24, minute: 5, second: 61 };
  schedule.toggle();
  await when(() => schedule.state === 'inactive');
  expect(schedule.start.scheduleRegister).toMatchObject({ ...special, action: NONE });
  const edit = scheduleStore.editSchedule(schedule.id);
  // Resolution 3 counts in steps of ten minutes, so three steps are shown as 30 minutes.
  expect([edit.customFadeSteps, edit.customFadeUnit]).toEqual(['30', 'minutes']);
  edit.naming.setName('Every hour');
  // A second commit gives the same id and adds no second schedule, as after a double tap.
  expect([edit.commit(), edit.commit()]).toEqual([schedule.id, schedule.id]);
  expect(schedule.start.scheduleRegister).toMatchObject({ ...special, action: TURN_ON });
  expect([schedule.name, scheduleStore.scheduleList.length]).toEqual(['Every hour', 1]);
  await when(() => schedule.state === 'active');
  vi.setSystemTime('2026-03-02T23:05:00+01:00');
  expect(schedule.isOn).toBe(true);
  vi.setSystemTime('2026-03-02T23:06:00+01:00');
  expect(schedule.isOn).toBe(false);
});

// The scene schedule held a single register. The default plan has an end, so the update has to
// take a second register for it, not just rewrite the first.
test('a schedule for a scene that is given to a group turns it off again, too', async () => {
  const { add, plan, network, scheduleStore, held } = await open(1);
  const sceneNumber = SceneNumber.make(network.sceneStore.presetScenes[0]!.sceneNumber);
  const schedule = await add({ target: { sceneNumber }, end: undefined });
  scheduleStore.updateSchedule(schedule, plan());
  await when(() => schedule.state === 'active');
  expect(held()).toEqual([[TURN_ON, TURN_OFF]]);
});

test('a schedule for once is over when its end has passed, and can be switched on for the next day', async () => {
  const { add } = await open(1);
  const schedule = await add({ start: at(13, 10), end: at(13, 20) });
  vi.setTimerTickMode('manual');
  // Records each change of the state, so a brief wrong state in between would show up in the list.
  const states: string[] = [];
  onTestFinished(autorun(() => void states.push(schedule.uiState)));
  await vi.advanceTimersByTimeAsync(Date.parse('2026-03-02T13:19:59+01:00') - Date.now());
  expect(states).toEqual(['active']);
  // Exactly the second from 13:19:59 to 13:20:00: the schedule is over at its end, not some time
  // later.
  await vi.advanceTimersByTimeAsync(1000);
  expect(states).toEqual(['active', 'inactive']);
  // Today's 13:10 has passed on 2 March, so the start moves to day 3.
  schedule.toggle();
  expect([schedule.state, schedule.active, schedule.start.scheduleRegister.day]).toEqual([
    'activating',
    true,
    3,
  ]);
});

test.each([
  ['the phone sleeps over its end', {}, '2026-03-02T13:21+01:00'],
  ['it is that of a day next year', { year: 27 }, '2027-03-02T13:21+01:00'],
])('a schedule for once shows that it is over although %s', async (_, date, later) => {
  const { add } = await open(1);
  const schedule = await add({ start: at(13, 10), end: at(13, 20) });
  const { start, end } = schedule;
  // Copies an entry and overrides only the given parts of its date; the first case passes none and
  // keeps the day as planned.
  const on = (entry: typeof start) => ({
    ...entry,
    scheduleRegister: { ...entry.scheduleRegister, ...date },
  });
  schedule.update({ target: { ...schedule.record.target, start: on(start), end: on(end!) } });
  vi.setTimerTickMode('manual');
  onTestFinished(autorun(() => schedule.uiState));
  expect(schedule.isOn).toBe(true);
  // Sets the clock without firing the timers in between, like a phone that wakes up late. The date
  // a year ahead also lies beyond the roughly 24.8 days that a single setTimeout can span.
  vi.setSystemTime(later);
  await vi.advanceTimersByTimeAsync(1000);
  expect(schedule.isOn).toBe(false);
});

test('a schedule for once is over for lamps that missed it, too, and is switched on for the next day', async () => {
  const { scheduleStore, plan, hardware, restart } = await open();
  hardware[0]!.power(false);
  const id = scheduleStore.addSchedule(plan({ start: at(13, 10), end: undefined }));
  const schedule = scheduleStore.findScheduleById(id)!;
  await when(() => schedule.process!.problem);
  schedule.process!.cancel();
  await vi.advanceTimersByTimeAsync(5000);
  onTestFinished(autorun(() => schedule.uiState));
  expect([schedule.uiState, schedule.isOn, schedule.isOver]).toEqual(['partially-active', true, false]);
  vi.setTimerTickMode('manual');
  // Without an end the schedule is over at its start, so one second past 13:10 is enough, even for
  // the lamp that never heard of it.
  await vi.advanceTimersByTimeAsync(Date.parse('2026-03-02T13:10:01+01:00') - Date.now());
  expect([schedule.uiState, schedule.isOn, schedule.isOver]).toEqual(['inactive', false, true]);

  vi.setTimerTickMode('nextTimerAsync');
  const again = (await restart()).network.scheduleStore.findScheduleById(id)!;
  // Nothing is left to tell a lamp about a start that has passed, so no process begins after the
  // restart.
  expect([again.uiState, again.process]).toEqual(['inactive', undefined]);
  hardware[0]!.power(true);
  again.toggle();
  await when(() => again.state === 'active');
  expect([again.uiState, again.start.scheduleRegister.day]).toEqual(['active', 3]);
});

// At 13:15 the start has passed and the end is still to come. Planning both anew for the next day
// would leave the light on until then, so the end must stay on the same day; the last column is
// when it has to act.
test.each<
  [string, (schedule: Schedule, change: (changes: Partial<ScheduleEditData>) => void) => unknown, string]
>([
  ['has a new name', (_, change) => change({ name: 'Lunch' }), '13:20'],
  ['has an earlier end', (_, change) => change({ end: at(13, 17) }), '13:17'],
  ['has a later end', (_, change) => change({ end: at(14) }), '14:00'],
  ['has an earlier start', (_, change) => change({ start: at(13, 5) }), '13:20'],
  ['fades', (_, change) => change({ transitionTime: { resolution: 0, steps: 5 } }), '13:20'],
  [
    'was switched off and on',
    async (schedule) => {
      schedule.toggle();
      await when(() => schedule.state === 'inactive');
      schedule.toggle();
    },
    '13:20',
  ],
])(
  'a schedule that has turned on the lights once, and now %s, turns them off the same day',
  async (_, act, end) => {
    const { add, plan, scheduleStore, litAt, setClocks } = await open(1);
    const times = { start: at(13, 10), end: at(13, 20) };
    const schedule = await add(times);
    await setClocks();
    vi.setTimerTickMode('manual');
    await vi.advanceTimersByTimeAsync(Date.parse('2026-03-02T13:15+01:00') - Date.now());
    vi.setTimerTickMode('nextTimerAsync');
    expect(litAt('2026-03-02T13:15+01:00')).toBe('on');
    await act(schedule, (changes) => scheduleStore.updateSchedule(schedule, plan({ ...times, ...changes })));
    await when(() => schedule.state === 'active');
    const time = Date.parse(`2026-03-02T${end}+01:00`);
    // Looks two seconds before and after the end: for 13:17 that is 13:16:58, still lit, and
    // 13:17:02, dark.
    expect([-2000, 2000].map((around) => litAt(new Date(time + around).toISOString()))).toEqual([
      'on',
      'off',
    ]);
  },
);

test('a schedule for once that was switched off before its start begins the next day', async () => {
  const { add } = await open(1);
  const schedule = await add({ start: at(13, 10), end: at(13, 20) });
  schedule.toggle();
  await when(() => schedule.state === 'inactive');
  vi.setTimerTickMode('manual');
  await vi.advanceTimersByTimeAsync(Date.parse('2026-03-02T13:15+01:00') - Date.now());
  schedule.toggle();
  // Unlike a schedule that has already turned on the lights, this one has nothing to turn off
  // today, so start and end both move to 3 March.
  expect(schedule.entries.map(({ scheduleRegister }) => scheduleRegister.day)).toEqual([3, 3]);
});

// At 22:00 one schedule turns the lamps off and the other turns them on. If the off came last,
// they would be dark at 22:01, so the result mustn't depend on who was planned first, by which
// phone, or when the lamps joined.
describe('the light stays on where one schedule ends as another one starts', () => {
  const LATE = { name: 'Late', start: at(22), end: at(23) };
  const EVENING = { name: 'Evening', start: at(20), end: at(22) };
  type Home = Awaited<ReturnType<typeof open>>;

  test.each<[string, (home: Home) => Promise<unknown>]>([
    [
      'though it was made first',
      async ({ add }) => {
        await add(LATE);
        await add(EVENING);
      },
    ],
    [
      'though it was made first, with an earlier version',
      async ({ add, network }) => {
        const late = await add(LATE);
        await tellAsBefore(network, late);
        await add(EVENING);
        await when(() => late.process!.done);
      },
    ],
    [
      'though a phone with an earlier version has told the lamps, once it is saved again',
      async ({ add, lamps, plan, scheduleStore }) => {
        await add(EVENING);
        const late = await add(LATE);
        const time = { ...scheduledTimeOf(late.start.scheduleRegister), second: 0 };
        for (const { mesh, schedules } of lamps)
          await mesh.setSchedulerAction(schedules.scheduleInfo(late.start)!.index, time);
        // The same plan as before. Saving it has to reach the lamps all the same, because what
        // they hold for the start was changed behind the schedule's back.
        scheduleStore.updateSchedule(late, plan(LATE));
        await when(() => late.process!.done);
      },
    ],
    [
      'though the lamps have joined it later',
      async ({ add, network, lamps }) => {
        await add(LATE);
        const group = network.groupStore.createGroup();
        await group.draft.create();
        const action = { type: TURN_ON } as const;
        // The group is still empty, so this becomes active without a lamp; the lamps hear of it
        // only when they are enlisted below.
        const evening = await add({ ...EVENING, target: { groupId: GroupId.make(group.id), action } });
        for (const lamp of lamps) group.members.enlist(lamp);
        await group.members.tell();
        await when(() => evening.process!.done);
      },
    ],
    [
      'though another phone has planned it',
      async ({ add, invite, plan }) => {
        const ben = await invite('Ben');
        const late = ben.network.scheduleStore.addSchedule(plan(LATE));
        await when(() => ben.network.scheduleStore.findScheduleById(late)!.state === 'active');
        await add(EVENING);
      },
    ],
  ])('%s', async (_, act) => {
    const home = await open();
    await act(home);
    await home.setClocks();
    const lit = ['20:01', '21:59', '22:01', '23:01'].map((time) => home.litAt(`2026-03-02T${time}+01:00`));
    expect(lit).toEqual(['on on', 'on on', 'on on', 'off off']);
  });
});

test('a lamp that joined without power follows the schedules of its group once it is told of that, whatever was planned meanwhile', async () => {
  const { add, network, lamps, hardware, held, restart } = await open();
  const { members } = network.groupStore.allGroup!;
  members.forget(lamps[0]!);
  await add();
  hardware[0]!.power(false);
  // Enlisted while it has no power, so it can't hear of the group or the schedule until after the
  // restart.
  members.enlist(lamps[0]!);
  await members.tell(1);
  const { groupStore, scheduleStore } = (await restart()).network;
  hardware[0]!.power(true);
  await groupStore.allGroup!.members.tell();
  await when(() => scheduleStore.scheduleList[0]!.state === 'active');
  expect(held()[0]).toEqual([TURN_ON, TURN_OFF]);
});

test('a schedule that another lamp is to hear of, too, never looks given up meanwhile', async () => {
  const { scheduleStore, plan, lamps } = await open();
  const schedule = scheduleStore.findScheduleById(scheduleStore.addSchedule(plan()))!;
  const seen = new Set<string>();
  onTestFinished(autorun(() => void seen.add(schedule.uiState)));
  scheduleStore.restoreSchedules(lamps);
  await when(() => schedule.uiState === 'active');
  // A set keeps the order of first appearance, so this checks that no partial state came between
  // the two, though not how often each occurred.
  expect([...seen]).toEqual(['activating', 'active']);
});

test('who tries again while a lamp that has joined is being told reaches the others that missed the schedule, too', async () => {
  const { plan, scheduleStore, lamps, hardware, held } = await open();
  for (const lamp of hardware) lamp.power(false);
  const schedule = scheduleStore.findScheduleById(scheduleStore.addSchedule(plan()))!;
  await when(() => schedule.process!.problem);
  schedule.process!.cancel();
  for (const lamp of hardware) lamp.power(true);
  // Starts telling the one lamp while the other has missed the schedule as well. The retry adds
  // the devices that are still open to those in hand, and so reaches both.
  scheduleStore.followMembership(lamps[0]!);
  await schedule.process!.retry();
  expect(held()).toEqual([
    [TURN_ON, TURN_OFF],
    [TURN_ON, TURN_OFF],
  ]);
});

test('a lamp that missed how a schedule lost its end and got another start hears of both, or goes on as before', async () => {
  const { add, plan, scheduleStore, hardware, held, restart } = await open();
  const schedule = await add();
  hardware[0]!.power(false);
  scheduleStore.updateSchedule(schedule, plan({ start: at(21), end: undefined }));
  await when(() => schedule.process!.problem);
  schedule.process!.cancel();
  await vi.advanceTimersByTimeAsync(60_000);
  hardware[0]!.power(true);
  const { network } = await restart();
  await vi.advanceTimersByTimeAsync(10_000);
  // Untouched, not half changed: with only the end cleared, the first lamp would still turn on at
  // 22:00, with nothing to turn it off at 06:00.
  expect(held()).toEqual([
    [TURN_ON, TURN_OFF],
    [TURN_ON, NONE],
  ]);
  await network.scheduleStore.scheduleList[0]!.process!.retry();
  expect(held()[0]).toEqual([TURN_ON, NONE]);
});

test('a lamp that leaves a group whose schedule is off gives its registers back', async () => {
  const { add, network, lamps } = await open();
  const schedule = await add();
  schedule.toggle();
  await when(() => schedule.state === 'inactive');
  const { members } = network.groupStore.allGroup!;
  members.forget(lamps[0]!);
  network.scheduleStore.followMembership(lamps[0]!);
  // An inactive schedule still keeps two registers in each member, so leaving the group has to
  // free them, not merely clear their actions.
  await when(() => schedule.process!.done && lamps[0]!.schedules.scheduleRegistersCount === 0);
  expect([lamps[1]!.schedules.scheduleRegistersCount, schedule.uiState]).toEqual([2, 'inactive']);
});

test('a lamp that missed how a weekly schedule became one for once is told even when that is over', async () => {
  const { add, plan, scheduleStore, hardware, litAt, setClocks } = await open();
  const schedule = await add({ start: at(20), end: undefined, repeat: ['monday'] });
  hardware[0]!.power(false);
  scheduleStore.updateSchedule(schedule, plan({ start: at(13, 10), end: undefined }));
  await when(() => schedule.process!.problem);
  schedule.process!.cancel();
  vi.setTimerTickMode('manual');
  await vi.advanceTimersByTimeAsync(Date.parse('2026-03-02T13:11+01:00') - Date.now());
  vi.setTimerTickMode('nextTimerAsync');
  // 2 March is a Monday. The new start at 13:10 has passed, but the first lamp still holds the
  // weekly one for 20:00, so the schedule can't count as over.
  expect([schedule.uiState, schedule.isOver]).toEqual(['partially-inactive', false]);
  hardware[0]!.power(true);
  await schedule.process!.retry();
  await setClocks();
  // The first lamp stays dark at 20:01 because its weekly start has been replaced; the other one
  // is lit by the new start, which has no end.
  expect([schedule.uiState, litAt('2026-03-02T20:01+01:00')]).toEqual(['inactive', 'off on']);
});

test('a schedule whose deletion was left unfinished is off, and can be switched on', async () => {
  const { add, hardware, held } = await open();
  const schedule = await add();
  hardware[0]!.power(false);
  schedule.startScheduleDeletion();
  await when(() => schedule.process!.problem);
  schedule.process!.cancel();
  expect([schedule.uiState, schedule.isOn]).toEqual(['partially-inactive', false]);
  hardware[0]!.power(true);
  // Has to write to both lamps: one was cleared by the unfinished deletion, the other never heard
  // of it.
  schedule.toggle();
  await when(() => schedule.state === 'active');
  expect(held()).toEqual([
    [TURN_ON, TURN_OFF],
    [TURN_ON, TURN_OFF],
  ]);
});

test.each(['created', 'changed', 'deleted'] as const)(
  'an app that ends at any write while a schedule is %s leaves one that can be finished',
  async (change) => {
    // Each round opens a new home and lets the app end one write later than the round before.
    for (let writes = 0; writes < 8; writes += 1) {
      const { add, plan, scheduleStore, hardware, held, restart } = await open();
      const schedule = change === 'created' ? undefined : await add();
      const power = (isOn: boolean) => {
        for (const device of hardware) device.power(isOn);
      };
      // The lamps lose their power at the moment the app ends; otherwise a process still running
      // in memory could go on telling them.
      const revive = killAfter(mmkvService.mmkv, writes, () => power(false));
      if (change === 'created') scheduleStore.addSchedule(plan());
      if (change === 'changed')
        scheduleStore.updateSchedule(schedule!, plan({ start: at(23), end: undefined }));
      if (change === 'deleted') schedule!.startScheduleDeletion();
      await vi.advanceTimersByTimeAsync(10_000);
      revive();
      power(true);
      const { network } = await restart();
      for (const { process } of network.scheduleStore.scheduleList) await process?.retry();
      // Read again after the retries, since a deletion that has now been finished takes its
      // schedule off the list.
      const { scheduleList } = network.scheduleStore;
      const [lamp, other] = (network.deviceStore.realDevices as ScheduledDevice[]).map(({ schedules }) =>
        schedules.scheduleRegisters.map(({ state }) => state),
      );
      expect(lamp).toEqual(other);
      const entries = scheduleList.flatMap((schedule) => schedule.entries);
      // One set register for each entry, no more and no less. After a finished deletion there are
      // no entries, so the lamps must have no registers either.
      expect(lamp).toEqual(entries.map(() => 'set'));
      const actions = entries.map(({ scheduleRegister }) => scheduleRegister.action);
      for (const registers of held()) expect(registers.filter((action) => action !== NONE)).toEqual(actions);
    }
  },
);

test('no lamp waits for its schedule because others have no power', async () => {
  const { hardware, held, lamps, network, plan, scheduleStore } = await open(4);
  network.networkTaskScheduler.resume();
  for (const lamp of hardware.slice(0, 3)) lamp.power(false);
  // The lamps have to be known as silent before the schedule is planned, as the process sorts
  // silent devices last when it is set up.
  network.networkTaskScheduler.states.ask(lamps);
  await when(() => lamps.slice(0, 3).every(({ node }) => node.isSilent));
  scheduleStore.addSchedule(plan());
  // In the given order, the pauses of one second after each of the three silent lamps would
  // already use up this time, so the fourth is told by now only if it comes first.
  await vi.advanceTimersByTimeAsync(3000);
  expect(held()[3]).toHaveLength(2);
});
