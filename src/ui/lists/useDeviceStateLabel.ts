import { useTranslation } from '@/core/translation/translations';
import type { Device } from '@/devices/model/Device';
import { useAppStore } from '../stores/storeHooks';
import { type DeviceState, deviceStateLabel } from './deviceStateLabel';

/** Takes another state than the device's own for what a scene keeps of it. */
export function useDeviceStateLabel(device: Device, state: DeviceState = device.output): string {
  const { t } = useTranslation();
  const { deviceDetailExtended } = useAppStore();
  return deviceStateLabel(device, state, deviceDetailExtended ?? false, t);
}
