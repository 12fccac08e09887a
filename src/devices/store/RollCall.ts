import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { DeviceStore } from './DeviceStore';

/** Milliseconds. Who has answered may be reset by hand at any time; who was silent may get its power back. */
const VALIDITY = { answer: 5000, silence: 120_000 };
const CONNECTION = {
  includeHeard: true,
  hurry: 600,
  duration: 2000,
  timeout: 4000,
  retryCount: 1,
  isRestored: false,
};

/** A lost link tells nothing, so the device is called once more. */
const ATTEMPTS = 2;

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

  /** Nothing if the link was lost again and again. */
  async hasLeft(node: MeshDbNode): Promise<boolean | undefined> {
    return this.knownDeparture(node) ?? (this.latestCall(node) ?? this.call(node)).hasLeft;
  }

  private latestCall(node: MeshDbNode): Call | undefined {
    const call = this.calls.get(node);
    const isValid = call?.key === node.deviceKey && (call?.end?.validUntil ?? Date.now()) >= Date.now();
    return isValid ? call : undefined;
  }

  private call(node: MeshDbNode): Call {
    const call: Call = {
      key: node.deviceKey,
      hasLeft: this.ask(node).then((hasLeft) => {
        if (hasLeft === undefined) this.forget(node, call);
        else call.end = { hasLeft, validUntil: Date.now() + VALIDITY[hasLeft ? 'silence' : 'answer'] };
        return hasLeft;
      }),
    };
    this.calls.set(node, call);
    return call;
  }

  private forget(node: MeshDbNode, call: Call): void {
    if (this.calls.get(node) === call) this.calls.delete(node);
  }

  private async ask(node: MeshDbNode): Promise<boolean | undefined> {
    const { link, ctx } = this.store.network;
    const { connectionStore } = ctx.networkStore;
    const { signal } = this.run;
    const options = { ...CONNECTION, signal };
    for (let attempt = 0; attempt < ATTEMPTS && this.hasPhone && !signal.aborted; attempt += 1) {
      let isConnected = false;
      const call = () => {
        isConnected = true;
        return runPromiseSafe(node.mesh.isAnsweringSoon());
      };
      try {
        const description = 'ask whether a device has left';
        return !(await connectionStore.whileConnectedTo(link.anyNode, description, call, options));
      } catch {
        // Nobody is near who could pass on the question.
        if (!isConnected && !signal.aborted) return true;
      }
    }
    return undefined;
  }
}
