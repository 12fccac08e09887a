import type { Device } from '@/devices/model/Device';
import { ActuatorDetail } from './ActuatorDetail';
import { DeviceLockButton } from './DeviceLockButton';

export const DeviceDetailLock = ({ device }: { device: Device }) => (
  <ActuatorDetail device={device}>
    <DeviceLockButton
      device={device}
      activationDuration={device.type === 'com.orvanta.pushlock.5s' ? 5000 : undefined}
    />
  </ActuatorDetail>
);
