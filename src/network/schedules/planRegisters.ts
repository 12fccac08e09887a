import partition from 'lodash/partition';
import { compareStructural } from 'mobx';
import type {
  DeviceScheduleRegister,
  ScheduledDevice,
  ScheduleRegisterIndex,
} from '@/mesh/formats/deviceSchedule';
import type { KvoMeshScheduleData, MeshScheduleId } from '@/mesh/formats/schedule';
import {
  isScheduleActionNone,
  type KvoScheduleRegister,
  KvoScheduleRegisterSchema,
  scheduleRegisterCount,
} from '@/mesh/formats/scheduleRegister';

/** What is known of a device's registers: who uses each of them, and who found none. */
export type RegisterTable = Pick<ScheduledDevice, 'scheduleRegisters' | 'conflictingSchedules'>;

/** What schedules say, by the ids of their entries. */
export type Entries = ReadonlyMap<MeshScheduleId, KvoScheduleRegister>;

type Entry = KvoMeshScheduleData;
type Register = DeviceScheduleRegister;

export const registerIndexes = Array.from(
  { length: scheduleRegisterCount },
  (_, index) => index as ScheduleRegisterIndex,
);
const registerFields = Object.keys(KvoScheduleRegisterSchema.fields) as (keyof KvoScheduleRegister)[];

/**
 * What should each register of a device hold? Compares the schedules that it is to follow with what it holds as far as
 * we know. Nothing is sent, and comparing again changes nothing.
 *
 * | Wanted                         | It may hold              | The register                                     |
 * | ------------------------------ | ------------------------ | ------------------------------------------------ |
 * | an entry                       | exactly that             | is "set"                                         |
 * | an entry                       | nothing or other entries | is "setting": to be written                      |
 * | an entry                       | something of others      | is left to them; the entry takes the next free   |
 * | an entry that is switched off  | nothing that acts        | is "set", and reserved                           |
 * | nothing: deleted, left or over | an entry                 | is "clearing": to be written without an action   |
 * | nothing                        | one that is switched off | is "clearing": others may have switched it on    |
 * | nothing                        | nothing                  | is free                                          |
 *
 * A device gets all of a schedule or nothing: a light that is turned on and never off is worse than one that stays dark.
 * Without room for what is new it goes on as before, and is listed as full.
 */
export function planRegisters(
  { scheduleRegisters, conflictingSchedules }: RegisterTable,
  /** Those that the device is to follow. */
  schedules: readonly (readonly Entry[])[],
  /** What all schedules said when the table was last compared: whatever is "set" holds that. */
  said: Entries,
  takenByOthers: ReadonlySet<number> = new Set(),
): RegisterTable {
  const [taken, kept] = partition(
    scheduleRegisters,
    (register) => takenByOthers.has(register.index) && isUnused(register, said),
  );
  const registers = new Map(kept.map((register) => [register.meshScheduleId, register]));
  // The device did what these say until others took their registers.
  const lost = new Set(taken.filter(({ state }) => state === 'set').map(({ meshScheduleId: id }) => id));
  const full: MeshScheduleId[] = [];

  const expect = (register: Register, state: 'setting' | 'clearing'): void => {
    const held = heldIn(register, said);
    if (register.state !== state)
      registers.set(register.meshScheduleId, { ...register, state, ...(held && { held }) });
  };
  const release = (register: Register): void => {
    if (isUnused(register, said)) registers.delete(register.meshScheduleId);
    else expect(register, 'clearing');
  };
  const keep = ({ id, scheduleRegister }: Entry): void => {
    const register = registers.get(id);
    if (!register) return;
    if (!holds(register, scheduleRegister, said)) expect(register, 'setting');
    else if (register.state !== 'set') registers.set(id, { ...register, state: 'set' });
  };

  const wanted = new Set(schedules.flat().map(({ id }) => id));
  for (const register of registers.values()) if (!wanted.has(register.meshScheduleId)) release(register);

  for (const entries of schedules) {
    const missing = entries.some(isActive) ? entries.filter(({ id }) => !registers.has(id)) : [];
    const used = new Set([...registers.values()].map(({ index }) => index));
    const free = registerIndexes.filter((index) => !used.has(index) && !takenByOthers.has(index));
    // Nobody knows yet whether others have given back registers.
    const isWaiting =
      missing.some(({ id }) => conflictingSchedules.includes(id)) &&
      entries.every(({ id, scheduleRegister }) => isSameEntry(said.get(id), scheduleRegister));
    if (missing.length <= free.length && !isWaiting) {
      for (const [place, { id }] of missing.entries())
        registers.set(id, { index: free[place]!, meshScheduleId: id, state: 'setting', held: [] });
      entries.forEach(keep);
      continue;
    }
    full.push(...missing.map(({ id }) => id));
    const start = registers.get(entries[0]!.id);
    const isHalved = missing.some(({ id }) => lost.has(id));
    const goesOn = !isHalved && start !== undefined && start.state !== 'clearing' && !isIdle(start, said);
    for (const entry of entries) {
      const register = registers.get(entry.id);
      if (goesOn) keep(entry);
      else if (register) release(register);
    }
  }
  return { scheduleRegisters: [...registers.values()], conflictingSchedules: full };
}

/** The device has too few free registers for a schedule with these entries. */
export const isFull = (
  { conflictingSchedules }: Pick<RegisterTable, 'conflictingSchedules'>,
  ids: readonly MeshScheduleId[],
): boolean => ids.some((id) => conflictingSchedules.includes(id));

/** What the device has yet to be told of these entries. One that is full for them goes on as before. */
export function openRegisters(table: RegisterTable, ids: readonly MeshScheduleId[]): Register[] {
  const goesOn = isFull(table, ids);
  return table.scheduleRegisters.filter(
    ({ meshScheduleId, state }) =>
      (state === 'clearing' || (state === 'setting' && !goesOn)) && ids.includes(meshScheduleId),
  );
}

/** An entry without an action stays on the devices, and does nothing there. */
export const isActive = ({ scheduleRegister }: Pick<Entry, 'scheduleRegister'>): boolean =>
  !isScheduleActionNone(scheduleRegister.action);

/** The device was told nothing there, or has lost it: whatever it holds is of others. */
export const isUnused = (register: Register, said: Entries): boolean =>
  !register.isOverwritten && heldIn(register, said)?.length === 0;

/** The device does nothing by it, unless others have written there. */
export const isIdle = (register: Register, said: Entries): boolean =>
  !register.isOverwritten &&
  (heldIn(register, said)?.every(({ action }) => isScheduleActionNone(action)) ?? false);

export const isSameEntry = (one?: KvoScheduleRegister, other?: KvoScheduleRegister): boolean =>
  one === other || registerFields.every((field) => compareStructural(one?.[field], other?.[field]));

/** What the device may hold there of us. Nothing if nobody knows. */
export const heldIn = ({ held, state, meshScheduleId }: Register, said: Entries): Register['held'] => {
  const entry = said.get(meshScheduleId);
  return held ?? (state === 'set' && entry ? [entry] : undefined);
};

function holds(register: Register, wanted: KvoScheduleRegister, said: Entries): boolean {
  if (isScheduleActionNone(wanted.action)) return isIdle(register, said);
  const held = heldIn(register, said);
  return !register.isOverwritten && held?.length === 1 && isSameEntry(held[0], wanted);
}
