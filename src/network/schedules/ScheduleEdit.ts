/*
 * Holds what the user enters for a new or an existing schedule, and hands it to the context as one
 * record when `commit` is called. The target decides whether there can be an end, so `_endTime`
 * follows it in `setTarget`. A fade is kept twice: `customTransition` is what gets saved, while
 * the steps and the unit are what the field shows. Both are written together except while the user
 * types or picks a unit for an empty field; then the last usable fade stays in force.
 */
import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import type { GroupId, ScheduleId } from '@/mesh/formats/schedule';
import { SCHEDULE_ACTION, type SceneNumber, type TransitionTime } from '@/mesh/formats/scheduleRegister';
import type { DayOfWeek } from '@/mesh/schedules/daysOfWeek';
import { type Fade, fadeToTransitionTime } from '@/mesh/schedules/fade';
import { typedNumber } from '@/platform/writing';
import { type FadeUnit, toCustomFading, toNearestTransitionTime, toSeconds } from './customFade';
import { NamingInputStore } from './NamingInputStore';
import { defaultFade, type Schedule } from './Schedule';
import type { ScheduleEditData } from './scheduleRegisters';
import { type GroupAction, isGroupScheduleTargetType, type ScheduleTargetType } from './scheduleTarget';
import { TimeEdit } from './TimeEdit';

export interface ScheduleEditContext {
  addSchedule(data: ScheduleEditData): ScheduleId;
  updateSchedule(schedule: Schedule, data: ScheduleEditData): void;
  /** Their names are taken. */
  otherSchedules: readonly Schedule[];
}

/**
 * Only "start-end" carries an end, so its readers have to look at the type first.
 */
export type TimeSelectionType =
  { type: 'activation' | 'start'; start: TimeEdit } | { type: 'start-end'; start: TimeEdit; end: TimeEdit };

/** A schedule as the user puts it together, until it is saved. */
export class ScheduleEdit {
  readonly isNew: boolean;
  readonly naming: NamingInputStore;
  _target: ScheduleTargetType | null = null;
  readonly startTime: TimeEdit;
  /**
   * Undefined if the target can't end; an edit without a time if it could, but no end is chosen.
   */
  _endTime?: TimeEdit;
  repeat: readonly DayOfWeek[] = [];
  fade: Fade = defaultFade;
  customTransition: TransitionTime = fadeToTransitionTime(defaultFade);
  customFadeUnit: FadeUnit = 'seconds';
  customFadeSteps = '';
  commitedScheduleId?: ScheduleId;

  constructor(
    private readonly ctx: ScheduleEditContext,
    readonly schedule?: Schedule,
  ) {
    this.isNew = !schedule;
    // The names are copied once: schedules added while this edit is open don't count.
    this.naming = new NamingInputStore(
      schedule?.name ?? '',
      ctx.otherSchedules.map(({ name }) => name),
    );
    const { start, end } = schedule?.networkTimes ?? {};
    // The register is handed over only for special times such as "every hour", which an hour and a
    // minute can't tell.
    this.startTime = new TimeEdit(
      start,
      schedule?.occurance.startAdvanced && schedule.start.scheduleRegister,
    );
    makeObservable(this, {
      _target: observableRef,
      _endTime: observableRef,
      repeat: observableRef,
      fade: observable,
      customTransition: observableRef,
      customFadeUnit: observable,
      customFadeSteps: observable,
      commitedScheduleId: observable,
      timeSelectionType: computed,
      valid: computed,
      isTimeValid: computed,
      setTarget: action,
      onSetFade: action,
      setRepeat: action,
      setCustomFade: action,
      setCustomFadeUnit: action,
      setCustomFadeSteps: action,
      commit: action,
      resetEditTime: action,
    });
    // Has to come before the stored transition is taken over below, since a named fade brings its
    // own transition and would replace the exact one.
    this.onSetFade(schedule?.fade ?? defaultFade);
    if (!schedule) return;
    this.repeat = schedule.repeat;
    // Set before the target: `setTarget` keeps an end that is there and makes an empty one where
    // it is missing. Afterwards, this line would take that empty one away from schedules without
    // an end.
    this._endTime = end && new TimeEdit(end);
    this.setTarget(schedule.target);
    const { steps, unit } = toCustomFading(schedule.transitionTime);
    this.customFadeSteps = steps;
    this.customFadeUnit = unit;
    this.customTransition = schedule.transitionTime;
  }

  get target(): ScheduleTargetType | null {
    return this._target;
  }

  get action(): GroupAction | undefined {
    return this.groupTarget?.action;
  }

  get groupId(): GroupId | undefined {
    return this.groupTarget?.groupId;
  }

  get sceneNumber(): SceneNumber | undefined {
    return this.target && !isGroupScheduleTargetType(this.target) ? this.target.sceneNumber : undefined;
  }

  get timeSelectionType(): TimeSelectionType {
    const { startTime: start, _endTime: end } = this;
    if (!this.groupTarget) return { type: 'activation', start };
    return end ? { type: 'start-end', start, end } : { type: 'start', start };
  }

