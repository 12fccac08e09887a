import type { Device } from '@/devices/model/Device';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useActiveNetwork, useProvisionStore } from '@/ui/stores/storeHooks';

/** Writes the ports that the app has noted for a box. It leaves the network for that, and joins it again. */
export function useConfigureDevice(): (device: Device) => void {
  const { navigate } = useRootNavigation();
  const provisionStore = useProvisionStore();
  const network = useActiveNetwork();
  return (device) => {
    if (!network) return;
    provisionStore.loadAutoConfigAndBindingTask(device);
    provisionStore.startConfiguration();
    navigate('RootDeviceConfigScreen', {
      screen: 'DeviceConfigLoadingScreen',
      params: { deviceId: device.id },
    });
  };
}
