import type { ComponentType } from 'react';
import type { Device } from '@/devices/model/Device';
import { devicePage } from '@/ui/navigation/pagesAbout';
import { detailViews } from './detailViews';

/** The page of a device, whatever its kind. */
export const DeviceScreen = devicePage('DeviceScreen', ({ device }) => {
  // The kind says that the device is of the class that its view asks for.
  const DetailView = detailViews[device.kind] as ComponentType<{ device: Device }>;
  return <DetailView key={device.id} device={device} />;
});
