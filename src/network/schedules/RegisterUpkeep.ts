import { Logger } from '@/core/logger/Logger';
import type { Device } from '@/devices/model/Device';
import { isScheduledDevice, type ScheduledDevice } from '@/devices/parts/DeviceSchedules';
import type { DeviceScheduleRegister } from '@/mesh/formats/deviceSchedule';
import type { MeshScheduleId } from '@/mesh/formats/schedule';
import { isFull } from './planRegisters';
import { readRegisters } from './readRegisters';
import type { ScheduleStore } from './ScheduleStore';
import { tellRegisters } from './tellRegisters';

const logger = new Logger('schedule:upkeep');

/** Each device has few registers: those of schedules that are gone or over are given back, and those who wait get them. */
export class RegisterUpkeep {
  constructor(private readonly store: ScheduleStore) {}

  /** Ends what the device does although no schedule says so, and makes use of the room that there is. */
  async tidyUp(device: Device): Promise<void> {
    if (!isScheduledDevice(device)) return;
    this.store.registers.replan([device]);
    await device.schedules.inTurn(() =>
      tellRegisters(device, this.store.registers, () => this.leftOn(device), 'by itself'),
    );
    await this.fillRoom(device);
  }

  /**
   * Asks one device after another whether it still holds what it has confirmed: earlier versions write to registers
   * without asking, and other phones change schedules that this one knows. Who doesn't is offered to the user.
   */
  async check(connection: AbortSignal): Promise<void> {
    for (const device of this.store.scheduledDevices) {
      if (connection.aborted) return;
      if (device.node.isSilent || !device.node.setupComplete) continue;
      await this.checkOn(device).catch((error) =>
        logger.debug('a device tells nothing of its registers', error),
      );
    }
    this.store.offerOpenWork();
  }

  private async checkOn(device: ScheduledDevice): Promise<void> {
    const { store } = this;
    // What is switched off may have been switched on elsewhere.
    const mayAct = ({ state, meshScheduleId }: DeviceScheduleRegister) => {
      const entry = store.registers.entries.get(meshScheduleId);
      return state === 'set' && entry !== undefined && store.endOf(entry) > Date.now();
    };
    await device.schedules.inTurn(async () => {
      const registers = device.schedules.scheduleRegisters.filter(mayAct);
      if (registers.length === 0) return;
      await readRegisters(device, registers, store.registers.entries, 'check');
      if (registers.some((register) => !device.schedules.scheduleRegisters.includes(register)))
        await store.registers.settle(device);
    });
  }

  /** A device still keeps registers for a schedule that is over. */
  get isDue(): boolean {
    const devices = this.store.scheduledDevices.filter(({ node }) => !node.isSilent);
    return this.overEntries.some((id) => devices.some(({ schedules }) => schedules.scheduleInfo({ id })));
  }

  private get overEntries(): MeshScheduleId[] {
    return this.store.scheduleList.filter(({ isLongOver }) => isLongOver).flatMap(({ entryIds }) => entryIds);
  }

  private leftOn(device: ScheduledDevice): MeshScheduleId[] {
    const stray = this.isToLoseEnd(device) ? [] : this.store.registers.strayOn(device);
    return [...this.overEntries, ...stray];
  }

  /** One change takes a schedule's end and moves its start: the device hears of both together, or of neither. */
  private isToLoseEnd(device: ScheduledDevice): boolean {
    return this.store.scheduleList.some(
      (schedule) =>
        schedule.unfinishedChange !== undefined &&
        !schedule.end &&
        !schedule.isOver &&
        this.store.registers.isOpenOn(device, schedule),
    );
  }

  /** Schedules that found the device full get what others have given back. */
  private async fillRoom(device: ScheduledDevice): Promise<void> {
    const { store } = this;
    const { schedules } = device;
    if (schedules.conflictingSchedules.length === 0 || schedules.isAtScheduleLimit) return;
    await schedules.inTurn(() => readRegisters(device, [], store.registers.entries, 'by itself'));
    const waiting = store.scheduleList.filter(({ entryIds }) => isFull(schedules, entryIds));
    schedules.note({ conflictingSchedules: [] });
    store.registers.replan([device]);
    store.tell(store.openOn([device], waiting));
  }

  /** The devices have taken a change, and may have given back registers with it. */
  didChange(): void {
    const isWaiting = ({ schedules }: ScheduledDevice) => schedules.conflictingSchedules.length > 0;
    if (this.store.scheduledDevices.some(isWaiting))
      this.store.ctx.network.networkTaskScheduler.clearLeftovers();
  }
}
