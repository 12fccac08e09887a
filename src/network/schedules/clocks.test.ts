/*
 * Drives simulated lamps through changes of the clocks, journeys and power cuts, and checks what
 * time they keep and when they are lit. The first table is the exception: it only plans registers.
 * Two clocks matter: that of the phone, which vitest fakes, and simulator.clock, by which the
 * lamps live and which can be moved apart from it. Many tests pair end, which closes a visit to
 * the app, with restart, which begins the next one. They then look at hardware, so at the lamps
 * themselves and not at what the app believes of them.
 */
import { when } from 'mobx';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { ALL_NODES } from '@/bluetooth-mesh/stack/addresses';
import { TaiSeconds } from '@/bluetooth-mesh/values/meshTime';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { timeService } from '@/core/services/TimeService';
import { GroupId } from '@/mesh/formats/schedule';
import { SCHEDULE_ACTION } from '@/mesh/formats/scheduleRegister';
import { at, makeSchedule, planFor } from '@/simulator/bench/makeSchedule';
import { openBench } from '@/simulator/bench/openBench';
import { lifelikeMesh, type MeshManners, type Simulator } from '@/simulator/home/Simulator';
import { NetworkClock } from './NetworkClock';
import { scheduleRegistersOf } from './scheduleRegisters';

/**
 * Calls of vi.mock are moved above the imports, so the object that its factory returns has to be
 * hoisted, too. phoneCalendar hands out this same object, which lets a test travel by setting
 * timeZone.
 */
const phone = vi.hoisted(() => ({ timeZone: 'Europe/Berlin' }));
vi.mock('@/platform/calendar', () => ({ phoneCalendar: () => phone }));

const LAMP = 'com.orvanta.led.white';
const GROUP = '00000000-0000-4000-8000-000000000000';
const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

// The object outlives a test, so a journey in one test would otherwise set the time zone of the
// next.
beforeEach(() => {
  phone.timeZone = 'Europe/Berlin';
});

/** Some weeks go by, and the clocks are put forward. */
function changeClocks({ clock }: Simulator): void {
  // Timers stand still during the jump, so none of them fires halfway between the two dates.
  // Advancing by zero comes after the new date is set and adds no time of its own. Then timers run
  // by themselves again.
  vi.setTimerTickMode('manual');
  vi.setSystemTime('2026-04-01T08:00+02:00');
  clock.advance(0);
  vi.setTimerTickMode('nextTimerAsync');
}

// Times in the hour that is skipped move on by the length of the gap: in Berlin 2:10 becomes 3:10,
// on Lord Howe, with a gap of half an hour, 2:15 becomes 2:45. In the third row that would put the
// start at 3:30, behind the end at 3:10, so 2:30 stays. In October 2:10 comes twice and stays as
// it is. In Santiago the gap begins at midnight, so 0:30 becomes 1:30.
test.each([
  ['Europe/Berlin', '2026-03-29T01:30+01:00', '2:00', '2:30', '29 3:00, 29 3:30'],
  ['Europe/Berlin', '2026-03-28T20:00+01:00', '1:50', '2:10', '29 1:50, 29 3:10'],
  // The end comes before the start would.
  ['Europe/Berlin', '2026-03-29T01:30+01:00', '2:30', '3:10', '29 2:30, 29 3:10'],
  ['Europe/Berlin', '2026-10-25T01:30+02:00', '2:10', '2:30', '25 2:10, 25 2:30'],
  ['Australia/Sydney', '2026-10-04T01:30+10:00', '1:45', '2:30', '4 1:45, 4 3:30'],
  ['Australia/Lord_Howe', '2026-10-04T01:30+10:30', '1:45', '2:15', '4 1:45, 4 2:45'],
  ['America/Santiago', '2026-09-05T22:00-04:00', '23:00', '0:30', '5 23:00, 6 1:30'],
])('once in %s, after %s, from %s to %s: %s', (timezone, now, start, end, expected) => {
  // No bench is opened here, so the test fakes the clock itself. The real timers come back when it
  // finishes, also if it fails.
  vi.useFakeTimers({ now: Date.parse(now) });
  onTestFinished(() => void vi.useRealTimers());
  phone.timeZone = timezone;
  const clock = new NetworkClock(timeService);
  const plan = planFor({ groupStore: { allGroup: { id: GROUP } } });
  // Without a repeat the registers name a day of the month, as in "29 3:00". With Sunday alone the
  // day reads 0, and the hours stay as they were chosen.
  const text = (repeat: ['sunday'] | []) => {
    const registers = scheduleRegistersOf({ ...plan, start: at(start), end: at(end), repeat }, clock);
    return [registers.start, registers.end!].map(
      ({ day, hour, minute }) => `${day} ${hour}:${String(minute).padStart(2, '0')}`,
    );
  };
  expect(text([]).join(', ')).toBe(expected);
  // Each device sees to the hours of its own days.
  expect(text(['sunday'])).toEqual([`0 ${start}`, `0 ${end}`]);
});

