import { Time } from '@internationalized/date';
import { action, makeObservable, observable, observableRef } from 'mobx';
import { NetworkTime } from '@/mesh/schedules/networkTime';
import { AdvancedTimeEdit } from './AdvancedTimeEdit';
import type { AdvancedScheduleTime } from './scheduleRegisters';

/** A time of day that the user may choose. */
export class TimeEdit {
  _time?: NetworkTime;
  /** What a time picker shows and sets. */
  editTime?: Date;
  readonly advancedTimeEdit: AdvancedTimeEdit;
  advancedTimeEditActive: boolean;

  /** `advanced`: the time has special parts, which stay until another time is picked. */
  constructor(time?: NetworkTime, advanced?: AdvancedScheduleTime) {
    this._time = time;
    this.advancedTimeEdit = new AdvancedTimeEdit(advanced ?? time);
    this.advancedTimeEditActive = advanced !== undefined;
    makeObservable(this, {
      _time: observableRef,
      editTime: observableRef,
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

  clearTime(): void {
    this._time = undefined;
    this.editTime = undefined;
  }

  resetEdit(): void {
    this.editTime = this._time && toDate(this._time);
  }

  setEditTime(date?: Date): void {
    this.editTime = date;
  }

  commitEdit(): void {
    const { editTime } = this;
    this._time = editTime && NetworkTime(new Time(editTime.getHours(), editTime.getMinutes()));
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

/** On a day that has all its hours: where clocks are put forward, today may lack this one. */
const toDate = ({ hour, minute }: NetworkTime): Date => new Date(2000, 0, 1, hour, minute);
