import { observerFC } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import { DeviceDetailLed } from './DeviceDetailLed';
import { DeviceDetailLedHsl } from './DeviceDetailLedHsl';

/** A bulb that may have colours. */
export const DeviceDetailBulb = observerFC<{ device: Device }>('DeviceDetailBulb', ({ device }) =>
  device.isHsl ? <DeviceDetailLedHsl device={device} /> : <DeviceDetailLed device={device} />,
);
