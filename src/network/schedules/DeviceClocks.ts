import { Effect } from 'effect';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { TaiSeconds, TaiUtcDelta, TimeZoneOffset } from '@/bluetooth-mesh/values/meshTime';
import { Logger } from '@/core/logger/Logger';
import { timeService, ZoneKeepsOffsetError } from '@/core/services/TimeService';
import { EffectUtils } from '@/mesh/messages/EffectUtils';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { Network } from '../networks/Network';

const logger = new Logger('schedule:clocks');

const ALL_NODES = 0xffff;

const currentTime = () => {
  const now = new Date();
  return Messages.TimeSet(
    TaiSeconds.fromDate(now),
    Math.floor((now.getMilliseconds() * 256) / 1000),
    0,
    false,
    TaiUtcDelta.fromCurrent(),
    TimeZoneOffset.fromDateTimezoneOffset(now.getTimezoneOffset()),
  );
};

/** So the mesh says that no change is to come. */
const NEVER = 0;

/** In a zone that keeps its offset, devices may still expect the change of a former zone, or one that was given up. */
const nextZone = Effect.suspend(() =>
  timeService.nextTimezoneOffsetChange(new Date(), timeService.getCurrentTimezone()),
).pipe(
  Effect.map(({ offset, at }) =>
    Messages.TimeZoneSet(TimeZoneOffset.fromMinutes(offset), TaiSeconds.fromDate(at)),
  ),
  Effect.catchIf(
    ({ cause }) => cause instanceof ZoneKeepsOffsetError,
    () =>
      Effect.sync(() =>
        Messages.TimeZoneSet(TimeZoneOffset.fromDateTimezoneOffset(new Date().getTimezoneOffset()), NEVER),
      ),
  ),
);

/**
 * The clocks by which devices follow their schedules, and change to summer time by themselves. They have no battery:
 * a power cut stops them until somebody tells the time.
 */
export class DeviceClocks {
  constructor(private readonly network: Network) {}

  /** Tells all devices at once. Nobody knows who has heard it. */
  readonly setAll = Effect.gen({ self: this }, function* () {
    const { clock } = this.network.scheduleStore;
    const timezone = clock.phoneTimezone;
    yield* this.network.link.sendUnacknowledged(currentTime(), ALL_NODES);
    clock.follow(timezone);
    yield* this.network.link.sendUnacknowledged(yield* nextZone, ALL_NODES);
  }).pipe(
    Effect.catchCause((cause) => Effect.sync(() => logger.error('error updating time and timezone', cause))),
  );

  /** Succeeds when the device has confirmed the time. */
  set(node: MeshDbNode) {
    const address = node.meshAddress.asNumber;
    const tellTime = node.mesh.sendAppMessage(currentTime, Messages.isTimeStatus, address);
    const tellZone = Effect.flatMap(nextZone, (zone) =>
      node.mesh.sendAppMessage(zone, Messages.isTimeZoneStatus, address),
    );
    if (!node.hasModel(ModelId.mesh.TIME_SETUP_SERVER)) return Effect.void;
    return EffectUtils.retryMessage(tellTime).pipe(Effect.andThen(Effect.ignore(tellZone)), Effect.asVoid);
  }
}
