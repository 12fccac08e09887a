import partition from 'lodash/partition';
import type { ScheduledDevice } from '@/devices/parts/DeviceSchedules';
import type { KvoMeshScheduleData } from '@/mesh/formats/schedule';
import { isActive, type Schedule } from './Schedule';

/**
 * Gives the entries of a schedule their registers on the devices that it acts on, and has all others give theirs
 * back. Nothing is sent yet.
 */
export function placeEntries(
  entries: readonly KvoMeshScheduleData[],
  devices: readonly ScheduledDevice[],
  all: readonly ScheduledDevice[],
): void {
  for (const device of devices) placeOn(device, entries);
  clearEntries(
    entries,
    all.filter((device) => !devices.includes(device)),
  );
}

/** Those that never held the entries have nothing to clear. */
export function clearEntries(
  entries: readonly KvoMeshScheduleData[],
  devices: readonly ScheduledDevice[],
): void {
  for (const { schedules } of devices) for (const entry of entries) schedules.markForScheduleDeletion(entry);
}

/**
 * All or none: a light that is turned on and never off is worse than one that stays dark. A device without room for
 * what is new goes on as before, and with what it is to forget it does that.
 */
function placeOn({ schedules }: ScheduledDevice, entries: readonly KvoMeshScheduleData[]): void {
  const [held, missing] = partition(entries, (entry) => schedules.scheduleInfo(entry));
  // What is switched off needs no room.
  const added = entries.some(isActive) ? missing : [];
  const hasRoom = added.length <= schedules.freeScheduleRegisters.length;
  for (const entry of missing) schedules.forgetConflict(entry);
  const isKept = (entry: KvoMeshScheduleData) => schedules.scheduleInfo(entry)?.state !== 'clearing';
  for (const entry of hasRoom ? [...held, ...added] : held.filter(isKept)) schedules.upsertSchedule(entry);
  if (!hasRoom) for (const entry of added) schedules.noteConflict(entry);
}

/** The device has too few free registers for the schedule. */
export const isAtLimit = (
  { schedules }: ScheduledDevice,
  entries: readonly Pick<KvoMeshScheduleData, 'id'>[],
): boolean => entries.some(({ id }) => schedules.conflictingSchedules.includes(id));

/** Those whose last change the device has yet to be told of, and can be. */
export function openEntries<Entry extends Pick<KvoMeshScheduleData, 'id'>>(
  device: ScheduledDevice,
  entries: readonly Entry[],
): Entry[] {
  const isFull = isAtLimit(device, entries);
  return entries.filter((entry) => {
    const state = device.schedules.scheduleInfo(entry)?.state;
    return state === 'clearing' || (state === 'setting' && !isFull);
  });
}

export const isOpenOn = (device: ScheduledDevice, { entries }: Pick<Schedule, 'entries'>): boolean =>
  openEntries(device, entries).length > 0;
