import type { ScheduledDevice } from '@/devices/parts/DeviceSchedules';
import type { KvoMeshScheduleData } from '@/mesh/formats/schedule';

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

/** All or none: a light that is turned on and never off is worse than one that stays dark. */
function placeOn(device: ScheduledDevice, entries: readonly KvoMeshScheduleData[]): void {
  const held = entries.filter((entry) => device.schedules.scheduleInfo(entry));
  for (const entry of entries) device.schedules.upsertSchedule(entry);
  if (entries.every((entry) => device.schedules.scheduleInfo(entry))) return;
  for (const entry of entries) {
    // What the device has never been told needs no clearing.
    if (held.includes(entry)) device.schedules.markForScheduleDeletion(entry);
    else device.schedules.removeSchedule(entry);
  }
}

/** The device has too few free registers for the schedule. */
export const isAtLimit = (device: ScheduledDevice, entries: readonly KvoMeshScheduleData[]): boolean =>
  entries.some(({ id }) => device.schedules.conflictingSchedules.includes(id));

/** The device has yet to be told of the entry's last change. */
export const isOpen = (device: ScheduledDevice, entry: KvoMeshScheduleData): boolean => {
  const register = device.schedules.scheduleInfo(entry);
  return register !== undefined && register.state !== 'set';
};
