import {
  CalendarDate,
  type CalendarDateTime,
  getDayOfWeek,
  Time,
  toCalendarDateTime,
} from '@internationalized/date';
import {
  EveryDayOfWeek,
  EveryYear,
  type KvoScheduleRegister,
  parseScheduleRegister,
  SCHEDULE_ACTION,
  type SceneNumber,
  type TransitionTime,
} from '@/mesh/formats/scheduleRegister';
import { type DayOfWeek, monthsOfYear } from '@/mesh/schedules/daysOfWeek';
import type { NetworkTime } from '@/mesh/schedules/networkTime';
import { fromTimeAndRepeat } from '@/mesh/schedules/registerTime';
import type { NetworkClock, TimeOfDay } from './NetworkClock';
import { type GroupAction, isGroupScheduleTargetType, type ScheduleTargetType } from './scheduleTarget';

/** Each part may be one of the register's special values, such as "every hour". */
export interface AdvancedScheduleTime extends TimeOfDay {
  second: number;
}

/** What a user wants of a schedule. */
export interface ScheduleEditData {
  name: string;
  target: ScheduleTargetType;
  start: AdvancedScheduleTime | NetworkTime;
  end?: NetworkTime;
  transitionTime: TransitionTime;
  /** Empty for once. */
  repeat: readonly DayOfWeek[];
  active: boolean;
}

interface ScheduleRegisters {
  start: KvoScheduleRegister;
  end?: KvoScheduleRegister;
}

const LAST = { hour: 23, minute: 59 };

/**
 * The second of each start that turns on: what turns off acts at second 0, so the light stays on where another schedule
 * ends, also one that only another phone knows.
 */
const AFTER_ENDS = 1;

/** Phones with an earlier version don't have what turns on wait. It is the same schedule all the same. */
export const isSameSecond = (one: number, other: number): boolean =>
  one === other || Math.max(one, other) <= AFTER_ENDS;

/** What the devices have to hold for a schedule. */
export function scheduleRegistersOf(
  data: ScheduleEditData,
  clock: NetworkClock,
  litSince?: CalendarDate,
): ScheduleRegisters {
  const { target, transitionTime, repeat, active } = data;
  const action = isGroupScheduleTargetType(target) ? target.action : recallOf(target.sceneNumber);
  const first = firstTimes(data, clock, litSince);
  const start = parseScheduleRegister({
    ...fromTimeAndRepeat(first.start, repeat),
    ...startTime(data.start, first.start, action),
    transitionTime,
    action: active ? action.type : SCHEDULE_ACTION.NONE,
    sceneNumber: action.type === SCHEDULE_ACTION.SCENE_RECALL ? action.sceneNumber : 0,
  });
  if (!first.end) return { start };
  const end = parseScheduleRegister({
    ...endTime(data, first.end),
    transitionTime,
    action: active ? SCHEDULE_ACTION.TURN_OFF : SCHEDULE_ACTION.NONE,
    sceneNumber: 0,
  });
  return { start, end };
}

const recallOf = (sceneNumber: SceneNumber): GroupAction => ({
  type: SCHEDULE_ACTION.SCENE_RECALL,
  sceneNumber,
});

/** Where a device is turned off as a schedule starts there, the light stays on: the start waits a second. */
export function afterEnds(
  start: KvoScheduleRegister,
  others: readonly KvoScheduleRegister[],
): KvoScheduleRegister {
  const isToWait =
    start.second < AFTER_ENDS &&
    (start.action === SCHEDULE_ACTION.TURN_ON || start.action === SCHEDULE_ACTION.SCENE_RECALL) &&
    others.some((other) => other.action === SCHEDULE_ACTION.TURN_OFF && isSameMinute(start, other));
  return isToWait ? { ...start, second: AFTER_ENDS } : start;
}

/** On some day both act then. */
const isSameMinute = (one: KvoScheduleRegister, other: KvoScheduleRegister): boolean =>
  one.hour === other.hour &&
  one.minute === other.minute &&
  (one.year === EveryYear || other.year === EveryYear
    ? (weekdaysOf(one) & weekdaysOf(other)) !== 0
    : one.year === other.year && one.month === other.month && one.day === other.day);

