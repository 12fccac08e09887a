import type { Device } from '@/devices/model/Device';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useOtaStore } from '@/ui/stores/storeHooks';

/** Opens the page that tells about the update of a device, and starts it when it is told to. */
export function useUpdateDevice(): (device: Device) => void {
  const { navigate } = useRootNavigation();
  const otaStore = useOtaStore();
  return (device) => {
    otaStore.loadDevice(device);
    navigate('OTAScreen');
  };
}
