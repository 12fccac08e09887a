/*
 * Checks how planRegisters settles what each register of a device is to hold. The cases describe a
 * device in short form; plan builds the table and maps from that, runs the comparison twice and
 * returns lines of text to compare. The first table covers what is wanted against what may be
 * held, the second a device with a single free register. The last test calls planRegisters
 * directly, since it has to carry the result of one comparison into another with other schedules.
 */
import { describe, expect, test } from 'vitest';
import type { DeviceScheduleRegister, ScheduleRegisterIndex } from '@/mesh/formats/deviceSchedule';
import type { MeshScheduleId } from '@/mesh/formats/schedule';
import {
  type KvoScheduleRegister,
  parseScheduleRegister,
  SCHEDULE_ACTION,
  withoutAction,
} from '@/mesh/formats/scheduleRegister';
import { type Entries, planRegisters } from './planRegisters';

/**
 * The prefix "entry " is six characters long, and plan cuts it off again with slice(6). Change
 * both together.
 */
const idOf = (name: string) => `entry ${name}` as MeshScheduleId;

/** Every day at that hour. */
const at = (hour: number): KvoScheduleRegister =>
  parseScheduleRegister({
    ...{ year: 100, month: 4095, day: 0, dayOfWeek: 127, hour, minute: 0, second: 0 },
    ...{ action: SCHEDULE_ACTION.TURN_ON, transitionTime: { resolution: 0, steps: 0 }, sceneNumber: 0 },
  });
/**
 * The same time without an action: it counts as switched off, so it asks for no new register.
 */
const off = (hour: number) => withoutAction(at(hour));

/**
 * An omitted "held" differs from an empty one. With state "set" it means whatever "said" has for
 * the entry, with "setting" that nobody knows; [] means that nothing of ours is there.
 */
type Row = Omit<DeviceScheduleRegister, 'index' | 'meshScheduleId'> & { of?: string; at?: number };
const register = ({ of = 'a', at: index = 0, ...row }: Row): DeviceScheduleRegister => ({
  index: index as ScheduleRegisterIndex,
  meshScheduleId: idOf(of),
  ...row,
});

type Schedule = Record<string, KvoScheduleRegister>;
const entriesOf = (schedule: Schedule) =>
  Object.entries(schedule).map(([name, scheduleRegister]) => ({ id: idOf(name), scheduleRegister }));

/**
 * All fields are optional, so that a case names only what matters to it.
 */
interface Case {
  rows?: readonly Row[];
  /**
   * Entries that an earlier comparison listed as having no room.
   */
  full?: readonly string[];
  /**
   * The order counts: earlier schedules get free registers first.
   */
  wanted?: readonly Schedule[];
  /**
   * What the schedules said at the last comparison, which a "set" row without "held" is taken to
   * hold.
   */
  said?: Schedule;
  /**
   * Indexes of registers that others use.
   */
  taken?: readonly number[];
}

/** Such as "0 a set". */
function plan({ rows = [], full = [], wanted = [], said = {}, taken = [] }: Case) {
  const table = { scheduleRegisters: rows.map(register), conflictingSchedules: full.map(idOf) };
  const schedules = wanted.map(entriesOf);
  // Where an id occurs twice the later one wins, so in [said, ...wanted] the new entries replace
  // the old, as they would before a next comparison.
  const entries = (all: readonly Schedule[]): Entries =>
    new Map(all.flatMap(entriesOf).map(({ id, scheduleRegister }) => [id, scheduleRegister]));
  const planned = planRegisters(table, schedules, entries([said]), new Set(taken));
  // Comparing again changes nothing.
  expect(planRegisters(planned, schedules, entries([said, ...wanted]), new Set(taken))).toEqual(planned);
  // Registers come first, then the entries without room, so the expected lists must keep that
  // order.
  return [
    ...planned.scheduleRegisters.map(
      ({ index, meshScheduleId, state }) => `${index} ${meshScheduleId.slice(6)} ${state}`,
    ),
    ...planned.conflictingSchedules.map((id) => `${id.slice(6)} has no room`),
  ];
}

