import { actionBound, makeObservable } from 'mobx';
import { isMotorType } from '@/catalogue/typePredicates';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type { DeviceContext } from '../../model/record/DeviceContext';
import { SwitchedActuator } from './SwitchedActuator';

/** Moves a drawer or a wardrobe lift by one press. */
export class Motor extends SwitchedActuator {
  constructor(ctx: DeviceContext, record: KvoDeviceJson) {
    super(ctx, record);
    makeObservable(this, { onPressActivateMotor: actionBound });
  }

  async onPressActivateMotor(): Promise<void> {
    this.logger.debug('onPressActivateMotor');
    await this.output.setGenericOn();
    this.logger.debug('sent generic on');
    await this.output.setGenericOff();
    this.logger.debug('sent generic off');
  }
}

export const isMotor = (device: { type: string }): device is Motor => isMotorType(device.type);
