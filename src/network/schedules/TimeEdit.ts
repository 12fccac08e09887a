import { now, Time } from '@internationalized/date';
import { action, makeObservable, observable, observableRef } from 'mobx';
import { timeService } from '@/core/services/TimeService';
import { NetworkTime } from '@/mesh/schedules/networkTime';
import { fromPickerTime } from '@/platform/pickerTime';
import { AdvancedTimeEdit } from './AdvancedTimeEdit';
import type { TimeOfDay } from './NetworkClock';
import type { AdvancedScheduleTime } from './scheduleRegisters';

/** A time of day that the user may choose. */
export class TimeEdit {
  _time?: NetworkTime;
  private picked?: NetworkTime;
  readonly advancedTimeEdit: AdvancedTimeEdit;
  advancedTimeEditActive: boolean;

  /** `advanced`: the time has special parts, which stay until another time is picked. */
  constructor(time?: NetworkTime, advanced?: AdvancedScheduleTime) {
    this._time = time;
    this.advancedTimeEdit = new AdvancedTimeEdit(advanced ?? time);
    this.advancedTimeEditActive = advanced !== undefined;
    makeObservable<TimeEdit, 'picked'>(this, {
      _time: observableRef,
      picked: observableRef,
      advancedTimeEditActive: observable,
      clearTime: action,
      resetEdit: action,
      setEditTime: action,
      commitEdit: action,
      toggleAdvanced: action,
    });
  }

  get time(): AdvancedScheduleTime | NetworkTime | undefined {
    return this.advancedTimeEditActive ? this.advancedTimeEdit.time : this._time;
  }

  get networkTime(): NetworkTime | undefined {
    return this._time;
  }

  /** What has been picked. It is made when it is read: on a journey, a date that is kept comes to mean another hour. */
  get editTime(): Date | undefined {
    return this.picked && toDate(this.picked);
  }

  /** What a time picker shows first. */
  get shownTime(): Date {
    return this.editTime ?? toDate(now(timeService.getCurrentTimezone()));
  }

  clearTime(): void {
    this._time = undefined;
    this.picked = undefined;
  }

  resetEdit(): void {
    this.picked = this._time;
  }

  setEditTime(date?: Date): void {
    this.picked = date && NetworkTime(new Time(date.getHours(), date.getMinutes()));
  }

  commitEdit(): void {
    this._time = this.picked;
    this.advancedTimeEditActive = false;
    if (!this._time) return;
    this.advancedTimeEdit.setSpecifiedHour(this._time.hour);
    this.advancedTimeEdit.setSpecifiedMinute(this._time.minute);
    this.advancedTimeEdit.setSpecifiedSecond(this._time.second);
  }

  toggleAdvanced(): void {
    this.advancedTimeEditActive = !this.advancedTimeEditActive;
  }
}

const toDate = ({ hour, minute }: TimeOfDay): Date =>
  fromPickerTime(new Date(Date.UTC(2000, 0, 1, hour, minute)));
