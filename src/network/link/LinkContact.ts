import { Deferred, Effect } from 'effect';
import { reaction } from 'mobx';
import { combineLatest, filter, Observable, race, switchMap, take, timer } from 'rxjs';
import { getNeedsAttention } from '@/catalogue/deviceTypes';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { MeshMissingResponseError, MeshSendTimeoutError } from '@/core/services/meshErrors';
import type { ConnectionState } from '@/link/connection/ConnectionState';
import { ServiceUUID } from '@/link/scan/ServiceUUID';
import { ANSWERING_TIME } from '@/mesh/nodes/NodeMesh';
import type { Network } from '../networks/Network';

/** How often a message is sent again that nobody has answered. */
const REPETITIONS = 2;

/** Milliseconds in which a proxy answers, if it is still there. */
const PROXY_ANSWER = 500;
/** Enough to ask a device twice. */
const SHORTEST_SILENCE = 2 * ANSWERING_TIME;
/** With Bluetooth 4, nodes are busy for long with each message. */
const SLOW_ANSWER = 3;

/** In which somebody finds a link, unless nobody is there. */
const SEARCH = 5000;
/** Lamps show themselves about twice a second. */
const SHORTEST_SEARCH = 2000;
const CONNECTING = 10_000;
/** Android lets an app wait so long that has begun many searches. */
const HELD_UP = 35_000;
/** Whoever loses one link after the other isn't waited for any longer. */
const MOST_LOSSES = 3;
/** After which every phone knows that a lamp has gone. One that is connected and still says nothing is no use. */
const LATEST_NEWS = 20_000;
const MOMENT = 1000;

const isOpen = (state: ConnectionState): boolean =>
  state.type === 'connected' && state.peripheral.serviceUUID === ServiceUUID.proxy;

const until = (event: Observable<unknown>): Effect.Effect<void> =>
  Effect.callback((resume) => {
    const subscription = event.pipe(take(1)).subscribe(() => resume(Effect.void));
    return Effect.sync(() => subscription.unsubscribe());
  });

/** Phones hold up an app for a while, and hand on only afterwards what was said to it: a late moment doesn't count. */
const whileAwake = (milliseconds: number): Effect.Effect<void> =>
  Effect.gen(function* () {
    for (let left = milliseconds; left > 0; ) {
      const start = Date.now();
      yield* Effect.sleep(MOMENT);
      if (Date.now() - start < 2 * MOMENT) left -= MOMENT;
    }
  });

interface Speech {
  /** Waits for a link as long as the phone holds up the search for one. */
  isPatient?: boolean;
  /** It would be wrong seconds later. */
  isForOneLink?: boolean;
  /** Whoever is in the middle of a long answer would begin it again. */
  isAnswering?(): boolean;
}

/**
 * Whether anybody in the home can hear the phone, through whatever connection. Phones learn seconds late that a lamp has
 * gone to which they are connected, and what they say until then gets lost without a word.
 */
export class LinkContact {
  /** What has to be said first over the present link. */
  precedence: Promise<unknown> = Promise.resolve();
  /** Until somebody is heard. */
  private call?: Promise<boolean>;

  constructor(private readonly network: Network) {}

  /** Ends when messages can leave the phone. */
  get opening(): Effect.Effect<void> {
    if (this.needsNoLink) return Effect.void;
    return until(this.rxState.pipe(filter(isOpen))).pipe(
      // Whoever else has waited for the link may have something to say first.
      Effect.andThen(Effect.promise(() => Promise.resolve().then(() => this.precedence))),
    );
  }

  /** Ends when the link does. */
  private get loss(): Effect.Effect<void> {
    return this.needsNoLink ? Effect.never : until(this.rxState.pipe(filter((state) => !isOpen(state))));
  }

  /**
   * Has a message sent until its sender stops, since there is an answer. Fails once silence means that there will be none:
   * so many milliseconds after its turn has come and others could hear it. What was said over a link that turns out to be
   * dead is said again over the next.
   */
  say<Failure, Services>(
    send: (begun: () => void) => Effect.Effect<void, Failure, Services>,
    duration: number,
    { isPatient, isForOneLink, isAnswering = () => false }: Speech,
  ): Effect.Effect<never, Failure | MeshSendTimeoutError | MeshMissingResponseError, Services> {
    const pause = Effect.suspend(() => Effect.sleep(this.patience * ANSWERING_TIME)).pipe(
      Effect.repeat({ while: isAnswering }),
    );
    // Over each link, it has to wait anew.
    let firstTurn = Deferred.makeUnsafe<void>();
    const begun = () => Deferred.doneUnsafe(firstTurn, Effect.void);
    const lose = Effect.sync(() => {
      firstTurn = Deferred.makeUnsafe<void>();
    });
    const speech = Effect.andThen(send(begun), pause).pipe(
      Effect.repeat({ times: REPETITIONS }),
      Effect.andThen(Effect.never),
    );
    const speak = this.opening.pipe(
      Effect.andThen(speech),
      Effect.raceFirst(Effect.andThen(this.opening, this.loss)),
      Effect.andThen(isForOneLink ? Effect.fail(new MeshSendTimeoutError()) : lose),
      Effect.forever,
    );
    const turn = Effect.suspend(() => Deferred.await(firstTurn));
    const silence = Effect.flatMap(this.silence(duration, isPatient, turn), (wasHeard) =>
      Effect.fail(wasHeard ? new MeshMissingResponseError() : new MeshSendTimeoutError()),
    );
    return Effect.raceFirst(speak, silence);
  }

