const SLOWEST = 300;
const SLOWER_AT_MOST = 1.5;
const FASTER = 0.9;

/** The time between two segments, which follows what the receivers get of them. */
export class Pace {
  /** Milliseconds. */
  interval: number;

  constructor(private readonly shortest: number) {
    this.interval = shortest;
  }

  /** What comes too fast for a proxy gets lost there, several at a time; a single one gets lost by chance. */
  follow(arrived: number, lost: number): void {
    const factor = lost > 1 ? Math.min((arrived + lost) / arrived, SLOWER_AT_MOST) : FASTER;
    this.interval = Math.max(this.shortest, Math.min(this.interval * factor, SLOWEST));
  }
}
