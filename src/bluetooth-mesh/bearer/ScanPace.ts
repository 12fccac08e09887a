import type { KeyValueStore } from '@/platform/keyValueStore';
import { os } from '@/platform/os';
import { read } from '../client/storedRecords';

const MOST_SCANS = 5;
/** Android counts from a moment that is a little later than the app's. */
const PERIOD = 30_000 + 500;
const KEY = 'scans';

/**
 * Android refuses a scan to an app that has begun five others within 30 seconds, mostly without a word: the app would
 * say that nothing is there. A restart doesn't change that, so the store remembers them.
 */
export class ScanPace {
  private readonly begun: number[];

  constructor(private readonly store?: KeyValueStore) {
    const stored = store && read(store, KEY);
    this.begun = Array.isArray(stored) ? stored.filter(Number.isFinite).slice(-MOST_SCANS) : [];
  }

  /** Waits until the phone allows one more scan. Answers whether it is still wanted: then it has to begin. */
  async takeTurn(isWanted: () => boolean): Promise<boolean> {
    for (let wait = this.wait; wait > 0 && isWanted(); wait = this.wait) {
      await new Promise((resolve) => setTimeout(resolve, wait));
    }
    if (!isWanted()) return false;
    this.begun.push(Date.now());
    if (this.begun.length > MOST_SCANS) this.begun.shift();
    this.remember();
    return true;
  }

  /** The phone has counted more scans than the app: the next one has to wait until none of them counts. */
  handleRefusal(): void {
    this.begun.splice(0, MOST_SCANS, ...new Array(MOST_SCANS).fill(Date.now()));
  }

  /** Whether so many scans could begin now. */
  allows(scans: number): boolean {
    return this.waitFor(scans) <= 0;
  }

  private get wait(): number {
    return this.waitFor(1);
  }

  private waitFor(scans: number): number {
    const oldest = this.begun.at(scans - 1 - MOST_SCANS);
    if (os.name === 'ios' || oldest === undefined) return 0;
    const passed = Date.now() - oldest;
    const wasClockSetBack = passed < 0;
    return wasClockSetBack ? 0 : PERIOD - passed;
  }

  private remember(): void {
    try {
      this.store?.set(KEY, JSON.stringify(this.begun));
    } catch {
      // A phone that is full scans all the same.
    }
  }
}