// Names of the Etc zones have their sign reversed, so three hours ahead of UTC is Etc/GMT-3. They
// know whole hours only, which is why the offsets with half an hour are expected to give the name
// of a place.
test.each([
  ['GMT+03:00', 180, 'Etc/GMT-3'],
  ['GMT-09:30', -570, 'Pacific/Marquesas'],
  ['GMT+05:30', 330, 'Asia/Kolkata'],
  ['Etc/Unknown', 0, 'UTC'],
  ['Etc/Unknown', -300, 'Etc/GMT+5'],
  ['Asia/Kolkata', 330, 'Asia/Kolkata'],
])('a phone that calls its time zone "%s" can plan with it', async (timezone, minutes, known) => {
  phone.timeZone = timezone;
  if (timezone === 'Etc/Unknown') {
    // getTimezoneOffset counts the other way round: five hours behind UTC, -300 here, is 300
    // there. The spy sits on the prototype that all dates share, so it has to be taken off again
    // after the test.
    vi.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(-minutes);
    onTestFinished(() => void vi.restoreAllMocks());
  }
  expect(timeService.getCurrentTimezone()).toBe(known);
  const { network, simulator, hardware } = await openBench({ devices: [LAMP] });
  await makeSchedule(network, { start: at('22:00') });
  // 22:00 on the phone, as an instant: with 330 minutes it is 16:30 UTC, with -570 it is 7:30 UTC
  // on the next day. If the bench is already past it, the lamp is due a day later.
  const next = Date.UTC(2026, 2, 2, 22) - minutes * MINUTE;
  const due = next > Date.now() ? next : next + DAY;
  // Moves the lamps to the instant and then looks. The two instants are asked for in their order,
  // so the clock only goes forward.
  const isLitAt = (time: number) => {
    simulator.clock.advance(time - simulator.clock.now);
    return hardware[0]!.isOn;
  };
  expect([isLitAt(due - MINUTE), isLitAt(due + MINUTE)]).toEqual([false, true]);
});

// Both time zones have no summer time. Lagos shares Berlin's winter offset, so there only the
// coming change is wrong; in Kolkata the offset itself differs, too.
test.each([
  ['is given up', 'Africa/Lagos', 60],
  ['has no place in the new home', 'Asia/Kolkata', 330],
])('lamps that expect a summer time that %s keep the time', async (_, timezone, minutes) => {
  const { network, simulator, hardware, restart } = await openBench({ devices: [LAMP] });
  const repeat = ['monday', 'tuesday'] as const;
  await makeSchedule(network, { start: at('12:00'), end: at('13:00'), repeat });
  // On phones, dates keep their offset on a journey.
  phone.timeZone = timezone;
  await restart();
  // A Tuesday, two days after Berlin puts its clocks forward. Noon is 11:00 UTC in Lagos and 6:30
  // UTC in Kolkata. A lamp in Lagos that still went over to summer time would light up an hour
  // early and be lit at the first look, a minute before noon.
  const noon = Date.UTC(2026, 2, 31, 12) - minutes * MINUTE;
  // The four looks are at 11:59, 12:01, 12:59 and 13:01, so they catch a start or an end that is
  // off by more than a minute.
  const lit = [-1, 1, 59, 61].map((after) => {
    simulator.clock.advance(noon + after * MINUTE - simulator.clock.now);
    return hardware[0]!.isOn;
  });
  expect(lit).toEqual([false, true, true, false]);
});

test.each([
  ['told all', undefined],
  ['cut off before they know the next change', 'TimeZoneSet'],
  ['cut off before they know anything', 'TimeSet'],
])('after a change of the clocks, lamps that are %s keep the time', async (_, lost) => {
  const { network, simulator, hardware, end, restart } = await openBench({
    devices: Array.from({ length: 6 }, () => LAMP),
  });
  const repeat = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday'] as const;
  await makeSchedule(network, { start: at('12:00'), end: at('13:00'), repeat });
  end();
  changeClocks(simulator);
  // This is set only after the schedule has reached the lamps, so the losses strike the visit that
  // follows the change. Names are compared by their beginning, and "TimeSet" does not match
  // TimeZoneSet: the two cases lose different messages.
  simulator.accident = (message) => (lost && message.startsWith(lost) ? 'lose the message' : undefined);
  await restart(0, true);
  await vi.advanceTimersByTimeAsync(MINUTE);
  const noon = Date.parse('2026-04-02T12:00+02:00');
  // The looks are on a Thursday, and noon is 10:00 UTC by then. Lamps that had kept to winter time
  // would light up at 11:00 UTC, and the second look would count none.
  const lit = [-1, 1, 59, 61].map((after) => {
    simulator.clock.advance(noon + after * MINUTE - simulator.clock.now);
    return hardware.filter(({ isOn }) => isOn).length;
  });
  expect(lit).toEqual([0, 6, 6, 0]);
});

