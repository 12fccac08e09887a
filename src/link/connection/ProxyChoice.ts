import type { Peripheral } from '../scan/Peripheral';

/** Milliseconds of a scan in which others come first. An advertisement is heard about twice a second. */
const WAIT = {
  /** The link broke: the device may just have lost its power. */
  lost: 400,
  /** Heard before the latest failure, and never tried. */
  untried: 600,
  failed: 1200,
  /** Heard only since then: whoever refuses the link may come back under another id each time. */
  newcomer: 1800,
  failedLast: 2400,
};

type Outcome = 'worked' | 'lost' | 'failed';

/** Remembers which proxies have worked, as long as the app runs, so that one that doesn't can't keep the phone out. */
export class ProxyChoice {
  private readonly outcomes = new Map<string, Outcome>();
  private latestFailure = { id: '', at: 0 };
  private latest?: Outcome;

  note(id: string, outcome: Outcome): void {
    this.outcomes.set(id, outcome);
    this.latest = outcome;
    if (outcome === 'failed') this.latestFailure = { id, at: Date.now() };
  }

  /** For how long others are preferred. A link that the phone has let go is made anew through the same device. */
  waitFor({ id, knownSince }: Pick<Peripheral, 'id' | 'knownSince'>, isRepetition: boolean): number {
    const { outcomes, latestFailure } = this;
    switch (outcomes.get(id)) {
      case 'worked':
        return 0;
      case 'lost':
        return WAIT.lost;
      case 'failed':
        return latestFailure.id === id ? WAIT.failedLast : WAIT.failed;
      default:
        if (this.latest === 'worked') return WAIT.untried;
        if (this.latest !== 'failed' || !isRepetition) return 0;
        return knownSince < latestFailure.at ? WAIT.untried : WAIT.newcomer;
    }
  }
}
