import isEqual from 'lodash/isEqual';
import unionWith from 'lodash/unionWith';
import { action, makeObservable } from 'mobx';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type {
  DeviceScheduleRegister,
  ScheduledDevice as ScheduleData,
  ScheduleRegisterIndex,
} from '@/mesh/formats/deviceSchedule';
import type { MeshScheduleId } from '@/mesh/formats/schedule';
import { type KvoScheduleRegister, scheduleRegisterCount } from '@/mesh/formats/scheduleRegister';
import type { Device } from '../model/Device';
import { DevicePart } from './DevicePart';

/** One entry of a schedule, such as its start or its end. */
interface ScheduleEntry {
  readonly id: MeshScheduleId;
  /** Nothing for one of which only the id is left. */
  readonly scheduleRegister?: KvoScheduleRegister;
}
type Register = DeviceScheduleRegister;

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
      upsertSchedule: action,
      moveSchedule: action,
      noteHeld: action,
      noteTold: action,
      noteNew: action,
      noteConflict: action,
      forgetConflict: action,
      markForScheduleDeletion: action,
      removeSchedule: action,
    });
  }

  private get data(): ScheduleData {
    return this.device.record.scheduleData ?? NO_SCHEDULES;
  }

  get scheduleRegisters(): readonly Register[] {
    return this.data.scheduleRegisters;
  }

  /** Schedules that found no free register. */
  get conflictingSchedules(): readonly MeshScheduleId[] {
    return this.data.conflictingSchedules;
  }

  get scheduleModelsBound(): boolean {
    return this.data.scheduleModelsBound;
  }

  get freeScheduleRegisters(): ScheduleRegisterIndex[] {
    const taken = new Set(this.scheduleRegisters.map(({ index }) => index));
    return allRegisters.filter((index) => !taken.has(index));
  }

  get scheduleRegistersCount(): number {
    return this.scheduleRegisters.length;
  }

  get isAtScheduleLimit(): boolean {
    return this.scheduleRegistersCount >= scheduleRegisterCount;
  }

  /** Whoever joins, perhaps not for the first time, holds no schedule: it has yet to be told of those it is to follow. */
  expectSchedules({ scheduleData }: Pick<KvoDeviceJson, 'scheduleData'> = this.device.record): void {
    const wanted = scheduleData?.scheduleRegisters.filter(({ state }) => state !== 'clearing') ?? [];
    if (wanted.length === 0 && !this.device.record.scheduleData) return;
    this.note({
      scheduleRegisters: wanted.map((register) => ({ ...register, state: 'setting' })),
      scheduleModelsBound: false,
    });
  }

  async bindSchedulerModels(force = false): Promise<void> {
    const address = this.device.deviceMeshAddress.asNumber;
    await this.device.models.bindElementApplicationKey(SCHEDULER_SERVER, address, force);
    await this.device.models.bindElementApplicationKey(SCHEDULER_SETUP_SERVER, address, force);
    this.note({ scheduleModelsBound: true });
  }

  addSchedule(schedule: ScheduleEntry): void {
    if (this.indexOfSchedule(schedule) === undefined) this.upsertSchedule(schedule);
  }

  /** Takes a register for the schedule, or has the one that it holds written again. */
  upsertSchedule(schedule: ScheduleEntry): void {
    const register = this.scheduleInfo(schedule);
    const [free] = this.freeScheduleRegisters;
    this.forgetConflict(schedule);
    if (register) this.setRegister({ ...register, state: 'setting', held: heldFor(register, schedule) });
    else if (free === undefined) this.noteConflict(schedule);
    else this.setRegister({ index: free, meshScheduleId: schedule.id, state: 'setting', held: [] });
  }

  /** Another phone has used the register that the schedule was to have. What stands there stays. */
  moveSchedule(schedule: ScheduleEntry, index: ScheduleRegisterIndex): void {
    this.removeSchedule(schedule);
    this.setRegister({ index, meshScheduleId: schedule.id, state: 'setting', held: [] });
  }

  markForScheduleDeletion(schedule: ScheduleEntry): void {
    this.forgetConflict(schedule);
    const register = this.scheduleInfo(schedule);
    if (register) this.setRegister({ ...register, state: 'clearing', held: heldFor(register, schedule) });
  }

  /** The schedule is about to change: until the device has heard of that, it goes on with what it was told before. */
  noteHeld(schedule: ScheduleEntry): void {
    const register = this.scheduleInfo(schedule);
    if (register) this.setRegister({ ...register, held: heldFor(register, schedule) });
  }

  /** The device is about to be told of the schedule, and may take it without an answer that arrives. */
  noteTold({ id, scheduleRegister }: Required<ScheduleEntry>): void {
    const register = this.scheduleInfo({ id });
    if (register?.held)
      this.setRegister({ ...register, held: unionWith(register.held, [scheduleRegister], isEqual) });
  }

  /** Earlier versions noted nothing that a device was told. Of a new schedule it can only have heard what that says. */
  noteNew({ id, scheduleRegister }: Required<ScheduleEntry>): void {
    const register = this.scheduleInfo({ id });
    if (register?.state === 'setting' && !register.held)
      this.setRegister({ ...register, held: [scheduleRegister] });
  }

  /** The schedule finds no free register. */
  noteConflict({ id }: ScheduleEntry): void {
    if (this.conflictingSchedules.includes(id)) return;
    this.note({ conflictingSchedules: [...this.conflictingSchedules, id] });
  }

  forgetConflict({ id }: ScheduleEntry): void {
    if (!this.conflictingSchedules.includes(id)) return;
    this.note({
      conflictingSchedules: this.conflictingSchedules.filter((conflicting) => conflicting !== id),
    });
  }

  /** The device has taken what was written to the register. */
  async scheduleRegisterUpdated(index: ScheduleRegisterIndex): Promise<void> {
    const register = this.scheduleRegisters.find((taken) => taken.index === index);
    if (register?.state === 'clearing') this.freeRegister(index);
    else if (register) this.setRegister({ index, meshScheduleId: register.meshScheduleId, state: 'set' });
    await this.device.saveToStorage();
  }

  indexOfSchedule({ id }: ScheduleEntry): ScheduleRegisterIndex | undefined {
    return this.scheduleInfo({ id })?.index;
  }

  scheduleInfo({ id }: ScheduleEntry): Register | undefined {
    return this.scheduleRegisters.find(({ meshScheduleId }) => meshScheduleId === id);
  }

  /** Forgets the entry; the device goes on following it. */
  removeSchedule(schedule: ScheduleEntry): void {
    const index = this.indexOfSchedule(schedule);
    if (index !== undefined) this.freeRegister(index);
  }

  clearAllSchedules(): void {
    this.note({ scheduleRegisters: [] });
  }

  private setRegister(register: Register): void {
    const isTaken = this.scheduleRegisters.some(({ index }) => index === register.index);
    this.note({
      scheduleRegisters: isTaken
        ? this.scheduleRegisters.map((former) => (former.index === register.index ? register : former))
        : [...this.scheduleRegisters, register],
    });
  }

  private freeRegister(index: ScheduleRegisterIndex): void {
    this.note({ scheduleRegisters: this.scheduleRegisters.filter((taken) => taken.index !== index) });
  }

  private note(changes: Partial<ScheduleData>): void {
    this.device.update({ scheduleData: { ...this.data, ...changes } });
  }
}

/** As long as nothing has changed, the device holds what the schedule says. */
const heldFor = ({ state, held }: Register, { scheduleRegister }: ScheduleEntry): Register['held'] =>
  held ?? (state === 'set' && scheduleRegister ? [scheduleRegister] : undefined);

/** A device that has a clock and registers of its own. */
export type ScheduledDevice = Device & { readonly schedules: DeviceSchedules };

export const isScheduledDevice = (device: Device): device is ScheduledDevice => device.schedules !== null;
