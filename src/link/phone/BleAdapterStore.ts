/*
 * Keeps one state for the phone's readiness and offers it both to MobX and as an RxJS subject. The
 * first check asks for the adapter and then for location; after it the store subscribes to changes
 * of both and of the app state. Location that comes on and each change of the app state start
 * another check. Checks and told changes may overlap, so a counter decides whether an answer about
 * the adapter is still fresh.
 */
import { Effect } from 'effect';
import { action, computed, makeObservable, observable } from 'mobx';
import { BehaviorSubject, Subscription } from 'rxjs';
import type { Env } from '@/core/environment/Env';
import { Logger } from '@/core/logger/Logger';
import { runPromiseExit } from '@/core/runtime/linvoRuntime';
import type { appService } from '@/core/services/AppService';
import { BleAdapterState } from '@/link/phone/BleAdapterState';
import { os } from '@/platform/os';
import type { BleManagerService } from './BleManagerService';

export interface BleAdapterContext {
  env: Pick<Env, 'isSimulator'>;
  appService: Pick<typeof appService, 'rxAppState'>;
  bleManagerService: Pick<
    BleManagerService,
    | 'enableBleAdapter'
    | 'enableLocation'
    | 'getBleAdapterState'
    | 'getLocationState'
    | 'rxBleAdapterState'
    | 'rxLocationState'
  >;
}

const logger = new Logger('store:bleAdapter', { level: 'verbose' });

/** Whether the phone is ready for Bluetooth: its adapter, and the location services where Android wants them. */
export class BleAdapterStore {
  adapterState: BleAdapterState = BleAdapterState.unknown;
  isLocationEnabled = false;
  /** Also repeats an unchanged state. */
  readonly rxAdapterState = new BehaviorSubject<BleAdapterState>(BleAdapterState.unknown);
  private readonly subscriptions = new Subscription();
  /** How many changes of the adapter the phone has told. */
  private changes = 0;

  constructor(private readonly ctx: BleAdapterContext) {
    makeObservable(this, {
      adapterState: observable,
      isLocationEnabled: observable,
      isAdapterEnabled: computed,
      isBleAvailable: computed,
      setState: action,
      setLocationEnabled: action,
    });
  }

  get isAdapterEnabled(): boolean {
    return this.adapterState === BleAdapterState.poweredOn;
  }

  get isBleAvailable(): boolean {
    // Both are needed: when location has just come on, the adapter still says locationMissing
    // until the next check.
    return this.isAdapterEnabled && this.isLocationEnabled;
  }

  /**
   * Within this class only this method writes the state, so the observable and the subject hold
   * the same value.
   */
  setState(state: BleAdapterState): void {
    logger.verbose(`set state: ${state}`);
    this.adapterState = state;
    this.rxAdapterState.next(state);
  }

  /** Switching location on says nothing of the adapter: the check that follows does. */
  setLocationEnabled(isEnabled: boolean): void {
    this.isLocationEnabled = isEnabled;
    // This replaces whatever the adapter said: with Bluetooth and location both off, the state is
    // locationMissing, not poweredOff.
    if (!isEnabled) this.setState(BleAdapterState.locationMissing);
  }

  /** Checks the phone once, then follows it. */
  init(): Effect.Effect<void> {
    const { bleManagerService, appService } = this.ctx;
    // A first check that fails is ignored, or the store would never begin to follow the phone.
    return this.checkState().pipe(
      Effect.ignoreCause,
      Effect.andThen(
        Effect.sync(() => {
          const { subscriptions } = this;
          subscriptions.add(
            bleManagerService.rxBleAdapterState().subscribe((state) => {
              // A check that is waiting for its answer sees by this number that the answer is
              // outdated.
              this.changes++;
              this.setState(state);
            }),
          );
          subscriptions.add(
            bleManagerService.rxLocationState().subscribe((isOn) => {
              this.setLocationEnabled(isOn);
              // Needed to get out of locationMissing, as the flag alone leaves the state as it is.
              // iPhones emit true once on subscribing, so a check follows there at once.
              if (isOn) runPromiseExit(this.checkState());
            }),
          );
          // Settings may have changed while the app was elsewhere. Every state that is told starts
          // a check, not only the return to the foreground.
          subscriptions.add(
            appService.rxAppState.subscribe((appState) => {
              logger.verbose(`app state: ${appState}`);
              runPromiseExit(this.checkState());
            }),
          );
        }),
      ),
    );
  }

  /**
   * Asks for the adapter first and for location last, so that missing location has the final word.
   * An iPhone's adapter is asked only while the state is unknown: its answer is fixed to on and
   * would wipe out a poweredOff that was told.
   */
  checkState(): Effect.Effect<void> {
    return Effect.gen({ self: this }, function* () {
      if (this.ctx.env.isSimulator) return this.setState(BleAdapterState.poweredOn);
      // Taken off their object, these work only because the service defines them as arrow
      // functions, which keep their this.
      const { getBleAdapterState, getLocationState } = this.ctx.bleManagerService;
      // iPhones count as ready until they tell of a change.
      if (os.name === 'android' || this.adapterState === BleAdapterState.unknown) {
        // If this is 3 before the question and a change makes it 4 before the answer, the answer
        // is dropped.
        const { changes } = this;
        const state = yield* Effect.promise(getBleAdapterState).pipe(
          Effect.withSpan('init.ble.state.adapter'),
        );
        // A change that was told meanwhile is newer than the answer.
        if (changes === this.changes) this.setState(state);
      }
      // Until this answer is in, a phone without location may show poweredOn for a moment.
      this.setLocationEnabled(
        yield* Effect.promise(getLocationState).pipe(Effect.withSpan('init.ble.state.location')),
      );
    }).pipe(Effect.withSpan('init.ble.state'));
  }

  async enableAdapter(): Promise<void> {
    const { bleManagerService } = this.ctx;
    try {
      await bleManagerService.enableBleAdapter();
      await runPromiseExit(this.checkState());
    } catch {
      // Android rejects when the owner says no, so the state is set without asking the phone
      // again.
      this.setState(BleAdapterState.poweredOff);
    }
  }

  /**
   * Returns at once; success shows in the state after the check, and a refusal changes nothing.
   */
  enableLocation(): void {
    this.ctx.bleManagerService.enableLocation().then(
      () => runPromiseExit(this.checkState()),
      () => logger.info('location stays off'),
    );
  }

  /**
   * Final: a closed subscription ends whatever is added to it, so a later init would no longer
   * follow the phone.
   */
  disposeStore(): void {
    this.subscriptions.unsubscribe();
  }
}
