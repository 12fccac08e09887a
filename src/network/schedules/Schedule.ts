import { Result } from 'effect';
import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import type { ScheduleDatabase, ScheduleId, ScheduleState } from '@/mesh/formats/schedule';
import type { TransitionTime } from '@/mesh/formats/scheduleRegister';
import { type DayOfWeek, getDaysOfWeek } from '@/mesh/schedules/daysOfWeek';
import { type Fade, transitionTimeToNearestFade } from '@/mesh/schedules/fade';
import type { NetworkTime } from '@/mesh/schedules/networkTime';
import {
  getMeshTime,
  getRecurrence,
  getRecurringTimeOrDateTime,
  type Recurrence,
  type TimeOnBothClocks,
} from '@/mesh/schedules/registerTime';
import type { AdvancedTimeLabels, MeshSchedule } from './MeshSchedule';
import type { ScheduleProcess, ScheduleProcessType } from './ScheduleProcess';
import type { ScheduleStore } from './ScheduleStore';
import { isGroupSchedule, type ScheduleTarget } from './scheduleTarget';

export const defaultFade: Fade = 'smooth';

export interface ScheduleTimes {
  start: TimeOnBothClocks;
  startAdvanced?: AdvancedTimeLabels;
  end?: TimeOnBothClocks;
}

export type ScheduleUiState =
  'active' | 'inactive' | 'activating' | 'deactivating' | 'partially-active' | 'partially-inactive';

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

/**
 * Something that happens at a time of day, once or on some days of the week. The devices do it by their own clocks;
 * the schedule says what they should hold, and how far the last change of that has come.
 */
export class Schedule {
  readonly id: ScheduleId;
  name: string;
  _target: ScheduleTarget;
  _state: ScheduleState;
  _process?: ScheduleProcess;
  /** When the time was last looked at by itself: has `past` decided anew. */
  _checkTimeout = 0;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly ctx: { scheduleStore: ScheduleStore },
    fields: { id: ScheduleId; name: string; target: ScheduleTarget; state?: ScheduleState },
  ) {
    this.id = fields.id;
    this.name = fields.name;
    this._target = fields.target;
    this._state = fields.state ?? (fields.target.start.active ? 'active' : 'inactive');
    makeObservable<this, 'changeState'>(this, {
      name: observable,
      _target: observableRef,
      _state: observable,
      _process: observableRef,
      _checkTimeout: observable,
      fade: computed,
      active: computed,
      past: computed,
      occurance: computed,
      uiState: computed,
      update: action,
      adoptProcess: action,
      clearProcess: action,
      changeState: action,
      checkAgain: action,
    });
  }

  get isDeleted(): boolean {
    return !this.ctx.scheduleStore.scheduleList.includes(this);
  }

  get target(): ScheduleTarget {
    return this._target;
  }

  get state(): ScheduleState {
    return this._state;
  }

  /** Of the last change since the app started. */
  get process(): ScheduleProcess | undefined {
    return this._process;
  }

  get start(): MeshSchedule {
    return this.target.start;
  }

  get firstSchedule(): MeshSchedule {
    return this.start;
  }

  get end(): MeshSchedule | undefined {
    return (isGroupSchedule(this.target) && this.target.end) || undefined;
  }

  get lastSchedule(): MeshSchedule {
    return this.end ?? this.start;
  }

  get transitionTime(): TransitionTime {
    return this.start.scheduleRegister.transitionTime;
  }

  get fade(): Fade {
    return transitionTimeToNearestFade(this.transitionTime);
  }

  get active(): boolean {
    return this.start.active && !this.past;
  }

  /** It was to happen once, and that is over. */
  get past(): boolean {
    const last = this.lastSchedule.scheduleRegister;
    const time = getRecurringTimeOrDateTime(last);
    if (getRecurrence(last) !== 'one-off' || Result.isFailure(time)) return false;
    const now = Math.max(this._checkTimeout, Date.now());
    const left = this.ctx.scheduleStore.toDeviceDate(time.success).getTime() - now;
    if (left > 0) this.checkIn(left);
    return left <= 0;
  }

  get occurance(): ScheduleTimes & { recurrence: Recurrence; daysOfWeek: DayOfWeek[] } {
    const { start, end } = this;
    const { scheduleStore } = this.ctx;
    return {
      recurrence: getRecurrence(start.scheduleRegister),
      daysOfWeek: getDaysOfWeek(start.scheduleRegister.dayOfWeek),
      start: scheduleStore.getWithCurrentTimezone(start.timeOfDay),
      startAdvanced: start.advancedTime,
      end: end && scheduleStore.getWithCurrentTimezone(end.timeOfDay),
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
    if (!process || process.done) {
      return this.active && process?.type !== 'deleting' ? 'active' : 'inactive';
    }
    const isOn = leadsToActive[process.type] ?? this.start.active;
    if (process.canceled) return isOn ? 'partially-active' : 'partially-inactive';
    return isOn ? 'activating' : 'deactivating';
  }

  get asJson(): ScheduleDatabase {
    const { id, name, target, state } = this;
    const start = target.start.asJson;
    if (!isGroupSchedule(target)) {
      return { id, name, state, target: { sceneNumber: target.sceneNumber, start } };
    }
    const end = target.end?.asJson ?? null;
    return { id, name, state, target: { groupId: target.groupId, action: target.action.type, start, end } };
  }

  update(name: string, target: ScheduleTarget, state: ScheduleState): void {
    this.name = name;
    this._target = target;
    this._state = state;
  }

  /** Switches the schedule on or off. With `autoCancel` it soon leaves devices alone that don't answer. */
  toggle(autoCancel = false): void {
    const active = !this.active;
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
    this.changeState(state);
    void this.ctx.scheduleStore.save();
  }

  /** Starts the process, which stores the state before it does anything. */
  setProcess(process: ScheduleProcess): void {
    if (this._process) process.replace(this._process);
    this.adoptProcess(process);
    void process.process();
  }

  adoptProcess(process: ScheduleProcess): void {
    this._process = process;
    this._state = process.type;
    process.onPassEnd = () => this.setProcessDone(process);
  }

  clearProcess(): void {
    this._process = undefined;
  }

  /** Does nothing for a process that isn't done, or was replaced. */
  setProcessDone(process: ScheduleProcess): void {
    if (process !== this.process || !process.done || this.state !== process.type) return;
    if (process.type === 'deleting') this.ctx.scheduleStore.deleteSchedule(this);
    else this.setState(process.type === 'deactivating' ? 'inactive' : 'active');
  }

  willDeleteDevice(device: { id: string }): void {
    if (!this.process) return;
    this.process.willDeleteDevice(device);
    this.setProcessDone(this.process);
  }

  dispose(): void {
    clearTimeout(this.timer);
    this._process?.cancel();
  }

  private checkIn(milliseconds: number): void {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.checkAgain(), Math.min(milliseconds, LONGEST_WAIT));
  }

  checkAgain(): void {
    this._checkTimeout = Date.now();
  }

  private changeState(state: ScheduleState): void {
    this._state = state;
  }
}
