import { action, computedStruct, makeObservable } from 'mobx';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type { DeviceScheduleRegister, ScheduledDevice as ScheduleData } from '@/mesh/formats/deviceSchedule';
import type { MeshScheduleId } from '@/mesh/formats/schedule';
import { scheduleRegisterCount, withoutAction } from '@/mesh/formats/scheduleRegister';
import type { Device } from '../model/Device';
import { DevicePart } from './DevicePart';

type Register = DeviceScheduleRegister;

const { SCHEDULER_SERVER, SCHEDULER_SETUP_SERVER } = ModelId.mesh;

const NO_SCHEDULES: ScheduleData = {
  scheduleModelsBound: false,
  scheduleRegisters: [],
  conflictingSchedules: [],
};

/**
 * What is known of the registers by which a device follows schedules: whose they are, and what they may hold. What they
 * should hold is decided elsewhere. Whoever changes this saves the device.
 */
export class DeviceSchedules extends DevicePart {
  /** Registers that others had filled when the device was last asked. */
  takenByOthers: ReadonlySet<number> = new Set();
  private lastTalk: Promise<unknown> = Promise.resolve();

  constructor(device: Device) {
    super(device);
    makeObservable(this, { overwrittenEntries: computedStruct, note: action });
  }

  private get data(): ScheduleData {
    return this.device.record.scheduleData ?? NO_SCHEDULES;
  }

  get scheduleRegisters(): readonly Register[] {
    return this.data.scheduleRegisters;
  }

  /** Entries that found no free register. */
  get conflictingSchedules(): readonly MeshScheduleId[] {
    return this.data.conflictingSchedules;
  }

  get scheduleModelsBound(): boolean {
    return this.data.scheduleModelsBound;
  }

  get scheduleRegistersCount(): number {
    return this.scheduleRegisters.length;
  }

  get isAtScheduleLimit(): boolean {
    return this.scheduleRegistersCount >= scheduleRegisterCount;
  }

  /** Entries in whose registers something else was found. */
  get overwrittenEntries(): MeshScheduleId[] {
    return this.scheduleRegisters
      .filter(({ isOverwritten }) => isOverwritten)
      .map(({ meshScheduleId }) => meshScheduleId);
  }

  scheduleInfo({ id }: { readonly id: MeshScheduleId }): Register | undefined {
    return this.scheduleRegisters.find(({ meshScheduleId }) => meshScheduleId === id);
  }

  /**
   * Whoever joins, perhaps not for the first time, has yet to be told of the schedules that it is to follow. It may hold
   * nothing by now, or, if it has only got firmware, all that it held before.
   */
  expectSchedules({ scheduleData }: Pick<KvoDeviceJson, 'scheduleData'> = this.device.record): void {
    if (!scheduleData && !this.device.record.scheduleData) return;
    this.note({
      scheduleRegisters: (scheduleData?.scheduleRegisters ?? []).map(({ index, meshScheduleId, held }) => ({
        index,
        meshScheduleId,
        state: 'setting',
        ...(held && { held: [...held, ...held.slice(0, 1).map(withoutAction)] }),
      })),
      scheduleModelsBound: false,
    });
  }

  async bindSchedulerModels(force = false): Promise<void> {
    const address = this.device.deviceMeshAddress.asNumber;
    await this.device.models.bindElementApplicationKey(SCHEDULER_SERVER, address, force);
    await this.device.models.bindElementApplicationKey(SCHEDULER_SETUP_SERVER, address, force);
    this.note({ scheduleModelsBound: true });
  }

  note(changes: Partial<ScheduleData>): void {
    this.device.update({ scheduleData: { ...this.data, ...changes } });
  }

  /** Where nothing is noted yet. */
  noteHeld(heldIn: (register: Register) => Register['held']): void {
    for (const register of this.scheduleRegisters) {
      const held = register.held ? undefined : heldIn(register);
      if (held) this.noteRegister(register.meshScheduleId, { held });
    }
  }

  noteRegister(id: MeshScheduleId, changes: Partial<Register>): void {
    if (!this.scheduleInfo({ id })) return;
    this.note({
      scheduleRegisters: this.scheduleRegisters.map((register) =>
        register.meshScheduleId === id ? { ...register, ...changes } : register,
      ),
    });
  }

  clearAllSchedules(): void {
    this.note({ scheduleRegisters: [] });
  }

  /** Only one at a time talks with the device about its registers: each answer decides what comes next. */
  inTurn<Result>(talk: () => Promise<Result>): Promise<Result> {
    const turn = this.lastTalk.then(talk);
    this.lastTalk = turn.catch(() => {});
    return turn;
  }
}

/** A device that has a clock and registers of its own. */
export type ScheduledDevice = Device & { readonly schedules: DeviceSchedules };

export const isScheduledDevice = (device: Device): device is ScheduledDevice => device.schedules !== null;
