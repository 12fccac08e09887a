import type { Device } from '@/devices/model/Device';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useActiveNetwork, useProvisionStore } from '@/ui/stores/storeHooks';

/** Gives a box the ports that its page shows. It leaves the network for that, and joins it again. */
export function useOnStartDeviceConfiguration(device: Device | null): () => void {
  const { navigate, isFocused } = useRootNavigation();
  const provisionStore = useProvisionStore();
  const network = useActiveNetwork();
  return () => {
    const plan = device?.box.configurationUIController;
    // A second press finds the page covered: the box can be rewritten once at a time.
    if (!plan || !network || !isFocused()) return;
    provisionStore.loadAutoConfigAndBindingTask(device, { boxConfiguration: plan.asBoxConfiguration() });
    provisionStore.startConfiguration();
    navigate('RootDeviceConfigScreen', {
      screen: 'DeviceConfigLoadingScreen',
      params: { deviceId: device.id },
    });
  };
}
