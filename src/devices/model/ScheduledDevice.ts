/*
 * Keeps the app's picture of which schedule entry sits in which register of a device, and how far
 * the device has caught up with it. An entry starts as setting and becomes set once the write is
 * confirmed; one to be removed becomes clearing and leaves the map on confirmation. Entries that
 * find no room wait in a list of conflicts. The methods here change this picture and bind the
 * scheduler models, but don't write registers to the device. The picture travels through the
 * device record, and a new set-up or a restore turns it back into work to be done.
 */
import { action, computed, makeObservable, observable, observableShallow } from 'mobx';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type { DeviceScheduleRegister, ScheduleRegisterIndex } from '@/mesh/formats/deviceSchedule';
import type { KvoDeviceWithBackupJson } from '@/mesh/formats/nodeBackup';
import type { MeshScheduleId } from '@/mesh/formats/schedule';
import { scheduleRegisterCount } from '@/mesh/formats/scheduleRegister';
import { Device } from './Device';
import type { DeviceContext } from './record/DeviceContext';

type Register = Omit<DeviceScheduleRegister, 'index'>;
type ScheduleRegisters = Map<ScheduleRegisterIndex, Register>;
/** One entry of a schedule, such as its start or its end. */
type ScheduleEntry = { readonly id: MeshScheduleId };

const { SCHEDULER_SERVER, SCHEDULER_SETUP_SERVER } = ModelId.mesh;

/**
 * In ascending order, which makes both the search for a free register and the lookup of a schedule
 * start at the lowest index.
 */
const allRegisters = Array.from(
  { length: scheduleRegisterCount },
  (_, index) => index as ScheduleRegisterIndex,
);

/**
 * A device that follows schedules by its own clock. Each of their entries takes a register; a register that is
 * to be cleared is taken until the device has confirmed that. Whoever changes the registers saves the device.
 */
export abstract class ScheduledDevice extends Device {
  /**
   * Keyed by register index. The methods replace an entry with a new object instead of changing
   * its fields.
   */
  scheduleRegisters: ScheduleRegisters;
  /** Schedules that found no free register. */
  conflictingSchedules: MeshScheduleId[];
  private _scheduleModelsBound: boolean;

  constructor(ctx: DeviceContext, record: KvoDeviceJson) {
    super(ctx, record);
    const { conflictingSchedules = [], scheduleModelsBound = false } = record.scheduleData ?? {};
    this.scheduleRegisters = registersOf(record);
    this.conflictingSchedules = [...conflictingSchedules];
    this._scheduleModelsBound = scheduleModelsBound;
    makeObservable<ScheduledDevice, '_scheduleModelsBound' | 'setScheduleModelsBound' | 'expectSchedules'>(
      this,
      {
        scheduleRegisters: observableShallow,
        conflictingSchedules: observableShallow,
        _scheduleModelsBound: observable,
        freeScheduleRegisters: computed,
        scheduleRegistersCount: computed,
        isAtScheduleLimit: computed,
        scheduleModelsBound: computed,
        upsertSchedule: action,
        markForScheduleDeletion: action,
        scheduleRegisterUpdated: action,
        removeSchedule: action,
        clearAllSchedules: action,
        setScheduleModelsBound: action,
        expectSchedules: action,
      },
    );
  }

  /**
   * Depends on the models of the node, so an instance of this class can still answer false.
   */
  get isScheduledDevice(): boolean {
    return this.hasModel(SCHEDULER_SERVER);
  }

  get freeScheduleRegisters(): ScheduleRegisterIndex[] {
    // A register in the clearing state is still in the map and therefore not free.
    return allRegisters.filter((index) => !this.scheduleRegisters.has(index));
  }

  get scheduleRegistersCount(): number {
    return this.scheduleRegisters.size;
  }

  get isAtScheduleLimit(): boolean {
    return this.scheduleRegistersCount >= scheduleRegisterCount;
  }

  get scheduleModelsBound(): boolean {
    return this._scheduleModelsBound;
  }

  override get asKvoJson(): KvoDeviceJson {
    return {
      ...super.asKvoJson,
      scheduleData: {
        scheduleModelsBound: this.scheduleModelsBound,
        scheduleRegisters: Array.from(this.scheduleRegisters, ([index, register]) => ({
          index,
          ...register,
        })),
        conflictingSchedules: [...this.conflictingSchedules],
      },
    };
  }

  /** Whoever joins, perhaps not for the first time, holds no schedule: it has yet to be told of those it is to follow. */
  override loadDefaultValues(): void {
    super.loadDefaultValues();
    this.expectSchedules(this.scheduleRegisters);
  }

  /** A device that comes back under another identity follows the schedules of its former one. */
  protected override async restoreUses(backup: KvoDeviceWithBackupJson): Promise<void> {
    await super.restoreUses(backup);
    // Registers that are already there win; the backup fills in only when there are none.
    if (this.scheduleRegisters.size === 0) this.expectSchedules(registersOf(backup));
  }

