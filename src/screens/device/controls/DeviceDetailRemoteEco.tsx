/*
 * Draws the page of a remote whose controls hold a single module, so it needs no tabs. If
 * module.held leads to a group, the controls fill the page and the footer is switched off with
 * false. Otherwise a placeholder picture is shown, with the button to connect as the footer.
 */
import { observerFC } from '@/design-system';
import type { DeviceOfKind } from '@/devices/families/DeviceOfKind';
import { RemoteEcoPlaceholder } from '@/ui/pictures/devicePlaceholders';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { DeviceDetailScreen } from '../frame/DeviceDetailScreen';
import { ConnectFooter } from './ConnectFooter';
import { RemoteControls } from './RemoteControls';
import { UnsavedChoice } from './UnsavedChoice';
import { useTargetGroup } from './useFoundTarget';

/** A remote with one channel. */
export const DeviceDetailRemoteEco = observerFC<{ device: DeviceOfKind<'remoteEco'> }>(
  'DeviceDetailRemoteEco',
  ({ device }) => {
    const { module } = device.controls;
    // Called with undefined if there is no module, since a hook can't be skipped.
    const group = useTargetGroup(module?.held);
    return (
      <DeviceDetailScreen
        device={device}
        ScreenFooterComponent={group ? false : <ConnectFooter module={module} />}
      >
        <ScreenScrollView>
          <UnsavedChoice module={module} />
          {module && group ? <RemoteControls module={module} group={group} /> : <RemoteEcoPlaceholder />}
        </ScreenScrollView>
      </DeviceDetailScreen>
    );
  },
);
