import { Data, Effect, Schedule } from 'effect';
import { defer, retry, Subscription, timeout } from 'rxjs';
import { HealthFaultValue } from '@/bluetooth-mesh/values/HealthFaultValue';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { Device } from './Device';

/** The device couldn't be woken; `err`: why the last attempt failed. */
export class BatteryAttentionError extends Data.TaggedError('BatteryAttentionError')<{ err: unknown }> {}

const BATTERY_TEST = 0;

/** All in milliseconds. */
const PAUSE = 1000;
const WAKING_TIME = 30_000;
const CHECK_TIMEOUT = 4000;
const BOOTLOADER_TIMEOUT = 10_000;

// biome-ignore lint/suspicious/noExplicitAny: the language asks for this form of a mixin's constructor
type AbstractClass<Instance> = abstract new (...args: any[]) => Instance;

/** What a device with a battery does besides: it is woken before the app talks to it, and passes nothing on. */
export function BatteryDeviceMixin<Base extends AbstractClass<Device>>(DeviceClass: Base) {
  abstract class BatteryPoweredDevice extends DeviceClass {
    private checkSubscription = Subscription.EMPTY;

    override get isBatteryDevice(): boolean {
      return true;
    }

    /** Families go on with their own models, and note when all are bound. */
    override async bindModels(force = false): Promise<this> {
      if (!force && this.isModelKeyBound) return this;
      await this.mesh.bindHealthModel(force);
      await runPromiseSafe(this.node.meshRelaySet(0, 0, 0));
      return this;
    }

    /** For devices that work without warnings of their battery. */
    protected async tryToBindBattery(force: boolean): Promise<void> {
      await BatteryPoweredDevice.prototype.bindModels
        .call(this, force)
        .catch((error) => this.logger.error('could not bind the battery', error));
    }

    /** Tries for half a minute, unless the signal ends that. */
    async tryAquireAttention(seconds = 120, signal?: AbortSignal): Promise<void> {
      const attempt = Effect.tryPromise({
        try: () => this.mesh.setAttention(seconds),
        catch: (err) => new BatteryAttentionError({ err }),
      });
      const attempts = Schedule.spaced(PAUSE).pipe(Schedule.upTo({ duration: WAKING_TIME }));
      await runPromiseSafe(Effect.retry(attempt, attempts), { signal });
      this.reach.uiSetAttention(true);
    }

    /** Asks until the device answers, for as long as nobody stops it. */
    checkBatteryStatus(): void {
      this.repeatUntilDone(CHECK_TIMEOUT, () => this.mesh.testHealthFault());
    }

    stopCheckBatteryStatus(): void {
      this.checkSubscription.unsubscribe();
    }

    /** Sends the device into its bootloader, however long it takes to wake it. */
    otaBatteryDevice(onReady: () => void): void {
      const enter = async () => {
        await this.mesh.bindBootloader();
        await this.mesh.enterBootloaderMode();
      };
      this.repeatUntilDone(BOOTLOADER_TIMEOUT, enter, onReady);
    }

    stopOtaBatteryDevice(): void {
      this.stopCheckBatteryStatus();
    }

    /** A device that doesn't tell counts as low. */
    async checkHasFullBattery(): Promise<boolean> {
      await this.mesh
        .bindHealthModel(true)
        .catch((error) => this.logger.error('could not bind the health model', error));
      const answer = await this.mesh.testHealthFault().catch(() => undefined);
      if (answer?.id !== BATTERY_TEST) return false;
      return !answer.faults.includes(HealthFaultValue.BatteryLowWarning);
    }

    override dispose(): void {
      this.stopCheckBatteryStatus();
      super.dispose();
    }

    private repeatUntilDone(limit: number, attempt: () => Promise<unknown>, onDone?: () => void): void {
      this.checkSubscription.unsubscribe();
      this.draft.uiSetIsProcessing(true);
      this.checkSubscription = defer(() => attempt())
        .pipe(timeout(limit), retry({ delay: PAUSE }))
        .subscribe(() => {
          this.draft.uiSetIsProcessing(false);
          onDone?.();
        });
    }
  }
  return BatteryPoweredDevice;
}

export abstract class BatteryDevice extends BatteryDeviceMixin(Device) {}

export const isBatteryDevice = (
  device: Device,
): device is Device & InstanceType<ReturnType<typeof BatteryDeviceMixin>> => device.isBatteryDevice;
