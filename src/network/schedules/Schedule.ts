import { type CalendarDate, Time, toCalendarDate } from '@internationalized/date';
import { Result } from 'effect';
import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import type { Device } from '@/devices/model/Device';
import type { ScheduledDevice } from '@/devices/parts/DeviceSchedules';
import {
  isGroupScheduleTarget,
  type KvoMeshScheduleData,
  type ScheduleDatabase,
  type ScheduleId,
  type ScheduleState,
} from '@/mesh/formats/schedule';
import { isScheduleActionNone, type TransitionTime } from '@/mesh/formats/scheduleRegister';
import { type DayOfWeek, getDaysOfWeek } from '@/mesh/schedules/daysOfWeek';
import { type Fade, transitionTimeToNearestFade } from '@/mesh/schedules/fade';
import { NetworkTime } from '@/mesh/schedules/networkTime';
import {
  getMeshTime,
  getRecurrence,
  getRecurringTimeOrDateTime,
  lastTimeOfDay,
  type Recurrence,
  type TimeOnBothClocks,
} from '@/mesh/schedules/registerTime';
import { type AdvancedTimeLabels, advancedTimeLabels } from './advancedTimeLabels';
import type { ScheduleProcess, ScheduleProcessType } from './ScheduleProcess';
import type { ScheduleStore } from './ScheduleStore';
import { earliest } from './scheduleRegisters';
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

/** Timers take no longer waits: they would fire at once. */
const LONGEST_WAIT = 2 ** 31 - 1;
const RETRIES_FROM_LIST = 3;
/** The clocks of devices may be slow. */
const CLOCK_ERROR = 60_000;

/**
 * Something that happens at a time of day, once or on some days of the week. The devices do it by their own clocks;
 * the schedule says what they should hold, and how far the last change of that has come.
 */
