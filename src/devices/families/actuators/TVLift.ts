import { actionBound, makeObservable } from 'mobx';
import { defer, repeat, Subscription } from 'rxjs';
import type { Device } from '../../model/Device';
import { DevicePart } from '../../parts/DevicePart';

/** Offsets of the elements that move it. */
const UP = 0;
const DOWN = 1;

/** Milliseconds between two commands. Each moves the lift for a second, so that it stops if they cease. */
const REPETITION = 500;

/** Moves up or down for as long as a button is held. */
export class TVLift extends DevicePart {
  private tvLiftSubscription = Subscription.EMPTY;

  constructor(device: Device) {
    super(device);
    makeObservable(this, {
      onPressLiftUp: actionBound,
      onPressLiftDown: actionBound,
      onPressLiftStop: actionBound,
    });
  }

  onPressLiftUp(): void {
    this.keepMoving(UP);
  }

  onPressLiftDown(): void {
    this.keepMoving(DOWN);
  }

  onPressLiftStop(): void {
    this.tvLiftSubscription.unsubscribe();
    for (const direction of [UP, DOWN]) this.command(direction, false, 0).catch(this.logFailure);
  }

  override dispose(): void {
    this.tvLiftSubscription.unsubscribe();
  }

  private keepMoving(direction: number): void {
    this.tvLiftSubscription.unsubscribe();
    this.tvLiftSubscription = defer(() => this.command(direction, true, 1))
      .pipe(repeat({ delay: REPETITION }))
      .subscribe({ error: this.logFailure });
  }

  private command(direction: number, isOn: boolean, seconds: number): Promise<void> {
    const { mesh, deviceMeshAddress } = this.device;
    return mesh.setGenericOnOffUnack(isOn, seconds, 0, deviceMeshAddress.asNumber + direction);
  }

  private readonly logFailure = (error: unknown) =>
    this.device.logger.error('could not move the lift', error);
}
