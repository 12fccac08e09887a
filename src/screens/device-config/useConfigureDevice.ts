import type { DeviceBoxConfiguration } from '@/devices/box/DeviceBoxConfiguration';
import type { Device } from '@/devices/model/Device';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useActiveNetwork, useProvisionStore } from '@/ui/stores/storeHooks';

/** Gives a box other ports. It leaves the network for that, and joins it again. */
export function useConfigureDevice(): (device: Device, boxConfiguration: DeviceBoxConfiguration) => void {
  const { navigate } = useRootNavigation();
  const provisionStore = useProvisionStore();
  const network = useActiveNetwork();
  return (device, boxConfiguration) => {
    if (!network) return;
    provisionStore.loadAutoConfigAndBindingTask(device, { boxConfiguration });
    provisionStore.startConfiguration();
    navigate('RootDeviceConfigScreen', {
      screen: 'DeviceConfigLoadingScreen',
      params: { deviceId: device.id },
    });
  };
}
