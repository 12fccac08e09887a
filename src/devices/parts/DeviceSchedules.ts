import { action, computed, makeObservable } from 'mobx';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type { DeviceScheduleRegister, ScheduleRegisterIndex } from '@/mesh/formats/deviceSchedule';
import type { KvoDeviceWithBackupJson } from '@/mesh/formats/nodeBackup';
import type { MeshScheduleId } from '@/mesh/formats/schedule';
import { scheduleRegisterCount } from '@/mesh/formats/scheduleRegister';
import type { Device } from '../model/Device';
import { DevicePart } from './DevicePart';

type Register = Omit<DeviceScheduleRegister, 'index'>;
type ScheduleRegisters = ReadonlyMap<ScheduleRegisterIndex, Register>;
/** One entry of a schedule, such as its start or its end. */
type ScheduleEntry = { readonly id: MeshScheduleId };
type ScheduleData = NonNullable<KvoDeviceJson['scheduleData']>;

const { SCHEDULER_SERVER, SCHEDULER_SETUP_SERVER } = ModelId.mesh;

const allRegisters = Array.from(
  { length: scheduleRegisterCount },
  (_, index) => index as ScheduleRegisterIndex,
);
const NO_SCHEDULES: ScheduleData = {
  scheduleModelsBound: false,
  scheduleRegisters: [],
  conflictingSchedules: [],
};

/**
 * The schedules that a device follows by its own clock. Each of their entries takes a register; a register that is
 * to be cleared is taken until the device has confirmed that. Whoever changes the registers saves the device.
 */
export class DeviceSchedules extends DevicePart {
  constructor(device: Device) {
    super(device);
    makeObservable(this, {
      scheduleRegisters: computed,
      upsertSchedule: action,
      markForScheduleDeletion: action,
      scheduleRegisterUpdated: action,
      removeSchedule: action,
    });
  }

  get scheduleRegisters(): ScheduleRegisters {
    return registersOf(this.device.record);
  }

  /** Schedules that found no free register. */
  get conflictingSchedules(): readonly MeshScheduleId[] {
    return this.data.conflictingSchedules;
  }

  get freeScheduleRegisters(): ScheduleRegisterIndex[] {
    return allRegisters.filter((index) => !this.scheduleRegisters.has(index));
  }

  get scheduleRegistersCount(): number {
    return this.scheduleRegisters.size;
  }

  get isAtScheduleLimit(): boolean {
    return this.scheduleRegistersCount >= scheduleRegisterCount;
  }

  get scheduleModelsBound(): boolean {
    return this.data.scheduleModelsBound;
  }

  /** A device that comes back under another identity follows the schedules of its former one. */
  override async restore(backup: KvoDeviceWithBackupJson): Promise<void> {
    if (this.scheduleRegistersCount === 0) this.expectSchedules(backup);
  }

  async bindSchedulerModels(force = false): Promise<void> {
    const address = this.device.deviceMeshAddress.asNumber;
    await this.device.mesh.bindElementApplicationKey(SCHEDULER_SERVER, address, force);
    await this.device.mesh.bindElementApplicationKey(SCHEDULER_SETUP_SERVER, address, force);
    this.update({ scheduleModelsBound: true });
  }

  /** Whoever joins, perhaps not for the first time, has yet to be told of the schedules that it is to follow. */
  expectSchedules({ scheduleData }: Pick<KvoDeviceJson, 'scheduleData'> = this.device.record): void {
    if (!scheduleData) return;
    const wanted = scheduleData.scheduleRegisters.filter(({ state }) => state !== 'clearing');
    this.update({
      scheduleModelsBound: false,
      scheduleRegisters: wanted.map((register) => ({ ...register, state: 'setting' })),
    });
  }

  addSchedule(schedule: ScheduleEntry): void {
    if (this.indexOfSchedule(schedule) === undefined) this.upsertSchedule(schedule);
  }

  /** Takes a register for the schedule, or has the one that it holds written again. */
  upsertSchedule(schedule: ScheduleEntry): void {
    const index = this.indexOfSchedule(schedule) ?? this.freeScheduleRegisters[0];
    this.forgetConflict(schedule);
    if (index === undefined) {
      this.update({ conflictingSchedules: [...this.conflictingSchedules, schedule.id] });
    } else this.setRegister(index, { meshScheduleId: schedule.id, state: 'setting' });
  }

  markForScheduleDeletion(schedule: ScheduleEntry): void {
    this.forgetConflict(schedule);
    const index = this.indexOfSchedule(schedule);
    if (index !== undefined) this.setRegister(index, { meshScheduleId: schedule.id, state: 'clearing' });
  }

  /** The device has taken what was written to the register. */
  async scheduleRegisterUpdated(index: ScheduleRegisterIndex): Promise<void> {
    const register = this.scheduleRegisters.get(index);
    if (register)
      this.setRegister(index, register.state === 'clearing' ? null : { ...register, state: 'set' });
    await this.device.saveToStorage();
  }

  indexOfSchedule({ id }: ScheduleEntry): ScheduleRegisterIndex | undefined {
    return allRegisters.find((index) => this.scheduleRegisters.get(index)?.meshScheduleId === id);
  }

  scheduleInfo(
    schedule: ScheduleEntry,
  ): { index: ScheduleRegisterIndex; state: Register['state'] } | undefined {
    const index = this.indexOfSchedule(schedule);
    return index === undefined ? undefined : { index, state: this.scheduleRegisters.get(index)!.state };
  }

  /** Forgets the entry; the device goes on following it. */
  removeSchedule(schedule: ScheduleEntry): void {
    const index = this.indexOfSchedule(schedule);
    if (index !== undefined) this.setRegister(index, null);
  }

  private get data(): ScheduleData {
    return this.device.record.scheduleData ?? NO_SCHEDULES;
  }

  private update(changes: Partial<ScheduleData>): void {
    this.device.update({ scheduleData: { ...this.data, ...changes } });
  }

  private setRegister(index: ScheduleRegisterIndex, register: Register | null): void {
    const registers = new Map(this.scheduleRegisters);
    if (register) registers.set(index, register);
    else registers.delete(index);
    this.update({ scheduleRegisters: Array.from(registers, ([key, value]) => ({ index: key, ...value })) });
  }

  private forgetConflict({ id }: ScheduleEntry): void {
    if (!this.conflictingSchedules.includes(id)) return;
    this.update({ conflictingSchedules: this.conflictingSchedules.filter((other) => other !== id) });
  }
}

const registersOf = ({ scheduleData }: KvoDeviceJson): ScheduleRegisters =>
  new Map(scheduleData?.scheduleRegisters.map(({ index, ...register }) => [index, register]));

export type ScheduledDevice = Device & { readonly schedules: DeviceSchedules };

export const isScheduledDevice = (device: Device): device is ScheduledDevice => device.schedules !== null;