test('what is to end as the clocks are put forward ends then', async () => {
  const { network, simulator, hardware } = await openBench({ devices: [LAMP] });
  await makeSchedule(network, { start: at('1:30'), end: at('3:00'), repeat: ['sunday'] });
  // At 1:00 UTC clocks in Berlin go from 2:00 straight to 3:00. The end at 3:00 therefore falls on
  // the change itself, half an hour after the start at 1:30, and the looks are a minute to either
  // side.
  const summer = Date.UTC(2026, 2, 29, 1);
  const lit = [-1, 1].map((minutes) => {
    simulator.clock.advance(summer + minutes * MINUTE - simulator.clock.now);
    return hardware[0]!.isOn;
  });
  expect(lit).toEqual([true, false]);
});

test("a phone's clock that is put right while it is connected puts those of the lamps right", async () => {
  const { network, simulator, hardware } = await openBench({ devices: [LAMP] });
  await makeSchedule(network);
  vi.setSystemTime(Date.now() + 50 * MINUTE);
  // For the lamps it is as late as before.
  simulator.clock.advance(-50 * MINUTE);
  await vi.advanceTimersByTimeAsync(2 * MINUTE);
  // They may differ by less than two seconds, which leaves room for the time that the message
  // takes and for rounding.
  expect(Math.abs(hardware[0]!.time! - TaiSeconds.fromDate(new Date()))).toBeLessThan(2);
});

test('a phone that stays connected while the clocks change tells the lamps of the next change', async () => {
  const { network, simulator } = await openBench({ devices: [LAMP] });
  await makeSchedule(network);
  // Three minutes before the change at 1:00 UTC. The log is cleared at about 0:59, so what was
  // sent on connecting does not count, and the next three minutes contain the change.
  vi.setSystemTime('2026-03-29T00:57Z');
  await vi.advanceTimersByTimeAsync(2 * MINUTE);
  simulator.log.clear();
  await vi.advanceTimersByTimeAsync(3 * MINUTE);
  expect(simulator.log.messages.map(({ name }) => name)).toContain('TimeZoneSet');
});

test('a phone that has lost its date says so, and can still delete a schedule', async () => {
  const { network } = await openBench({ devices: [LAMP] });
  const schedule = await makeSchedule(network);
  const { clock } = network.scheduleStore;
  expect(clock.isDateWrong).toBe(false);
  vi.setSystemTime('1970-01-02');
  schedule.startScheduleDeletion();
  // The deletion has to go through although the date is wrong by decades. If it did not, this
  // would wait until the test runs out of time.
  await when(() => schedule.isDeleted);
  expect(clock.isDateWrong).toBe(true);
});

test('a lamp that is out of reach when the others hear the time after a power cut follows its schedule, too', async () => {
  const { network, simulator, hardware, end, restart } = await openBench({ devices: [LAMP, LAMP] });
  await makeSchedule(network);
  end();
  // The outer loop turns off all lamps before the first gets its power back. With the loops the
  // other way round, a lamp that still runs could tell the time to one that has just come back.
  // The other power cuts here are made in the same order.
  for (const isOn of [false, true]) for (const lamp of hardware) lamp.power(isOn);
  hardware[1]!.reach = 'by nobody';
  const app = await restart();
  app.network.networkTaskScheduler.resume();
  await vi.advanceTimersByTimeAsync(MINUTE / 2);
  // Makes sure that the second lamp did miss the time. Without this check the test could pass
  // although both had heard it at once.
  expect(hardware.map(({ time }) => time !== undefined)).toEqual([true, false]);
  hardware[1]!.reach = 'by everybody';
  await vi.advanceTimersByTimeAsync(MINUTE);
  simulator.clock.advance(DAY / 2);
  expect(hardware.map(({ isOn }) => isOn)).toEqual([true, true]);
});

/**
 * What TimeRoleSet is sent with: lamps with RELAY take the time from each other, those with
 * NO_ROLE only from a phone.
 */
