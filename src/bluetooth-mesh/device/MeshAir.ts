import type { NetworkMessage } from '../stack/network-layer/NetworkMessage';

export interface AirReceiver {
  receive(message: NetworkMessage): void;
}

/**
 * The air between simulated devices. Messages pass as objects, so that one sealed for a group is
 * opened once for all its receivers; only what goes to a phone becomes bytes.
 */
export class MeshAir {
  private readonly receivers = new Set<AirReceiver>();
  /** How many milliseconds the next message takes to its next receiver. Without it, all are there at once. */
  delay: (() => number) | undefined;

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

  transmit(message: NetworkMessage, sender: AirReceiver): void {
    const deliver = (receiver: AirReceiver) => {
      if (receiver !== sender && this.reaches(message, sender, receiver)) receiver.receive(message);
    };
    const { delay } = this;
    if (delay) for (const receiver of this.receivers) setTimeout(() => deliver(receiver), delay());
    else queueMicrotask(() => this.receivers.forEach(deliver));
  }
}
