import { timeService } from '@/core/services/TimeService';
import type { HeardTime } from '@/mesh/controllers/TimeServerUIController';

const SECONDS_OF_DAY = 24 * 60 * 60;

/** How late it is by a clock that was heard a while ago, in the phone's time zone. */
export function secondsOfDay({ time, updatedAt }: HeardTime, now: Date): number {
  const current = new Date(time.getTime() + now.getTime() - updatedAt.getTime());
  return (
    (Math.floor(current.getTime() / 1000) + timeService.getTimezoneOffset(current) * 60) % SECONDS_OF_DAY
  );
}

/** HH:MM:SS. Runs on the UI thread, too. */
export function clockText(seconds: number): string {
  'worklet';
  const time = seconds % SECONDS_OF_DAY;
  return [Math.floor(time / 3600), Math.floor(time / 60) % 60, time % 60]
    .map((part) => String(part).padStart(2, '0'))
    .join(':');
}
