/*
 * Turns one press into an on and then an off. Each is awaited, so off isn't sent before on is
 * done; if on fails, off is left out and the caller gets the error.
 */
import { actionBound, makeObservable } from 'mobx';
import type { Device } from '../../model/Device';
import { DevicePart } from '../../parts/DevicePart';

/** Moves a drawer or a wardrobe lift by one press. */
export class Motor extends DevicePart {
  constructor(device: Device) {
    super(device);
    makeObservable(this, { onPressActivateMotor: actionBound });
  }

  async onPressActivateMotor(): Promise<void> {
    const { output, logger } = this.device;
    logger.debug('onPressActivateMotor');
    await output.setGenericOn();
    logger.debug('sent generic on');
    await output.setGenericOff();
    logger.debug('sent generic off');
  }
}
