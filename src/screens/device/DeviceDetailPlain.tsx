import { observerFC } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useEnv } from '@/ui/stores/storeHooks';
import { NodeDebugViewController } from '../debug/NodeDebugViewController';
import { DeviceDetailEdit } from './frame/DeviceDetailEdit';
import { DeviceDetailScreenWithAppBar } from './frame/DeviceDetailScreenWithAppBar';

/** What there is to say of any device. In development that is all that its node holds. */
export const DeviceDetailPlain = observerFC<{ device: Device }>('DeviceDetailPlain', ({ device }) => (
  <DeviceDetailScreenWithAppBar device={device}>
    {useEnv().isDev ? (
      <NodeDebugViewController device={device} />
    ) : (
      <ScreenScrollView>
        <DeviceDetailEdit />
      </ScreenScrollView>
    )}
  </DeviceDetailScreenWithAppBar>
));
