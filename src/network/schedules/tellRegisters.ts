import unionWith from 'lodash/unionWith';
import type { ScheduledTime } from '@/bluetooth-mesh/values/ScheduledTime';
import type { ScheduledDevice } from '@/devices/parts/DeviceSchedules';
import type { DeviceScheduleRegister } from '@/mesh/formats/deviceSchedule';
import type { MeshScheduleId } from '@/mesh/formats/schedule';
import {
  isScheduleActionNone,
  type KvoScheduleRegister,
  parseScheduleRegister,
  SCHEDULE_ACTION,
  withoutAction,
} from '@/mesh/formats/scheduleRegister';
import { scheduledTimeOf } from '@/mesh/schedules/scheduledTimeOf';
import {
  type Entries,
  heldIn,
  isIdle,
  isSameEntry,
  isUnused,
  openRegisters,
  registerIndexes,
} from './planRegisters';

type Register = DeviceScheduleRegister;

/** "again": the user has seen what came of the first attempt. "by itself": nobody has asked for it. */
export type Attempt = 'first' | 'again' | 'by itself';

/** What the registers are to hold. It can change while a device is being told. */
interface Plan {
  readonly entries: Entries;
  /** Plans the registers of the device anew after what was noted there, and stores them. */
  settle(device: ScheduledDevice): Promise<void>;
}

const NOTHING = parseScheduleRegister({
  year: 0,
  month: 0,
  day: 0,
  hour: 0,
  minute: 0,
  second: 0,
  dayOfWeek: 0,
  action: SCHEDULE_ACTION.NONE,
  transitionTime: { resolution: 0, steps: 0 },
  sceneNumber: 0,
});

/**
 * Brings what is open of these entries to the device. Each phone has a list of its own of who uses which register, so
 * the device is asked first: what another phone has written there stays. If that took the place of what the device was
 * told from here, nothing is written until the user asks again. Answers the entries that have taken a free register.
 */
export async function tellRegisters(
  device: ScheduledDevice,
  plan: Plan,
  idsOf: () => readonly MeshScheduleId[],
  attempt: Attempt,
): Promise<MeshScheduleId[]> {
  const { schedules } = device;
  const open = () => openRegisters(schedules, idsOf());
  const takeNote = async (id?: MeshScheduleId, changes: Partial<Register> = {}): Promise<void> => {
    if (id) schedules.noteRegister(id, changes);
    await plan.settle(device);
  };

  const ids = idsOf();
  // The user may save a schedule again, just to have it in order.
  const toRead =
    attempt === 'by itself'
      ? open()
      : schedules.scheduleRegisters.filter(({ meshScheduleId }) => ids.includes(meshScheduleId));
  if (toRead.length === 0) return [];
  if (!schedules.scheduleModelsBound) await schedules.bindSchedulerModels();
  await readRegisters(device, toRead, plan.entries, attempt);
  await takeNote();
  const added: MeshScheduleId[] = [];
  for (let left = open(); left.length > 0; left = open()) {
    if (left.some(({ isOverwritten }) => isOverwritten)) break;
    const register = firstToWrite(left, plan.entries);
    const { index, meshScheduleId: id, state, held } = register;
    const entry = contentOf(register, plan.entries);
    // The device may take it without an answer that arrives, or never hear of it.
    const before = held?.length === 0 ? [withoutAction(entry)] : held;
    await takeNote(id, { held: before && unionWith(before, [entry], isSameEntry) });
    await device.mesh.setSchedulerAction(index, scheduledTimeOf(entry));
    await takeNote(id, { held: state === 'clearing' ? [] : [entry] });
    if (isIdle(register, plan.entries) && !isScheduleActionNone(entry.action)) added.push(id);
  }
  return added;
}

/**
 * Another phone may have found the same registers free at the same moment, and written there, too. Rejects then: the
 * entries need others.
 */
export async function requireKept(
  device: ScheduledDevice,
  plan: Plan,
  added: readonly MeshScheduleId[],
): Promise<void> {
  const { schedules } = device;
  const lost: Register[] = [];
  for (const id of added) {
    const register = schedules.scheduleInfo({ id });
    const entry = plan.entries.get(id);
    if (register?.state !== 'set' || !entry) continue;
    const { scheduledTime } = await device.mesh.getSchedulerAction(register.index);
    if (scheduledTime && !isSame(entry, scheduledTime)) lost.push(register);
  }
  if (lost.length === 0) return;
  schedules.takenByOthers = new Set([...schedules.takenByOthers, ...lost.map(({ index }) => index)]);
  for (const { meshScheduleId } of lost) schedules.noteRegister(meshScheduleId, { held: [] });
  await plan.settle(device);
  throw new Error('Another phone has written to the same registers');
}