  /** Whether anybody hears the phone. If it is about to connect, that is known once it has. */
  isHeard(isPatient = false): Effect.Effect<boolean> {
    return this.silence(0, isPatient);
  }

  /**
   * Ends after so many milliseconds, but not before others could hear the phone for long enough that no answer means none.
   * False: nobody could, and no link is to be had.
   */
  silence(
    duration: number,
    isPatient = false,
    begin: Effect.Effect<void> = Effect.void,
  ): Effect.Effect<boolean> {
    return Effect.gen({ self: this }, function* () {
      let latest = Date.now() + duration;
      // Whoever has nothing to say yet can do without an answer.
      const firstSearch = duration === 0 && !isPatient ? SHORTEST_SEARCH : SEARCH;
      for (let losses = 0; losses < MOST_LOSSES; losses += 1) {
        const shortest = this.hasOneProxy ? 0 : SHORTEST_SEARCH;
        const search = losses === 0 ? firstSearch : Math.max(latest - Date.now(), shortest);
        const isLinked = yield* Effect.raceFirst(
          Effect.as(this.opening, true),
          Effect.as(this.despair(search, isPatient), false),
        );
        if (!isLinked) return false;
        const opening = Date.now();
        const silence = Effect.suspend(() => {
          latest += Date.now() - opening;
          const left = Math.max(latest - Date.now(), Math.min(duration, SHORTEST_SILENCE));
          return this.silenceOnLink(this.patience * left);
        });
        const wasHeard = yield* Effect.raceFirst(
          Effect.andThen(begin, silence),
          Effect.as(this.loss, undefined),
        );
        if (wasHeard !== undefined) return wasHeard;
      }
      return false;
    });
  }

  /** A link that stalls for some seconds and recovers delivers everything then. */
  private silenceOnLink(duration: number): Effect.Effect<boolean> {
    return Effect.gen({ self: this }, function* () {
      yield* Effect.sleep(Math.max(0, duration - PROXY_ANSWER));
      const start = Date.now();
      const rest = Effect.sleep(Math.min(PROXY_ANSWER, duration));
      const signOfLife = Effect.promise(() => this.callProxy());
      const [wasHeard] = yield* Effect.all([signOfLife, rest], { concurrency: 'unbounded' });
      if (wasHeard && Date.now() - start > 2 * PROXY_ANSWER) yield* Effect.sleep(ANSWERING_TIME);
      return wasHeard;
    });
  }

  /**
   * Has the proxy say something, and answers whether the phone hears anybody then. If not, it looks for another proxy: one that
   * hangs may keep its link for ever. That takes its course even if nobody waits for the answer any more: people who see nothing
   * happen tap again and again.
   */
  callProxy(): Promise<boolean> {
    if (this.needsNoLink) return Promise.resolve(true);
    const { bleMeshLibrary, link } = this.network;
    const change = async () => {
      // Whoever sets up a device, or gives it firmware, has a link of his own, and sees to that.
      if (link.isConnected) await link.changeProxy();
    };
    this.call ??= runPromiseSafe(
      Effect.as(until(bleMeshLibrary.rxHeard), true).pipe(
        Effect.raceFirst(Effect.as(this.loss, false)),
        Effect.raceFirst(Effect.as(Effect.andThen(whileAwake(LATEST_NEWS), Effect.promise(change)), false)),
      ),
    ).finally(() => {
      this.call = undefined;
    });
    bleMeshLibrary.callProxy();
    return this.call;
  }

  /** Ends when a search should have found somebody to connect to. Lamps may refuse the phone one after the other. */
  private despair(search: number, isPatient: boolean): Effect.Effect<void> {
    const { link, bleMeshLibrary } = this.network;
    // The phone stops scanning a moment before the app gives up.
    const rxIsConnecting = new Observable<boolean>((subscriber) =>
      reaction(
        () => link.isConnecting,
        (isConnecting) => subscriber.next(isConnecting),
        { fireImmediately: true },
      ),
    );
    const end = combineLatest([this.rxState, bleMeshLibrary.rxIsScanning, rxIsConnecting]).pipe(
      switchMap(([{ type }, isScanning, isConnecting]) => {
        if (type === 'connecting') return timer(CONNECTING);
        return timer(isPatient && isConnecting && !isScanning ? HELD_UP : search);
      }),
    );
    return until(race(end, timer(CONNECTING + (isPatient ? HELD_UP : SEARCH))));
  }

  /** So many times as long as usual, an answer may take. */
  private get patience(): number {
    return this.network.bleMeshLibrary.isSlow ? SLOW_ANSWER : 1;
  }

  /** Demo networks have none, and one that was closed says nothing any more. */
  private get needsNoLink(): boolean {
    return this.network.demoMode || this.network.isClosed;
  }

  /** If that has gone, no other link leads anywhere, and nobody has to wait for one. */
  private get hasOneProxy(): boolean {
    return this.network.deviceStore.nodes.filter(({ type }) => !getNeedsAttention(type)).length === 1;
  }

  private get rxState(): Observable<ConnectionState> {
    return this.network.ctx.networkStore.connectionStore.connectionManager.rxState;
  }
}