const [NO_ROLE, RELAY] = [0, 2];

/** With Bluetooth 4, nodes are busy for long with each message. */
const slowMesh: MeshManners = { proxies: 'old', sendingTime: 650 };

// One visit is enough where lamps pass the time on, even for 30 of them. Where they don't, the
// phone has to reach each lamp, and the number of visits grows: 30 lamps in 6 visits make 5 a
// visit on average.
test.each([
  ['30 lamps that take the time from others', 30, RELAY, lifelikeMesh, 1],
  ['30 lamps that believe nobody but phones', 30, NO_ROLE, lifelikeMesh, 6],
  ['12 slow lamps that take the time from others', 12, RELAY, slowMesh, 1],
  ['3 slow lamps that take the time from others', 3, RELAY, slowMesh, 1],
  ['6 slow lamps that believe nobody but phones', 6, NO_ROLE, slowMesh, 7],
])(
  'after a power cut, %s follow their schedules after some short visits',
  async (_, size, role, mesh, visits) => {
    const { network, simulator, hardware, nodes, tell, end, restart } = await openBench({
      devices: Array.from({ length: size }, () => LAMP),
      mesh,
    });
    await makeSchedule(network);
    // The roles are set while the lamps are connected, before the power cut. One message is
    // awaited before the next is sent.
    for (const { meshAddress } of nodes) await tell(meshAddress, Messages.TimeRoleSet(role));
    end();
    for (const isOn of [false, true]) for (const lamp of hardware) lamp.power(isOn);
    for (let visit = 0; visit < visits; visit += 1) {
      await vi.advanceTimersByTimeAsync(MINUTE);
      await restart(0, true);
      await vi.advanceTimersByTimeAsync(5000);
      end();
    }
    // Half a day later the schedule has to have lit the lamps, which it can't do for one that
    // doesn't know the time. So this checks what the user sees, not only whether a clock is set.
    simulator.clock.advance(DAY / 2);
    expect(hardware.filter(({ isOn }) => !isOn)).toHaveLength(0);
  },
);

test('after a power cut, a look of a second at the app is enough for all lamps, though this phone has no schedules', async () => {
  const { hardware, end, restart } = await openBench({ devices: Array(20).fill(LAMP), mesh: lifelikeMesh });
  end();
  for (const isOn of [false, true]) for (const lamp of hardware) lamp.power(isOn);
  await vi.advanceTimersByTimeAsync(MINUTE);
  await restart(0, true);
  // No schedule is made here, so the app must find the missing time without one to give it a
  // reason to look.
  await vi.advanceTimersByTimeAsync(1000);
  end();
  expect(hardware.filter(({ time }) => time === undefined)).toHaveLength(0);
});

test('after a power cut, a first look at the app on a new phone is enough for all lamps', async () => {
  const { network, hardware, invite } = await openBench({
    devices: Array(20).fill(LAMP),
    mesh: lifelikeMesh,
  });
  // Only the link is let go, so the first phone's app stays open but can't tell the lamps the
  // time. What they know in the end comes by way of the phone that is invited.
  network.link.release();
  for (const isOn of [false, true]) for (const lamp of hardware) lamp.power(isOn);
  await invite('Ben');
  await vi.advanceTimersByTimeAsync(MINUTE / 2);
  expect(hardware.filter(({ time }) => time === undefined)).toHaveLength(0);
});

test('after a power cut, slow lamps are told the time though the one next to the phone is yet to be set up', async () => {
  const { network, hardware, nodes, end, restart } = await openBench({
    devices: Array(8).fill(LAMP),
    mesh: slowMesh,
  });
  await makeSchedule(network);
  nodes[0]!.backups.create();
  end();
  const others = hardware.slice(1);
  // The phone can talk to the first lamp only, and the others hear it through that one. A visit
  // that gave up on the lamp that is yet to be set up would leave them all without the time.
  for (const lamp of others) lamp.reach = 'by devices';
  for (const isOn of [false, true]) for (const lamp of hardware) lamp.power(isOn);
  for (let visit = 0; visit < 3; visit += 1) {
    await restart(MINUTE, true);
    await vi.advanceTimersByTimeAsync(5000);
    end();
  }
  expect(others.filter(({ time }) => time === undefined)).toHaveLength(0);
});

