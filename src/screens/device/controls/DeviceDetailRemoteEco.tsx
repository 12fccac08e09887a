import { observerFC } from '@/design-system';
import type { RemoteEco } from '@/devices/families/remotes/Remote';
import { RemoteEcoPlaceholder } from '@/ui/pictures/devicePlaceholders';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { DeviceDetailScreen } from '../frame/DeviceDetailScreen';
import { ConnectFooter } from './ConnectFooter';
import { RemoteControls } from './RemoteControls';
import { useTargetGroup } from './useFoundTarget';

/** A remote with one channel. */
export const DeviceDetailRemoteEco = observerFC<{ device: RemoteEco }>(
  'DeviceDetailRemoteEco',
  ({ device }) => {
    const { module } = device;
    const group = useTargetGroup(module?.current);
    return (
      <DeviceDetailScreen
        device={device}
        ScreenFooterComponent={group ? false : <ConnectFooter module={module} />}
      >
        <ScreenScrollView>
          {module && group ? <RemoteControls module={module} group={group} /> : <RemoteEcoPlaceholder />}
        </ScreenScrollView>
      </DeviceDetailScreen>
    );
  },
);
