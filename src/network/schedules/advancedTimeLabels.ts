/*
 * Puts words to the parts of a schedule time that hold special values, such as EveryHour or
 * RandomMinute, and leaves fixed numbers without a word.
 */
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

const HOURS = { [EveryHour]: 'every', [RandomHour]: 'random' } as const;
const MINUTES = {
  [EveryMinute]: 'every',
  [EveryFifteenMinutes]: 'fifteen',
  [EveryTwentyMinutes]: 'twenty',
  [RandomMinute]: 'random',
} as const;
const SECONDS = {
  [EverySecond]: 'every',
  [EveryFifteenSeconds]: 'fifteen',
  [EveryTwentySeconds]: 'twenty',
  [RandomSecond]: 'random',
} as const;

/**
 * A value without an entry, such as a fixed hour, gives undefined. The record's own type would not
 * say so, hence the wider return type.
 */
const labelOf = <Label>(labels: Record<number, Label>, value: number): Label | undefined => labels[value];

/** The parts of a time that are no fixed numbers. */
export interface AdvancedTimeLabels {
  hour?: 'every' | 'random';
  minute?: 'every' | 'fifteen' | 'twenty' | 'random';
  second?: 'every' | 'fifteen' | 'twenty' | 'random';
}

export function advancedTimeLabels(time: AdvancedScheduleTime): AdvancedTimeLabels | undefined {
  const labels = {
    hour: labelOf(HOURS, time.hour),
    minute: labelOf(MINUTES, time.minute),
    second: labelOf(SECONDS, time.second),
  };
  // The words are never empty, so one that is found counts as true. A time of fixed numbers alone
  // gives undefined, not an object without words.
  return labels.hour || labels.minute || labels.second ? labels : undefined;
}
