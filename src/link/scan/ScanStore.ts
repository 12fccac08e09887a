/*
 * Creates the app's scan tasks and holds the one behind the device list, replacing it on each
 * start. Tasks and the list controller receive the store itself, through which advertisements
 * become peripherals. Besides the tasks there is a search that listens to the advertisement stream
 * directly and ends with the first match or a timeout; it leaves the held task alone.
 */
import { Data, Effect, Option, Stream } from 'effect';
import { action, computed, makeObservable, observableRef } from 'mobx';
import { catchError, ignoreElements, merge, of, switchMap, timer } from 'rxjs';
import type { BleManagerService } from '../phone/BleManagerService';
import { streamFromObservable } from '../phone/streamFromObservable';
import { Peripheral, type PeripheralContext } from './Peripheral';
import type { ScanAdvertisement } from './ScanAdvertisement';
import type { ScanState } from './ScanState';
import type { ScanTarget } from './ScanTarget';
import { type ScanOptions, ScanTask, type ScanTaskContext } from './ScanTask';
import { type ScanListContext, ScanUIController } from './ScanUIController';

/**
 * The scanStore is left out of both contexts because the store adds itself when it creates tasks
 * and the controller.
 */
export interface ScanStoreContext
  extends Omit<ScanTaskContext, 'scanStore'>,
    Omit<ScanListContext, 'scanStore'>,
    PeripheralContext {
  bleManagerService: Pick<
    BleManagerService,
    'advScanStream' | 'keepScan' | 'listConnectedPeripherals' | 'rxScan' | 'rxScanBegins'
  >;
}

/** Nothing that fits was found in time. */
export class ScanTimeoutError extends Data.TaggedError('ScanTimeoutError') {}
export class ScanError extends Data.TaggedError('ScanError')<{ message: string }> {}

const SEARCH_TIMEOUT = 20_000;

/** Makes every scan of the app. They all feed the one list of devices seen. */
export class ScanStore {
  readonly scanUIController: ScanUIController;
  /** The scan for everything, behind the list on the screen. */
  scanTask: ScanTask | null = null;

  constructor(private readonly ctx: ScanStoreContext) {
    this.scanUIController = new ScanUIController({ ...ctx, scanStore: this });
    makeObservable(this, {
      scanTask: observableRef,
      scanStateType: computed,
      startScan: action,
    });
  }

  /**
   * Undefined until the first start. A stopped task stays in place, so its last state remains
   * readable.
   */
  get scanStateType(): ScanState['type'] | undefined {
    return this.scanTask?.scanState.type;
  }

  startScan(options?: ScanOptions): void {
    // Kept aside because the field is overwritten before the former task is cancelled.
    const former = this.scanTask;
    this.scanUIController.reset();
    this.scanTask = this.scanTaskForTarget({ type: 'all' }, 'scan for all');
    this.scanTask.start(options);
    // The new one listens by then, and the phone goes on with one of the few scans that Android allows.
    setTimeout(() => former?.cancel());
  }

  stopScan(): void {
    this.ctx.bleManagerService.keepScan();
    this.scanTask?.cancel();
  }

  scanTaskForTarget(target: ScanTarget, description: string): ScanTask {
    return new ScanTask({ ...this.ctx, scanStore: this }, target, description);
  }

  /**
   * The scan ends with the first advertisement for which find returns true.
   */
  scanTaskWithFind(
    find: (advertisement: ScanAdvertisement, peripheral: Peripheral) => boolean,
    description: string,
  ): ScanTask {
    return this.scanTaskForTarget({ type: 'find', find }, description);
  }

  /** The first advertisement that fits. Where the phone can't scan, there is none. */
  scanFor(
    fits: (advertisement: ScanAdvertisement) => boolean,
  ): Effect.Effect<ScanAdvertisement, ScanTimeoutError> {
    // Taken off their object, so advScanStream must work without its this.
    const { advScanStream, rxScan, rxScanBegins } = this.ctx.bleManagerService;
    const advertisements = advScanStream();
    // The 20 seconds run from the beginning of a scan, not from this call. Each new beginning
    // drops the former timer and starts again.
    const isOver = rxScanBegins.pipe(switchMap(() => timer(SEARCH_TIMEOUT)));
    // Drops the scan's values and turns its error into one value. Without that the failure would
    // be lost, since streamFromObservable doesn't pass errors on.
    const hasFailed = rxScan.pipe(
      ignoreElements(),
      catchError(() => of(true)),
    );
    // Waits for the first of the two signals and then fails, with the same error for a scan that
    // broke as for one that ran out of time.
    const timeout = streamFromObservable(merge(isOver, hasFailed)).pipe(
      Stream.runHead,
      Effect.andThen(Effect.fail(new ScanTimeoutError())),
    );
    return Effect.gen(function* () {
      yield* Effect.logInfo('start scan');
      // raceFirst takes whichever side settles first, a failure included, and interrupts the
      // other, which ends its subscriptions.
      const found = yield* advertisements.pipe(
        Stream.filter(fits),
        Stream.runHead,
        Effect.raceFirst(timeout),
      );
      // Reached only when the advertisements end without a match. It is a defect and not a typed
      // error, so handlers of ScanTimeoutError don't catch it.
      if (Option.isNone(found)) return yield* Effect.die(new ScanError({ message: 'empty scan result' }));
      yield* Effect.logInfo('found scan result');
      return found.value;
    });
  }

  handleScanAdvertisement = (advertisement: ScanAdvertisement): Peripheral =>
    this.scanUIController.handleScanAdvertisement(advertisement);

  /**
   * Makes a new object on each call, so whoever calls it has to look for a known device first.
   */
  createPeripheral = (advertisement: ScanAdvertisement): Peripheral =>
    new Peripheral(this.ctx, advertisement);

  listConnectedPeripherals = () => this.ctx.bleManagerService.listConnectedPeripherals();
}
