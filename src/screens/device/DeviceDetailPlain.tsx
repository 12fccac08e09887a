import type { Device } from '@/devices/model/Device';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { DeviceDetailEdit } from './frame/DeviceDetailEdit';
import { DeviceDetailScreenWithAppBar } from './frame/DeviceDetailScreenWithAppBar';

/** What there is to say of any device. */
export const DeviceDetailPlain = ({ device }: { device: Device }) => (
  <DeviceDetailScreenWithAppBar device={device}>
    <ScreenScrollView>
      <DeviceDetailEdit />
    </ScreenScrollView>
  </DeviceDetailScreenWithAppBar>
);
