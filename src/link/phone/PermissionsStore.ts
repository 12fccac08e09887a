/*
 * Tracks whether Bluetooth and the camera are allowed and whether the app has asked for each, as
 * MobX flags, with the Bluetooth answer repeated in an RxJS subject. Starting the store reads the
 * stored asked flags and then subscribes to app and adapter events, each of which checks both
 * permissions again. A request reaches the system only if none was made before; otherwise it
 * becomes a check. Storage failures never reach the callers: a failed read counts as not asked,
 * and a failed write is ignored.
 */
import { Effect, Option } from 'effect';
import { action, computed, makeObservable, observable } from 'mobx';
import { BehaviorSubject, filter, merge, type Subscription, startWith } from 'rxjs';
import { Logger } from '@/core/logger/Logger';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import type { appService } from '@/core/services/AppService';
import { MMKVService } from '@/core/services/MMKVService';
import type { PermissionsService } from '@/core/services/permissionsService';
import { BleAdapterState } from './BleAdapterState';
import type { BleManagerService } from './BleManagerService';

export interface PermissionsContext {
  permissionsService: Pick<
    PermissionsService,
    'checkBlePermissions' | 'checkCameraPermissions' | 'requestBlePermissions' | 'requestCameraPermissions'
  >;
  appService: Pick<typeof appService, 'rxAppState'>;
  bleManagerService: Pick<BleManagerService, 'rxBleAdapterState'>;
}

const logger = new Logger('store:permission', { level: 'verbose' });

/**
 * Any other value under the key reads as not asked.
 */
const ASKED = '1';

/**
 * What the phone's owner allows the app. The app asks once for each permission; from then on only the system
 * settings help, and pages offer those.
 */
export class PermissionsStore {
  /**
   * Both names serve as storage keys, so changing one makes the app forget that it asked.
   */
  static readonly PERMISSION_DB_NAME = 'mirelo_permission';
  static readonly CAMERA_PERMISSION_DB_NAME = 'mirelo_permission_camera';

  /**
   * False until the first check has finished, so it can also mean that nobody knows yet.
   */
  isBlePermissionGranted = false;
  isCameraPermissionGranted = false;
  didAskForBlePermissionsOnce = false;
  didAskForCameraPermissionsOnce = false;
  /**
   * Repeats isBlePermissionGranted for RxJS users, who get the current value on subscribing.
   * Change it only through setIsBlePermissionGranted, which keeps the two equal.
   */
  readonly rxBlePermissionGranted = new BehaviorSubject(false);
  private subscription?: Subscription;

  constructor(private readonly ctx: PermissionsContext) {
    makeObservable(this, {
      isBlePermissionGranted: observable,
      isCameraPermissionGranted: observable,
      didAskForBlePermissionsOnce: observable,
      didAskForCameraPermissionsOnce: observable,
      isBleMeshPermissionsGranted: computed,
      setIsBlePermissionGranted: action,
      setIsCameraPermissionGranted: action,
      setDidAskForBlePermissionsOnce: action,
      setDidAskForCameraPermissionsOnce: action,
    });
  }

  get isBleMeshPermissionsGranted(): boolean {
    return this.isBlePermissionGranted;
  }

  /** Reads what was asked before, and checks the permissions now and whenever they may have changed. */
  init(): Effect.Effect<void, never, MMKVService> {
    // A generator has no this of its own from the surrounding method, so self hands it the store.
    return Effect.gen({ self: this }, function* () {
      this.setDidAskForBlePermissionsOnce(yield* wasAsked(PermissionsStore.PERMISSION_DB_NAME));
      this.setDidAskForCameraPermissionsOnce(yield* wasAsked(PermissionsStore.CAMERA_PERMISSION_DB_NAME));
      const { appService, bleManagerService } = this.ctx;
      // startWith makes the first check run on subscribing, without waiting for the app state to
      // change. States other than active are dropped.
      const isAppBack = appService.rxAppState.pipe(
        startWith('active'),
        filter((state) => state === 'active'),
      );
      // Until its owner has answered, an iPhone refuses to scan. Then it tells that Bluetooth is on.
      const isBluetoothOn = bleManagerService
        .rxBleAdapterState()
        .pipe(filter((state) => state === BleAdapterState.poweredOn));
      // Nobody awaits this callback, so init completes while the first checks may still be under
      // way. The asked flags, read above, are settled by then.
      this.subscription = merge(isAppBack, isBluetoothOn).subscribe(async () => {
        await this.checkBlePermissions();
        await this.checkCameraPermissions();
      });
    });
  }