// The first two strings only complete the title: what is wanted, then what may be held. With
// registers 0 and 1 taken and nothing of ours held at 0, the row is dropped and the entry moves to
// 2.
test.each<[string, string, Case, string[]]>([
  [
    'an entry',
    'exactly that',
    { wanted: [{ a: at(7) }], rows: [{ state: 'setting', held: [at(7)] }] },
    ['0 a set'],
  ],
  [
    'an entry',
    'what it said before',
    { wanted: [{ a: at(9) }], said: { a: at(7) }, rows: [{ state: 'set' }] },
    ['0 a setting'],
  ],
  [
    'an entry',
    'one of two',
    { wanted: [{ a: at(7) }], rows: [{ state: 'setting', held: [at(7), at(9)] }] },
    ['0 a setting'],
  ],
  ['an entry', 'nothing', { wanted: [{ a: at(7) }] }, ['0 a setting']],
  [
    'an entry',
    'what nobody knows',
    { wanted: [{ a: at(7) }], rows: [{ state: 'setting' }] },
    ['0 a setting'],
  ],
  [
    'an entry',
    'something of others, where nothing of us was',
    { wanted: [{ a: at(7) }], rows: [{ state: 'setting', held: [] }], taken: [0, 1] },
    ['2 a setting'],
  ],
  [
    'an entry',
    'something of others in its place',
    { wanted: [{ a: at(7) }], rows: [{ state: 'set', held: [at(7)], isOverwritten: true }] },
    ['0 a setting'],
  ],
  ['nothing', 'what a schedule says', { said: { a: at(7) }, rows: [{ state: 'set' }] }, ['0 a clearing']],
  ['nothing', 'what nobody knows', { rows: [{ state: 'set' }] }, ['0 a clearing']],
  ['nothing', 'what is switched off', { said: { a: off(7) }, rows: [{ state: 'set' }] }, ['0 a clearing']],
  ['nothing', 'nothing', { rows: [{ state: 'setting', held: [] }] }, []],
  [
    'what is switched off',
    'what it said before',
    { wanted: [{ a: off(7) }], said: { a: at(7) }, rows: [{ state: 'set' }] },
    ['0 a setting'],
  ],
  [
    'what is switched off',
    'nothing',
    { wanted: [{ a: off(7) }], rows: [{ state: 'setting', held: [] }] },
    ['0 a set'],
  ],
  [
    'what is switched off',
    'something of others, where nothing of us was',
    { wanted: [{ a: off(7) }], rows: [{ state: 'setting', held: [] }], taken: [0] },
    [],
  ],
  ['what is switched off', 'nothing, and it has no register', { wanted: [{ a: off(7) }] }, []],
])('a device that is to hold %s, and may hold %s', (_, __, given, expected) => {
  expect(plan(given)).toEqual(expected);
});

describe('a device with one free register', () => {
  // Registers 0 to 14 belong to others, which leaves 15 as the only one to give out.
  const others = Array.from({ length: 15 }, (_, index) => index);
  // Where a start is already held at 15, no register is free for "b" and "c". The device keeps
  // following the start, unless its end was "set" in a register that others took: then the start
  // is cleared as well.
  test.each<[string, Case, string[]]>([
    ['takes a start alone', { wanted: [{ a: at(7) }] }, ['15 a setting']],
    [
      'takes no start without its end',
      { wanted: [{ a: at(7), b: at(8) }] },
      ['a has no room', 'b has no room'],
    ],
    [
      'goes on with the start that it has',
      { wanted: [{ a: at(6), b: at(8), c: at(9) }], said: { a: at(7) }, rows: [{ at: 15, state: 'set' }] },
      ['15 a setting', 'b has no room', 'c has no room'],
    ],
    [
      'gives back a start whose end others have taken',
      {
        wanted: [{ a: at(7), b: at(8), c: at(9) }],
        said: { a: at(7), b: at(8), c: at(9) },
        rows: [
          { at: 15, state: 'set' },
          { of: 'b', at: 14, state: 'set', held: [] },
        ],
      },
      ['15 a clearing', 'b has no room', 'c has no room'],
    ],
    [
      'gives back an end without its start',
      {
        wanted: [{ a: at(6), b: at(8), c: at(9) }],
        said: { b: at(8) },
        rows: [{ of: 'b', at: 15, state: 'set' }],
      },
      ['15 b clearing', 'a has no room', 'c has no room'],
    ],
    [
      'waits until it was asked who uses the others',
      { wanted: [{ a: at(7) }], said: { a: at(7) }, full: ['a'] },
      ['a has no room'],
    ],
    [
      'tries again when the schedule has changed',
      { wanted: [{ a: at(8) }], said: { a: at(7) }, full: ['a'] },
      ['15 a setting'],
    ],
    [
      'serves the schedules in turn',
      { wanted: [{ a: at(7) }, { b: at(8) }] },
      ['15 a setting', 'b has no room'],
    ],
  ])('%s', (_, given, expected) => {
    expect(plan({ ...given, taken: others })).toEqual(expected);
  });
});

test('a device that never heard of a schedule is told, though the app ended as it stored that this is switched off', () => {
  // Still to be written, and known to hold nothing of ours.
  const missed = { scheduleRegisters: [register({ state: 'setting', held: [] })], conflictingSchedules: [] };
  const [on, switchedOff] = [at(7), off(7)].map((entry) => entriesOf({ a: entry }));
  // Stays the same for both calls, as if the app had stored the table but not what the schedule
  // now says.
  const said: Entries = new Map([[idOf('a'), at(7)]]);
  // An empty register does nothing, which satisfies the switched-off entry, so it becomes "set"
  // but keeps held: [].
  const stored = planRegisters(missed, [switchedOff!], said);
  // The kept [] outranks "said". Without it the register would pass for holding at(7), and the
  // device would never be told.
  expect(planRegisters(stored, [on!], said).scheduleRegisters).toMatchObject([{ state: 'setting' }]);
});
