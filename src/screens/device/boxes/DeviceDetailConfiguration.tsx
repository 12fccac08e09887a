import type { Device } from '@/devices/model/Device';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { DeviceDetailScreenWithAppBar } from '../frame/DeviceDetailScreenWithAppBar';
import { DeviceConfigOverviewViewController } from './DeviceConfigOverviewViewController';

/** A box that came with its devices. */
export const DeviceDetailConfiguration = ({ device }: { device: Device }) => (
  <DeviceDetailScreenWithAppBar device={device}>
    <ScreenScrollView>
      <DeviceConfigOverviewViewController />
    </ScreenScrollView>
  </DeviceDetailScreenWithAppBar>
);
