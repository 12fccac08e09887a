import { reaction } from 'mobx';
import { appState } from '@/platform/appState';
import { os } from '@/platform/os';
import { work } from '@/platform/work';
import type { ScanPace } from './ScanPace';

/**
 * The scans of one search. To an app that nobody sees, phones pass on only what a scan has named when it began: iPhones
 * always, Android once the screen is dark. So the search begins anew when the app is left; on Android, which allows only
 * a few, for work alone.
 */
export class ScanSeries {
  /** Of the running scan, unless another one is about to begin. */
  private isNamed: boolean | undefined;
  private hasEnded = false;
  private readonly subscriptions: (() => void)[];

  /** `begin` learns whether the scan has to name its services. It takes the place of the one before. */
  constructor(
    private readonly pace: ScanPace,
    private readonly begin: (isNamed: boolean) => void,
  ) {
    const follow = () => this.follow();
    this.subscriptions = [appState.onChange(follow), reaction(() => work.isOngoing, follow)];
  }

  /** Waits until the phone allows another scan. */
  async next(): Promise<void> {
    this.isNamed = undefined;
    const hasTurn = await this.pace.takeTurn(() => !this.hasEnded);
    // Nobody would end a scan that begins after its end.
    if (!hasTurn || this.hasEnded) return;
    // The last one that the phone allows couldn't begin anew. Some phones miss devices with one that names services.
    this.isNamed = appState.isUnseen || (work.isOngoing && !this.pace.allows(1));
    this.begin(this.isNamed);
  }

  end(): void {
    this.hasEnded = true;
    for (const unsubscribe of this.subscriptions) unsubscribe();
  }

  private follow(): void {
    const isNeededUnseen = os.name === 'ios' || work.isOngoing;
    // One that names its services hears enough, if it would take the last turn to hear all.
    const isDue = appState.isUnseen
      ? isNeededUnseen && this.isNamed === false
      : this.isNamed && this.pace.allows(2);
    if (isDue) void this.next();
  }
}
