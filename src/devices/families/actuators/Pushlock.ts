import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { isPushlockType } from '@/catalogue/typePredicates';
import { type ElementModels, sceneServers } from '../../model/bindByPlan';
import { SwitchedActuator } from './SwitchedActuator';

/** Milliseconds. */
const OPEN_TIME = 5000;

/** A lock: on is open. One kind locks itself again after five seconds. */
export class Pushlock extends SwitchedActuator {
  private resetTimeout?: ReturnType<typeof setTimeout>;
  protected override readonly bindingPlan: readonly ElementModels[] = [
    [0, ModelId.mesh.GENERIC_ON_OFF_SERVER, ...sceneServers],
  ];

  override async setGenericOn(): Promise<void> {
    await this.meshSetGenericOnOffUnack(true, 0);
    await this.setValueWithTimeout([1]);
  }

  override async setGenericOff(): Promise<void> {
    if (this.isLockingItself) return;
    await this.meshSetGenericOnOffUnack(false, 0);
    this.setValue([0]);
  }

  override handleGenericOn(): void {
    this.setValueWithTimeout([1]).catch(this.logFailure);
  }

  override handleGenericOff(): void {
    if (!this.isLockingItself) super.handleGenericOff();
  }

  async setValueWithTimeout(value: readonly number[]): Promise<void> {
    clearTimeout(this.resetTimeout);
    this.resetTimeout = undefined;
    this.setValue(value);
    if (this.type === 'com.orvanta.pushlock.5s') {
      this.resetTimeout = setTimeout(() => {
        this.resetTimeout = undefined;
        this.setValue([0]);
        this.saveToStorage().catch(this.logFailure);
      }, OPEN_TIME);
    }
    await this.saveToStorage();
  }

  override dispose(): void {
    clearTimeout(this.resetTimeout);
    super.dispose();
  }

  private get isLockingItself(): boolean {
    return this.resetTimeout !== undefined;
  }

  private readonly logFailure = (error: unknown) => this.logger.error('could not save', error);
}

export const isPushlock = (device: { type: string }): device is Pushlock => isPushlockType(device.type);