/** Looks up what the device holds in these registers, and which others it uses. */
export async function readRegisters(
  device: ScheduledDevice,
  registers: readonly Register[],
  entries: Entries,
  attempt: Attempt,
): Promise<void> {
  const { schedules, mesh } = device;
  const { schedules: used } = await mesh.getScheduler();
  const isUsed = (index: number) => ((used >> index) & 1) === 1;
  const found = new Map<Register, ScheduledTime | undefined>();
  for (const register of registers) {
    // What is used where nothing of ours can be is somebody else's.
    if (!isUsed(register.index)) found.set(register, undefined);
    else if (!isUnused(register, entries) || attempt === 'again')
      found.set(register, await readEntry(device, register));
  }
  // Then it is this schedule that others have finished or switched on, and nothing of theirs.
  const isThisSchedule = [...found].every(
    ([register, time]) =>
      !time ||
      [entries.get(register.meshScheduleId), ...(heldIn(register, entries) ?? [])].some(
        (entry) => entry && isSameTime(entry, time),
      ),
  );
  for (const [register, time] of found) {
    const changes = afterReading(register, time, entries, attempt, isThisSchedule);
    if (changes) schedules.noteRegister(register.meshScheduleId, changes);
  }
  const own = new Set(
    schedules.scheduleRegisters.filter((one) => !isUnused(one, entries)).map(({ index }) => index),
  );
  // Another phone may have emptied some since the device said which it uses.
  const emptied = new Set([...found].filter(([, time]) => !time).map(([{ index }]) => index));
  schedules.takenByOthers = new Set(
    registerIndexes.filter((index) => isUsed(index) && !own.has(index) && !emptied.has(index)),
  );
}

async function readEntry({ mesh }: ScheduledDevice, { index }: Register): Promise<ScheduledTime | undefined> {
  const { scheduledTime } = await mesh.getSchedulerAction(index);
  return scheduledTime?.action === SCHEDULE_ACTION.NONE ? undefined : scheduledTime;
}

/** What is known of a register now that somebody has looked. Nothing if that is as before. */
function afterReading(
  register: Register,
  found: ScheduledTime | undefined,
  entries: Entries,
  attempt: Attempt,
  isThisSchedule: boolean,
): Partial<Register> | undefined {
  const { state, isOverwritten } = register;
  const mayBeOurs = !isUnused(register, entries);
  if (!found) return mayBeOurs ? { held: [], isOverwritten: undefined } : undefined;
  const entry = entries.get(register.meshScheduleId);
  const told = heldIn(register, entries);
  const own = told?.filter((one) => isSame(one, found)) ?? [];
  if (own.length === 0 && isSame(entry, found) && (isThisSchedule || !isIdle(register, entries)))
    own.push(entry);
  if (own.length > 0)
    return state === 'set' && !isOverwritten ? undefined : { held: own, isOverwritten: undefined };
  // Whatever is there counts as ours if nobody knows what we have written.
  if (!mayBeOurs || !told) return undefined;
  const ofOthers = { held: [], isOverwritten: undefined };
  if (!entry || attempt === 'by itself') return ofOthers;
  if (attempt === 'again' && isOverwritten)
    return isThisSchedule ? { held: undefined, isOverwritten: undefined } : ofOthers;
  const isToAct = state !== 'clearing' && !isScheduleActionNone(entry.action);
  const wasOff = told.some(({ action }) => isScheduleActionNone(action));
  // What is switched on again finds another register, and acts beside what others have planned meanwhile.
  return isToAct && wasOff ? ofOthers : { held: told, isOverwritten: true };
}

/** But for what a device may keep in its own way: a fade that it doesn't know, and the number of no scene. */
const isSame = (entry: KvoScheduleRegister | undefined, held: ScheduledTime): entry is KvoScheduleRegister =>
  entry !== undefined &&
  entry.action === held.action &&
  (entry.action !== SCHEDULE_ACTION.SCENE_RECALL || entry.sceneNumber === held.scene) &&
  isSameTime(entry, held);

const isSameTime = (entry: KvoScheduleRegister, held: ScheduledTime): boolean =>
  (['year', 'month', 'day', 'hour', 'minute', 'second', 'dayOfWeek'] as const).every(
    (field) => entry[field] === held[field],
  );

function contentOf({ meshScheduleId, state }: Register, entries: Entries): KvoScheduleRegister {
  const entry = entries.get(meshScheduleId) ?? NOTHING;
  return state === 'clearing' ? withoutAction(entry) : entry;
}

/** What ends comes first: no device acts by half of a change. */
const firstToWrite = (registers: readonly Register[], entries: Entries): Register =>
  registers.find((register) => isScheduleActionNone(contentOf(register, entries).action)) ?? registers[0]!;
