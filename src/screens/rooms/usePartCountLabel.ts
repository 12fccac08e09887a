import type { Device } from '@/devices/model/Device';
import { useDeviceCountLabel } from '../groups/useDeviceCountLabel';

/** Of a box, which only its parts make useful: how many there are. */
export function usePartCountLabel(device: Device) {
  const partCount = device.getVirtualDevices().length;
  const label = useDeviceCountLabel(partCount);
  return device.isControllable || partCount === 0 ? undefined : label;
}
