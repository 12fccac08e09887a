import { action, compareStructural, makeObservable } from 'mobx';
import type { ScheduledDevice } from '@/devices/parts/DeviceSchedules';
import type { DeviceScheduleRegister } from '@/mesh/formats/deviceSchedule';
import type { MeshScheduleId } from '@/mesh/formats/schedule';
import { withoutAction } from '@/mesh/formats/scheduleRegister';
import { type Entries, openRegisters, planRegisters } from './planRegisters';
import type { Schedule } from './Schedule';
import type { ScheduleStore } from './ScheduleStore';

/** What devices should hold, compared anew after each change of schedules, members or devices. Nothing is sent here. */
export class RegisterPlans {
  /** What all schedules said when the registers were last compared with them. */
  entries: Entries;
  /** Their registers have been planned anew. */
  private readonly unsaved = new Set<ScheduledDevice>();

  constructor(private readonly store: ScheduleStore) {
    makeObservable(this, { replan: action });
    this.entries = entriesOf(store.scheduleList);
    this.noteNew();
    this.replan();
  }

  /** After a change of schedules it has to be all devices. */
  replan(devices?: readonly ScheduledDevice[]): void {
    const followed = this.store.scheduleList
      .filter(({ isDeleting, isLongOver }) => !isDeleting && !isLongOver)
      .map(({ entries, target }) => ({ entries, members: this.store.findTarget(target)?.members }));
    for (const device of devices ?? this.store.scheduledDevices) {
      const { scheduleRegisters, conflictingSchedules, takenByOthers } = device.schedules;
      const table = { scheduleRegisters, conflictingSchedules };
      const wanted = followed.filter(({ members }) => members?.has(device));
      const plan = planRegisters(
        table,
        wanted.map(({ entries }) => entries),
        this.entries,
        takenByOthers,
      );
      if (compareStructural(plan, table)) continue;
      device.schedules.note(plan);
      this.unsaved.add(device);
    }
    if (!devices) this.entries = entriesOf(this.store.scheduleList);
  }

  /** Takes account of what was noted of the device's registers, and stores it. */
  async settle(device: ScheduledDevice): Promise<void> {
    // The object in its place wouldn't know what is written next.
    if (device.isReplaced) throw new Error('The device is being set up anew');
    this.replan([device]);
    await device.saveToStorage();
    this.unsaved.delete(device);
  }

  /**
   * No device is told before. They come first: if the app ends before the schedules are stored, too, their registers are
   * found to hold what those still say.
   */
  save = async (): Promise<void> => {
    for (const device of this.unsaved) {
      await device.saveToStorage();
      this.unsaved.delete(device);
    }
    await this.store.ctx.network.store();
  };

  willDeleteDevice({ id }: { id: string }): void {
    for (const device of this.unsaved) if (device.id === id) this.unsaved.delete(device);
  }

  /** What the device has yet to be told of the schedule. */
  openOn(device: ScheduledDevice, schedule: Schedule): DeviceScheduleRegister[] {
    return openRegisters(device.schedules, this.concernsOf(schedule, device));
  }

  isOpenOn(device: ScheduledDevice, { entryIds }: Schedule): boolean {
    return openRegisters(device.schedules, entryIds).length > 0;
  }

  /** Its end may have been taken away: nobody else would tell devices of that. */
  concernsOf({ unfinishedChange, entryIds }: Schedule, device: ScheduledDevice): MeshScheduleId[] {
    return unfinishedChange ? [...this.strayOn(device), ...entryIds] : entryIds;
  }

  /** What the device holds for no schedule. It would go on switching. */
  strayOn({ schedules }: ScheduledDevice): MeshScheduleId[] {
    return schedules.scheduleRegisters
      .map(({ meshScheduleId }) => meshScheduleId)
      .filter((id) => !this.entries.has(id));
  }

  /** Earlier versions noted nothing that a device was told. Of a new schedule it can only have heard what that says. */
  private noteNew(): void {
    for (const { unfinishedChange, entries } of this.store.scheduleList) {
      if (unfinishedChange !== 'creating') continue;
      const held = new Map(
        entries.map(({ id, scheduleRegister }) => [id, [withoutAction(scheduleRegister), scheduleRegister]]),
      );
      for (const { schedules } of this.store.scheduledDevices)
        schedules.noteHeld(({ state, meshScheduleId }) =>
          state === 'setting' ? held.get(meshScheduleId) : undefined,
        );
    }
  }
}

const entriesOf = (schedules: readonly Schedule[]): Entries =>
  new Map(
    schedules.flatMap(({ entries }) => entries.map(({ id, scheduleRegister }) => [id, scheduleRegister])),
  );
