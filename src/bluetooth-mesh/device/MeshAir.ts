import type { NetworkMessage } from '../stack/network-layer/NetworkMessage';

export interface AirReceiver {
  receive(message: NetworkMessage): void;
}

/** How many messages a node holds, with the one that it is sending. */
const ROOM = 20;

/**
 * The air between simulated devices. Messages pass as objects, so that one sealed for a group is
 * opened once for all its receivers; only what goes to a phone becomes bytes.
 */
export class MeshAir {
  private readonly receivers = new Set<AirReceiver>();
  /** How many milliseconds the next message takes to its next receiver. Without it, all are there at once. */
  delay: (() => number) | undefined;
  /**
   * For how many milliseconds a node is busy with each message that it sends or repeats. The next ones wait, and what
   * finds no room gets lost. Without it, the node has room for any number.
   */
  sendingTime = 0;
  /** When each node will have sent all that it holds. */
  private readonly free = new WeakMap<AirReceiver, number>();

  /** `reaches` may keep a message from a receiver, as distance and chance do. */
  constructor(
    private readonly reaches: (
      message: NetworkMessage,
      sender: AirReceiver,
      receiver: AirReceiver,
    ) => boolean = () => true,
  ) {}

  /** Answers a function that leaves again. */
  join(receiver: AirReceiver): () => void {
    this.receivers.add(receiver);
    return () => this.receivers.delete(receiver);
  }

  hasRoom(sender: AirReceiver): boolean {
    return this.waitOf(sender) <= (ROOM - 1) * this.sendingTime;
  }

  /** Settles when the sender has done with the message. */
  transmit(message: NetworkMessage, sender: AirReceiver): Promise<void> | void {
    const wait = this.takeTurn(sender);
    const deliver = (receiver: AirReceiver) => {
      if (receiver !== sender && this.reaches(message, sender, receiver)) receiver.receive(message);
    };
    const { delay, sendingTime } = this;
    if (delay) for (const receiver of this.receivers) setTimeout(() => deliver(receiver), wait + delay());
    else if (wait > 0) setTimeout(() => this.receivers.forEach(deliver), wait);
    else queueMicrotask(() => this.receivers.forEach(deliver));
    if (sendingTime > 0) return new Promise((resolve) => setTimeout(resolve, wait + sendingTime));
  }

  /** The node repeats what it has heard for those farther away. Here nobody is: it only takes the node's time. */
  repeat(sender: AirReceiver): void {
    this.takeTurn(sender);
  }

  /** Answers how long that takes. */
  private takeTurn(sender: AirReceiver): number {
    const wait = this.waitOf(sender);
    this.free.set(sender, performance.now() + wait + this.sendingTime);
    return wait;
  }

  private waitOf(sender: AirReceiver): number {
    return Math.max(0, (this.free.get(sender) ?? 0) - performance.now());
  }
}