test('lamps that miss the time after a power cut, as all talk at once, hear it in the next visit', async () => {
  const { hardware, end, restart } = await openBench({ devices: Array(20).fill(LAMP) });
  end();
  for (const isOn of [false, true]) for (const lamp of hardware) lamp.power(isOn);
  const mends = hardware.map((lamp) => lamp.fail({ does: 'lose the message', message: 'TimeStatus' }));
  // The first lamp is mended at once, so 19 lamps miss the message at first.
  mends[0]!();
  const without: number[] = [];
  for (let visit = 0; visit < 2; visit += 1) {
    await restart(MINUTE, true);
    await vi.advanceTimersByTimeAsync(1000);
    end();
    // Lamps are counted before they are mended, so the first number shows the visit with the
    // losses and the second one without. Of 20 lamps, 5 know the time after the first second.
    without.push(hardware.filter(({ time }) => time === undefined).length);
    for (const mend of mends) mend();
  }
  // Some were told one by one.
  expect(without).toEqual([15, 0]);
});

test('after a power cut, all lamps hear the time though the one that connects the phone does not say that it has none', async () => {
  const { hardware, end, restart } = await openBench({ devices: Array(8).fill(LAMP) });
  end();
  for (const isOn of [false, true]) for (const lamp of hardware) lamp.power(isOn);
  // The lamp gets the question, and only its answer is lost. The app therefore hears nothing from
  // the lamp that it is connected to, and must learn of the power cut from another.
  hardware[0]!.fail({ does: 'lose the answer', message: 'TimeGet' });
  await restart(MINUTE, true);
  await vi.advanceTimersByTimeAsync(MINUTE / 4);
  expect(hardware.filter(({ time }) => time === undefined)).toHaveLength(0);
});

test('after a power cut, short visits soon stop telling all lamps the time, though some stay without power', async () => {
  const { simulator, hardware, end, restart } = await openBench({
    devices: Array(20).fill(LAMP),
    mesh: lifelikeMesh,
  });
  end();
  for (const lamp of hardware) lamp.power(false);
  // Two lamps stay off, so some questions remain without an answer in each of the five visits. An
  // app that took that for a power cut would tell all lamps the time again and again.
  for (const lamp of hardware.slice(2)) lamp.power(true);
  await vi.advanceTimersByTimeAsync(MINUTE);
  const toldAll: number[] = [];
  for (let visit = 0; visit < 5; visit += 1) {
    simulator.log.clear();
    await restart(MINUTE, true);
    await vi.advanceTimersByTimeAsync(3000);
    // Only messages to ALL_NODES count, not those to single lamps. The log is cleared before each
    // visit, so each number belongs to one visit.
    toldAll.push(simulator.log.messages.filter(({ destination }) => destination === ALL_NODES).length);
    end();
  }
  // By chance, an answer comes too late for the second one.
  expect([toldAll[0], toldAll.at(-1)]).toEqual([1, 0]);
});

test('after a power cut, lamps of which nothing is heard in the first visit hear the time in the next one', async () => {
  const { hardware, end, restart } = await openBench({ devices: Array(8).fill(LAMP) });
  end();
  for (const isOn of [false, true]) for (const lamp of hardware) lamp.power(isOn);
  // Without the name of a message, the lamps lose whatever is sent to them. The first lamp alone
  // answers in the visit of six seconds; after that the others are mended, and one second has to
  // do.
  const mends = hardware.slice(1).map((lamp) => lamp.fail({ does: 'lose the message' }));
  for (const duration of [6000, 1000]) {
    await restart(MINUTE, true);
    await vi.advanceTimersByTimeAsync(duration);
    end();
    for (const mend of mends) mend();
  }
  expect(hardware.filter(({ time }) => time === undefined)).toHaveLength(0);
});

test('if no lamp says whether it knows the time, as after a power cut, the next visit tells all', async () => {
  const { simulator, hardware, restart } = await openBench({ devices: Array(3).fill(LAMP) });
  const mends = hardware.map((lamp) => lamp.fail({ does: 'lose the answer', message: 'TimeGet' }));
  const toldAll: number[] = [];
  for (let visit = 0; visit < 3; visit += 1) {
    simulator.log.clear();
    await restart(MINUTE, true);
    await vi.advanceTimersByTimeAsync(MINUTE / 2);
    toldAll.push(simulator.log.messages.filter(({ destination }) => destination === ALL_NODES).length);
    for (const mend of mends) mend();
  }
  // The first visit hears no answer and tells nobody. In the second the lamps answer again, and
  // all are told nevertheless: the app has kept from the visit before that nothing was heard. The
  // third is quiet again.
  expect(toldAll).toEqual([0, 1, 0]);
});

