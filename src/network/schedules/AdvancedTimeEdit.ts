/*
 * Holds a time while it is edited, with hour, minute and second each either a number or a special
 * value such as "every" or "random". Three parts of the same class carry the state, and the outer
 * class puts names to their values and changes. Each part keeps the value in effect apart from the
 * last number and from the text being typed, so these can differ. Typed text counts only once it
 * is submitted: then it is parsed, brought into range and put into effect.
 */
import { action, makeObservable, observable } from 'mobx';
import {
  EveryFifteenMinutes,
  EveryFifteenSeconds,
  EveryHour,
  EveryMinute,
  EverySecond,
  EveryTwentyMinutes,
  EveryTwentySeconds,
  RandomHour,
  RandomMinute,
  RandomSecond,
} from '@/mesh/formats/scheduleRegister';
import type { AdvancedScheduleTime } from './scheduleRegisters';

/** One part of a time: a number, or one of the register's special values. */
class TimePart {
  value: number;
  specified: number;
  input: string;

  constructor(
    every: number,
    private readonly last: number,
    value?: number,
  ) {
    // A special value lies above last and leaves no number to show: minute 30 gives specified 30
    // and input '30', a special one gives 0 and an empty input.
    const specified = value !== undefined && value <= last ? value : undefined;
    // Taken as it comes, without being brought into range. A part that is missing starts as
    // "every".
    this.value = value ?? every;
    this.specified = specified ?? 0;
    this.input = specified === undefined ? '' : String(specified);
    makeObservable(this, {
      value: observable,
      specified: observable,
      input: observable,
      set: action,
      specify: action,
      setInput: action,
    });
  }

  /**
   * Holds only as long as each special value is greater than last.
   */
  get isSpecified(): boolean {
    return this.value <= this.last;
  }

  /**
   * Leaves specified and input alone, so the last number is still there while a special value is
   * in effect.
   */
  set(value: number): void {
    this.value = value;
  }

  specify(value: number): void {
    // Minute 75 becomes 59, and -3 becomes 0. The text is then rewritten to match.
    this.specified = Math.min(Math.max(value, 0), this.last);
    this.value = this.specified;
    this.input = String(this.specified);
  }

  setInput(input: string): void {
    this.input = input;
  }

  submitInput(): void {
    // Leading digits are enough: '7x' gives 7. Text without any gives NaN, which the limits in
    // specify would let through, so it becomes 0.
    this.specify(Number.parseInt(this.input, 10) || 0);
  }
}

/** A time as devices understand it: "every hour", "at a random minute". */
export class AdvancedTimeEdit {
  private readonly _hour: TimePart;
  private readonly _minute: TimePart;
  private readonly _second: TimePart;

  constructor(time?: AdvancedScheduleTime) {
    this._hour = new TimePart(EveryHour, 23, time?.hour);
    this._minute = new TimePart(EveryMinute, 59, time?.minute);
    this._second = new TimePart(EverySecond, 59, time?.second);
  }

  get time(): AdvancedScheduleTime {
    return { hour: this._hour.value, minute: this._minute.value, second: this._second.value };
  }

  get isEveryHour() {
    return this._hour.value === EveryHour;
  }
  get isRandomHour() {
    return this._hour.value === RandomHour;
  }
  get isSpecifiedHour() {
    return this._hour.isSpecified;
  }
  get isEveryMinute() {
    return this._minute.value === EveryMinute;
  }
  get isEveryFifteenMinutes() {
    return this._minute.value === EveryFifteenMinutes;
  }
  get isEveryTwentyMinutes() {
    return this._minute.value === EveryTwentyMinutes;
  }
  get isRandomMinute() {
    return this._minute.value === RandomMinute;
  }
  get isSpecifiedMinute() {
    return this._minute.isSpecified;
  }
  get isEverySecond() {
    return this._second.value === EverySecond;
  }
  get isEveryFifteenSeconds() {
    return this._second.value === EveryFifteenSeconds;
  }
  get isEveryTwentySeconds() {
    return this._second.value === EveryTwentySeconds;
  }
  get isRandomSecond() {
    return this._second.value === RandomSecond;
  }
  get isSpecifiedSecond() {
    return this._second.isSpecified;
  }

  /**
   * The number last specified, or 0, even while a special value is in effect. What counts is in
   * time.
   */
  get specifiedHour() {
    return this._hour.specified;
  }
  get specifiedMinute() {
    return this._minute.specified;
  }
  get specifiedSecond() {
    return this._second.specified;
  }
  get specifiedHourInput() {
    return this._hour.input;
  }
  get specifiedMinuteInput() {
    return this._minute.input;
  }
  get specifiedSecondInput() {
    return this._second.input;
  }

  /**
   * Arrow functions keep their this, so they can be handed on as callbacks.
   */
  setEveryHour = () => this._hour.set(EveryHour);
  setRandomHour = () => this._hour.set(RandomHour);
  setEveryMinute = () => this._minute.set(EveryMinute);
  setEveryFifteenMinutes = () => this._minute.set(EveryFifteenMinutes);
  setEveryTwentyMinutes = () => this._minute.set(EveryTwentyMinutes);
  setRandomMinute = () => this._minute.set(RandomMinute);
  setEverySecond = () => this._second.set(EverySecond);
  setEveryFifteenSeconds = () => this._second.set(EveryFifteenSeconds);
  setEveryTwentySeconds = () => this._second.set(EveryTwentySeconds);
  setRandomSecond = () => this._second.set(RandomSecond);

  /** The nearest possible value. */
  setSpecifiedHour = (hour: number) => this._hour.specify(hour);
  setSpecifiedMinute = (minute: number) => this._minute.specify(minute);
  setSpecifiedSecond = (second: number) => this._second.specify(second);

  setSpecifiedHourInput = (input: string) => this._hour.setInput(input);
  setSpecifiedMinuteInput = (input: string) => this._minute.setInput(input);
  setSpecifiedSecondInput = (input: string) => this._second.setInput(input);

  submitHourInput = () => this._hour.submitInput();
  submitMinuteInput = () => this._minute.submitInput();
  submitSecondInput = () => this._second.submitInput();
}
