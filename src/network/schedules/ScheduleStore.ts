import partition from 'lodash/partition';
import { action, computed, makeObservable, observableShallow } from 'mobx';
import { isPermanentPowerType, mayBeActuator } from '@/catalogue/deviceTypes';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import type { timeService } from '@/core/services/TimeService';
import { v4 } from '@/core/stdlib/uuid';
import type { Device } from '@/devices/model/Device';
import { isScheduledDevice, type ScheduledDevice } from '@/devices/parts/DeviceSchedules';
import {
  type KvoMeshScheduleData,
  KvoMeshScheduleIdSchema,
  type MeshScheduleId,
  type ScheduleDatabase,
  ScheduleId,
} from '@/mesh/formats/schedule';
import type { KvoScheduleRegister } from '@/mesh/formats/scheduleRegister';
import type { Network } from '../networks/Network';
import { NetworkClock } from './NetworkClock';
import { clearEntries, isAtLimit, isOpenOn, placeEntries } from './placeEntries';
import { RegisterUpkeep } from './RegisterUpkeep';
import { isActive, Schedule } from './Schedule';
import { ScheduleEdit, type ScheduleEditContext } from './ScheduleEdit';
import { ScheduleProcess, type ScheduleProcessType } from './ScheduleProcess';
import { type ScheduleEditData, scheduleRegistersOf } from './scheduleRegisters';
import { isGroupScheduleTargetType, kindOf, type ScheduleTargetType, storedTargetOf } from './scheduleTarget';
import { strayEntriesOn } from './strayEntries';

/** After these the user is asked to go on. */
const RETRIES_AFTER_JOINING = 3;

interface ScheduleStoreContext {
  network: Network;
  timeService: typeof timeService;
}

/** The schedules of a network. They live in the devices; here is what the devices should hold. */
export class ScheduleStore {
  readonly clock: NetworkClock;
  readonly upkeep: RegisterUpkeep;
  _schedules: Map<ScheduleId, Schedule>;
  /** Pages that follow a deletion still show them. */
  _deletedSchedules = new Map<ScheduleId, Schedule>();

  constructor(
    readonly ctx: ScheduleStoreContext,
    records: readonly ScheduleDatabase[],
  ) {
    this.clock = new NetworkClock(ctx.timeService);
    this.upkeep = new RegisterUpkeep(this);
    this._schedules = new Map(records.map((record) => [record.id, this.makeSchedule(record)]));
    makeObservable(this, {
      _schedules: observableShallow,
      _deletedSchedules: observableShallow,
      scheduleList: computed,
      hasSchedulableDevices: computed,
      addSchedule: action,
      updateSchedule: action,
      startScheduleDeletion: action,
      deleteSchedule: action,
      willDeleteDevice: action,
      recreateUnfinishedProcesses: action,
    });
    this.recreateUnfinishedProcesses();
  }

  get scheduleList(): Schedule[] {
    return [...this._schedules.values()];
  }

  get hasSchedulableDevices(): boolean {
    return this.ctx.network.deviceStore.actuatorDevices.length > 0;
  }

  get firstDayOfWeek() {
    return this.ctx.timeService.getFirstDayOfWeek() ?? 'sunday';
  }

  get networkTimezone() {
    return this.clock.networkTimezone;
  }

  getNetworkTime(date?: Date) {
    return this.clock.getNetworkTime(date);
  }

  getWithCurrentTimezone = (time: Parameters<NetworkClock['getWithCurrentTimezone']>[0]) =>
    this.clock.getWithCurrentTimezone(time);

  toDeviceDate = (dateTime: Parameters<NetworkClock['toDeviceDate']>[0]) => this.clock.toDeviceDate(dateTime);

  findScheduleById(id: string): Schedule | undefined {
    return this._schedules.get(id as ScheduleId) ?? this._deletedSchedules.get(id as ScheduleId);
  }

