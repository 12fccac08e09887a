import type { Device } from '@/devices/model/Device';
import type { Peripheral } from '@/link/scan/Peripheral';
import { useDeviceStore } from '../stores/storeHooks';

/** Tells which device of this home a scan has found, if it is one. */
export function useFindMember(): (peripheral: Peripheral) => Device | undefined {
  const deviceStore = useDeviceStore();
  return (peripheral) => deviceStore?.returning.nodeOf(peripheral)?.primaryDevice ?? undefined;
}
