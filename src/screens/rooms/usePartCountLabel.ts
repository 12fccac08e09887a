import type { Device } from '@/devices/model/Device';
import { useDeviceCountLabel } from '../groups/useDeviceCountLabel';

/** Of a device that only its parts make useful: how many there are. */
export function usePartCountLabel(device: Device) {
  const label = useDeviceCountLabel(device.getVirtualDevices().length);
  return device.isControllable ? undefined : label;
}
