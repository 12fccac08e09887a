import type { SecureBeacon } from './secureBeacon';

export interface IvState extends SecureBeacon {
  /** Whether the network itself has confirmed the index; until then any higher one is believed. */
  isConfirmed: boolean;
}

/** An index further ahead than this can't have been missed by a device of the network. */
const LARGEST_STEP = 42;

/** The network-wide counter that, with the sequence numbers, keeps every nonce unique. */
export class IvIndex {
  constructor(
    private state: IvState,
    private readonly changed: (state: IvState) => void = () => {},
  ) {}

  get current(): IvState {
    return this.state;
  }

  /** While an update runs, messages still leave under the former index. */
  get forSending(): number {
    const { ivIndex, isIvUpdating } = this.state;
    return isIvUpdating ? ivIndex - 1 : ivIndex;
  }

  /** Negative when no such index has been in use. */
  forReceived = (lowestBit: number): number => {
    const { ivIndex } = this.state;
    return (ivIndex & 1) === lowestBit ? ivIndex : ivIndex - 1;
  };

  /** Follows a beacon whose check value was right. The index never goes back. */
  follow({ ivIndex, isIvUpdating }: SecureBeacon): void {
    const { state } = this;
    const step = ivIndex - state.ivIndex;
    const isAhead = step > 0 && (step <= LARGEST_STEP || !state.isConfirmed);
    const endsUpdate = step === 0 && state.isIvUpdating && !isIvUpdating;
    if (isAhead || endsUpdate) this.set({ ivIndex, isIvUpdating, isConfirmed: true });
    else if (step === 0 && !state.isConfirmed) this.set({ ...state, isConfirmed: true });
  }

  /**
   * What to tell a node that has missed changes, and understands nobody any more. Never that an update runs: it may have
   * ended since anybody said so. The index under which messages leave is in use for certain.
   */
  correctionOf({ ivIndex }: SecureBeacon): SecureBeacon | undefined {
    const { forSending } = this;
    const isMissed = this.state.isConfirmed && ivIndex < forSending;
    return isMissed ? { ivIndex: forSending, isIvUpdating: false } : undefined;
  }

  private set(state: IvState): void {
    this.changed(state);
    this.state = state;
  }
}
