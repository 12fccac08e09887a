import { Effect } from 'effect';
import pickBy from 'lodash/pickBy';
import sortBy from 'lodash/sortBy';
import type { Urgency } from '@/bluetooth-mesh/client/Turns';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { ALL_NODES } from '@/bluetooth-mesh/stack/addresses';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { Logger } from '@/core/logger/Logger';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import type { NetworkOverviewJson } from '@/mesh/formats/networkList';
import { EffectUtils } from '@/mesh/messages/EffectUtils';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { Request } from '@/mesh/nodes/NodeMesh';
import { currentTime, nextZone, timeForAll } from '@/mesh/schedules/clockMessages';
import type { Network } from '../networks/Network';

const logger = new Logger('schedule:clocks');

/** Who may follow somebody else's schedules. So many hear in each visit to the app when the clocks change next. */
const FEW = 4;
/** Milliseconds for which a clock waits at most until all lamps are asked what they do. */
const PATIENCE = 4000;
/** With Bluetooth 4, a short visit leaves no time for what nobody waits for. So what is new to clocks comes first for so long. */
const HURRY = 6000;

/** Taps come first, and what people set up, but none of the app's questions. */
const SOON: Urgency = 'late copy';
/** Comes before all turns. */
const LACKS_TIME = -1;
/** The turn of one that has missed the news once: after those that have yet to hear them, and before all others. */
const SECOND_CHANCE = 1;

const hasClock = (node: MeshDbNode): boolean => node.hasModel(ModelId.mesh.TIME_SETUP_SERVER);
const addressOf = ({ meshAddress }: MeshDbNode): number => meshAddress.asNumber;

/**
 * The clocks by which devices follow their schedules, and change to summer time by themselves. They have no battery: a power
 * cut stops them until somebody tells the time. Then all hear it at once, and take it over unless they believe only phones.
 * Otherwise they are told one after the other: what is asked of all, all answer at once, and then the mesh passes on nothing
 * else for many seconds. Most visits to the app end before all are told, and the next one goes on from there.
 */
export class DeviceClocks {
  /** Their turn has come, and they didn't hear it, or have lost the time since. */
  private readonly missed = new Set<MeshDbNode>();

  constructor(private readonly network: Network) {}

  /** Those that follow schedules come first. */
  setAll(scheduled: readonly MeshDbNode[]) {
    return Effect.gen({ self: this }, function* () {
      const { scheduleStore, networkTaskScheduler, bleMeshLibrary } = this.network;
      const { clock } = scheduleStore;
      const { states } = networkTaskScheduler;
      clock.follow(clock.phoneTimezone);
      // Who is silent may not be asked below, and still has to be told on its return.
      for (const node of this.missed) if (!node.isSilent) this.missed.delete(node);
      const start = Date.now();
      yield* this.endPowerCut();
      const zone = yield* nextZone;
      this.noteNews(zone.payload.join());
      const others = this.inTurn(this.awake.filter((node) => !scheduled.includes(node)));
      const clocks = [...this.inTurn(scheduled.filter(hasClock)), ...others.slice(0, FEW)];
      let latest = Date.now() + PATIENCE;
      let isFirst = true;
      for (const node of clocks) {
        const turn = this.turnOf(node);
        const hasNews = bleMeshLibrary.isSlow && scheduled.includes(node) && turn <= SECOND_CHANCE;
        const isUrgent = (hasNews && Date.now() - start < HURRY) || turn === LACKS_TIME;
        if (!isUrgent) yield* Effect.promise(() => states.untilKnown(latest - Date.now()));
        // Nobody waits for those: they are told once they are heard again.
        if (node.isSilent) {
          this.missed.add(node);
          continue;
        }
        yield* this.tell(node, zone, isUrgent ? SOON : 'question', isFirst);
        isFirst = false;
        latest = Date.now() + PATIENCE;
      }
    }).pipe(
      Effect.catchCause((cause) =>
        Effect.sync(() => logger.error('error updating time and timezone', cause)),
      ),
    );
  }

  /** It was without power. That matters if it is to follow schedules. */
  noteStop(node: MeshDbNode): void {
    const isScheduled = node.devices.some(({ schedules }) => (schedules?.scheduleRegistersCount ?? 0) > 0);
    if (!hasClock(node) || !isScheduled) return;
    this.missed.add(node);
    // The link may end before it is told. Then it comes first over the next.
    this.noteTurn(node, 0);
  }

  /** Who is heard again may have had power all the time, and then no other device tells it the time. */
  async catchUp(node: MeshDbNode): Promise<void> {
    if (!this.missed.has(node)) return;
    // If that fails, the device still hears all else, and the time when it is tidied up again.
    await runPromiseSafe(
      Effect.ignore(Effect.flatMap(nextZone, (zone) => this.tell(node, zone, 'question'))),
    );
  }

  /** Succeeds when the device has confirmed the time. */
  set(node: MeshDbNode) {
    if (!hasClock(node)) return Effect.void;
    const { mesh } = node;
    const zone = Effect.flatMap(nextZone, (message) => mesh.sendAppMessage(message, addressOf(node)));
    return EffectUtils.retryMessage(mesh.sendAppMessage(currentTime, addressOf(node))).pipe(
      Effect.andThen(Effect.ignore(zone)),
      Effect.andThen(Effect.sync(() => this.noteTurn(node))),
    );
  }

