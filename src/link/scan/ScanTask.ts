/*
 * Runs one scan for one target and moves between `scanning` and `idle`, where a reason tells how
 * it ended. `start` first tries the ways that need no scan and checks for obstacles, then `scan`
 * subscribes to the phone's advertisements. Each one goes to the list of the scan store, then to
 * `rxAdvertisements`, and is then compared with the target; a match, the timeout or an error leads
 * back to `idle`. Every change passes through `setScanState`, which keeps the MobX field and
 * `rxState` in step. After `cancel`, `resetState` or `retry` has to come before the task can scan
 * again.
 */
import { action, makeObservable, observable, observableRef } from 'mobx';
import { BehaviorSubject, map, Subject, Subscription, switchMap, takeUntil, tap, timer } from 'rxjs';
import { ScanErrorCode } from '@/bluetooth-mesh/bearer/GattRadio';
import { decodeTypeFromNativeName } from '@/catalogue/format/decodeName';
import { Logger } from '@/core/logger/Logger';
import type { BleAdapterStore } from '../phone/BleAdapterStore';
import type { BleManagerService } from '../phone/BleManagerService';
import type { PermissionsStore } from '../phone/PermissionsStore';
import { taskLoggers } from '../taskLoggers';
import type { Peripheral } from './Peripheral';
import { ScanAdvertisement } from './ScanAdvertisement';
import { type ScanState, scanStateDebugDescription } from './ScanState';
import { haveSameDigits, isTarget, type ScanTarget, scanTargetDebugDescription } from './ScanTarget';

export interface ScanTaskContext {
  bleAdapterStore: Pick<BleAdapterStore, 'isBleAvailable'>;
  permissionsStore: Pick<PermissionsStore, 'isBleMeshPermissionsGranted' | 'handleScanPermissionError'>;
  bleManagerService: Pick<BleManagerService, 'rxScan' | 'rxScanBegins' | 'listConnectedPeripherals'>;
  scanStore: {
    readonly scanUIController: { readonly peripherals: readonly Peripheral[] };
    handleScanAdvertisement(advertisement: ScanAdvertisement): Peripheral;
  };
}

export interface ScanOptions {
  /** Milliseconds before the scan begins to listen; they count as part of its duration. */
  delay?: number;
  /** The time in which the phone makes the app wait for its turn doesn't count. */
  duration?: number;
  /** Takes a device that the phone is connected to already: it doesn't advertise. */
  includeConnected?: boolean;
  /** Takes a device that another scan has heard a moment ago. */
  includeHeard?: boolean;
}

const nextLogger = taskLoggers(new Logger('task:scan', { level: 'trace' }), 'scn');

const DEFAULT_DURATION = 30_000;
/** In which a device hardly goes away. */
const MOMENT = 10_000;

/** Why the phone refuses to scan, although it was ready a moment ago. */
const REFUSALS = new Map<number | undefined, 'missingPermissions' | 'adapterError'>([
  [ScanErrorCode.PermissionMissing, 'missingPermissions'],
  [ScanErrorCode.BluetoothOff, 'adapterError'],
  [ScanErrorCode.LocationOff, 'adapterError'],
]);

/** One scan for one target. Its owner disposes it. */
export class ScanTask {
  scanState: ScanState = { type: 'idle', reason: 'unknown' };
  isCancled = false;
  /**
   * Replays the current state to late subscribers. It takes its first value from `scanState`, so
   * that field must stay above it.
   */
  readonly rxState = new BehaviorSubject<ScanState>(this.scanState);
  readonly rxAdvertisements = new Subject<ScanAdvertisement>();
  /**
   * Set anew when the phone really begins, so that the duration handed to `isTarget` leaves out
   * the wait for a turn.
   */
  private listeningSince = Date.now();
  private scanSubscription = new Subscription();
  /**
   * Only `setScanOptions` writes it: `start` doesn't keep what it is given, and without stored
   * options `retry` uses the defaults.
   */
  private scanOptions?: ScanOptions;
  private readonly logger = nextLogger();

