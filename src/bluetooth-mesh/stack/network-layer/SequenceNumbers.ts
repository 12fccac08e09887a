export interface SequenceState {
  ivIndex: number;
  /** Every number below this one may have been used under the index. */
  next: number;
}

const BLOCK = 256;
const END = 0x1000000;

/**
 * Hands out each number once. Numbers are written down as used in blocks *before* the first of a block
 * leaves, so that neither a crash nor a reload can make one leave twice.
 */
export class SequenceNumbers {
  private reserved: number;

  constructor(
    private state: SequenceState,
    private readonly store: (state: SequenceState) => void,
  ) {
    this.reserved = state.next;
  }

  take(ivIndex: number): number {
    if (ivIndex < this.state.ivIndex) throw new Error('The IV index has moved on');
    const next = ivIndex > this.state.ivIndex ? 0 : this.state.next;
    if (next >= END) throw new Error('The sequence numbers are used up until the next IV index');
    if (next === 0 || next >= this.reserved) {
      const end = Math.min(next + BLOCK, END);
      this.store({ ivIndex, next: end });
      this.reserved = end;
    }
    this.state = { ivIndex, next: next + 1 };
    return next;
  }
}

const MINUTE = 60_000;
const START_OF_COUNT = Date.UTC(2025, 0, 1);

/**
 * Where to start without any memory of earlier numbers, such as after a new installation: the others
 * ignore numbers that are not above the latest they know. One a minute stays ahead of ordinary use and
 * lasts for thirty years.
 */
export const firstSequenceNumber = (now = Date.now()): number =>
  Math.min(Math.max(0, Math.floor((now - START_OF_COUNT) / MINUTE)), END - BLOCK);
