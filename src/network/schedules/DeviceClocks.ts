import { Effect } from 'effect';
import sortBy from 'lodash/sortBy';
import type { Urgency } from '@/bluetooth-mesh/client/Turns';
import { type Message, Messages } from '@/bluetooth-mesh/messages/Messages';
import { ALL_NODES } from '@/bluetooth-mesh/stack/addresses';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { TaiSeconds, TaiUtcDelta, TimeZoneOffset } from '@/bluetooth-mesh/values/meshTime';
import { Logger } from '@/core/logger/Logger';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import type { MeshService } from '@/core/services/MeshService';
import { timeService, ZoneKeepsOffsetError } from '@/core/services/TimeService';
import { EffectUtils } from '@/mesh/messages/EffectUtils';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { Request } from '@/mesh/nodes/NodeMesh';
import type { Network } from '../networks/Network';

const logger = new Logger('schedule:clocks');

/** Enough to tell one the time that was without power. Whoever looks at the app for a moment has so many told. */
const FEW = 4;
/** Milliseconds for which a clock waits at most until all lamps are asked what they do. */
const PATIENCE = 4000;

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

/** Nobody waits for it. */
const QUIETLY = { urgency: 'question', isLasting: true } as const;
type Manner = typeof QUIETLY | undefined;

const tellTime = (node: MeshDbNode, manner?: Manner) =>
  node.mesh.sendAppMessage(currentTime, node.meshAddress.asNumber, manner);

const tellZone = (node: MeshDbNode, zone: Message<'TimeZoneSet'>, manner?: Manner) =>
  node.mesh.sendAppMessage(zone, node.meshAddress.asNumber, manner);

/** Devices take it from others only if they have lost their own. */
const timeForAll = () => {
  const now = currentTime();
  return Messages.TimeStatus(now.taiSeconds, now);
};

/**
 * The clocks by which devices follow their schedules, and change to summer time by themselves. They have no battery:
 * a power cut stops them until somebody tells the time. They are told one after the other: what is said to all, all answer
 * at once, and then the mesh passes on nothing else for many seconds.
 */
export class DeviceClocks {
  /** They have missed what the others were told. */
  private readonly untold = new Set<MeshDbNode>();
  /** They have said that they lost the time. */
  private readonly stopped = new Set<MeshDbNode>();

  constructor(private readonly network: Network) {}

  /**
   * Tells these, and a few others if they are too few to help one another out after a power cut. Some visits to the app end
   * before all are told, and the next one goes on from there.
   */
  setAll(nodes: readonly MeshDbNode[]) {
    const { untold } = this;
    const { scheduleStore, deviceStore, networkTaskScheduler } = this.network;
    const clocks = this.inTurn(nodes.filter(hasClock));
    const helpers = deviceStore.nodes.filter(
      (node) => hasClock(node) && !clocks.includes(node) && !node.isSilent && !node.primaryDevice?.battery,
    );
    return Effect.gen({ self: this }, function* () {
      scheduleStore.clock.follow(scheduleStore.clock.phoneTimezone);
      untold.clear();
      let latest = Date.now() + PATIENCE;
      if (clocks.length > 0 && this.lost === 0) yield* this.endPowerCut(clocks);
      const zone = yield* nextZone;
      this.noteChange(zone.taiOfTimezoneChange, clocks);
      let previous: MeshDbNode | undefined;
      for (const node of [...clocks, ...helpers.slice(0, Math.max(0, FEW - clocks.length))]) {
        const isUrgent = this.lost > 0;
        if (!isUrgent && !node.isSilent)
          yield* Effect.promise(() => networkTaskScheduler.states.untilKnown(latest - Date.now()));
        // Nobody waits for those: they are told once they are heard again.
        if (node.isSilent) {
          untold.add(node);
          continue;
        }
        // Who is cut off by the end of a visit comes first in the next, but not one that has taken up all of it.
        this.noteTurn(previous ?? node);
        previous = node;
        // Whoever follows no schedule can miss it, and isn't kept from saying what it does.
        const urgency = isUrgent ? 'setup' : clocks.includes(node) ? undefined : 'question';
        // Some forget the last change of the clocks as soon as they hear of the next one, so the time comes first.
        const confirms = (
          message: Request,
          quietly: Effect.Effect<unknown, unknown, MeshService>,
          pace: Urgency | undefined = urgency,
        ) => Effect.isSuccess(pace ? this.say(node, message, pace) : quietly);
        const knowsTime = yield* confirms(currentTime, tellTime(node, QUIETLY));
        if (!isUrgent) this.noteTurn(node);
        // Who doesn't answer the one won't answer the other. A short visit may end between both.
        const knowsAll =
          knowsTime && (yield* confirms(zone, tellZone(node, zone, QUIETLY), isUrgent ? 'press' : urgency));
        if (knowsAll) this.noteTold(node);
        else untold.add(node);
        this.noteTurn(node);
        if (knowsTime) this.lost -= 1;
        latest = Date.now() + PATIENCE;
      }
      this.noteTurn(undefined);
      // Whoever was silent is told once it is heard again, and must not hide the next power cut.
      this.lost = 0;
    }).pipe(
      Effect.catchCause((cause) =>
        Effect.sync(() => logger.error('error updating time and timezone', cause)),
      ),
    );
  }