  /** Begins to change a schedule, or to put a new one together. */
  editSchedule(id?: string): ScheduleEdit {
    const schedule = id ? this.findScheduleById(id) : undefined;
    const edit = new ScheduleEdit(this.editContext(schedule), schedule);
    edit.resetEditTime();
    return edit;
  }

  get scheduledDevices(): ScheduledDevice[] {
    return this.ctx.network.deviceStore.devices.filter(isScheduledDevice);
  }

  hasTarget(target: ScheduleTargetType): boolean {
    const { groupStore, sceneStore } = this.ctx.network;
    return isGroupScheduleTargetType(target)
      ? groupStore.findGroupById(target.groupId) !== null
      : sceneStore.findSceneByNumber(target.sceneNumber) !== undefined;
  }

  /** All that belong to what a schedule acts on. */
  membersOf(target: ScheduleTargetType): Device[] {
    const { groupStore, sceneStore } = this.ctx.network;
    const { members } =
      (isGroupScheduleTargetType(target)
        ? groupStore.findGroupById(target.groupId)
        : sceneStore.findSceneByNumber(target.sceneNumber)) ?? {};
    return members?.devices ?? [];
  }

  getDevicesForScheduleTarget(target: ScheduleTargetType): ScheduledDevice[] {
    return this.membersOf(target).filter(isScheduledDevice);
  }

  /** They have too few free registers for the schedule, and do what they did before. */
  fullDevicesOf({ devices, entries }: Schedule): ScheduledDevice[] {
    return devices.filter((device) => isAtLimit(device, entries));
  }

  /** They can be switched, and keep no schedules. */
  unableDevicesOf(target: ScheduleTargetType): Device[] {
    return this.membersOf(target).filter(
      ({ type, schedules }) => !schedules && mayBeActuator(type) && !isPermanentPowerType(type),
    );
  }

  /** Answers the id of the new schedule, which the devices are being told of by then. */
  addSchedule(data: ScheduleEditData): ScheduleId {
    const id = ScheduleId.make(v4());
    const { name, target } = data;
    const registers = scheduleRegistersOf(data, this.clock);
    const start = entryWith(registers.start);
    const end = registers.end ? entryWith(registers.end) : null;
    const schedule = this.makeSchedule({
      id,
      name,
      target: storedTargetOf(target, start, end),
      state: 'creating',
    });
    this._schedules.set(id, schedule);
    this.place(schedule);
    schedule.setProcess(this.makeProcess(schedule, schedule.devices, 'creating'));
    void this.metrics.trackAddSchedule({ target: kindOf(target) });
    return id;
  }

  updateSchedule(
    schedule: Schedule,
    data: ScheduleEditData,
    maxRetries?: number,
    state: ScheduleProcessType = 'updating',
  ): void {
    const { litSince, entries: former } = schedule;
    const isSame = isForSameGroup(data.target, schedule.target);
    const registers = scheduleRegistersOf(data, this.clock, isSame ? litSince : undefined);
    const start = entryWith(registers.start, schedule.start);
    const end = registers.end ? entryWith(registers.end, schedule.end) : null;
    const target = storedTargetOf(data.target, start, end, schedule.record.target);
    for (const { schedules } of this.scheduledDevices) for (const entry of former) schedules.noteHeld(entry);
    const isInterrupted = (litSince && !data.active) || undefined;
    schedule.update({ name: data.name, target, state, isInterrupted });
    this.place(schedule);
    const left = former.filter(({ id }) => schedule.entries.every((entry) => entry.id !== id));
    clearEntries(left, this.scheduledDevices);
    const devices = [...new Set([...this.holdersOf(schedule), ...schedule.devices])];
    schedule.setProcess(this.makeProcess(schedule, devices, state, maxRetries));
  }

  startScheduleDeletion(schedule: Schedule): void {
    const holders = this.holdersOf(schedule);
    clearEntries(schedule.entries, this.scheduledDevices);
    schedule.setProcess(this.makeProcess(schedule, holders, 'deleting'));
  }

