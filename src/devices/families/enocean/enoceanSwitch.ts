import type { Device } from '../../model/Device';
import type { Family } from '../Family';
import { ELEMENTS_OF_BUTTON } from '../switches/SwitchControls';
import { EnoceanControls } from './EnoceanControls';
import { EnoceanTeachIn } from './EnoceanTeachIn';
import { isEnoceanSwitch } from './isEnoceanSwitch';

async function leaveBox(device: Device): Promise<void> {
  if (!isEnoceanSwitch(device)) return;
  await device.controls.silenceAll();
  // A box that goes on hearing a switch without any effect is no reason to keep the device.
  await device.own.uncommission().catch((error) => device.logger.error('could not uncommission', error));
}

/** A switch without a mesh radio, and without a battery. */
export const enoceanSwitch = {
  elementCount: () => 4 * ELEMENTS_OF_BUTTON,
  leaveNode: leaveBox,
  Controls: EnoceanControls,
  Own: EnoceanTeachIn,
} as const satisfies Family;
