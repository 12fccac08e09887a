import { tk } from '@/core/translation';
import type { Device } from '@/devices/model/Device';
import { DeviceDetailLed } from './DeviceDetailLed';

/** Moves a curtain, which takes the brightness of a light for its position. */
export const DeviceDetailCurtain = ({ device }: { device: Device }) => (
  <DeviceDetailLed device={device} label={tk.device_settings.curtain_position} />
);
