import type { Transition } from './Transition';

/** An entry of a node's schedule register: when it acts, and what it does. */
export interface ScheduledTime {
  /** The last two digits; 100 means every year. */
  year: number;
  /** A bit for each month, January lowest. */
  month: number;
  /** 0 means every day. */
  day: number;
  /** 24 means every hour, 25 a random one. */
  hour: number;
  /** 60 means every minute, 61 and 62 every 15 and 20 minutes, 63 a random one. */
  minute: number;
  /** As `minute`. */
  second: number;
  /** A bit for each weekday, Monday lowest. */
  dayOfWeek: number;
  /** 0 turns off, 1 turns on, 2 recalls the scene, 15 does nothing. */
  action: number;
  transition: Transition;
  scene: number;
}

export const ScheduledTime = (
  year: number,
  month: number,
  day: number,
  hour: number,
  minute: number,
  second: number,
  dayOfWeek: number,
  action: number,
  transition: Transition,
  scene: number,
): ScheduledTime => ({ year, month, day, hour, minute, second, dayOfWeek, action, transition, scene });
