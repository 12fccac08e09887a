import { os } from '@/platform/os';

const MOST_SCANS = 5;
/** Android counts from a moment that is a little later than the app's. */
const PERIOD = 30_000 + 500;

/** Android refuses a scan to an app that has begun five others within 30 seconds. */
export class ScanPace {
  private readonly begun: number[] = [];

  /** Waits until the phone allows one more scan. Answers whether it is still wanted: then it has to begin. */
  async takeTurn(isWanted: () => boolean): Promise<boolean> {
    for (let wait = this.wait; wait > 0 && isWanted(); wait = this.wait) {
      await new Promise((resolve) => setTimeout(resolve, wait));
    }
    if (!isWanted()) return false;
    this.begun.push(Date.now());
    if (this.begun.length > MOST_SCANS) this.begun.shift();
    return true;
  }

  private get wait(): number {
    const [oldest = 0] = this.begun;
    const passed = Date.now() - oldest;
    const wasClockSetBack = passed < 0;
    if (os.name === 'ios' || this.begun.length < MOST_SCANS || wasClockSetBack) return 0;
    return PERIOD - passed;
  }
}
