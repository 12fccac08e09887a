import { type CalendarDate, Time, toCalendarDate } from '@internationalized/date';
import { Result } from 'effect';
import { action, computed, createAtom, makeObservable, observableRef } from 'mobx';
import type { Device } from '@/devices/model/Device';
import type { ScheduledDevice } from '@/devices/parts/DeviceSchedules';
import {
  isGroupScheduleTarget,
  type KvoMeshScheduleData,
  type MeshScheduleId,
  type ScheduleDatabase,
  type ScheduleId,
  type ScheduleState,
} from '@/mesh/formats/schedule';
import type { TransitionTime } from '@/mesh/formats/scheduleRegister';
import { type DayOfWeek, getDaysOfWeek } from '@/mesh/schedules/daysOfWeek';
import { type Fade, transitionTimeToNearestFade } from '@/mesh/schedules/fade';
import { NetworkTime } from '@/mesh/schedules/networkTime';
import {
  getMeshTime,
  getRecurrence,
  getRecurringTimeOrDateTime,
  type Recurrence,
  type TimeOnBothClocks,
} from '@/mesh/schedules/registerTime';
import { type AdvancedTimeLabels, advancedTimeLabels } from './advancedTimeLabels';
import { isActive } from './planRegisters';
import type { ScheduleProcess, ScheduleProcessType } from './ScheduleProcess';
import type { ScheduleStore } from './ScheduleStore';
import { afterEnds, earliest } from './scheduleRegisters';
import { chosenTargetOf, type ScheduleTargetType } from './scheduleTarget';

export const defaultFade: Fade = 'smooth';

export interface ScheduleTimes {
  start: TimeOnBothClocks;
  startAdvanced?: AdvancedTimeLabels;
  end?: TimeOnBothClocks;
}

export type ScheduleUiState =
  'active' | 'inactive' | 'activating' | 'deactivating' | 'partially-active' | 'partially-inactive';

const isOnIn: Record<ScheduleUiState, boolean> = {
  active: true,
  activating: true,
  'partially-active': true,
  inactive: false,
  deactivating: false,
  'partially-inactive': false,
};

/** Whether a change leads to an active schedule; where it isn't told, its start entry decides. */
const leadsToActive: Partial<Record<ScheduleProcessType, boolean>> = {
  creating: true,
  activating: true,
  deleting: false,
  deactivating: false,
};

/** Timers sleep with the phone, and don't notice when its clock is set: the time is looked at again after this long. */
const LONGEST_WAIT = 1000;
const RETRIES_FROM_LIST = 3;
/** The clocks of devices may be slow. */
const CLOCK_ERROR = 60_000;

/**
 * Something that happens at a time of day, once or on some days of the week. The devices do it by their own clocks;
 * the schedule says what they should hold, and how far the last change of that has come.
 */
