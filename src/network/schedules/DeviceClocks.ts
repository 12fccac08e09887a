import { Effect } from 'effect';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { type Message, Messages } from '@/bluetooth-mesh/messages/Messages';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { TaiSeconds, TaiUtcDelta, TimeZoneOffset } from '@/bluetooth-mesh/values/meshTime';
import { Logger } from '@/core/logger/Logger';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { timeService, ZoneKeepsOffsetError } from '@/core/services/TimeService';
import { EffectUtils } from '@/mesh/messages/EffectUtils';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { Network } from '../networks/Network';

const logger = new Logger('schedule:clocks');

/** Seconds by which a clock may be wrong, the way of the answer included. */
const TOLERANCE = 2;
const REPETITIONS = 2;
/** Enough to tell one the time that was without power. */
const MOST_HELPERS = 4;

const hasClock = (node: MeshDbNode): boolean => node.hasModel(ModelId.mesh.TIME_SETUP_SERVER);

const currentTime = () => {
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
        Messages.TimeZoneSet(TimeZoneOffset.fromMinutes(timeService.getTimezoneOffset()), NEVER),
      ),
  ),
);

const isRight = ({ taiSeconds }: Message<'TimeStatus'>): boolean =>
  Math.abs(Number(taiSeconds ?? 0) - Number(TaiSeconds.fromDate(new Date()))) <= TOLERANCE;

/** A time that has had to wait for its turn is told again. */
const tellTime = (node: MeshDbNode) =>
  node.mesh
    .sendAppMessage(currentTime, Messages.isTimeStatus, node.meshAddress.asNumber)
    .pipe(Effect.repeat({ until: isRight, times: REPETITIONS }));

const tellZone = (node: MeshDbNode, zone: AccessMessage) =>
  node.mesh.sendAppMessage(zone, Messages.isTimeZoneStatus, node.meshAddress.asNumber);

/**
 * The clocks by which devices follow their schedules, and change to summer time by themselves. They have no battery:
 * a power cut stops them until somebody tells the time. They are told one after the other: what is said to all, all answer
 * at once, and then the mesh passes on nothing else for many seconds.
 */
export class DeviceClocks {
  /** They have missed what the others were told. */
  private readonly untold = new Set<MeshDbNode>();

  constructor(private readonly network: Network) {}

  /** Tells these, and a few others if they are too few to help one another out after a power cut. */
  setAll(nodes: readonly MeshDbNode[]) {
    const { untold } = this;
    const { scheduleStore, deviceStore } = this.network;
    const clocks = nodes.filter(hasClock);
    const helpers = deviceStore.nodes.filter(
      (node) => hasClock(node) && !clocks.includes(node) && !node.isSilent && !node.primaryDevice?.battery,
    );
    return Effect.gen(function* () {
      scheduleStore.clock.follow(scheduleStore.clock.phoneTimezone);
      const zone = yield* nextZone;
      untold.clear();
      for (const node of [...clocks, ...helpers.slice(0, Math.max(0, MOST_HELPERS - clocks.length))]) {
        untold.add(node);
        // Nobody waits for those: they are told once they are heard again.
        if (node.isSilent) continue;
        // Who doesn't answer the one won't answer the other.
        const told = Effect.andThen(tellTime(node), tellZone(node, zone));
        yield* Effect.ignore(
          Effect.tap(
            told,
            Effect.sync(() => untold.delete(node)),
          ),
        );
      }
    }).pipe(
      Effect.catchCause((cause) =>
        Effect.sync(() => logger.error('error updating time and timezone', cause)),
      ),
    );
  }

  /** Who is heard again may have had power all the time, and then no other device tells it the time. */
  async catchUp(node: MeshDbNode): Promise<void> {
    if (!this.untold.has(node)) return;
    const told = Effect.sync(() => this.untold.delete(node));
    // If that fails, the device still hears all else, and the time when it is tidied up again.
    await runPromiseSafe(Effect.ignore(Effect.andThen(this.set(node), told)));
  }

  /** Succeeds when the device has confirmed the time. */
  set(node: MeshDbNode) {
    if (!hasClock(node)) return Effect.void;
    return EffectUtils.retryMessage(tellTime(node)).pipe(
      Effect.andThen(Effect.ignore(Effect.flatMap(nextZone, (zone) => tellZone(node, zone)))),
      Effect.asVoid,
    );
  }
}