  /** No device holds the schedule any more. */
  deleteSchedule(schedule: Schedule): void {
    if (!this._schedules.delete(schedule.id)) return;
    this._deletedSchedules.set(schedule.id, schedule);
    void this.save();
    void this.metrics.trackDeleteSchedule({ target: kindOf(schedule.target) });
  }

  willDeleteDevice(device: { id: string }): void {
    for (const schedule of this.scheduleList) schedule.willDeleteDevice(device);
  }

  save(): Promise<boolean> {
    return this.ctx.network.save();
  }

  /** The network is closed: nothing more is sent, and no timer is left. */
  dispose(): void {
    for (const schedule of [...this.scheduleList, ...this._deletedSchedules.values()]) schedule.dispose();
  }

  /** Tells devices that have joined again of the schedules that they held before, and of those of their new places. */
  restoreSchedules(devices: readonly Device[]): void {
    const joined = devices.filter(isScheduledDevice);
    for (const schedule of this.scheduleList) {
      if (schedule.state === 'deleting') clearEntries(schedule.entries, joined);
      const isMoved = this.placeMoved(schedule, joined);
      const isOpen = isMoved || joined.some((device) => isOpenOn(device, schedule));
      if (isOpen && !schedule.isOver) this.tellMoved(schedule);
    }
  }

  /** The device has joined a group or a scene, or left one: it follows the schedules of those that it belongs to. */
  followMembership(device: Device): void {
    if (!isScheduledDevice(device) || !device.node.setupComplete) return;
    for (const schedule of this.scheduleList) {
      if (this.placeMoved(schedule, [device])) this.tellMoved(schedule);
    }
  }

  /** Without its target a schedule can do nothing. */
  deleteSchedulesFor(isDeleted: (target: ScheduleTargetType) => boolean): void {
    for (const schedule of this.scheduleList.filter(({ target }) => isDeleted(target))) {
      if (schedule.state !== 'deleting') this.startScheduleDeletion(schedule);
    }
  }

  /** Answers whether there are any among the devices. */
  private placeMoved(schedule: Schedule, devices: readonly ScheduledDevice[]): boolean {
    if (schedule.state === 'deleting') return false;
    const { entries, devices: members } = schedule;
    const isMoved = (device: ScheduledDevice) =>
      members.includes(device)
        ? isActive(schedule.start) && !isHeldBy(device, schedule) && !isAtLimit(device, entries)
        : isHeldBy(device, schedule);
    const moved = devices.filter(isMoved);
    if (moved.length === 0 || schedule.isOver) return false;
    const [come, gone] = partition(moved, (device) => members.includes(device));
    placeEntries(entries, come, [...come, ...gone]);
    return true;
  }

  /** Some devices have yet to hear of the schedule, or of what became of it. */
  tellMoved(schedule: Schedule): void {
    const type = unfinishedState(schedule);
    schedule.setProcess(this.makeProcess(schedule, this.holdersOf(schedule), type, RETRIES_AFTER_JOINING));
  }

  /** Changes that the end of the app has interrupted wait for the user to go on with them. */
  recreateUnfinishedProcesses(): void {
    for (const schedule of this.scheduleList) this.recreateUnfinishedProcess(schedule);
  }

  private recreateUnfinishedProcess(schedule: Schedule): void {
    const { state, entries, devices } = schedule;
    if (state === 'creating')
      for (const { schedules } of this.scheduledDevices)
        for (const entry of entries) schedules.noteNew(entry);
    const type = unfinishedState(schedule);
    const isOpen = state === type || this.scheduledDevices.some((device) => isOpenOn(device, schedule));
    if (isOpen && schedule.isOver) {
      schedule.update({ state: isActive(schedule.start) ? 'active' : 'inactive' });
      return;
    }
    if (state === 'deleting') {
      clearEntries(entries, this.scheduledDevices);
    } else if (state === type) {
      const isMisplaced = (device: ScheduledDevice) =>
        devices.includes(device)
          ? !isAtLimit(device, entries) && entries.some((entry) => !device.schedules.scheduleInfo(entry))
          : isHeldBy(device, schedule);
      if (this.scheduledDevices.some(isMisplaced)) this.place(schedule);
    } else {
      // Some devices were stored with a change that never became the schedule's: they get back what it says.
      if (isOpen) this.place(schedule);
      else if (!this.placeMoved(schedule, this.scheduledDevices)) return;
    }
    const process = this.makeProcess(schedule, this.holdersOf(schedule), type);
    process.cancel();
    schedule.adoptProcess(process);
    if (!process.done) return;
    // All that was left to do was to say so.
    if (state === 'deleting') this._schedules.delete(schedule.id);
    else schedule.update({ state: state === 'deactivating' ? 'inactive' : 'active' });
  }