export class Schedule {
  /** Replaced by `update`, never changed. It has a state as long as a change isn't finished. */
  private data: ScheduleDatabase;
  /** Of the last change since the app started. */
  process?: ScheduleProcess;
  /** Has `past` decided anew. */
  private readonly time = createAtom('time');
  private timer?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly ctx: { scheduleStore: ScheduleStore },
    record: ScheduleDatabase,
  ) {
    this.data = record;
    makeObservable<this, 'data' | 'lastTime'>(this, {
      data: observableRef,
      process: observableRef,
      target: computed,
      fade: computed,
      active: computed,
      past: computed,
      lastTime: computed,
      overwrittenDevices: computed,
      occurance: computed,
      uiState: computed,
      update: action,
      setProcess: action,
      adoptProcess: action,
      clearProcess: action,
    });
  }

  /** Changes fields of the record; the store's `save` stores them. */
  update(changes: Partial<ScheduleDatabase>): void {
    this.data = { ...this.data, ...changes };
  }

  /** As it is stored. */
  get record(): ScheduleDatabase {
    return { ...this.data, state: this.state };
  }

  get id(): ScheduleId {
    return this.data.id;
  }

  get name(): string {
    return this.data.name;
  }

  get target(): ScheduleTargetType {
    return chosenTargetOf(this.data.target);
  }

  /** The change that is under way or was left unfinished, or else what the schedule does. */
  get state(): ScheduleState {
    const { process, isDeleting } = this;
    if (process && !process.done) return process.type;
    if (isDeleting) return 'deleting';
    return isActive(this.start) ? 'active' : 'inactive';
  }

  /** No device is to follow it any more. */
  get isDeleting(): boolean {
    return this.data.state === 'deleting';
  }

  /** The last change may not have reached all devices when the app ended. */
  get unfinishedChange(): ScheduleProcessType | undefined {
    const { state } = this.data;
    return state === 'active' || state === 'inactive' ? undefined : state;
  }

  get isDeleted(): boolean {
    return !this.ctx.scheduleStore.scheduleList.includes(this);
  }

  get start(): KvoMeshScheduleData {
    return this.data.target.start;
  }

  /** Turns the group off again. */
  get end(): KvoMeshScheduleData | null {
    const { target } = this.data;
    return isGroupScheduleTarget(target) ? target.end : null;
  }

  /** What the schedulers of all its devices have to hold. */
  get entries(): KvoMeshScheduleData[] {
    return this.end ? [this.start, this.end] : [this.start];
  }

  /** By which devices know them. */
  get entryIds(): MeshScheduleId[] {
    return this.entries.map(({ id }) => id);
  }

  /** Those that should follow the schedule. */
  get devices(): ScheduledDevice[] {
    return this.ctx.scheduleStore.getDevicesForScheduleTarget(this.target);
  }

  /** Those that have no room for it. */
  get fullDevices(): ScheduledDevice[] {
    return this.active ? this.ctx.scheduleStore.fullDevicesOf(this) : [];
  }

  /** Those that hold something else in its place: another phone has changed it, or used its registers. */
  get overwrittenDevices(): ScheduledDevice[] {
    return this.ctx.scheduleStore.overwrittenDevicesOf(this);
  }

  /** Those that can follow no schedule. */
  get unableDevices(): Device[] {
    const isToAct = this.active && !this.isDeleting;
    return isToAct ? this.ctx.scheduleStore.unableDevicesOf(this.target) : [];
  }

  get transitionTime(): TransitionTime {
    return this.start.scheduleRegister.transitionTime;
  }

  get fade(): Fade {
    return transitionTimeToNearestFade(this.transitionTime);
  }

  get active(): boolean {
    return isActive(this.start) && !this.past;
  }

  /** It was to happen on one day alone, and that is over. */
  get past(): boolean {
    this.time.reportObserved();
    const left = this.lastTime - Date.now();
    if (left > 0 && Number.isFinite(left)) this.checkIn(left);
    return left <= 0;
  }

  /** The day on which it has turned on lights once, if it is still to turn them off. */
  get litSince(): CalendarDate | undefined {
    const { start, end, data } = this;
    if (!end || this.past || !(isActive(start) || data.isInterrupted)) return undefined;
    const { hour, minute } = earliest(start.scheduleRegister);
    return Result.match(getRecurringTimeOrDateTime({ ...start.scheduleRegister, hour, minute, second: 0 }), {
      onFailure: () => undefined,
      onSuccess: (time) =>
        this.ctx.scheduleStore.toDeviceDate(time).getTime() <= Date.now() ? toCalendarDate(time) : undefined,
    });
  }

  /** Nobody needs to be told of it any more: whatever devices have missed, nothing of it will happen. */
  get isOver(): boolean {
    return this.past && !this.ctx.scheduleStore.mayStillHappen(this);
  }

  /** The clocks of all devices have come to its end, too: they may forget it. */
  get isLongOver(): boolean {
    return this.lastTime < Date.now() - CLOCK_ERROR;
  }

  get occurance(): ScheduleTimes & { recurrence: Recurrence; daysOfWeek: DayOfWeek[] } {
    const { start, end } = this;
    const { scheduleStore } = this.ctx;
    return {
      recurrence: getRecurrence(start.scheduleRegister),
      daysOfWeek: getDaysOfWeek(start.scheduleRegister.dayOfWeek),
      start: scheduleStore.getWithCurrentTimezone(timeOfDay(start)),
      startAdvanced: advancedTimeLabels(start.scheduleRegister),
      end: end ? scheduleStore.getWithCurrentTimezone(timeOfDay(end)) : undefined,
    };
  }

  get repeat(): DayOfWeek[] {
    const { recurrence, daysOfWeek } = this.occurance;
    return recurrence === 'weekly' ? daysOfWeek : [];
  }

  get times(): ScheduleTimes {
    const { start, end, startAdvanced } = this.occurance;
    return { start, end, startAdvanced };
  }

  get networkTimes(): { start: NetworkTime; end?: NetworkTime } {
    const { start, end } = this.times;
    return { start: getMeshTime(start), end: end && getMeshTime(end) };
  }

  get uiState(): ScheduleUiState {
    const { process } = this;
    if (!process || process.done || this.isOver) {
      return this.active && process?.type !== 'deleting' ? 'active' : 'inactive';
    }
    const isOn = !this.past && (leadsToActive[process.type] ?? isActive(this.start));
    if (process.canceled) return isOn ? 'partially-active' : 'partially-inactive';
    return isOn ? 'activating' : 'deactivating';
  }

  /** How its switch stands. */
  get isOn(): boolean {
    return isOnIn[this.uiState];
  }

  /** Switches the schedule on or off. With `autoCancel` it soon leaves devices alone that don't answer. */
  toggle(autoCancel = false): void {
    // It goes with what it acted on.
    if (!this.ctx.scheduleStore.findTarget(this.target)) {
      this.startScheduleDeletion();
      return;
    }
    const active = !this.isOn;
    const { name, target, transitionTime, repeat, networkTimes } = this;
    this.ctx.scheduleStore.updateSchedule(
      this,
      // The register's own values: "every hour" has to stay.
      {
        name,
        target,
        start: this.start.scheduleRegister,
        end: networkTimes.end,
        transitionTime,
        repeat,
        active,
      },
      autoCancel ? RETRIES_FROM_LIST : undefined,
      active ? 'activating' : 'deactivating',
    );
  }

  /** Answers whether its start has yet to wait for what the other one turns off. */
  delayStart({ entries }: Schedule): boolean {
    const { start } = this;
    const scheduleRegister = afterEnds(
      start.scheduleRegister,
      entries.map((entry) => entry.scheduleRegister),
    );
    if (scheduleRegister === start.scheduleRegister) return false;
    this.update({ target: { ...this.data.target, start: { ...start, scheduleRegister } } });
    return true;
  }

  startScheduleDeletion(): void {
    this.ctx.scheduleStore.startScheduleDeletion(this);
  }

  /** Starts the process, which stores the plan before it does anything. */
  setProcess(process: ScheduleProcess): void {
    if (this.process) process.replace(this.process);
    this.adoptProcess(process);
    void process.process();
  }

  adoptProcess(process: ScheduleProcess): void {
    this.process = process;
    process.onPassEnd = () => {
      this.setProcessDone(process);
      // Also if some have yet to be told: the others may have given back registers.
      const hasToldSome = process.done || process.tasks.some(({ state }) => state === 'done');
      if (hasToldSome) this.ctx.scheduleStore.upkeep.didChange();
    };
  }

  /** The devices have been told of the start in another way. */
  async noteStartTold(devices: readonly ScheduledDevice[]): Promise<void> {
    const { id, scheduleRegister } = this.start;
    for (const { schedules } of devices) schedules.noteRegister(id, { held: [scheduleRegister] });
    for (const device of devices) await this.ctx.scheduleStore.registers.settle(device);
  }

  clearProcess(): void {
    this.process = undefined;
  }

  /** Does nothing for a process that isn't done, or was replaced. */
  setProcessDone(process: ScheduleProcess): void {
    if (process !== this.process || !process.done) return;
    const { scheduleStore } = this.ctx;
    if (process.type === 'deleting') scheduleStore.deleteSchedule(this);
    else this.update({ state: undefined });
    void scheduleStore.save();
    scheduleStore.offerOpenWork();
  }

  willDeleteDevice(device: { id: string }): void {
    const { process } = this;
    if (!process || process.done) return;
    process.willDeleteDevice(device);
    this.setProcessDone(process);
  }

  dispose(): void {
    clearTimeout(this.timer);
    this.process?.cancel();
  }

  private get lastTime(): number {
    return Math.max(
      ...this.entries.map(({ scheduleRegister }) => this.ctx.scheduleStore.endOf(scheduleRegister)),
    );
  }

  private checkIn(milliseconds: number): void {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.time.reportChanged(), Math.min(milliseconds, LONGEST_WAIT));
  }
}

const timeOfDay = ({ scheduleRegister: { hour, minute } }: KvoMeshScheduleData): NetworkTime =>
  NetworkTime(new Time(hour, minute));