  /**
   * Says nothing of the end; that is left to `isTimeValid`.
   */
  get valid(): boolean {
    return this.naming.hasValidName && this.target !== null && this.startTime.time !== undefined;
  }

  get isTimeValid(): boolean {
    const selection = this.timeSelectionType;
    const start = selection.start.time;
    if (!start) return false;
    const end = selection.type === 'start-end' ? selection.end.time : undefined;
    // The type is asked again so that TypeScript knows `selection.end` below.
    if (selection.type !== 'start-end' || !end) return true;
    const isAdvanced = selection.start.advancedTimeEditActive || selection.end.advancedTimeEditActive;
    // Only hour and minute count, because an end that is earlier than the start falls on the next
    // day: 22:00 to 6:30 is fine, 22:00 to 22:00 isn't. With a special time on either side, equal
    // numbers are let through.
    return isAdvanced || start.hour !== end.hour || start.minute !== end.minute;
  }

  get fadeSeconds(): number {
    return toSeconds(this.customTransition);
  }

  /** A group that is turned on can be turned off again. */
  setTarget(target: ScheduleTargetType): void {
    const canEnd = isGroupScheduleTargetType(target) && target.action.type !== SCHEDULE_ACTION.TURN_OFF;
    // A chosen end survives a change to another group that is turned on, but is lost once a scene
    // or turning off is chosen in between.
    this._endTime = canEnd ? (this._endTime ?? new TimeEdit()) : undefined;
    this._target = target;
  }

  onSetFade(fade: Fade): void {
    this.fade = fade;
    // Custom starts from the fade that was chosen before: after "smooth" the field shows 5
    // seconds.
    if (fade === 'custom') return;
    this.customTransition = fadeToTransitionTime(fade);
    const { steps, unit } = toCustomFading(this.customTransition);
    this.customFadeSteps = steps;
    this.customFadeUnit = unit;
  }

  setRepeat(repeat: readonly DayOfWeek[]): void {
    this.repeat = repeat;
  }

  /** Takes the nearest fade that devices know. */
  setCustomFade(value: number, chosenUnit: FadeUnit): void {
    // Number and unit may both come back changed: 70 seconds turn into 1.17 minutes.
    const { steps, unit, transitionTime } = toNearestTransitionTime(value, chosenUnit);
    this.customFadeSteps = steps;
    this.customFadeUnit = unit;
    this.customTransition = transitionTime;
  }

  setCustomFadeUnit(unit: FadeUnit): void {
    this.customFadeUnit = unit;
  }

  /** A number counts at once: on phones the field keeps its focus when the page is left. */
  setCustomFadeSteps(steps: string): void {
    // The text stays as typed while the transition is rounded. Otherwise "70" would turn into
    // "1.17" under the user's fingers.
    this.customFadeSteps = steps;
    const value = typedNumber(steps);
    if (Number.isNaN(value)) return;
    this.customTransition = toNearestTransitionTime(value, this.customFadeUnit).transitionTime;
  }

  /** The typed number stays, and now counts in the given unit. Without one, the fade waits for it. */
  updateCustomFadeUnit(unit: FadeUnit): void {
    const value = typedNumber(this.customFadeSteps);
    if (Number.isNaN(value)) this.setCustomFadeUnit(unit);
    else this.setCustomFade(value, unit);
  }

  /** A field that is left without a number gets back that of its fade, unless another unit was chosen for the next one. */
  blurCustomFadeSteps(): void {
    const { unit } = toCustomFading(this.customTransition);
    // Passing the present unit again brings the typed text into its rounded form. In the other
    // case the field is refilled from the fade: 1800 s read 30 minutes.
    if (!Number.isNaN(typedNumber(this.customFadeSteps))) this.updateCustomFadeUnit(this.customFadeUnit);
    else if (unit === this.customFadeUnit) this.setCustomFade(this.fadeSeconds, 'seconds');
  }

  /** Saves once, however often it is called. Answers nothing without a start. */
  commit(): ScheduleId | undefined {
    // A missing target is the caller's mistake and throws; a missing start is answered with
    // undefined, and `commit` can be called again.
    if (!this.target) throw new Error('target cannot be null');
    const start = this.startTime.time;
    if (this.commitedScheduleId || !start) return this.commitedScheduleId;
    // Saving also switches on a schedule that was off.
    const data: ScheduleEditData = {
      name: this.naming.name.trim(),
      target: this.target,
      start,
      end: this._endTime?.networkTime,
      transitionTime: this.customTransition,
      repeat: this.repeat,
      active: true,
    };
    if (this.schedule) this.ctx.updateSchedule(this.schedule, data);
    // An existing schedule has an id, so `addSchedule` isn't reached for it. The id is noted only
    // after the context has taken the data: if that throws, another call tries again.
    this.commitedScheduleId = this.schedule?.id ?? this.ctx.addSchedule(data);
    return this.commitedScheduleId;
  }

  resetEditTime(): void {
    this.startTime.resetEdit();
    this._endTime?.resetEdit();
  }

  private get groupTarget() {
    return this.target && isGroupScheduleTargetType(this.target) ? this.target : undefined;
  }
}
