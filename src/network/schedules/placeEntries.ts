import type { ScheduledDevice } from '@/devices/parts/DeviceSchedules';
import type { MeshSchedule } from './MeshSchedule';

/**
 * Gives the entries of a schedule their registers on the devices that it acts on, and has all others give theirs
 * back. Nothing is sent yet.
 */
export function placeEntries(start: MeshSchedule, end: MeshSchedule | null): void {
  const entries = end ? [start, end] : [start];
  const { devices } = start;
  for (const device of devices) placeOn(device, entries);
  for (const entry of entries) {
    const others = entry.holders.filter((holder) => !devices.includes(holder));
    for (const device of others) device.schedules.markForScheduleDeletion(entry);
  }
}

/** All or none: a light that is turned on and never off is worse than one that stays dark. */
function placeOn(device: ScheduledDevice, entries: readonly MeshSchedule[]): void {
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
export const isAtLimit = (device: ScheduledDevice, entries: readonly MeshSchedule[]): boolean =>
  entries.some(({ id }) => device.schedules.conflictingSchedules.includes(id));

/** What a register of a device is for, and what it has to hold. */
export type RegisterEntry = Pick<MeshSchedule, 'id' | 'scheduleRegister'>;

/** The device has yet to be told of the entry's last change. */
export const isOpen = (device: ScheduledDevice, entry: RegisterEntry): boolean => {
  const register = device.schedules.scheduleInfo(entry);
  return register !== undefined && register.state !== 'set';
};
