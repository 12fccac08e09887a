import { Effect } from 'effect';
import type { Urgency } from '@/bluetooth-mesh/client/Turns';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { TaiSeconds, TaiUtcDelta, TimeZoneOffset } from '@/bluetooth-mesh/values/meshTime';
import { Logger } from '@/core/logger/Logger';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { timeService, ZoneKeepsOffsetError } from '@/core/services/TimeService';
import { messageIn } from '@/mesh/messages/Command';
import { EffectUtils } from '@/mesh/messages/EffectUtils';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { Network } from '../networks/Network';

const logger = new Logger('schedule:clocks');

const ALL_NODES = 0xffff;
/** Milliseconds until whoever has heard a message to all has answered: they take turns. */
const ANSWERING_TIME = 3000;
const MOMENT = 100;
/** Seconds. */
const TOLERANCE = 5;

const hasClock = (node: MeshDbNode): boolean => node.hasModel(ModelId.mesh.TIME_SETUP_SERVER);

const isRightTime = (answer: AccessMessage): boolean =>
  Messages.isTimeStatus(answer) &&
  Math.abs(Number(answer.taiSeconds ?? 0) - Number(TaiSeconds.fromDate(new Date()))) < TOLERANCE;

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

/** A time that has to wait for its turn is wrong. */
const AT_ONCE = 'press';

const tellTime = (node: MeshDbNode) =>
  node.mesh.sendAppMessage(currentTime, Messages.isTimeStatus, node.meshAddress.asNumber, undefined, AT_ONCE);

const tellZone = (node: MeshDbNode) =>
  Effect.flatMap(nextZone, (zone) =>
    node.mesh.sendAppMessage(zone, Messages.isTimeZoneStatus, node.meshAddress.asNumber),
  );

/**
 * The clocks by which devices follow their schedules, and change to summer time by themselves. They have no battery:
 * a power cut stops them until somebody tells the time.
 */
export class DeviceClocks {
  /** They were silent when the others were told. */
  private readonly untold = new Set<MeshDbNode>();

  constructor(private readonly network: Network) {}

  /** Tells all devices at once, and then each of these again what it hasn't confirmed. */
  setSurely(nodes: readonly MeshDbNode[]) {
    const clocks = nodes.filter(hasClock);
    const addresses = clocks.map(({ meshAddress }) => meshAddress.asNumber);
    const [withoutTime, withoutZone] = [new Set(addresses), new Set(addresses)];
    const listen = Effect.sync(() =>
      this.network.bleMeshLibrary.rxTold.subscribe(({ source = 0, pdu }) => {
        if (!withoutTime.has(source) && !withoutZone.has(source)) return;
        const answer = messageIn(pdu);
        if (answer && isRightTime(answer)) withoutTime.delete(source);
        else if (answer && Messages.isTimeZoneStatus(answer)) withoutZone.delete(source);
      }),
    );
    const answered = (missing: ReadonlySet<number>) =>
      Effect.gen(function* () {
        const end = Date.now() + ANSWERING_TIME;
        while (missing.size > 0 && Date.now() < end) yield* Effect.sleep(MOMENT);
      });
    const { untold } = this;
    const tellMissing = Effect.gen(function* () {
      untold.clear();
      for (const node of clocks) {
        // Nobody waits for those: they are told once they are heard again.
        if (node.isSilent) {
          untold.add(node);
          continue;
        }
        const address = node.meshAddress.asNumber;
        const time = withoutTime.has(address) ? tellTime(node) : Effect.void;
        const zone = withoutZone.has(address) ? tellZone(node) : Effect.void;
        // Who doesn't answer the one won't answer the other.
        yield* Effect.ignore(Effect.andThen(time, zone));
      }
    });
    return Effect.acquireUseRelease(
      listen,
      () => Effect.andThen(this.tellAll(answered(withoutTime)), answered(withoutZone)),
      (answers) => Effect.sync(() => answers.unsubscribe()),
    ).pipe(Effect.andThen(tellMissing));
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
      Effect.andThen(Effect.ignore(tellZone(node))),
      Effect.asVoid,
    );
  }

  /** An answer that another one overtakes is lost: the pause lets those to the first message come in. */
  private tellAll(pause: Effect.Effect<void>) {
    return Effect.gen({ self: this }, function* () {
      const { clock } = this.network.scheduleStore;
      const timezone = clock.phoneTimezone;
      yield* this.tell(currentTime(), AT_ONCE);
      clock.follow(timezone);
      yield* pause;
      yield* this.tell(yield* nextZone);
    }).pipe(
      Effect.catchCause((cause) =>
        Effect.sync(() => logger.error('error updating time and timezone', cause)),
      ),
    );
  }

  private tell(message: AccessMessage, urgency?: Urgency) {
    return Effect.tryPromise(() => this.network.link.tell(message, ALL_NODES, urgency && { urgency }));
  }
}