  async checkBlePermissions(): Promise<boolean> {
    // If the check rejects, the flag keeps its former value and the caller gets the rejection.
    const isGranted = await this.ctx.permissionsService.checkBlePermissions();
    this.setIsBlePermissionGranted(isGranted);
    return isGranted;
  }

  async checkCameraPermissions(): Promise<boolean> {
    const isGranted = await this.ctx.permissionsService.checkCameraPermissions();
    this.setIsCameraPermissionGranted(isGranted);
    return isGranted;
  }

  /** The granted flag follows when the system's dialog has gone and the app is active again. */
  async requestBlePermissions(): Promise<boolean> {
    // Asks the storage and not the flag, so an earlier question counts even before init has run.
    if (await runPromiseSafe(wasAsked(PermissionsStore.PERMISSION_DB_NAME)))
      return this.checkBlePermissions();
    const isGranted = await this.ctx.permissionsService.requestBlePermissions();
    // Noted only after the system has answered, whatever the answer: a refusal counts as asked, a
    // request that rejects doesn't.
    await runPromiseSafe(rememberAsked(PermissionsStore.PERMISSION_DB_NAME));
    this.setDidAskForBlePermissionsOnce(true);
    return isGranted;
  }

  async requestCameraPermissions(): Promise<boolean> {
    // Relies on the flag that init fills, so init has to come first for a question from an earlier
    // run to count.
    if (this.didAskForCameraPermissionsOnce) return this.checkCameraPermissions();
    const isGranted = await this.ctx.permissionsService.requestCameraPermissions();
    await runPromiseSafe(rememberAsked(PermissionsStore.CAMERA_PERMISSION_DB_NAME));
    this.setDidAskForCameraPermissionsOnce(true);
    return isGranted;
  }

  /**
   * An arrow function keeps its store when passed on as a handler. The answer is dropped here; the
   * screen learns of it through the flags.
   */
  onPressRequestBlePermissions = (): void => {
    this.requestBlePermissions();
  };

  onPressRequestCameraPermissions = (): void => {
    this.requestCameraPermissions();
  };

  /** A scan knows better than the last check. */
  handleScanPermissionError(): void {
    // Holds until the next check, which comes when the app turns active or Bluetooth is switched
    // on.
    this.setIsBlePermissionGranted(false);
  }

  setIsBlePermissionGranted(isGranted: boolean): void {
    logger.verbose(`ble permission granted: ${isGranted}`);
    this.isBlePermissionGranted = isGranted;
    // Sent after the flag is set, so that a subscriber who reads the store finds the same value
    // there.
    this.rxBlePermissionGranted.next(isGranted);
  }

  setIsCameraPermissionGranted(isGranted: boolean): void {
    logger.verbose(`camera permission granted: ${isGranted}`);
    this.isCameraPermissionGranted = isGranted;
  }

  setDidAskForBlePermissionsOnce(didAsk: boolean): void {
    logger.verbose(`did ask for ble permissions: ${didAsk}`);
    this.didAskForBlePermissionsOnce = didAsk;
  }

  setDidAskForCameraPermissionsOnce(didAsk: boolean): void {
    logger.verbose(`did ask for camera permissions: ${didAsk}`);
    this.didAskForCameraPermissionsOnce = didAsk;
  }

  disposeStore(): void {
    // Does nothing when init never ran. A check that is already under way still finishes and sets
    // its flag.
    this.subscription?.unsubscribe();
  }
}

/** A store that fails counts as one that never heard of the question. */
const wasAsked = Effect.fnUntraced(function* (key: string) {
  // A missing key and a failed read both end as none, which differs from the stored mark and gives
  // false.
  const storage = yield* MMKVService;
  const value = yield* Effect.orElseSucceed(storage.getString(key), Option.none);
  return Option.getOrUndefined(value) === ASKED;
});

/**
 * A failed write doesn't spoil the request, which still returns the owner's answer. After a
 * restart the question then counts as never asked.
 */
const rememberAsked = Effect.fnUntraced(function* (key: string) {
  const storage = yield* MMKVService;
  yield* Effect.ignore(storage.set(key, ASKED));
});
