import { Effect } from 'effect';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { TaiSeconds, TaiUtcDelta, TimeZoneOffset } from '@/bluetooth-mesh/values/meshTime';
import { timeService, ZoneKeepsOffsetError } from '@/core/services/TimeService';

/** So the mesh says that no change is to come. */
const NEVER = 0;

export const currentTime = () => {
  const now = new Date();
  return Messages.TimeSet(
    TaiSeconds.fromDate(now),
    Math.floor((now.getMilliseconds() * 256) / 1000),
    0,
    false,
    TaiUtcDelta.fromCurrent(),
    TimeZoneOffset.fromMinutes(timeService.getTimezoneOffset(now)),
  );
};

/** Devices take it from others only if they have lost their own. */
export const timeForAll = () => {
  const now = currentTime();
  return Messages.TimeStatus(now.taiSeconds, now);
};

/** In a zone that keeps its offset, devices may still expect the change of a former zone, or one that was given up. */
export const nextZone = Effect.suspend(() =>
  timeService.nextTimezoneOffsetChange(new Date(), timeService.getCurrentTimezone()),
).pipe(
  Effect.map(({ offset, at }) =>
    Messages.TimeZoneSet(TimeZoneOffset.fromMinutes(offset), TaiSeconds.fromDate(at)),
  ),
  Effect.catchIf(
    ({ cause }) => cause instanceof ZoneKeepsOffsetError,
    () =>
      Effect.sync(() =>
        Messages.TimeZoneSet(TimeZoneOffset.fromMinutes(timeService.getTimezoneOffset()), NEVER),
      ),
  ),
);
