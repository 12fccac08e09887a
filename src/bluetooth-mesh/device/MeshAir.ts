import type { NetworkMessage } from '../stack/network-layer/NetworkMessage';

export interface AirReceiver {
  /** How many messages the node remembers. What it hears again after so many others is new to it. */
  readonly memory?: number;
  receive(message: NetworkMessage): void;
}

/** How many messages a node holds, with the one that it is sending. */
const ROOM = 20;
/** No node remembers more messages. */
const LONGEST_MEMORY = 32;

const nameOf = ({ source, sequence }: NetworkMessage): string => `${source}/${sequence}`;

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
  /** What was new to anybody, the newest first. */
  private readonly latest: string[] = [];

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
    const { sendingTime } = this;
    if (wait > 0) setTimeout(() => this.deliver(message, sender), wait);
    else this.deliver(message, sender);
    if (sendingTime > 0) return new Promise((resolve) => setTimeout(resolve, wait + sendingTime));
  }

  /**
   * The node repeats what it has heard for those farther away. Here nobody is: it only takes the node's time. But those
   * who have forgotten the message by then repeat it again. So a mesh that is told too much is busy for long.
   */
  repeat(message: NetworkMessage, sender: AirReceiver): void {
    const wait = this.takeTurn(sender);
    if (wait === 0) return;
    setTimeout(() => {
      const later = this.latest.indexOf(nameOf(message));
      const hasForgotten = ({ memory = LONGEST_MEMORY }: AirReceiver) => later < 0 || later >= memory;
      const forgetful = [...this.receivers].filter((one) => one !== sender && hasForgotten(one));
      if (forgetful.length > 0) this.deliver({ ...message, ttl: message.ttl - 1 }, sender, forgetful);
    }, wait);
  }

  private deliver(
    message: NetworkMessage,
    sender: AirReceiver,
    receivers: Iterable<AirReceiver> = this.receivers,
  ): void {
    this.latest.unshift(nameOf(message));
    this.latest.length = Math.min(this.latest.length, LONGEST_MEMORY);
    const { delay } = this;
    const reach = (receiver: AirReceiver) => {
      if (receiver !== sender && this.reaches(message, sender, receiver)) receiver.receive(message);
    };
    if (delay) for (const receiver of receivers) setTimeout(() => reach(receiver), delay());
    else
      queueMicrotask(() => {
        for (const receiver of receivers) reach(receiver);
      });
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
