import { type CalendarDateTime, Time } from '@internationalized/date';
import {
  EveryDayOfWeek,
  EveryYear,
  type KvoScheduleRegister,
  parseScheduleRegister,
  parseScheduleRegisterTime,
  SCHEDULE_ACTION,
  type SceneNumber,
  type ScheduleRegisterTime,
  type TransitionTime,
} from '@/mesh/formats/scheduleRegister';
import type { DayOfWeek } from '@/mesh/schedules/daysOfWeek';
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

const LAST = { hour: 23, minute: 59, second: 59 };

/** What the devices have to hold for a schedule. */
export function scheduleRegistersOf(data: ScheduleEditData, clock: NetworkClock): ScheduleRegisters {
  const { target, transitionTime, active } = data;
  const action = isGroupScheduleTargetType(target) ? target.action : recallOf(target.sceneNumber);
  const start = parseScheduleRegister({
    ...startTime(data, clock),
    transitionTime,
    action: active ? action.type : SCHEDULE_ACTION.NONE,
    sceneNumber: action.type === SCHEDULE_ACTION.SCENE_RECALL ? action.sceneNumber : 0,
  });
  if (!data.end || !isGroupScheduleTargetType(target)) return { start };
  const end = parseScheduleRegister({
    ...endTime(data, data.end, clock),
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

/**
 * A schedule that is changed in anything but its times keeps its dates: it may have turned on the lights, and the end
 * that turns them off is still to come.
 */
export function withDatesOf(former: ScheduleRegisters, next: ScheduleRegisters): ScheduleRegisters {
  const isMoved = !isAtSameTime(former.start, next.start) || !isAtSameTime(former.end, next.end);
  if (isMoved || !former.end || !next.end) return next;
  return { start: { ...next.start, ...dateOf(former.start) }, end: { ...next.end, ...dateOf(former.end) } };
}

const dateOf = ({ year, month, day }: KvoScheduleRegister) => ({ year, month, day });

const isAtSameTime = (one?: KvoScheduleRegister, other?: KvoScheduleRegister): boolean =>
  one?.hour === other?.hour &&
  one?.minute === other?.minute &&
  one?.second === other?.second &&
  one?.dayOfWeek === other?.dayOfWeek &&
  (one?.year === EveryYear) === (other?.year === EveryYear);

function startTime({ start, repeat }: ScheduleEditData, clock: NetworkClock): ScheduleRegisterTime {
  const { hour, minute, second } = start;
  const plain = { hour: Math.min(hour, LAST.hour), minute: Math.min(minute, LAST.minute) };
  const date = fromTimeAndRepeat(clock.getNextOccuranceForNetworkTime(plain), repeat);
  return parseScheduleRegisterTime({ ...date, hour, minute, second });
}

/** The end belongs to the start before it, also when a night lies between them. */
function endTime({ start, repeat }: ScheduleEditData, end: NetworkTime, clock: NetworkClock) {
  const time = fromTimeAndRepeat(endAfter(earliest(start), end, clock), repeat);
  const isDayLater = repeat.length > 0 && endsNextDay(start, end);
  return isDayLater ? { ...time, dayOfWeek: dayLater(time.dayOfWeek) } : time;
}

/** An end that isn't later than the start belongs to the day after it. */
export const endsNextDay = (start: TimeOfDay, end: TimeOfDay): boolean =>
  toMinutes(end) <= toMinutes(earliest(start));

/** Special hours and minutes begin with the first one. */
const earliest = ({ hour, minute }: TimeOfDay): Time =>
  new Time(hour > LAST.hour ? 0 : hour, minute > LAST.minute ? 0 : minute);

function endAfter(start: TimeOfDay, end: TimeOfDay, clock: NetworkClock): CalendarDateTime {
  const next = clock.getNextOccuranceForNetworkTime(end);
  const isBeforeStart = next.compare(clock.getNextOccuranceForNetworkTime(start)) <= 0;
  return isBeforeStart ? next.add({ days: 1 }) : next;
}

const toMinutes = ({ hour, minute }: TimeOfDay): number => hour * 60 + minute;

/** Sunday, the highest bit, is followed by Monday. */
const dayLater = (days: number): number => ((days << 1) | (days >> 6)) & EveryDayOfWeek;