export class Schedule {
  /** Replaced by `update`, never changed. */
  record: ScheduleDatabase;
  /** Of the last change since the app started. */
  process?: ScheduleProcess;
  /** When the time was last looked at by itself: has `past` decided anew. */
  private checkedAt = 0;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly ctx: { scheduleStore: ScheduleStore },
    record: ScheduleDatabase,
  ) {
    this.record = record;
    makeObservable<this, 'checkedAt' | 'checkAgain'>(this, {
      record: observableRef,
      process: observableRef,
      checkedAt: observable,
      target: computed,
      fade: computed,
      active: computed,
      past: computed,
      occurance: computed,
      uiState: computed,
      update: action,
      adoptProcess: action,
      clearProcess: action,
      checkAgain: action,
    });
  }

  /** Changes fields of the record; the store's `save` stores them. */
  update(changes: Partial<ScheduleDatabase>): void {
    this.record = { ...this.record, ...changes };
  }

  get id(): ScheduleId {
    return this.record.id;
  }

  get name(): string {
    return this.record.name;
  }

  get target(): ScheduleTargetType {
    return chosenTargetOf(this.record.target);
  }

  get state(): ScheduleState {
    return this.record.state ?? (isActive(this.start) ? 'active' : 'inactive');
  }

  get isDeleted(): boolean {
    return !this.ctx.scheduleStore.scheduleList.includes(this);
  }

  get start(): KvoMeshScheduleData {
    return this.record.target.start;
  }

  /** Turns the group off again. */
  get end(): KvoMeshScheduleData | null {
    const { target } = this.record;
    return isGroupScheduleTarget(target) ? target.end : null;
  }

  /** What the schedulers of all its devices have to hold. */
  get entries(): KvoMeshScheduleData[] {
    return this.end ? [this.start, this.end] : [this.start];
  }

  /** Those that should follow the schedule. */
  get devices(): ScheduledDevice[] {
    return this.ctx.scheduleStore.getDevicesForScheduleTarget(this.target);
  }

  /** Those that have no room for it. */
  get fullDevices(): ScheduledDevice[] {
    return this.active ? this.ctx.scheduleStore.fullDevicesOf(this) : [];
  }

  /** Those that can follow no schedule. */
  get unableDevices(): Device[] {
    const isToAct = this.active && this.state !== 'deleting';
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
    const left = this.lastTime - Math.max(this.checkedAt, Date.now());
    if (left > 0 && Number.isFinite(left)) this.checkIn(left);
    return left <= 0;
  }

  /** The day on which it has turned on lights once, if it is still to turn them off. */
  get litSince(): CalendarDate | undefined {
    const { start, end, record } = this;
    if (!end || this.past || !(isActive(start) || record.isInterrupted)) return undefined;
    const { hour, minute } = earliest(start.scheduleRegister);
    return Result.match(getRecurringTimeOrDateTime({ ...start.scheduleRegister, hour, minute, second: 0 }), {
      onFailure: () => undefined,
      onSuccess: (time) =>
        this.ctx.scheduleStore.toDeviceDate(time).getTime() <= Date.now() ? toCalendarDate(time) : undefined,
    });
  }

  /** Nobody needs to be told of it any more. A device that has missed a change may go on with what it held before. */
  get isOver(): boolean {
    const { state } = this;
    return (state === 'active' || state === 'inactive' || state === 'creating') && this.past;
  }

  /** The same, and the clocks of all devices have come to its end, too: they may forget it. */
  get isLongOver(): boolean {
    return this.isOver && this.lastTime < Date.now() - CLOCK_ERROR;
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
    if (!this.ctx.scheduleStore.hasTarget(this.target)) {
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

  startScheduleDeletion(): void {
    this.ctx.scheduleStore.startScheduleDeletion(this);
  }

  setState(state: ScheduleState): void {
    this.update({ state });
    void this.ctx.scheduleStore.save();
  }

  /** Starts the process, which stores the state before it does anything. */
  setProcess(process: ScheduleProcess): void {
    if (this.process) process.replace(this.process);
    this.adoptProcess(process);
    void process.process();
  }

  adoptProcess(process: ScheduleProcess): void {
    this.process = process;
    this.update({ state: process.type });
    process.onPassEnd = () => this.setProcessDone(process);
  }

  clearProcess(): void {
    this.process = undefined;
  }

  /** Does nothing for a process that isn't done, or was replaced. */
  setProcessDone(process: ScheduleProcess): void {
    if (process !== this.process || !process.done || this.state !== process.type) return;
    if (process.type === 'deleting') this.ctx.scheduleStore.deleteSchedule(this);
    else this.setState(process.type === 'deactivating' ? 'inactive' : 'active');
    this.ctx.scheduleStore.upkeep.didChange();
  }

  willDeleteDevice(device: { id: string }): void {
    if (!this.process) return;
    this.process.willDeleteDevice(device);
    this.setProcessDone(this.process);
  }

  dispose(): void {
    clearTimeout(this.timer);
    this.process?.cancel();
  }

  private get lastTime(): number {
    return Math.max(...this.entries.map((entry) => this.endOf(entry)));
  }

  /** When the entry acts for the last time, in milliseconds since 1970. */
  private endOf({ scheduleRegister }: KvoMeshScheduleData): number {
    return Result.match(getRecurringTimeOrDateTime(lastTimeOfDay(scheduleRegister)), {
      onFailure: () => Number.POSITIVE_INFINITY,
      onSuccess: (time) => this.ctx.scheduleStore.toDeviceDate(time).getTime(),
    });
  }

  private checkIn(milliseconds: number): void {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.checkAgain(), Math.min(milliseconds, LONGEST_WAIT));
  }

  private checkAgain(): void {
    this.checkedAt = Date.now();
  }
}

/** An entry without an action stays on the devices, and does nothing there. */
export const isActive = ({ scheduleRegister }: KvoMeshScheduleData): boolean =>
  !isScheduleActionNone(scheduleRegister.action);

const timeOfDay = ({ scheduleRegister: { hour, minute } }: KvoMeshScheduleData): NetworkTime =>
  NetworkTime(new Time(hour, minute));
