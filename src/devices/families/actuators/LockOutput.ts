/*
 * Sends on and off to a lock without waiting for an answer, and shows the new value at once.
 * Openings, sent or reported, pass through `showOpen`, which the closing lock extends by a timer.
 * While that runs, off is neither sent nor shown.
 */
import { DeviceOutput } from '../../parts/output/DeviceOutput';

/** On is open. */
export class LockOutput extends DeviceOutput {
  override async setGenericOn(): Promise<void> {
    await this.device.mesh.setGenericOnOffUnack(true, 0);
    await this.showOpen();
  }

  override async setGenericOff(): Promise<void> {
    await this.device.mesh.setGenericOnOffUnack(false, 0);
    this.device.setValue([0]);
  }

  override handleGenericOn(): void {
    this.showOpen().catch(this.logFailure);
  }

  /** Somebody else may have opened or locked it. */
  override takeOnOff(isOpen: boolean): void {
    if (isOpen) this.handleGenericOn();
    else this.handleGenericOff();
  }

  protected showOpen(): Promise<void> {
    this.device.setValue([1]);
    return this.device.saveToStorage();
  }

  protected readonly logFailure = (error: unknown) => this.device.logger.error('could not save', error);
}

/** Milliseconds. */
const OPEN_TIME = 5000;

/** The lock closes by itself, and can't be closed before. */
export class ClosingLockOutput extends LockOutput {
  /**
   * Defined from an opening until its time is up; both off methods go by that.
   */
  private closing?: ReturnType<typeof setTimeout>;

  override async setGenericOff(): Promise<void> {
    if (this.closing === undefined) await super.setGenericOff();
  }

  override handleGenericOff(): void {
    if (this.closing === undefined) super.handleGenericOff();
  }

  /**
   * Otherwise the timer would still set and save a value afterwards.
   */
  override dispose(): void {
    clearTimeout(this.closing);
  }

  protected override showOpen(): Promise<void> {
    // Another opening starts the time anew: opened at 0 and at 3 seconds, it shows closed at 8.
    clearTimeout(this.closing);
    this.closing = setTimeout(() => {
      this.closing = undefined;
      this.device.setValue([0]);
      // It doesn't tell the app.
      this.noteSaid();
      this.device.saveToStorage().catch(this.logFailure);
    }, OPEN_TIME);
    return super.showOpen();
  }
}
