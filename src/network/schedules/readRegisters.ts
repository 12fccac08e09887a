import compact from 'lodash/compact';
import type { ScheduledTime } from '@/bluetooth-mesh/values/ScheduledTime';
import type { ScheduledDevice } from '@/devices/parts/DeviceSchedules';
import type { DeviceScheduleRegister } from '@/mesh/formats/deviceSchedule';
import {
  isScheduleActionNone,
  type KvoScheduleRegister,
  SCHEDULE_ACTION,
  withoutAction,
} from '@/mesh/formats/scheduleRegister';
import { type Entries, heldIn, isUnused, registerIndexes } from './planRegisters';
import { isSameSecond } from './scheduleRegisters';

type Register = DeviceScheduleRegister;

/** "again": the user has seen what came of the first attempt. "by itself": nobody has asked for it. */
export type Attempt = 'first' | 'again' | 'by itself';

/** What was found in a register; no time if nothing there acts. */
interface Finding {
  register: Register;
  time?: ScheduledTime;
  /** What its schedule says. */
  entry?: KvoScheduleRegister;
  /** What the device was told there from here. */
  told?: readonly KvoScheduleRegister[];
}

/**
 * Looks up what the device holds in these registers, and which others it uses. "check": nothing is to change, the
 * question is only whether the device still does what it was told.
 */
export async function readRegisters(
  device: ScheduledDevice,
  registers: readonly Register[],
  entries: Entries,
  reason: Attempt | 'check',
): Promise<void> {
  const { schedules, mesh } = device;
  const { schedules: used } = await mesh.getScheduler();
  const isUsed = (index: number) => ((used >> index) & 1) === 1;
  const findings: Finding[] = [];
  for (const register of registers) {
    // What is used where nothing of ours can be is somebody else's.
    if (isUsed(register.index) && isUnused(register, entries) && reason !== 'again') continue;
    const time = isUsed(register.index) ? await readEntry(device, register) : undefined;
    const entry = entries.get(register.meshScheduleId);
    findings.push({ register, time, entry, told: heldIn(register, entries) });
  }
  const isThisSchedule = findings.every(hasItsTime);
  const isMoved = reason === 'again' && !isThisSchedule && findings.some(isAtAnotherTime);
  for (const finding of findings) {
    // Others go on with all of it: without its end, a light would be turned on and never off.
    const changes = isMoved && finding.time ? OF_OTHERS : conclude(finding, reason, isThisSchedule);
    if (changes) schedules.noteRegister(finding.register.meshScheduleId, changes);
  }
  const own = new Set(
    schedules.scheduleRegisters.filter((one) => !isUnused(one, entries)).map(({ index }) => index),
  );
  // Another phone may have emptied some since the device said which it uses.
  const emptied = new Set(findings.filter(({ time }) => !time).map(({ register }) => register.index));
  schedules.takenByOthers = new Set(
    registerIndexes.filter((index) => isUsed(index) && !own.has(index) && !emptied.has(index)),
  );
}

async function readEntry({ mesh }: ScheduledDevice, { index }: Register): Promise<ScheduledTime | undefined> {
  const { scheduledTime } = await mesh.getSchedulerAction(index);
  return scheduledTime?.action === SCHEDULE_ACTION.NONE ? undefined : scheduledTime;
}

/** The device has lost what it was told there, whatever was to come next. */
const OF_OTHERS: Partial<Register> = { held: [], state: 'set', isOverwritten: undefined };
/** Nobody knows what exactly, but it is to be as the schedule says. */
const OURS: Partial<Register> = { held: undefined, isOverwritten: undefined };

/** What is known of a register now. Nothing if that is as before. */
function conclude(
  { register, time, entry, told }: Finding,
  reason: Attempt | 'check',
  /** Others have at most finished it or switched it on. */
  isThisSchedule: boolean,
): Partial<Register> | undefined {
  const { state, isOverwritten } = register;
  const isUntold = !isOverwritten && told?.length === 0;
  if (!time) {
    if (isUntold) return undefined;
    // Others have switched it off, and may switch it on again.
    const before = state === 'clearing' ? [] : (told ?? compact([entry]));
    return { held: before.map(withoutAction), isOverwritten: undefined };
  }
  const wasOff = told?.some(({ action }) => isScheduleActionNone(action));
  const own = told?.filter((one) => isSame(one, time)) ?? [];
  if (own.length === 0 && isSame(entry, time) && (isThisSchedule || !(isUntold || wasOff))) own.push(entry);
  if (own.length > 0) {
    const held = own.map((one) => ({ ...one, second: time.second }));
    return reason === 'check' && !isOverwritten ? undefined : { held, isOverwritten: undefined };
  }
  // Whatever is there counts as ours if nobody knows what we have written.
  if (isUntold || !told) return undefined;
  if (!entry || reason === 'by itself') return OF_OTHERS;
  // The register of what is switched off is free for others, but hardly at the same time of day.
  if (reason === 'check' && wasOff && !told.some((one) => isSameTime(one, time))) return undefined;
  const isToAct = state !== 'clearing' && !isScheduleActionNone(entry.action);
  // What is switched on again acts beside what others have planned meanwhile.
  if ((reason === 'again' && isOverwritten) || (wasOff && isToAct)) return isThisSchedule ? OURS : OF_OTHERS;
  return { held: told, isOverwritten: true };
}

const hasItsTime = ({ time, entry, told = [] }: Finding): boolean =>
  !time || compact([entry, ...told]).some((one) => isSameTime(one, time));

/** What only turns off there says nothing of the start: that is still ours, and would turn on for ever. */
const isAtAnotherTime = ({ register, time, told = [] }: Finding): boolean =>
  time !== undefined &&
  time.action !== SCHEDULE_ACTION.TURN_OFF &&
  register.isOverwritten === true &&
  told.some((one) => isSameDay(one, time));

/** But for what a device may keep in its own way: a fade that it doesn't know, and the number of no scene. */
export const isSame = (
  entry: KvoScheduleRegister | undefined,
  held: ScheduledTime,
): entry is KvoScheduleRegister =>
  entry !== undefined &&
  entry.action === held.action &&
  (entry.action !== SCHEDULE_ACTION.SCENE_RECALL || entry.sceneNumber === held.scene) &&
  isSameTime(entry, held);

const isSameTime = (entry: KvoScheduleRegister, held: ScheduledTime): boolean =>
  isSameDay(entry, held) &&
  entry.hour === held.hour &&
  entry.minute === held.minute &&
  isSameSecond(entry.second, held.second);

const isSameDay = (entry: KvoScheduleRegister, held: ScheduledTime): boolean =>
  (['year', 'month', 'day', 'dayOfWeek'] as const).every((field) => entry[field] === held[field]);
