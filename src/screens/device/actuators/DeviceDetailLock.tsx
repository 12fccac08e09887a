/*
 * Puts a lock button on the common actuator page in two forms. They differ only in the activation
 * duration, which the second sets to 5000 and the first leaves out.
 */
import type { Device } from '@/devices/model/Device';
import { ActuatorDetail } from './ActuatorDetail';
import { DeviceLockButton } from './DeviceLockButton';

export const DeviceDetailLock = ({ device }: { device: Device }) => (
  <ActuatorDetail device={device}>
    <DeviceLockButton device={device} />
  </ActuatorDetail>
);

/** A lock that closes by itself. */
export const DeviceDetailClosingLock = ({ device }: { device: Device }) => (
  <ActuatorDetail device={device}>
    <DeviceLockButton device={device} activationDuration={5000} />
  </ActuatorDetail>
);
