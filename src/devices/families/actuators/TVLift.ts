import { actionBound, makeObservable } from 'mobx';
import { defer, repeat, Subscription } from 'rxjs';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { isTVLiftType } from '@/catalogue/typePredicates';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type { ElementModels } from '../../model/bindByPlan';
import type { DeviceContext } from '../../model/record/DeviceContext';
import { SwitchedActuator } from './SwitchedActuator';

const { GENERIC_ON_OFF_SERVER } = ModelId.mesh;

/** Offsets of the elements that move it. */
const UP = 0;
const DOWN = 1;

/** Milliseconds between two commands. Each moves the lift for a second, so that it stops if they cease. */
const REPETITION = 500;

/** Moves up or down for as long as a button is held. */
export class TVLift extends SwitchedActuator {
  private tvLiftSubscription = Subscription.EMPTY;
  protected override readonly bindingPlan: readonly ElementModels[] = [
    [UP, GENERIC_ON_OFF_SERVER],
    [DOWN, GENERIC_ON_OFF_SERVER],
  ];

  constructor(ctx: DeviceContext, record: KvoDeviceJson) {
    super(ctx, record);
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
    super.dispose();
  }

  private keepMoving(direction: number): void {
    this.tvLiftSubscription.unsubscribe();
    this.tvLiftSubscription = defer(() => this.command(direction, true, 1))
      .pipe(repeat({ delay: REPETITION }))
      .subscribe({ error: this.logFailure });
  }

  private command(direction: number, isOn: boolean, seconds: number): Promise<void> {
    return this.mesh.setGenericOnOffUnack(isOn, seconds, 0, this.deviceMeshAddress.asNumber + direction);
  }

  private readonly logFailure = (error: unknown) => this.logger.error('could not move the lift', error);
}

export const isTVLift = (device: { type: string }): device is TVLift => isTVLiftType(device.type);