  /**
   * The phone's proxy tells whether there was one, which keeps hardly anybody waiting. Whoever looks just as the power is back
   * is heard by nobody else. So all are told in each visit, until another one says that it knows the time.
   */
  private endPowerCut() {
    const { bleMeshLibrary, link, networkTaskScheduler } = this.network;
    const { states } = networkTaskScheduler;
    const tellAll = () =>
      Effect.ignore(link.send(timeForAll, ALL_NODES, false, undefined, { urgency: SOON }));
    return Effect.gen({ self: this }, function* () {
      const start = Date.now();
      const proxy = this.awake.find((node) => addressOf(node) === bleMeshLibrary.proxy);
      // One that is yet to be told after the last power cut says nothing of a new one.
      const isWitness = proxy && this.turnOf(proxy) !== LACKS_TIME;
      const isStopped = isWitness && (yield* this.saysStopped(proxy));
      if (isStopped) this.note({ hadPowerCut: true });
      if (this.memory?.hadPowerCut) yield* tellAll();
      else if (isStopped === false) return;
      if (isStopped && (yield* this.saysStopped(proxy))) {
        // It believes nobody but phones, and so do others.
        const clockTurns = Object.fromEntries(this.awake.map((node) => [addressOf(node), LACKS_TIME]));
        this.note({ hadPowerCut: false, clockTurns });
        return;
      }
      // One that is far away, or has no power, would hold up what people wait for.
      const isHeard = ({ devices }: MeshDbNode) => !devices.some((device) => states.isUnheard(device));
      const others = () => this.inTurn(this.awake).filter((node) => node !== proxy);
      yield* Effect.promise(() =>
        states.untilKnown(PATIENCE, () => bleMeshLibrary.isSlow || others().some(isHeard)),
      );
      // If none is, the first may have no power. So the next visits ask any of them.
      const index = this.memory?.hadPowerCut ? Math.floor(Math.random() * others().length) : 0;
      const other = others().find(isHeard) ?? others()[index];
      // One that has said so itself is told alone, and its answer would pass for that of all.
      const isToldAlone = other && (this.missed.has(other) || this.turnOf(other) > start);
      const isOtherStopped = isToldAlone || (other ? yield* this.saysStopped(other) : false);
      if (isOtherStopped) yield* tellAll();
      // If nobody answers, the power may be back just now.
      this.note({ hadPowerCut: isOtherStopped !== false });
    });
  }

  /** Undefined: it doesn't answer. */
  private saysStopped(node: MeshDbNode): Effect.Effect<boolean | undefined> {
    return Effect.match(this.ask(node, Messages.TimeGet(), 'press'), {
      onSuccess: ({ data }) => Messages.TimeStatus.from(data.payload)?.taiSeconds === 0,
      onFailure: () => undefined,
    });
  }

  /** The time comes first: some forget the last change of the clocks as soon as they hear of the next one. */
  private tell(node: MeshDbNode, zone: AccessMessage, urgency: Urgency, isFirst = false) {
    const turn = this.turnOf(node);
    const next = turn < SECOND_CHANCE ? turn + 1 : Date.now();
    // Who is cut off by the end of a visit comes first in the next, but not one that has taken up all of it.
    if (isFirst) this.noteTurn(node, next);
    const told = Effect.andThen(this.ask(node, currentTime, urgency), this.ask(node, zone, urgency));
    return Effect.match(told, {
      onSuccess: () => {
        this.missed.delete(node);
        this.noteTurn(node);
      },
      onFailure: () => {
        this.missed.add(node);
        this.noteTurn(node, next);
      },
    });
  }

  /** Beside what else the node is being asked: a visit to the app may be over before that has had its turn. */
  private ask(node: MeshDbNode, message: Request, urgency: Urgency) {
    const { bleMeshLibrary, applicationKey } = this.network;
    const make = typeof message === 'function' ? message : () => message;
    const question = Effect.tryPromise(() =>
      bleMeshLibrary.asyncSendAccessMessage(
        node.meshAddress.asNumber,
        make().opcode.value,
        () => make().payload,
        false,
        applicationKey.raw,
        { urgency },
      ),
    );
    // After a power cut, a busy proxy may lose its answer. What is told soon keeps others waiting: that has another turn.
    return Effect.retry(question, { times: urgency === SOON ? 0 : 1 });
  }

  /** All that can be asked. */
  private get awake(): MeshDbNode[] {
    return this.network.deviceStore.nodes.filter(
      (node) => hasClock(node) && node.setupComplete && !node.isSilent && !node.primaryDevice?.battery,
    );
  }

  private inTurn(nodes: readonly MeshDbNode[]): MeshDbNode[] {
    return sortBy(nodes, [this.turnOf, addressOf]);
  }

  private turnOf = (node: MeshDbNode): number => this.memory?.clockTurns?.[addressOf(node)] ?? 0;

  private noteTurn(node: MeshDbNode, time = Date.now()): void {
    this.note({ clockTurns: { ...this.memory?.clockTurns, [addressOf(node)]: time } });
  }

  /** After a change of the clocks, and in another time zone, all have to hear the time again. */
  private noteNews(clockNews: string): void {
    if (this.memory?.clockNews === clockNews) return;
    this.note({ clockNews, clockTurns: pickBy(this.memory?.clockTurns, (turn) => turn === LACKS_TIME) });
  }

  /** Outlives the app. */
  private get memory(): NetworkOverviewJson | undefined {
    return this.network.networkOverview?.record;
  }

  private note(news: Pick<NetworkOverviewJson, 'clockNews' | 'clockTurns' | 'hadPowerCut'>): void {
    const { networkOverview, ctx } = this.network;
    networkOverview?.update(news);
    void ctx.networkStore.list.save();
  }
}
