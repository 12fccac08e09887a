import { Result } from 'effect';
import difference from 'lodash/difference';
import merge from 'lodash/merge';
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
  type ScheduleDatabase,
  ScheduleId,
} from '@/mesh/formats/schedule';
import { isScheduleActionNone, type KvoScheduleRegister } from '@/mesh/formats/scheduleRegister';
import { getRecurringTimeOrDateTime, lastTimeOfDay } from '@/mesh/schedules/registerTime';
import type { Group } from '../groups/Group';
import type { Network } from '../networks/Network';
import type { Scene } from '../scenes/Scene';
import { NetworkClock } from './NetworkClock';
import { isActive, isFull } from './planRegisters';
import { RegisterPlans } from './RegisterPlans';
import { RegisterUpkeep } from './RegisterUpkeep';
import type { Attempt } from './readRegisters';
import { Schedule } from './Schedule';
import { ScheduleEdit, type ScheduleEditContext } from './ScheduleEdit';
import { ScheduleProcess, type ScheduleProcessType } from './ScheduleProcess';
import { type ScheduleEditData, scheduleRegistersOf } from './scheduleRegisters';
import { isGroupScheduleTargetType, kindOf, type ScheduleTargetType, storedTargetOf } from './scheduleTarget';
import { requireKept, tellRegisters } from './tellRegisters';

/** After these the user is asked to go on. */
const RETRIES_AFTER_JOINING = 3;

interface ScheduleStoreContext {
  network: Network;
  timeService: typeof timeService;
}

/** Devices that don't hold what they should of a schedule. */
type OpenWork = ReadonlyMap<Schedule, readonly ScheduledDevice[]>;

