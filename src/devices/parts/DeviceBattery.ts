import { Data, Effect, Schedule } from 'effect';
import { defer, retry, Subscription } from 'rxjs';
import { HealthFaultValue } from '@/bluetooth-mesh/values/HealthFaultValue';
import { defaultNetworkConfig } from '@/catalogue/networkConfig';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import type { Device } from '../model/Device';
import { DevicePart } from './DevicePart';

/** The device couldn't be woken; `err`: why the last attempt failed. */
export class BatteryAttentionError extends Data.TaggedError('BatteryAttentionError')<{ err: unknown }> {}

const BATTERY_TEST = 0;
const RELAY_OFF = 0;
const RELAY_ON = 1;

/** All in milliseconds. */
const DAY = 24 * 60 * 60_000;
const WEEK = 7 * DAY;
const PAUSE = 1000;
const WAKING_TIME = 30_000;

/** A device with a battery is woken before the app talks to it, and passes nothing on. */
export class DeviceBattery extends DevicePart {
  private checkSubscription = Subscription.EMPTY;
  /** Others join a group through it. */
  private isRelayNeeded = false;
  private isCatchingUp = false;

  /**
   * What such a device needs besides its own models. It works without: what it doesn't confirm it is told when somebody
   * uses it.
   */
  async bind(force = false): Promise<void> {
    if (!force && this.device.isModelKeyBound) return;
    const { logger, models } = this.device;
    await models
      .bindHealthModel(force)
      .catch((error) => logger.warn('gives no warnings of its battery yet', error));
    await this.stopRelaying().catch((error) => logger.warn('may pass messages on for now', error));
  }

  /** The phone may reach others through this device alone. */
  async startRelaying(): Promise<void> {
    const { node } = this.device;
    this.isRelayNeeded = true;
    // Stored first: whatever ends the work, the device is told to stop the next time.
    node.kvo_node.relayState = null;
    await node.save();
    const { relayCount, relayInterval } = defaultNetworkConfig;
    await runPromiseSafe(node.mesh.setRelay(RELAY_ON, relayCount, relayInterval));
  }

  /** One that went on passing messages on would be flat soon. */
  async stopRelaying(): Promise<void> {
    this.isRelayNeeded = false;
    const { node } = this.device;
    if (node.kvo_node.relayState === RELAY_OFF) return;
    await runPromiseSafe(node.mesh.setRelay(RELAY_OFF, 0, 0));
    await node.save();
  }

  /** Once a day, when somebody uses it. */
  get isToBeAsked(): boolean {
    return this.silence >= DAY;
  }

  /** Nobody has used it for long, or it wasn't heard. */
  get isPerhapsPutAway(): boolean {
    return this.silence >= WEEK;
  }

  private get silence(): number {
    return Math.abs(Date.now() - (this.device.record.batteryAskedAt ?? 0));
  }

  /** Somebody uses the device, so it is awake for a moment: it hears what it has missed, and says how its battery is. */
  async takeChance(): Promise<void> {
    const { node, upkeep, network } = this.device;
    if (this.isCatchingUp || this.isRelayNeeded || !network.link.isConnected) return;
    this.isCatchingUp = true;
    try {
      const isUpdated = await upkeep.endUpdate();
      if (!node.setupComplete) return;
      await this.stopRelaying();
      if (!isUpdated && !this.isToBeAsked) return;
      await this.askLevel();
      await upkeep.catchUpOnVersions();
    } catch (error) {
      this.device.logger.debug('sleeps again', error);
    } finally {
      this.isCatchingUp = false;
    }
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
  checkBatteryStatus(onAnswer?: () => void): void {
    this.repeatUntilDone(() => this.device.mesh.testHealthFault(), onAnswer);
  }

  /** Its battery may be new, or nearly empty. */
  async askLevel(): Promise<void> {
    this.device.update({ batteryAskedAt: Date.now() });
    this.device.saveInBackground();
    try {
      await this.device.mesh.testHealthFault();
    } catch (error) {
      this.device.logger.debug('does not tell how its battery is', error);
    }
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
    this.repeatUntilDone(enter, onReady);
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

  /** Each attempt ends by itself: one that was given up would still keep the device from hearing the next. */
  private repeatUntilDone(attempt: () => Promise<unknown>, onDone?: () => void): void {
    this.checkSubscription.unsubscribe();
    this.device.note({ isProcessing: true });
    this.checkSubscription = defer(() => attempt())
      .pipe(retry({ delay: PAUSE }))
      .subscribe(() => {
        this.device.note({ isProcessing: false });
        onDone?.();
      });
  }
}

export const isBatteryDevice = (device: Device): device is Device & { readonly battery: DeviceBattery } =>
  device.battery !== null;
