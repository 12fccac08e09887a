import type { Device } from '@/devices/model/Device';
import { isScheduledDevice, type ScheduledDevice } from '@/devices/parts/DeviceSchedules';
import type { KvoMeshScheduleData } from '@/mesh/formats/schedule';
import { clearEntries, isAtLimit, isOpenOn, placeEntries } from './placeEntries';
import { isActive, type Schedule } from './Schedule';
import type { ScheduleStore } from './ScheduleStore';
import { isUsed, writeEntries } from './writeEntries';

/** Each device has few registers: those of schedules that are gone or over are given back, and those who wait get them. */
export class RegisterUpkeep {
  constructor(private readonly store: ScheduleStore) {}

  /** Ends what the device does although no schedule says so, and makes use of the room that there is. */
  async tidyUp(device: Device): Promise<void> {
    if (!isScheduledDevice(device)) return;
    const over = this.overEntries;
    clearEntries(over, [device]);
    const stray = this.isToLoseEnd(device) ? [] : this.store.strayEntriesOn(device);
    for (const { id } of stray) device.schedules.markForScheduleDeletion({ id });
    await writeEntries(device, [...over, ...stray]);
    await this.fillRoom(device);
  }

  /** A device still keeps registers for a schedule that is over. */
  get isDue(): boolean {
    const devices = this.store.scheduledDevices.filter(({ node }) => !node.isSilent);
    return this.overEntries.some((entry) => devices.some(({ schedules }) => schedules.scheduleInfo(entry)));
  }

  private get overEntries(): KvoMeshScheduleData[] {
    return this.store.scheduleList.filter(({ isLongOver }) => isLongOver).flatMap(({ entries }) => entries);
  }

  /** One change takes a schedule's end and moves its start: the device hears of both together, or of neither. */
  private isToLoseEnd(device: ScheduledDevice): boolean {
    return this.store.scheduleList.some(
      (schedule) => !schedule.end && !schedule.isOver && isOpenOn(device, schedule),
    );
  }

  /** Schedules that found the device full get what others have given back. */
  private async fillRoom(device: ScheduledDevice): Promise<void> {
    const { schedules } = device;
    const isWaiting = (schedule: Schedule) =>
      isActive(schedule.start) &&
      !schedule.isOver &&
      isAtLimit(device, schedule.entries) &&
      schedule.devices.includes(device);
    if (!this.store.scheduleList.some(isWaiting) || schedules.isAtScheduleLimit) return;
    const { schedules: used } = await device.mesh.getScheduler();
    for (const schedule of this.store.scheduleList.filter(isWaiting)) {
      const missing = schedule.entries.filter((entry) => !schedules.scheduleInfo(entry));
      const free = schedules.freeScheduleRegisters.filter((index) => !isUsed(used, index));
      if (missing.length > free.length) continue;
      placeEntries(schedule.entries, [device], [device]);
      this.store.tellMoved(schedule);
    }
  }

  /** The devices have taken a change, and may have given back registers with it. */
  didChange(): void {
    const isWaiting = ({ schedules }: ScheduledDevice) => schedules.conflictingSchedules.length > 0;
    if (this.store.scheduledDevices.some(isWaiting))
      this.store.ctx.network.networkTaskScheduler.clearLeftovers();
  }
}
