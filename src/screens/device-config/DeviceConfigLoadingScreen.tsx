import { observerFC } from '@/design-system';
import { ResetAction } from '@/ui/navigation/resetActions';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { ReconfigurationScreenView } from './ReconfigurationScreenView';

/** Follows a device that gets other ports or keys, to its page. */
export const DeviceConfigLoadingScreen = observerFC('DeviceConfigLoadingScreen', () => {
  const { dispatch } = useRootNavigation();
  return (
    <ReconfigurationScreenView
      showResult={({ primaryDevice }) =>
        dispatch(
          ResetAction(
            'TabDevices',
            primaryDevice ? [{ name: 'DeviceScreen', params: { deviceId: primaryDevice.id } }] : [],
          ),
        )
      }
    />
  );
});
