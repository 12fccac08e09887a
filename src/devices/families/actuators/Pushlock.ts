/*
 * Makes a lock of a switched actuator, with scene servers among its models and an output of its
 * own. An opening, sent or reported, goes through `showOpen`, which shows and saves it and, for
 * the five-second type, starts a timer. As long as that is set, the off methods do nothing.
 */
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { isPushlockType } from '@/catalogue/typePredicates';
import { type ElementModels, sceneServers } from '../../model/bindByPlan';
import { DeviceOutput } from '../../parts/output/DeviceOutput';
import { SwitchedActuator } from './SwitchedActuator';

/** Milliseconds. */
const OPEN_TIME = 5000;

/** On is open. One kind of lock locks itself again after five seconds. */
class LockOutput extends DeviceOutput {
  private resetTimeout?: ReturnType<typeof setTimeout>;

  override async setGenericOn(): Promise<void> {
    await this.device.mesh.setGenericOnOffUnack(true, 0);
    await this.showOpen();
  }

  override async setGenericOff(): Promise<void> {
    if (this.isLockingItself) return;
    await this.device.mesh.setGenericOnOffUnack(false, 0);
    this.device.setValue([0]);
  }

  override handleGenericOn(): void {
    this.showOpen().catch(this.logFailure);
  }

  override handleGenericOff(): void {
    if (!this.isLockingItself) super.handleGenericOff();
  }

  /**
   * Otherwise the timer would still set and save a value afterwards.
   */
  override dispose(): void {
    clearTimeout(this.resetTimeout);
  }

  private async showOpen(): Promise<void> {
    // The time counts from the last opening: opened at 0 and at 3 seconds, the lock shows closed
    // at 8.
    clearTimeout(this.resetTimeout);
    this.resetTimeout = undefined;
    this.device.setValue([1]);
    if (this.device.type === 'com.orvanta.pushlock.5s') {
      this.resetTimeout = setTimeout(() => {
        // Without this `isLockingItself` would stay true, and an off after the time is up would be
        // ignored.
        this.resetTimeout = undefined;
        this.device.setValue([0]);
        this.device.saveToStorage().catch(this.logFailure);
      }, OPEN_TIME);
    }
    await this.device.saveToStorage();
  }

  private get isLockingItself(): boolean {
    return this.resetTimeout !== undefined;
  }

  private readonly logFailure = (error: unknown) => this.device.logger.error('could not save', error);
}

export class Pushlock extends SwitchedActuator {
  /**
   * Still a single entry, so `elementCount` stays 1: the scene servers are looked for from the
   * same element on.
   */
  protected override readonly bindingPlan: readonly ElementModels[] = [
    [0, ModelId.mesh.GENERIC_ON_OFF_SERVER, ...sceneServers],
  ];

  override get output(): DeviceOutput {
    return this.part(LockOutput);
  }
}

export const isPushlock = (device: { type: string }): device is Pushlock => isPushlockType(device.type);
