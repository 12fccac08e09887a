import type { Peripheral } from '../scan/Peripheral';
import type { ScanTarget } from '../scan/ScanTarget';
import { ServiceUUID } from '../scan/ServiceUUID';
import type { ConnectionPeripheral, ConnectionState } from './ConnectionState';
import type { ProxyChoice } from './ProxyChoice';

export interface RetryOptions {
  /**
   * How often a failed or lost connection is looked for anew, in the whole life of the task. A network has one more for
   * each further proxy that fails, and gets all attempts back whenever one has worked.
   */
  retryCount?: number;
  /** Whether a lost connection is looked for anew, too. Without that, the owner has to begin again. */
  isRestored?: boolean;
  /** Milliseconds by which the wait for better proxies is shorter. */
  hurry?: number;
}

const DEFAULT_RETRIES = 2;
/** Whoever shows a new id each time must not keep the phone busy for ever. */
const MOST_PROXIES = 20;
/** Milliseconds for proxies that have worked, in any hurry: there may be no time to try all others. */
const HEAD_START = 600;
/** A proxy that drops the link at the first message doesn't last so many milliseconds. */
const HAS_WORKED = 500;

/** How often a connection task looks for its target again, and whom it prefers then. Its owner may change the target. */
export class Retries {
  options: RetryOptions = {};
  private count = 0;
  private connectedSince = 0;
  /** Those that could not be used, or were lost. */
  private readonly failed = new Set<string>();

  constructor(private readonly proxies: ProxyChoice) {}

  /** All of them are left again. */
  renew(): void {
    this.count = 0;
  }

  noteConnection({ id, serviceUUID }: ConnectionPeripheral): void {
    this.connectedSince = Date.now();
    if (serviceUUID === ServiceUUID.proxy) this.proxies.note(id, 'worked');
  }

  noteLoss(id: string, target: ScanTarget): void {
    const hasWorked = Date.now() - this.connectedSince >= HAS_WORKED;
    if (hasWorked && target.type === 'network') this.renew();
    this.noteEnd(id, hasWorked ? 'lost' : 'failed');
  }

  noteFailure(id: string): void {
    this.noteEnd(id, 'failed');
  }

  /** Whether the target is looked for again after this state, which uses up one of them. */
  useNext(target: ScanTarget, { type }: ConnectionState): boolean {
    const { retryCount = DEFAULT_RETRIES, isRestored = true } = this.options;
    const proxies = target.type === 'network' ? Math.min(this.failed.size, MOST_PROXIES) : 1;
    const most = retryCount > 0 ? retryCount + proxies - 1 : 0;
    const isDue = this.count < most && (isRestored || type !== 'connected');
    if (isDue) this.count++;
    return isDue;
  }

  /** Whom to look for now, and whether it is enough that the phone has heard them a moment ago. */
  searchFor(target: ScanTarget): { scanTarget: ScanTarget; isHeardEnough: boolean } {
    const { count, proxies } = this;
    const { hurry = 0 } = this.options;
    // Who can't be reached may have gone.
    if (target.type !== 'network') return { scanTarget: target, isHeardEnough: count === 0 };
    const isSecondSearch = count === 1;
    const waitFor = (peripheral: Peripheral) => {
      const wait = proxies.waitFor(peripheral, count > 0);
      return Math.max(wait - hurry, isSecondSearch ? Math.min(wait, HEAD_START) : 0);
    };
    // A proxy that has worked may be back. After that, others cost none of the few searches that Android allows.
    return { scanTarget: { ...target, waitFor }, isHeardEnough: !isSecondSearch };
  }

  private noteEnd(id: string, outcome: 'lost' | 'failed'): void {
    this.failed.add(id);
    this.proxies.note(id, outcome);
  }
}