test("lamps that follow only somebody else's schedules hear of the next change of the clocks, a few in each visit", async () => {
  const { simulator, hardware, end, restart } = await openBench({ devices: Array(8).fill(LAMP) });
  end();
  changeClocks(simulator);
  for (let visit = 0; visit < 2; visit += 1) {
    await restart(MINUTE, true);
    await vi.advanceTimersByTimeAsync(MINUTE / 2);
    end();
  }
  simulator.clock.advance(Date.parse('2026-11-02T12:30+01:00') - simulator.clock.now);
  // localTime holds the time on the wall as if it were UTC, so getUTCHours reads the lamp's own
  // hour. By November winter time is back: a lamp that was not told of that change would still be
  // two hours ahead of UTC and say 13.
  expect(hardware.map(({ localTime }) => new Date(localTime!).getUTCHours())).toEqual(Array(8).fill(12));
});

test('short visits tell all lamps the next change of the clocks, though some are off at the wall', async () => {
  const { network, simulator, hardware, end, restart } = await openBench({
    devices: Array(12).fill(LAMP),
    mesh: lifelikeMesh,
  });
  await makeSchedule(network, { repeat: ['monday'] });
  end();
  // Three of twelve lamps stay off, so nine are left to be checked at the end. The visits go on
  // for all twelve, as the app has to get past those that never answer.
  for (const index of [3, 6, 11]) hardware[index]!.power(false);
  changeClocks(simulator);
  for (let visit = 0; visit < 12; visit += 1) {
    await restart(MINUTE, true);
    await vi.advanceTimersByTimeAsync(5000);
    end();
  }
  simulator.clock.advance(Date.parse('2026-11-02T12:30+01:00') - simulator.clock.now);
  const working = hardware.filter(({ isRunning }) => isRunning);
  expect(working.map(({ localTime }) => new Date(localTime!).getUTCHours())).toEqual(Array(9).fill(12));
});

test.each([
  ['has just been', undefined],
  ['is just being', 'TimeZoneSet'],
] as const)(
  'after a power cut, a lamp that %s told the time alone does not speak for the others',
  async (_, lost) => {
    const { network, simulator, hardware, end, restart } = await openBench({ devices: Array(8).fill(LAMP) });
    await makeSchedule(network);
    end();
    // The second lamp is off as the visit begins, and those after it have power but lose what they
    // are sent. When it comes back during the visit, it is the one that the app can tell the time
    // alone.
    const [, last, ...others] = hardware;
    for (const lamp of hardware) lamp.power(false);
    for (const lamp of hardware) if (lamp !== last) lamp.power(true);
    for (const lamp of others) lamp.fail({ does: 'lose the message' });
    if (lost) last!.fail({ does: 'lose the message', message: lost });
    await restart(MINUTE, true);
    last!.power(true);
    await vi.advanceTimersByTimeAsync(10_000);
    end();
    simulator.log.clear();
    await restart(MINUTE, true);
    // One message to all right after the restart shows that the app still counts the others as
    // without the time. They go on losing messages, but the log holds what is sent, not what
    // arrives.
    expect(simulator.log.messages.filter(({ destination }) => destination === ALL_NODES)).toHaveLength(1);
  },
);

test('after a power cut, three visits are enough for lamps that believe nobody but phones, though some stay without power', async () => {
  const { network, hardware, nodes, tell, end, restart } = await openBench({
    devices: Array(12).fill(LAMP),
    mesh: lifelikeMesh,
  });
  await makeSchedule(network);
  for (const { meshAddress } of nodes) await tell(meshAddress, Messages.TimeRoleSet(NO_ROLE));
  end();
  for (const lamp of hardware) lamp.power(false);
  // Three of twelve lamps never get their power back. The nine others don't pass the time on, so
  // the phone has to find each of them within three times ten seconds.
  const working = hardware.filter((_, index) => ![2, 5, 8].includes(index));
  for (const lamp of working) lamp.power(true);
  for (let visit = 0; visit < 3; visit += 1) {
    await restart(MINUTE, true);
    await vi.advanceTimersByTimeAsync(10_000);
    end();
  }
  expect(working.filter(({ time }) => time === undefined)).toHaveLength(0);
});

test('a lamp that stays without power does not hide the next power cut from the app', async () => {
  const { network, hardware, nodes, tell, end, restart } = await openBench({
    devices: Array.from({ length: 6 }, () => LAMP),
    mesh: slowMesh,
  });
  await makeSchedule(network);
  for (const { meshAddress } of nodes) await tell(meshAddress, Messages.TimeRoleSet(NO_ROLE));
  const [broken, ...others] = hardware;
  broken!.power(false);
  // Two power cuts, with the broken lamp off during both. After the first the app has five minutes
  // to get used to its silence. The second has to be noticed all the same, in eight visits of five
  // seconds.
  for (const visits of [[5 * MINUTE], Array(8).fill(5000)]) {
    end();
    for (const isOn of [false, true]) for (const lamp of others) lamp.power(isOn);
    for (const duration of visits) {
      await restart(MINUTE, true);
      await vi.advanceTimersByTimeAsync(duration);
      end();
    }
    expect(others.filter(({ time }) => time === undefined)).toHaveLength(0);
  }
});