  async bindSchedulerModels(force = false): Promise<void> {
    const address = this.deviceMeshAddress.asNumber;
    await this.mesh.bindElementApplicationKey(SCHEDULER_SERVER, address, force);
    await this.mesh.bindElementApplicationKey(SCHEDULER_SETUP_SERVER, address, force);
    // Set only after both binds resolved, so a rejected one leaves the flag as it was. Saving is
    // left to the caller.
    this.setScheduleModelsBound(true);
  }

  addSchedule(schedule: ScheduleEntry): void {
    if (this.indexOfSchedule(schedule) === undefined) this.upsertSchedule(schedule);
  }

  /** Takes a register for the schedule, or has the one that it holds written again. */
  upsertSchedule(schedule: ScheduleEntry): void {
    // With registers 0 and 2 taken, a new schedule gets 1. A schedule that already holds one keeps
    // its index, even from the clearing state, which this turns back into setting.
    const index = this.indexOfSchedule(schedule) ?? this.freeScheduleRegisters[0];
    // Comes before the push, so that a schedule that fails again is listed once and not twice.
    this.forgetConflict(schedule);
    if (index === undefined) this.conflictingSchedules.push(schedule.id);
    else this.scheduleRegisters.set(index, { meshScheduleId: schedule.id, state: 'setting' });
  }

  markForScheduleDeletion(schedule: ScheduleEntry): void {
    this.forgetConflict(schedule);
    // A schedule that was only in conflict has no register, so dropping it from the list is all
    // there is to do.
    const index = this.indexOfSchedule(schedule);
    if (index !== undefined) {
      this.scheduleRegisters.set(index, { meshScheduleId: schedule.id, state: 'clearing' });
    }
  }

  /** The device has taken what was written to the register. */
  async scheduleRegisterUpdated(index: ScheduleRegisterIndex): Promise<void> {
    // The state before the confirmation decides: clearing frees the register, anything else
    // becomes set. An index that isn't in the map changes nothing, but the device is saved all the
    // same.
    const register = this.scheduleRegisters.get(index);
    if (register?.state === 'clearing') this.scheduleRegisters.delete(index);
    else if (register) this.scheduleRegisters.set(index, { ...register, state: 'set' });
    await this.saveToStorage();
  }

  indexOfSchedule({ id }: ScheduleEntry): ScheduleRegisterIndex | undefined {
    return this.getScheduleIndex(id);
  }

  getScheduleIndex(id: MeshScheduleId): ScheduleRegisterIndex | undefined {
    // Index 0 is a valid result, so callers must compare with undefined and not test for
    // truthiness.
    return allRegisters.find((index) => this.scheduleRegisters.get(index)?.meshScheduleId === id);
  }

  scheduleInfo(
    schedule: ScheduleEntry,
  ): { index: ScheduleRegisterIndex; state: Register['state'] } | undefined {
    const index = this.indexOfSchedule(schedule);
    // The assertion holds because the index was just found in the same map.
    return index === undefined ? undefined : { index, state: this.scheduleRegisters.get(index)!.state };
  }

  /** Forgets the entry; the device goes on following it. */
  removeSchedule(schedule: ScheduleEntry): void {
    const index = this.indexOfSchedule(schedule);
    // Skips the clearing state: the register counts as free at once and the next new schedule may
    // take it.
    if (index !== undefined) this.scheduleRegisters.delete(index);
  }

  clearAllSchedules(): void {
    this.scheduleRegisters.clear();
  }

  private forgetConflict({ id }: ScheduleEntry): void {
    this.conflictingSchedules = this.conflictingSchedules.filter((conflicting) => conflicting !== id);
  }

  private expectSchedules(registers: ScheduleRegisters): void {
    // Entries being cleared are dropped, the others keep their index and must be written again: 0
    // set, 1 clearing, 3 setting becomes 0 setting, 3 setting.
    const wanted = [...registers].filter(([, { state }]) => state !== 'clearing');
    this.scheduleRegisters = new Map(
      wanted.map(([index, register]) => [index, { ...register, state: 'setting' }]),
    );
    // The models have to be bound again as well before this reads true.
    this._scheduleModelsBound = false;
  }

  private setScheduleModelsBound(isBound: boolean): void {
    this._scheduleModelsBound = isBound;
  }
}

/**
 * The reverse of what asKvoJson writes: the index moves from the entry to the key. Without
 * schedule data the map is empty.
 */
const registersOf = ({ scheduleData }: KvoDeviceJson): ScheduleRegisters =>
  new Map(scheduleData?.scheduleRegisters.map(({ index, ...register }) => [index, register]));

/**
 * Takes any object, and checks the getter too, so a device of this class without the scheduler
 * model doesn't pass.
 */
export const isScheduledDevice = (device: object): device is ScheduledDevice =>
  'isScheduledDevice' in device && device.isScheduledDevice === true;