/** The schedules of a network. They live in the devices; here is what the devices should hold. */
export class ScheduleStore {
  readonly clock: NetworkClock;
  readonly upkeep: RegisterUpkeep;
  readonly registers: RegisterPlans;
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
      offerOpenWork: action,
    });
    this.registers = new RegisterPlans(this);
    this.offerOpenWork();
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

  /** What a schedule acts on. */
  findTarget(target: ScheduleTargetType): Group | Scene | null | undefined {
    const { groupStore, sceneStore } = this.ctx.network;
    return isGroupScheduleTargetType(target)
      ? groupStore.findGroupById(target.groupId)
      : sceneStore.findSceneByNumber(target.sceneNumber);
  }

  /** All that belong to what a schedule acts on. */
  membersOf(target: ScheduleTargetType): Device[] {
    return this.findTarget(target)?.members.devices ?? [];
  }

  getDevicesForScheduleTarget(target: ScheduleTargetType): ScheduledDevice[] {
    return this.membersOf(target).filter(isScheduledDevice);
  }

  /** They have too few free registers for the schedule, and do what they did before. */
  fullDevicesOf({ devices, entryIds }: Schedule): ScheduledDevice[] {
    return devices.filter((device) => isFull(device.schedules, entryIds));
  }

  overwrittenDevicesOf({ entryIds }: Schedule): ScheduledDevice[] {
    return this.scheduledDevices.filter(({ schedules: { overwrittenEntries } }) =>
      entryIds.some((id) => overwrittenEntries.includes(id)),
    );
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
    const schedule = this.makeSchedule({ id, name, target: storedTargetOf(target, start, end) });
    this._schedules.set(id, schedule);
    this.bringToDevices(schedule, 'creating');
    void this.metrics.trackAddSchedule({ target: kindOf(target) });
    return id;
  }

  updateSchedule(
    schedule: Schedule,
    data: ScheduleEditData,
    maxRetries?: number,
    change: ScheduleProcessType = 'updating',
  ): void {
    const { litSince } = schedule;
    const isSame = isForSameGroup(data.target, schedule.target);
    const registers = scheduleRegistersOf(data, this.clock, isSame ? litSince : undefined);
    const start = entryWith(registers.start, schedule.start);
    const end = registers.end ? entryWith(registers.end, schedule.end) : null;
    const target = storedTargetOf(data.target, start, end, schedule.record.target);
    const isInterrupted = (litSince && !data.active) || undefined;
    schedule.update({ name: data.name, target, isInterrupted });
    this.bringToDevices(schedule, change, maxRetries);
  }

  startScheduleDeletion(schedule: Schedule): void {
    this.bringToDevices(schedule, 'deleting');
  }

  /** No device holds the schedule any more. */
  deleteSchedule(schedule: Schedule): void {
    if (!this._schedules.delete(schedule.id)) return;
    this._deletedSchedules.set(schedule.id, schedule);
    this.registers.replan();
    void this.metrics.trackDeleteSchedule({ target: kindOf(schedule.target) });
  }

  willDeleteDevice(device: { id: string }): void {
    this.registers.willDeleteDevice(device);
    for (const schedule of this.scheduleList) schedule.willDeleteDevice(device);
  }

  /** Answers whether there was room. If not, the next save tries again. */
  save(): Promise<boolean> {
    return this.registers.save().then(
      () => true,
      () => false,
    );
  }

  /** The network is closed: nothing more is sent, and no timer is left. */
  dispose(): void {
    for (const schedule of [...this.scheduleList, ...this._deletedSchedules.values()]) schedule.dispose();
  }

  /** Tells devices that have joined again of the schedules that they held before, and of those of their new places. */
  restoreSchedules(devices: readonly Device[]): void {
    const joined = devices.filter(isScheduledDevice);
    this.registers.replan(joined);
    this.tell(this.openOn(joined));
  }

  /** The device has joined a group or a scene, or left one: it follows the schedules of those that it belongs to. */
  followMembership(device: Device): void {
    if (device.node.setupComplete) this.restoreSchedules([device]);
  }

  /** Without its target a schedule can do nothing. */
  deleteSchedulesFor(isDeleted: (target: ScheduleTargetType) => boolean): void {
    for (const schedule of this.scheduleList.filter(({ target }) => isDeleted(target))) {
      if (!schedule.isDeleting) this.startScheduleDeletion(schedule);
    }
  }

  /** Some device has missed a change of the schedule, and what it holds instead has yet to act. */
  mayStillHappen(schedule: Schedule): boolean {
    const { registers } = this;
    return this.scheduledDevices.some((device) =>
      registers.openOn(device, schedule).some(({ held }) => !held || held.some(this.isToCome)),
    );
  }

  isToCome = (register: KvoScheduleRegister): boolean =>
    !isScheduleActionNone(register.action) && this.endOf(register) > Date.now();

  /** When it acts for the last time, in milliseconds since 1970. */
  endOf(register: KvoScheduleRegister): number {
    return Result.match(getRecurringTimeOrDateTime(lastTimeOfDay(register)), {
      onFailure: () => Number.POSITIVE_INFINITY,
      onSuccess: (time) => this.toDeviceDate(time).getTime(),
    });
  }

  /** Who has yet to hear of a schedule, or of what became of it. */
  openOn(devices: readonly ScheduledDevice[], schedules: readonly Schedule[] = this.scheduleList): OpenWork {
    return new Map(
      schedules.map((schedule) => [
        schedule,
        devices.filter((device) => this.registers.isOpenOn(device, schedule)),
      ]),
    );
  }

  /** Tells devices by itself. What was left before waits for the user, who may know why. */
  tell(open: OpenWork, left?: OpenWork): void {
    for (const [schedule, devices] of open) {
      const news = difference(devices, left?.get(schedule) ?? []);
      if (news.length === 0 || schedule.isDeleting || schedule.isOver) continue;
      const { process } = schedule;
      const others = process?.running ? process.outstandingDevices : [];
      this.startProcess(schedule, openChangeOf(schedule), [...news, ...others], RETRIES_AFTER_JOINING);
    }
  }

  /** What devices don't hold as they should waits for the user to go on with it. */
  offerOpenWork(): void {
    const { registers } = this;
    const open = this.scheduledDevices.filter(({ schedules }) =>
      schedules.scheduleRegisters.some(({ state }) => state !== 'set'),
    );
    for (const schedule of this.scheduleList) {
      if (schedule.process?.running) continue;
      const devices = open.filter((device) => registers.openOn(device, schedule).length > 0);
      if (devices.length > 0 && !schedule.isOver) {
        const process = this.makeProcess(schedule, devices, openChangeOf(schedule));
        if (schedule.process) process.replace(schedule.process);
        process.cancel();
        schedule.adoptProcess(process);
      } else if (schedule.isDeleting) this.deleteSchedule(schedule);
      else if (schedule.process && !schedule.process.done) {
        schedule.clearProcess();
        schedule.update({ state: undefined });
      }
    }
  }

  /** All that know the schedule are asked, also whether they still hold what doesn't change. */
  private bringToDevices(schedule: Schedule, change: ScheduleProcessType, maxRetries?: number): void {
    schedule.update({ state: change });
    const delayed = schedule.isDeleting ? [] : this.delayStarts(schedule);
    const devices = this.scheduledDevices;
    const left = this.openOn(devices, delayed);
    this.registers.replan();
    const concerned = devices.filter(
      (device) =>
        schedule.entries.some((entry) => device.schedules.scheduleInfo(entry)) ||
        this.registers.openOn(device, schedule).length > 0,
    );
    this.startProcess(schedule, change, concerned, maxRetries);
    this.tell(this.openOn(devices, delayed), left);
  }

  /** Starts that devices hold since an earlier version wait for its end, too. Answers the schedules that this changes. */
  private delayStarts(schedule: Schedule): Schedule[] {
    const devices = new Set(schedule.devices);
    const others = this.scheduleList.filter(
      (other) =>
        other !== schedule && !other.isDeleting && other.devices.some((device) => devices.has(device)),
    );
    return others.filter((other) => other.delayStart(schedule));
  }

  private startProcess(
    schedule: Schedule,
    change: ScheduleProcessType,
    devices: readonly ScheduledDevice[],
    maxRetries?: number,
  ): void {
    schedule.update({ state: change });
    const concerned = this.scheduledDevices.filter(
      (device) => devices.includes(device) || isFull(device.schedules, schedule.entryIds),
    );
    schedule.setProcess(this.makeProcess(schedule, concerned, change, maxRetries));
  }

  private makeProcess(
    schedule: Schedule,
    devices: readonly ScheduledDevice[],
    type: ScheduleProcessType,
    maxRetries?: number,
  ): ScheduleProcess {
    const { registers } = this;
    const { network } = this.ctx;
    const ctx = {
      env: network.ctx.env,
      savePlan: registers.save,
      openDevices: () => this.scheduledDevices.filter((device) => registers.isOpenOn(device, schedule)),
      hasNoRoom: (device: ScheduledDevice) =>
        isFull(device.schedules, schedule.entryIds) && registers.openOn(device, schedule).length === 0,
      tell: async (device: ScheduledDevice, attempt: Attempt) => {
        const { schedules, node } = device;
        const idsOf = () => registers.concernsOf(schedule, device);
        const added = await schedules.inTurn(() => tellRegisters(device, registers, idsOf, attempt));
        // Without a schedule the device needs no clock.
        if (type !== 'deleting' && isActive(schedule.start))
          await runPromiseSafe(network.networkTaskScheduler.clocks.set(node));
        await schedules.inTurn(() => requireKept(device, registers, added));
      },
    };
    return new ScheduleProcess(ctx, devices, schedule, type, maxRetries);
  }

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
): KvoMeshScheduleData => ({
  id: KvoMeshScheduleIdSchema.make(v4()),
  ...former,
  scheduleRegister: merge({}, former?.scheduleRegister, scheduleRegister),
});

const isForSameGroup = (one: ScheduleTargetType, other: ScheduleTargetType): boolean =>
  isGroupScheduleTargetType(one) && isGroupScheduleTargetType(other) && one.groupId === other.groupId;

/** What a schedule is in while some device has yet to be told of it. */
const openChangeOf = ({ unfinishedChange, start }: Schedule): ScheduleProcessType =>
  unfinishedChange ?? (isActive(start) ? 'activating' : 'deactivating');