function weekdaysOf({ year, month, day, dayOfWeek }: KvoScheduleRegister): number {
  const [onlyMonth = 1] = monthsOfYear(month);
  return year === EveryYear
    ? dayOfWeek
    : 1 << getDayOfWeek(new CalendarDate(2000 + year, onlyMonth, day), 'en-US', 'mon');
}

/** Special parts stay as they are. */
function startTime(start: AdvancedScheduleTime, first: TimeOfDay, action: GroupAction): AdvancedScheduleTime {
  const { hour, minute, second } = start;
  if (second > AFTER_ENDS) return { hour, minute, second };
  const time = hour > LAST.hour || minute > LAST.minute ? start : first;
  const isTurnedOff = action.type === SCHEDULE_ACTION.TURN_OFF;
  return { hour: time.hour, minute: time.minute, second: isTurnedOff ? 0 : AFTER_ENDS };
}

/** The end belongs to the start before it, also when a night lies between them. */
function endTime({ start, repeat }: ScheduleEditData, first: CalendarDateTime) {
  const time = fromTimeAndRepeat(first, repeat);
  const isDayLater = repeat.length > 0 && endsNextDay(start, first);
  return isDayLater ? { ...time, dayOfWeek: dayLater(time.dayOfWeek) } : time;
}

interface FirstTimes {
  start: CalendarDateTime;
  end?: CalendarDateTime;
}

function firstTimes(data: ScheduleEditData, clock: NetworkClock, litSince?: CalendarDate): FirstTimes {
  const { start, target, repeat } = data;
  const end = isGroupScheduleTargetType(target) ? data.end : undefined;
  const times: FirstTimes = (end && litSince && presentTimes(start, end, clock, litSince)) ?? {
    start: clock.getNextOccuranceForNetworkTime({
      hour: Math.min(start.hour, LAST.hour),
      minute: Math.min(start.minute, LAST.minute),
    }),
    end: end && endAfter(earliest(start), end, clock),
  };
  // Those that come again are up to the clocks of the devices.
  return repeat.length > 0 ? times : withoutSkipped(times, clock);
}

/**
 * The lights are on, and their end is still to come: it stays the end of that day, or is moved. Nothing if by the new
 * times they would be off now.
 */
function presentTimes(
  start: TimeOfDay,
  end: TimeOfDay,
  clock: NetworkClock,
  litSince: CalendarDate,
): FirstTimes | undefined {
  const former = toCalendarDateTime(litSince, earliest(start));
  const next = {
    start: clock.getNextOccuranceForNetworkTime(earliest(start)),
    end: clock.getNextOccuranceForNetworkTime(end),
  };
  const isNow = former.compare(clock.currentTime) <= 0 && next.end.compare(next.start) < 0;
  return isNow ? { start: former, end: next.end } : undefined;
}

/** Clocks that are put forward skip an hour. What was to happen in it happens an hour later, but no start after its end. */
function withoutSkipped({ start, end }: FirstTimes, clock: NetworkClock): FirstTimes {
  const moved = { start: clock.withoutSkipped(start), end: end && clock.withoutSkipped(end) };
  return moved.end && moved.start.compare(moved.end) >= 0 ? { ...moved, start } : moved;
}

/** An end that isn't later than the start belongs to the day after it. */
export const endsNextDay = (start: TimeOfDay, end: TimeOfDay): boolean =>
  toMinutes(end) <= toMinutes(earliest(start));

/** Special hours and minutes begin with the first one. */
export const earliest = ({ hour, minute }: TimeOfDay): Time =>
  new Time(hour > LAST.hour ? 0 : hour, minute > LAST.minute ? 0 : minute);

function endAfter(start: TimeOfDay, end: TimeOfDay, clock: NetworkClock): CalendarDateTime {
  const next = clock.getNextOccuranceForNetworkTime(end);
  const isBeforeStart = next.compare(clock.getNextOccuranceForNetworkTime(start)) <= 0;
  return isBeforeStart ? next.add({ days: 1 }) : next;
}

const toMinutes = ({ hour, minute }: TimeOfDay): number => hour * 60 + minute;

/** Sunday, the highest bit, is followed by Monday. */
const dayLater = (days: number): number => ((days << 1) | (days >> 6)) & EveryDayOfWeek;