  constructor(
    private readonly ctx: ScanTaskContext,
    readonly scanTarget: ScanTarget,
    description: string,
  ) {
    makeObservable(this, {
      scanState: observableRef,
      isCancled: observable,
      setScanState: action,
      cancel: action,
      dispose: action,
      resetState: action,
    });
    this.logger.trace(`created: ${description}`);
  }

  /** Reaches its first state before it returns, unless it has to ask for connected devices. */
  async start(options: ScanOptions = {}): Promise<void> {
    const { scanTarget } = this;
    this.logger.trace(`start: ${scanTarget.type}`, options);
    // The id is already the answer and no service has to be heard, so this works without Bluetooth
    // or permissions too.
    if (scanTarget.type === 'id' && !scanTarget.serviceUUID) {
      this.setScanState({ type: 'idle', reason: 'skipped', id: scanTarget.id });
      return;
    }
    // A second start during a scan changes nothing; the running scan keeps its own delay and
    // duration.
    if (this.isCancled || this.isScanning) return;
    const { obstacle } = this;
    if (obstacle) {
      this.setScanState({ type: 'idle', reason: obstacle });
      return;
    }
    if (options.includeConnected && scanTarget.type === 'node') {
      const id = await this.findConnected(scanTarget);
      // The task may have been cancelled or started again during the wait, so the check from above
      // has to be repeated.
      if (this.isCancled || this.isScanning) return;
      if (id !== undefined) {
        this.setScanState({ type: 'idle', reason: 'skipped', id });
        return;
      }
    }
    const heard = options.includeHeard && this.findHeard();
    if (heard) this.setScanState({ type: 'idle', reason: 'found', advertisement: heard });
    else this.scan(options);
  }

  /** Starts again, also after `cancel`. */
  async retry(): Promise<void> {
    // Must come first, since `start` returns at once for a cancelled task. During a running scan
    // both leave the scan as it is.
    this.resetState();
    await this.start(this.scanOptions);
  }

  cancel(): void {
    // Set before the state changes, so that whoever hears of the new state already sees the task
    // as cancelled. An idle task keeps its last result.
    this.isCancled = true;
    this.scanSubscription.unsubscribe();
    if (this.isScanning) this.setScanState({ type: 'idle', reason: 'unknown' });
  }

  dispose(): void {
    this.isCancled = true;
    this.scanSubscription.unsubscribe();
    // Subscribers get a completion and no closing `idle` state.
    this.rxState.complete();
  }

  resetState(): void {
    this.isCancled = false;
    if (!this.isScanning) this.setScanState({ type: 'idle', reason: 'unknown' });
  }

  /** For `retry`. */
  setScanOptions(options: ScanOptions): void {
    this.scanOptions = options;
  }

  setScanState(state: ScanState): void {
    const target = state.type === 'scanning' ? `/${scanTargetDebugDescription(this.scanTarget)}` : '';
    // Built before the assignment, while `scanState` still holds the old value, for example
    // `scanning -> idle/timeout`.
    const change = [this.scanState, state].map(scanStateDebugDescription).join(' -> ');
    this.logger.info(`set state: ${change}${target}`);
    // Assigned before `rxState` emits, so subscribers that read the field see the same state.
    this.scanState = state;
    this.rxState.next(state);
  }

  private get isScanning(): boolean {
    return this.scanState.type === 'scanning';
  }

  private get obstacle(): 'adapterError' | 'missingPermissions' | undefined {
    const { bleAdapterStore, permissionsStore } = this.ctx;
    // With Bluetooth off and permissions missing, the adapter is what gets reported.
    if (!bleAdapterStore.isBleAvailable) return 'adapterError';
    return permissionsStore.isBleMeshPermissionsGranted ? undefined : 'missingPermissions';
  }

