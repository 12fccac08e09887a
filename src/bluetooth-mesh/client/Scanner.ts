import { BehaviorSubject, Observable, Subject, Subscription, share, takeUntil, timer } from 'rxjs';
import type { GattRadio, ScanFailure } from '../bearer/GattRadio';
import { type ScanRecord, toScanRecord } from './ScanRecord';

/** By what a device has advertised, people can tell later what it is. */
export interface Appearance {
  /** The one in its services can be another. */
  name?: string;
  /** Hexadecimal, the company id first with its high byte first. */
  manufacturerData?: string;
}

const MOST_DEVICES = 1000;
/** Android allows five scans within 30 seconds: with this pause between them there are never more. */
const PAUSE = 7000;

/** The one scan of the radio, for everybody who wants to see what is around. */
export class Scanner {
  /** Scans while somebody listens. A failed scan ends it with a `ScanFailure`. */
  readonly rxScan: Observable<ScanRecord>;
  /** False also while somebody listens whom the phone makes wait. */
  readonly rxIsScanning = new BehaviorSubject(false);
  /** What arrives between `start` and `stop`. */
  readonly rxStarted = new Subject<ScanRecord>();
  private users = 0;
  private started: Subscription | undefined;
  private spare = new Subscription();
  private readonly appearances = new Map<string, Appearance>();

  constructor(
    radio: GattRadio,
    private readonly failed: (failure: ScanFailure) => void,
  ) {
    this.rxScan = new Observable<ScanRecord>((subscriber) => {
      const stop = radio.scan({
        begun: () => this.rxIsScanning.next(true),
        found: (advertisement) => {
          const record = toScanRecord(advertisement);
          this.remember(record);
          subscriber.next(record);
        },
        failed: (failure) => subscriber.error(failure),
      });
      return () => {
        stop();
        this.rxIsScanning.next(false);
      };
    }).pipe(share());
  }

  /** Has to be stopped as often as it was started. */
  start(): void {
    this.users++;
    if (this.started && !this.started.closed) return;
    this.started = this.rxScan.subscribe({
      next: (record) => this.rxStarted.next(record),
      error: this.failed,
    });
  }

  stop(): void {
    this.users = Math.max(0, this.users - 1);
    if (this.users === 0) this.started?.unsubscribe();
  }

  /** The scan goes on for a moment, whoever leaves it. Coming back then takes none of the few that Android allows. */
  keep(): void {
    if (!this.rxIsScanning.value) return;
    const former = this.spare;
    this.spare = this.rxScan.pipe(takeUntil(timer(PAUSE))).subscribe({ error: this.failed });
    former.unsubscribe();
  }

  /** A phone that scans connects badly. */
  release(): void {
    this.spare.unsubscribe();
  }

  appearanceOf = (id: string): Appearance => this.appearances.get(id) ?? {};

  /** Not every advertisement tells everything. */
  private remember({ data }: ScanRecord): void {
    if (!data) return;
    const { id, manufacturerData } = data;
    const name = data.localName || data.name;
    if (!name && !manufacturerData) return;
    if (this.appearances.size >= MOST_DEVICES) this.appearances.clear();
    const former = this.appearances.get(id);
    this.appearances.set(id, {
      ...former,
      ...(name && { name }),
      ...(manufacturerData && { manufacturerData }),
    });
  }
}
