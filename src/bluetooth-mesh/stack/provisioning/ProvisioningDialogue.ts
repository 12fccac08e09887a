/*
 * Keeps the turns of a provisioning, whatever link carries it: `receive` queues what comes in,
 * `expect` takes the oldest PDU and returns its parameters if type and length fit. A waiting
 * `expect` sleeps until `receive`, `end` or a timer wakes it, and then tells from the failure and
 * the queue which it was. It fails with a ProvisioningFailure, whose code can go to the other
 * side.
 */
import { concat } from '../bytes';

export const ProvisioningPduType = {
  Invite: 0,
  Capabilities: 1,
  Start: 2,
  PublicKey: 3,
  Confirmation: 5,
  Random: 6,
  Data: 7,
  Complete: 8,
  Failed: 9,
} as const;
type ProvisioningPduType = (typeof ProvisioningPduType)[keyof typeof ProvisioningPduType];

export const ProvisioningError = {
  InvalidPdu: 1,
  InvalidFormat: 2,
  UnexpectedPdu: 3,
  ConfirmationFailed: 4,
  OutOfResources: 5,
  DecryptionFailed: 6,
  UnexpectedError: 7,
} as const;
type ProvisioningError = (typeof ProvisioningError)[keyof typeof ProvisioningError];

export class ProvisioningFailure extends Error {
  override readonly name = 'ProvisioningFailure';

  constructor(
    message: string,
    readonly code: ProvisioningError = ProvisioningError.UnexpectedError,
  ) {
    super(message);
  }
}

/** The other side has said that it ends here. */
export class ProvisioningRefusal extends ProvisioningFailure {}

/** Parameters of each PDU in bytes. */
const LENGTHS: Record<ProvisioningPduType, number> = {
  [ProvisioningPduType.Invite]: 1,
  [ProvisioningPduType.Capabilities]: 11,
  [ProvisioningPduType.Start]: 5,
  [ProvisioningPduType.PublicKey]: 64,
  [ProvisioningPduType.Confirmation]: 16,
  [ProvisioningPduType.Random]: 16,
  [ProvisioningPduType.Data]: 33,
  [ProvisioningPduType.Complete]: 0,
  [ProvisioningPduType.Failed]: 1,
};

const MOST_UNREAD = 3;
/** Milliseconds for which each side waits for the other's next PDU. */
const PATIENCE = 60_000;

/** The turns of two devices that provision each other: one PDU is sent, a certain one is awaited. */
export class ProvisioningDialogue {
  private readonly unread: Uint8Array[] = [];
  private failure: ProvisioningFailure | undefined;
  /**
   * There is room for one waiter: a second `expect` before the first has ended would take its
   * place here.
   */
  private wake: (() => void) | undefined;

  constructor(private readonly write: (pdu: Uint8Array) => Promise<void> | void) {}

  send(type: ProvisioningPduType, parameters: ArrayLike<number> = []): Promise<void> | void {
    return this.write(concat([type], parameters));
  }

  receive(pdu: Uint8Array): void {
    // A fourth unread PDU is dropped without a word, which bounds the memory that the other side
    // can fill.
    if (this.unread.length < MOST_UNREAD) this.unread.push(pdu);
    this.wake?.();
  }

  /** Lets the one who waits fail, as does everybody who waits from now on. */
  end(reason: string): void {
    // The first reason stays, whatever is reported later.
    this.failure ??= new ProvisioningFailure(reason);
    this.wake?.();
  }

  async expect(type: ProvisioningPduType): Promise<Uint8Array> {
    if (this.unread.length === 0 && !this.failure) await this.wait();
    // A failure goes before PDUs that are still unread, so none is handed out after the end.
    if (this.failure) throw this.failure;
    const pdu = this.unread.shift();
    // Woken with an empty queue and no failure: the timer has run out.
    if (!pdu) throw new ProvisioningFailure('The other side is silent');
    // Looked at before the type, since a refusal may come in any turn. An empty PDU has no first
    // byte and fails at the next check.
    if (pdu[0] === ProvisioningPduType.Failed)
      throw new ProvisioningRefusal(`The other side refuses: ${pdu[1]}`);
    if (pdu[0] !== type) throw new ProvisioningFailure('Unexpected PDU', ProvisioningError.UnexpectedPdu);
    if (pdu.length !== 1 + LENGTHS[type]) {
      throw new ProvisioningFailure('Unfit PDU length', ProvisioningError.InvalidFormat);
    }
    return pdu.subarray(1);
  }

  private wait(): Promise<void> {
    return new Promise((resolve) => {
      const done = () => {
        // Whoever wakes it, timer and callback go together, so that an old timer can't wake a
        // later wait.
        clearTimeout(timer);
        this.wake = undefined;
        resolve();
      };
      const timer = setTimeout(done, PATIENCE);
      this.wake = done;
    });
  }
}
