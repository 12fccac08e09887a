import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { DeviceStore } from './DeviceStore';

/** Milliseconds. Who has answered may be reset by hand at any time; who was silent may get its power back. */
const VALIDITY = { answer: 5000, silence: 120_000 };
const CONNECTION = {
  includeHeard: true,
  // So that a search finds the only neighbour, too, after a link to it has failed.
  hurry: 1000,
  duration: 2000,
  timeout: 4000,
  retryCount: 1,
  isRestored: false,
};

/** A lost link tells nothing, so the device is asked once more. */
const ATTEMPTS = 2;
/** Milliseconds for all of it: somebody waits, perhaps among lamps that are too far away to connect to. */
const LIMIT = 8000;
/** After so many more, the phone has held up the app, and may have heard nothing. */
const GRACE = 2000;
/** Why there is no link if nobody is near. Otherwise the phone could not look. */
const NOBODY_NEAR: readonly unknown[] = ['timeout', 'error'];

/** Nobody knows what a call means that had to stop. */
type Outcome = 'answer' | 'silence' | 'lost links' | 'unknown';

interface Call {
  /** Under which the device was called: it gets another one when it joins again. */
  readonly key: string | undefined;
  readonly hasLeft: Promise<boolean | undefined>;
  end?: { readonly hasLeft: boolean; readonly validUntil: number };
}

/**
 * Calls devices under their keys, through whichever is near, to find out who has left the network. Only those may be
 * set up again: anybody can show what a device shows, and a device that gets no more messages has to be reset by hand.
 */
export class RollCall {
  private readonly calls = new Map<MeshDbNode, Call>();
  /** The keys of those that have confirmed that they leave. */
  private readonly formerKeys = new Set<string>();
  /** The keys of those whose latest call has lost its links, also in a former piece of work. */
  private readonly lostCalls = new Set<string | undefined>();
  private run = new AbortController();

  constructor(private readonly store: DeviceStore) {}

  /** Otherwise another network has been opened, which needs the phone's connection. */
  get hasPhone(): boolean {
    const { network } = this.store;
    return network.ctx.networkStore.networkActive === network;
  }

  /** Another piece of work begins. */
  begin(): void {
    this.stop();
    this.calls.clear();
    this.formerKeys.clear();
  }

  /** The phone needs its connection for something else. */
  stop(): void {
    this.run.abort();
    this.run = new AbortController();
  }

  /** The device has confirmed that it leaves. */
  noteDeparture({ deviceKey }: MeshDbNode): void {
    if (deviceKey) this.formerKeys.add(deviceKey);
  }

  /** Nothing as long as nobody knows. */
  knownDeparture(node: MeshDbNode): boolean | undefined {
    const { deviceKey } = node;
    if (!deviceKey || this.formerKeys.has(deviceKey)) return true;
    return this.latestCall(node)?.end?.hasLeft;
  }

  /** Nothing if the call has lost its links, or had to stop. */
  async hasLeft(node: MeshDbNode): Promise<boolean | undefined> {
    return this.knownDeparture(node) ?? (this.latestCall(node) ?? this.call(node)).hasLeft;
  }

  private latestCall(node: MeshDbNode): Call | undefined {
    const call = this.calls.get(node);
    const isValid = call?.key === node.deviceKey && (call?.end?.validUntil ?? Date.now()) >= Date.now();
    return isValid ? call : undefined;
  }

  private call(node: MeshDbNode): Call {
    const key = node.deviceKey;
    const latest = Date.now() + LIMIT;
    const call: Call = {
      key,
      hasLeft: this.ask(node, latest).then((outcome) => {
        const hasLeft = this.judge(key, Date.now() > latest + GRACE ? 'unknown' : outcome);
        if (hasLeft === undefined) this.forget(node, call);
        else call.end = { hasLeft, validUntil: Date.now() + VALIDITY[hasLeft ? 'silence' : 'answer'] };
        return hasLeft;
      }),
    };
    this.calls.set(node, call);
    return call;
  }

  /** A device whose only neighbour drops each link could never join again, so the second lost call counts as silence. */
  private judge(key: string | undefined, outcome: Outcome): boolean | undefined {
    if (outcome === 'unknown') return undefined;
    if (outcome === 'lost links' && !this.lostCalls.has(key)) {
      this.lostCalls.add(key);
      return undefined;
    }
    if (outcome !== 'lost links') this.lostCalls.delete(key);
    return outcome !== 'answer';
  }

  private forget(node: MeshDbNode, call: Call): void {
    if (this.calls.get(node) === call) this.calls.delete(node);
  }

  private async ask(node: MeshDbNode, latest: number): Promise<Outcome> {
    const { link, ctx } = this.store.network;
    const { connectionStore } = ctx.networkStore;
    const { signal } = this.run;
    for (let losses = 0; losses < ATTEMPTS; losses += 1) {
      if (!this.hasPhone || signal.aborted) return 'unknown';
      let isConnected = false;
      const call = () => {
        isConnected = true;
        return runPromiseSafe(node.mesh.isAnsweringSoon());
      };
      try {
        const description = 'ask whether a device has left';
        const options = { ...CONNECTION, signal, limit: latest - Date.now() };
        const isAnswering = await connectionStore.whileConnectedTo(link.anyNode, description, call, options);
        return isAnswering ? 'answer' : 'silence';
      } catch (error) {
        if (!NOBODY_NEAR.includes((error as Error).cause)) return 'unknown';
        const isLost = isConnected && Date.now() < latest;
        if (isLost) continue;
        if (losses > 0) break;
        // At the end of the time, the device may be about to answer.
        return isConnected ? 'unknown' : 'silence';
      }
    }
    return 'lost links';
  }
}
