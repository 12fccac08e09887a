export interface SequenceState {
  ivIndex: number;
  /** Every number below this one may have been used under the index. */
  next: number;
}

/** Each start of the app costs the rest of a block. */
const BLOCK = 32;
export const SEQUENCE_END = 0x1000000;
/** The rest is for counting alone. */
const LAST_SKIPPED = 0.75 * SEQUENCE_END;

/**
 * Hands out each number once. Numbers are written down as used in blocks *before* the first of a block
 * leaves, so that neither a crash nor a reload can make one leave twice.
 */
export class SequenceNumbers {
  private reserved: number;

  constructor(
    private state: SequenceState,
    private readonly store: (state: SequenceState) => void,
    /** The least number to begin with, today and under a new IV index, for who has reached this one before. */
    private readonly start: (reached: number) => number = () => 0,
  ) {
    const next = Math.max(state.next, start(state.next));
    this.state = { ...state, next };
    this.reserved = next;
  }

  /** Leaves numbers out, for others who have seen higher ones. Answers whether there are enough left for that. */
  skip(count: number): boolean {
    const next = this.state.next + count;
    if (next > LAST_SKIPPED) return false;
    this.state = { ...this.state, next };
    this.reserved = next;
    return true;
  }

  /** How many are left under the index. */
  left(ivIndex: number): number {
    return SEQUENCE_END - this.nextUnder(ivIndex);
  }

  take(ivIndex: number): number {
    if (ivIndex < this.state.ivIndex) throw new Error('The IV index has moved on');
    const isNewIndex = ivIndex > this.state.ivIndex;
    const next = this.nextUnder(ivIndex);
    if (next >= SEQUENCE_END) throw new Error('The sequence numbers are used up until the next IV index');
    if (isNewIndex || next >= this.reserved) {
      const end = Math.min(next + BLOCK, SEQUENCE_END);
      this.store({ ivIndex, next: end });
      this.reserved = end;
    }
    this.state = { ivIndex, next: next + 1 };
    return next;
  }

  private nextUnder(ivIndex: number): number {
    const { state } = this;
    return ivIndex > state.ivIndex ? this.start(state.next) : state.next;
  }
}

const STEP = 30_000;
const START_OF_COUNT = Date.UTC(2025, 0, 1);

/**
 * Where a phone starts. It may have lost its memory, as after a new installation, or got an old one back from a
 * backup, while the others still ignore numbers that are not above its latest one. One each half minute stays ahead of ordinary use; the
 * upper half of the numbers is left to count on in.
 *
 * Under a new IV index it goes on as long as enough are left: nodes that have missed the change ignore lower numbers even
 * once they follow.
 */
export function firstSequenceNumber(reached: number): number {
  const byTime = Math.min(Math.max(0, Math.floor((Date.now() - START_OF_COUNT) / STEP)), SEQUENCE_END / 2);
  return reached > LAST_SKIPPED ? byTime : Math.max(byTime, reached);
}