  /** Its clock has stopped, since it was without power. That matters if it is to follow schedules. */
  noteStop(node: MeshDbNode): void {
    const isScheduled = node.devices.some(({ schedules }) => (schedules?.scheduleRegistersCount ?? 0) > 0);
    if (hasClock(node) && isScheduled) this.stopped.add(node);
  }

  /** Who is heard again may have had power all the time, and then no other device tells it the time. */
  async catchUp(node: MeshDbNode): Promise<void> {
    if (!this.untold.has(node) && !this.stopped.has(node)) return;
    const told = Effect.sync(() => this.noteTold(node));
    // If that fails, the device still hears all else, and the time when it is tidied up again.
    await runPromiseSafe(Effect.ignore(Effect.andThen(this.set(node, QUIETLY), told)));
  }

  /** Succeeds when the device has confirmed the time. */
  set(node: MeshDbNode, manner?: Manner) {
    if (!hasClock(node)) return Effect.void;
    return EffectUtils.retryMessage(tellTime(node, manner)).pipe(
      Effect.andThen(Effect.ignore(Effect.flatMap(nextZone, (zone) => tellZone(node, zone, manner)))),
      Effect.asVoid,
    );
  }

  /** Those that are known to have lost the time come first, and then those whose turn hadn't come before the app was left. */
  private inTurn(nodes: readonly MeshDbNode[]): MeshDbNode[] {
    const last = this.network.networkOverview?.record.lastClock ?? 0;
    const addressOf = ({ meshAddress }: MeshDbNode) => meshAddress.asNumber;
    return sortBy(nodes, [(node) => !this.stopped.has(node), (node) => addressOf(node) <= last, addressOf]);
  }

  /**
   * The phone's proxy tells whether there was one, which keeps hardly anybody waiting. If so, all are told the time at once: in a
   * large home, it takes many visits to tell each one. Nobody answers, but many hand it on, which keeps the mesh busy for a moment.
   */
  private endPowerCut(clocks: readonly MeshDbNode[]) {
    const { link, deviceStore, networkTaskScheduler, bleMeshLibrary } = this.network;
    const isProxy = ({ meshAddress }: MeshDbNode) => meshAddress.asNumber === bleMeshLibrary.proxy;
    const witness = deviceStore.nodes.find((node) => isProxy(node) && hasClock(node)) ?? clocks[0]!;
    // After a power cut, a busy proxy may lose its answer. Once it is told the time, nobody would hear of the others any more.
    const answer = Effect.retry(this.say(witness, Messages.TimeGet(), 'press'), {
      times: isProxy(witness) ? 1 : 0,
    });
    const knowsTime = Effect.match(answer, {
      onSuccess: ({ data }) => Messages.TimeStatus.from(data.payload)?.taiSeconds !== 0,
      onFailure: () => true,
    });
    const tellAll = Effect.ignore(link.send(timeForAll, ALL_NODES, false, undefined, { urgency: 'press' }));
    return Effect.gen({ self: this }, function* () {
      yield* Effect.promise(() =>
        networkTaskScheduler.states.untilKnown(PATIENCE, () => bleMeshLibrary.isSlow),
      );
      if (yield* knowsTime) return;
      yield* tellAll;
      // Some believe nobody but phones. Others may have missed it.
      if (yield* knowsTime) {
        yield* tellAll;
        return;
      }
      this.lost = clocks.length;
      // Untold, it would make each visit look like the first one after a power cut.
      if (!clocks.includes(witness)) yield* Effect.ignore(this.say(witness, currentTime, 'setup'));
    });
  }

  /** Beside what else the node is being asked: with Bluetooth 4, a visit to the app may be over before that has had its turn. */
  private say(node: MeshDbNode, message: Request, urgency: Urgency) {
    const { bleMeshLibrary, applicationKey } = this.network;
    const make = typeof message === 'function' ? message : () => message;
    const { opcode } = make();
    return Effect.tryPromise(() =>
      bleMeshLibrary.asyncSendAccessMessage(
        node.meshAddress.asNumber,
        opcode.value,
        () => make().payload,
        false,
        applicationKey.raw,
        { urgency },
      ),
    );
  }

  /** With Bluetooth 4, short visits leave no time for what nobody waits for, and lamps would never hear of the next change. */
  private noteChange(change: number, clocks: readonly MeshDbNode[]): void {
    const { networkOverview, bleMeshLibrary } = this.network;
    if (!networkOverview || !bleMeshLibrary.isSlow || clocks.length === 0) return;
    if (networkOverview.record.clockChange === change) return;
    networkOverview.update({ clockChange: change });
    this.lost = clocks.length;
  }

  /** How many clocks are yet to be set one by one, since a power cut or a change of the clocks. */
  private get lost(): number {
    return this.network.networkOverview?.record.lostClocks ?? 0;
  }

  private set lost(count: number) {
    const { networkOverview, ctx } = this.network;
    const lostClocks = count > 0 ? count : undefined;
    if (!networkOverview || networkOverview.record.lostClocks === lostClocks) return;
    networkOverview.update({ lostClocks });
    void ctx.networkStore.list.save();
  }

  private noteTold(node: MeshDbNode): void {
    this.untold.delete(node);
    this.stopped.delete(node);
  }

  private noteTurn(node: MeshDbNode | undefined): void {
    const { networkOverview, ctx } = this.network;
    const address = node?.meshAddress.asNumber;
    if (!networkOverview || networkOverview.record.lastClock === address) return;
    networkOverview.update({ lastClock: address });
    void ctx.networkStore.list.save();
  }
}
