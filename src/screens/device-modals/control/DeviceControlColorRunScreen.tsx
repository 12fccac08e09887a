/*
 * Shows the colour run page for a device, with device.output as its light.
 */
import { ColorRunPage } from '@/ui/controls/ColorRunPage';
import { devicePage } from '@/ui/navigation/pagesAbout';

export const DeviceControlColorRunScreen = devicePage('DeviceControlColorRunScreen', ({ device }) => (
  <ColorRunPage light={device.output} />
));