  private place({ entries, devices }: Schedule): void {
    placeEntries(entries, devices, this.scheduledDevices);
  }

  /** All devices that a change of the schedule concerns, and those that an earlier one hasn't reached. */
  private holdersOf({ entries }: Schedule): ScheduledDevice[] {
    return this.scheduledDevices.filter(
      (device) =>
        entries.some((entry) => device.schedules.scheduleInfo(entry)) ||
        this.strayEntriesOn(device).length > 0,
    );
  }

  strayEntriesOn = (device: ScheduledDevice) => strayEntriesOn(device, this.entryIds);

  private get entryIds(): ReadonlySet<MeshScheduleId> {
    return new Set(this.scheduleList.flatMap(({ entries }) => entries.map(({ id }) => id)));
  }

  private makeProcess(
    schedule: Schedule,
    devices: readonly ScheduledDevice[],
    type: ScheduleProcessType,
    maxRetries?: number,
  ): ScheduleProcess {
    const { network } = this.ctx;
    const { strayEntriesOn, savePlan } = this;
    const setClock = ({ node }: ScheduledDevice) =>
      runPromiseSafe(network.networkTaskScheduler.clocks.set(node));
    const ctx = { env: network.ctx.env, setClock, strayEntriesOn, savePlan };
    return new ScheduleProcess(ctx, devices, schedule, type, maxRetries);
  }

  /**
   * Ended between the two, the app must find what to go on with: that a schedule is new or to be deleted is stored
   * before its devices, a change after them. Otherwise they would seem to have taken it already.
   */
  private savePlan = async (
    type: ScheduleProcessType,
    devices: readonly ScheduledDevice[],
  ): Promise<void> => {
    const isChange = type !== 'creating' && type !== 'deleting';
    const { network } = this.ctx;
    if (!isChange) await network.store();
    for (const device of devices) await device.saveToStorage();
    if (isChange) await network.store();
  };

  private makeSchedule = (record: ScheduleDatabase) => new Schedule({ scheduleStore: this }, record);

  private editContext(schedule?: Schedule): ScheduleEditContext {
    return {
      addSchedule: (data) => this.addSchedule(data),
      updateSchedule: (changed, data) => this.updateSchedule(changed, data),
      otherSchedules: this.scheduleList.filter((other) => other !== schedule),
    };
  }

  private get metrics() {
    return this.ctx.network.ctx.metricsService;
  }
}

/** The entry keeps its id, by which devices know it. */
const entryWith = (
  scheduleRegister: KvoScheduleRegister,
  former?: KvoMeshScheduleData | null,
): KvoMeshScheduleData => ({ id: KvoMeshScheduleIdSchema.make(v4()), ...former, scheduleRegister });

const isForSameGroup = (one: ScheduleTargetType, other: ScheduleTargetType): boolean =>
  isGroupScheduleTargetType(one) && isGroupScheduleTargetType(other) && one.groupId === other.groupId;

/** Without those that it is to forget. */
const isHeldBy = ({ schedules }: ScheduledDevice, { entries }: Schedule): boolean =>
  entries.some((entry) => (schedules.scheduleInfo(entry)?.state ?? 'clearing') !== 'clearing');

/** What a schedule is in while some device has yet to be told of it. */
const unfinishedState = ({ state }: Schedule): ScheduleProcessType =>
  state === 'active' ? 'activating' : state === 'inactive' ? 'deactivating' : state;
