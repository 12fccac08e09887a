import type { Control } from '../../devices/Behaviour';
import type { SimulatedDevice } from '../../home/SimulatedDevice';

export interface ControlProps {
  device: SimulatedDevice;
  control: Control;
  /** Among all controls of the device. */
  position: number;
}