test('a lamp without schedules that believes nobody but phones looks like a power cut to one visit only', async () => {
  const { network, simulator, hardware, nodes, tell, end, restart, deviceStore } = await openBench({
    devices: Array.from({ length: 6 }, () => LAMP),
  });
  const [lamp, ...others] = deviceStore.realDevices;
  const scheduled = network.groupStore.createGroup('group', { name: 'Night' });
  // The first lamp is left out of the group, so the schedule is for the other five alone.
  scheduled.draft.selection.choose(others);
  await scheduled.draft.create();
  await makeSchedule(network, {
    target: { groupId: GroupId.make(scheduled.id), action: { type: SCHEDULE_ACTION.TURN_ON } },
  });
  for (const { meshAddress } of nodes) await tell(meshAddress, Messages.TimeRoleSet(NO_ROLE));
  end();
  // Only the lamp without schedules is in direct reach of the phone. It is found by its address,
  // as the list of devices and that of the hardware need not have the same order.
  for (const each of hardware)
    if (each.address !== lamp!.node.meshAddress.asNumber) each.reach = 'by devices';
  for (const isOn of [false, true]) for (const each of hardware) each.power(isOn);
  const toldAll: number[] = [];
  for (let visit = 0; visit < 2; visit += 1) {
    simulator.log.clear();
    await restart(MINUTE, true);
    await vi.advanceTimersByTimeAsync(MINUTE);
    toldAll.push(simulator.log.messages.filter(({ destination }) => destination === ALL_NODES).length);
    end();
  }
  expect(toldAll).toEqual([1, 0]);
});

test('after a power cut, slow lamps are told the time at once, though the answer that shows it gets lost at first', async () => {
  const { network, hardware, end, restart } = await openBench({
    devices: Array(12).fill(LAMP),
    mesh: slowMesh,
  });
  await makeSchedule(network);
  end();
  for (const isOn of [false, true]) for (const lamp of hardware) lamp.power(isOn);
  // Each lamp loses one answer only, so asking a second time succeeds. That has to happen within
  // the same visit of ten seconds, as there is no other.
  for (const lamp of hardware) lamp.fail({ does: 'lose the answer', message: 'TimeGet', times: 1 });
  await vi.advanceTimersByTimeAsync(MINUTE);
  await restart(0, true);
  await vi.advanceTimersByTimeAsync(10_000);
  expect(hardware.filter(({ time }) => time === undefined)).toHaveLength(0);
});

// The hour is that of 11:30 UTC on November 2: 12 in Berlin and 6 in New York, where summer time
// has ended the day before. A lamp that missed that change would say 13 or 7.
test.each([
  ['for all to follow the next change of the clocks', 'Europe/Berlin', false, 12],
  ['also if the home was without power before', 'Europe/Berlin', true, 12],
  ['also after a journey', 'America/New_York', false, 6],
])('with Bluetooth 4, a short visit for each lamp is enough, %s', async (_, timeZone, hadPowerCut, hour) => {
  const { network, simulator, hardware, end, restart } = await openBench({
    devices: [LAMP, LAMP, LAMP, LAMP, LAMP],
    mesh: slowMesh,
  });
  await makeSchedule(network, { repeat: ['monday'] });
  end();
  const look = async () => {
    await vi.advanceTimersByTimeAsync(MINUTE);
    await restart(0, true);
    await vi.advanceTimersByTimeAsync(5000);
    end();
  };
  if (hadPowerCut) {
    for (const isOn of [false, true]) for (const lamp of hardware) lamp.power(isOn);
    await look();
  }
  changeClocks(simulator);
  // The loop only counts: one visit for each lamp. A journey changes what all lamps have to know,
  // so it is followed by as many visits again.
  for (const _ of hardware) await look();
  if (timeZone !== phone.timeZone) {
    phone.timeZone = timeZone;
    for (const _ of hardware) await look();
  }
  simulator.clock.advance(Date.parse('2026-11-02T12:30+01:00') - simulator.clock.now);
  expect(hardware.map(({ localTime }) => new Date(localTime!).getUTCHours())).toEqual(Array(5).fill(hour));
});

