import unionWith from 'lodash/unionWith';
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
import { type Entries, isIdle, isSameEntry, openRegisters } from './planRegisters';
import { type Attempt, isSame, readRegisters } from './readRegisters';

type Register = DeviceScheduleRegister;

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

function contentOf({ meshScheduleId, state }: Register, entries: Entries): KvoScheduleRegister {
  const entry = entries.get(meshScheduleId) ?? NOTHING;
  return state === 'clearing' ? withoutAction(entry) : entry;
}

/** What ends comes first: no device acts by half of a change. */
const firstToWrite = (registers: readonly Register[], entries: Entries): Register =>
  registers.find((register) => isScheduleActionNone(contentOf(register, entries).action)) ?? registers[0]!;