  private findHeard(): ScanAdvertisement | undefined {
    const heard = this.ctx.scanStore.scanUIController.peripherals.find(
      (peripheral) =>
        Date.now() - peripheral.lastPresenceDate < MOMENT &&
        isTarget(this.scanTarget, peripheral.latestAdvertisement, peripheral, 0),
    );
    return heard?.latestAdvertisement;
  }

  private async findConnected(target: { macBytes: string }): Promise<string | undefined> {
    // A failed listing counts as no connected device, so `start` goes on to scan.
    const connected = await this.ctx.bleManagerService.listConnectedPeripherals().catch(() => []);
    return connected.find(({ name }) => {
      const [, macBytes] = decodeTypeFromNativeName(name);
      return haveSameDigits({ macBytes }, target);
    })?.id;
  }

  private scan({ delay = 0, duration = DEFAULT_DURATION }: ScanOptions): void {
    const subscription = new Subscription();
    // Stored before the state changes: a listener that cancels on `scanning` must close this
    // subscription and not the previous one.
    this.scanSubscription = subscription;
    this.setScanState({ type: 'scanning' });
    const { rxScan, rxScanBegins } = this.ctx.bleManagerService;
    // The clock starts only when the phone begins, and a new beginning restarts it. With a delay
    // of 2000 and a duration of 3000 it runs for 1000 ms.
    const isOver = rxScanBegins.pipe(
      tap(() => {
        this.listeningSince = Date.now();
      }),
      switchMap(() => timer(duration - delay)),
    );
    // `takeUntil` sits inside `switchMap`, so the clock is watched from the end of the delay; it
    // subscribes to `isOver` before `rxScan`, and so doesn't miss a beginning that the
    // subscription itself causes.
    const advertisements = timer(delay).pipe(
      switchMap(() => rxScan.pipe(takeUntil(isOver))),
      map(ScanAdvertisement.fromNative),
    );
    // Whoever heard of the scan may have cancelled it meanwhile: a closed subscription ends what it is given.
    subscription.add(
      advertisements.subscribe({
        next: (advertisement) => advertisement && this.handleAdvertisement(advertisement),
        error: (error) => this.handleError(error),
        // Reached only when the time is over: unsubscribing, as after a match or `cancel`, doesn't
        // complete.
        complete: () => this.setScanState({ type: 'idle', reason: 'timeout' }),
      }),
    );
  }

  private handleAdvertisement(advertisement: ScanAdvertisement): void {
    const { scanTarget } = this;
    // Comes first, because `isTarget` needs the peripheral, and the list should learn of devices
    // that don't match as well.
    const peripheral = this.ctx.scanStore.handleScanAdvertisement(advertisement);
    // The filter only narrows what `rxAdvertisements` passes on; whether the scan ends is left to
    // `isTarget`.
    if (scanTarget.type !== 'filter' || scanTarget.filter(advertisement)) {
      this.rxAdvertisements.next(advertisement);
    }
    const duration = Date.now() - this.listeningSince;
    // A subscriber may have cancelled during the emission above; without this check `found` would
    // overwrite the cancelled state.
    if (this.isCancled || !isTarget(scanTarget, advertisement, peripheral, duration)) return;
    // Must precede the state change: a subscriber that starts anew on `found` replaces
    // `scanSubscription`, and the new scan would be closed here instead.
    this.scanSubscription.unsubscribe();
    this.setScanState({ type: 'idle', reason: 'found', advertisement });
  }

  private handleError(error: { errorCode?: number }): void {
    this.logger.warn('the scan failed', error);
    // An error without a code, or with one that the map lacks, ends as `error`.
    const reason = REFUSALS.get(error.errorCode) ?? 'error';
    if (reason === 'missingPermissions') this.ctx.permissionsStore.handleScanPermissionError();
    this.setScanState({ type: 'idle', reason });
  }
}