test.each([
  ['has schedules', true],
  ['has none and was off while the clocks changed', false],
])(
  'a lamp that %s is told the time if it gets its power back while the app is open and no other lamp tells it',
  async (_, isScheduled) => {
    const { network, hardware, nodes, tell, end, restart } = await openBench({ devices: [LAMP, LAMP] });
    if (isScheduled) await makeSchedule(network);
    for (const { meshAddress } of nodes) await tell(meshAddress, Messages.TimeRoleSet(NO_ROLE));
    // The lamp that carries the phone's link must keep its power, as turning it off would end the
    // connection, too. So the other one is taken.
    const lamp = hardware.find(({ antenna }) => !antenna.hasLink)!;
    lamp.power(false);
    if (!isScheduled) {
      end();
      await restart(0, true);
      // The app is open from three minutes before the change until two minutes after it, while the
      // lamp is off. The lamp thus misses what is sent about the change.
      vi.setSystemTime('2026-03-29T00:57Z');
      await vi.advanceTimersByTimeAsync(5 * MINUTE);
    }
    lamp.power(true);
    await vi.advanceTimersByTimeAsync(10_000);
    expect(lamp.time).toBeDefined();
  },
);

test('a lamp that the link ended for before it was told the time comes first over the next', async () => {
  const { network, hardware, nodes, tell, simulator } = await openBench({
    devices: Array(30).fill(LAMP),
    mesh: lifelikeMesh,
  });
  await makeSchedule(network);
  for (const { meshAddress } of nodes) await tell(meshAddress, Messages.TimeRoleSet(NO_ROLE));
  await vi.advanceTimersByTimeAsync(MINUTE);
  const lamp = hardware.findLast(({ antenna }) => !antenna.hasLink)!;
  for (const isOn of [false, true]) lamp.power(isOn);
  // After 900 milliseconds the lamp has its power back, but the link is taken away before the app
  // has told it the time. The app has to remember that over the pause of a minute, and has ten
  // seconds to make up for it among 30 lamps.
  await vi.advanceTimersByTimeAsync(900);
  network.link.release();
  simulator.clock.advance(MINUTE);
  network.link.resume();
  await vi.advanceTimersByTimeAsync(10_000);
  expect(lamp.time).toBeDefined();
});

test('a lamp whose clock is wrong is told the time though it tells that to another one meanwhile', async () => {
  const { network, simulator, hardware, nodes } = await openBench({
    devices: [LAMP, LAMP, LAMP],
    mesh: lifelikeMesh,
  });
  await vi.advanceTimersByTimeAsync(10_000);
  // Puts the lamps 50 minutes ahead of the phone. They know a time, but a wrong one, so it is not
  // enough here that time is defined.
  simulator.clock.advance(50 * MINUTE);
  // With chance taken out, delays that are drawn at random come out the same in each run, and the
  // two tasks overlap as intended.
  vi.spyOn(Math, 'random').mockReturnValue(0);
  onTestFinished(() => void vi.restoreAllMocks());
  const [lamp, other] = hardware.filter(({ antenna }) => !antenna.hasLink);
  const node = nodes.find(({ meshAddress }) => meshAddress.asNumber === lamp!.address);
  // The promise is kept and not awaited yet, so the other lamp loses its power and gets it back
  // while this clock is being set.
  const setting = runPromiseSafe(network.networkTaskScheduler.clocks.set(node!));
  for (const isOn of [false, true]) other!.power(isOn);
  await setting;
  expect(Math.abs(lamp!.time! - TaiSeconds.fromDate(new Date()))).toBeLessThan(2);
});

test('a tap on a lamp whose clock is being set does not end that', async () => {
  const { network, simulator, hardware, nodes, deviceStore } = await openBench({ devices: [LAMP, LAMP] });
  // The lost answer keeps the first clock from being done when the lamp is tapped half a second
  // later. Without it the tap might come too late to disturb anything.
  hardware[0]!.fail({ does: 'lose the answer', message: 'TimeSet', times: 1 });
  simulator.log.clear();
  const setting = runPromiseSafe(network.networkTaskScheduler.clocks.setAll(nodes));
  await vi.advanceTimersByTimeAsync(500);
  await deviceStore.realDevices[0]!.output.onPressUiToggleDevice();
  await setting;
  const told = simulator.log.messages.filter(({ name }) => name === 'TimeZoneSet');
  // Each address appears once and in the order of the lamps. Had the tap ended the work, an
  // address would be missing; had it begun anew, one would come twice.
  expect(told.map(({ destination }) => destination)).toEqual(hardware.map(({ address }) => address));
});
