import type { Device } from '@/devices/model/Device';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useOtaStore } from '@/ui/stores/storeHooks';

/** Starts the update of a device and shows it. One that is under way is only shown. */
export function useUpdateDevice(): (device: Device) => void {
  const { navigate } = useRootNavigation();
  const otaStore = useOtaStore();
  return ({ id: deviceId, node }) => {
    if (otaStore.updateNode(node)) navigate('DeviceUpdateLoadingScreen', { deviceId });
  };
}
