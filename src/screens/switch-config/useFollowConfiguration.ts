import type { DeviceModule } from '@/devices/parts/controls/DeviceModule';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';

/** Opens the page that follows how a device learns what one of its modules is to do. */
export function useFollowConfiguration(): (module: DeviceModule) => void {
  const { navigate } = useRootNavigation();
  return ({ id: moduleId, device }) =>
    navigate('RootSwitchAndRemoteScreen', {
      screen: 'SensorAndRemoteLoadingScreen',
      params: { deviceId: device.id, moduleId },
    });
}
