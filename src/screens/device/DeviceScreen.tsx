import type { ComponentType } from 'react';
import { observerFC } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import { useDeviceSelection } from '@/ui/stores/storeHooks';
import { detailViews } from './detailViews';

/** The page of a device, whatever its kind. */
export const DeviceScreen = observerFC('DeviceScreen', () => {
  const device = useDeviceSelection();
  if (!device) return null;
  // The kind says that the device is of the class that its view asks for.
  const DetailView = detailViews[device.kind] as ComponentType<{ device: Device }>;
  return <DetailView key={device.id} device={device} />;
});
