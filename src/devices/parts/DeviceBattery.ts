import { Data, Effect, Schedule } from 'effect';
import { defer, retry, Subscription, timeout } from 'rxjs';
import { HealthFaultValue } from '@/bluetooth-mesh/values/HealthFaultValue';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { MeshBindingError } from '@/core/services/meshErrors';
import type { Device } from '../model/Device';
import { DevicePart } from './DevicePart';

/** The device couldn't be woken; `err`: why the last attempt failed. */
export class BatteryAttentionError extends Data.TaggedError('BatteryAttentionError')<{ err: unknown }> {}

const BATTERY_TEST = 0;
const RELAY_OFF = 0;

/** All in milliseconds. */
const PAUSE = 1000;
const WAKING_TIME = 30_000;
const CHECK_TIMEOUT = 4000;
const BOOTLOADER_TIMEOUT = 10_000;

/** A device with a battery is woken before the app talks to it, and passes nothing on. */
export class DeviceBattery extends DevicePart {
  private checkSubscription = Subscription.EMPTY;

  /**
   * What such a device needs before its own models are bound. It works without warnings of its battery, if it says that
   * it has none, but one that went on passing messages on would be flat soon.
   */
  async bind(force = false): Promise<void> {
    if (!force && this.device.isModelKeyBound) return;
    await this.device.models.bindHealthModel(force).catch((error) => {
      if (!(error instanceof MeshBindingError)) throw error;
      this.device.logger.warn('gives no warnings of its battery', error);
    });
    await this.stopRelaying();
  }

  /** As far as the device has confirmed, it may pass messages on. */
  async stopRelaying(): Promise<void> {
    const { kvo_node, mesh } = this.device.node;
    if (kvo_node.relayState !== RELAY_OFF) await runPromiseSafe(mesh.setRelay(RELAY_OFF, 0, 0));
  }

  /** Tries for half a minute, unless the signal ends that. */
  async tryAquireAttention(seconds = 120, signal?: AbortSignal): Promise<void> {
    const attempt = Effect.tryPromise({
      try: () => this.device.mesh.setAttention(seconds),
      catch: (err) => new BatteryAttentionError({ err }),
    });
    const attempts = Schedule.spaced(PAUSE).pipe(Schedule.upTo({ duration: WAKING_TIME }));
    await runPromiseSafe(Effect.retry(attempt, attempts), { signal });
    this.device.reach.uiSetAttention(true);
  }

  /** Asks until the device answers, for as long as nobody stops it. */
  checkBatteryStatus(): void {
    this.repeatUntilDone(CHECK_TIMEOUT, () => this.device.mesh.testHealthFault());
  }

  /** Its battery may be new, or nearly empty. */
  askLevel(): void {
    this.device.mesh
      .testHealthFault()
      .catch((error) => this.device.logger.debug('does not tell how its battery is', error));
  }

  stopCheckBatteryStatus(): void {
    this.checkSubscription.unsubscribe();
  }

  /** Sends the device into its bootloader, however long it takes to wake it. */
  otaBatteryDevice(onReady: () => void): void {
    const enter = async () => {
      await this.device.models.bindBootloader();
      await this.device.mesh.enterBootloaderMode();
    };
    this.repeatUntilDone(BOOTLOADER_TIMEOUT, enter, onReady);
  }

  stopOtaBatteryDevice(): void {
    this.stopCheckBatteryStatus();
  }

  /** A device that doesn't tell counts as low. */
  async checkHasFullBattery(): Promise<boolean> {
    await this.device.models
      .bindHealthModel(true)
      .catch((error) => this.device.logger.error('could not bind the health model', error));
    const answer = await this.device.mesh.testHealthFault().catch(() => undefined);
    if (answer?.id !== BATTERY_TEST) return false;
    return !answer.faults.includes(HealthFaultValue.BatteryLowWarning);
  }

  override dispose(): void {
    this.stopCheckBatteryStatus();
  }

  private repeatUntilDone(limit: number, attempt: () => Promise<unknown>, onDone?: () => void): void {
    this.checkSubscription.unsubscribe();
    this.device.note({ isProcessing: true });
    this.checkSubscription = defer(() => attempt())
      .pipe(timeout(limit), retry({ delay: PAUSE }))
      .subscribe(() => {
        this.device.note({ isProcessing: false });
        onDone?.();
      });
  }
}

export const isBatteryDevice = (device: Device): device is Device & { readonly battery: DeviceBattery } =>
  device.battery !== null;
