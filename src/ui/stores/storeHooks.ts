/*
 * Gives views short hooks to single stores, which go through useStores and so throw outside its
 * context. Those for devices, groups, scenes and presets depend on the active network and give
 * undefined without one. The selection hooks join the current route's parameters with the device
 * store.
 */
import type { Device } from '@/devices/model/Device';
import { useRootRoute } from '../navigation/useRootRoute';
import { useStores } from './StoreContext';

// They read observable fields: views that call them are observers.
export const useEnv = () => useStores().env;
export const useAppStore = () => useStores().appStore;
export const useNetworkStore = () => useStores().networkStore;
export const useProvisionStore = () => useStores().provisionStore;
export const useOtaStore = () => useStores().otaStore;
export const useCloudStore = () => useStores().cloudStore;
export const useEnoceanConfigurationStore = () => useStores().enoceanConfigurationStore;
export const useScanStore = () => useStores().scanStore;
export const useBleAdapterStore = () => useStores().bleAdapterStore;
export const useTranslationService = () => useStores().services.translationService;

/** Nothing while no network is active. */
export const useActiveNetwork = () => useNetworkStore().networkActive;
/**
 * Undefined, not false, while no network is active; the same holds for the two hooks below.
 */
export const useIsNetworkConnected = () => useActiveNetwork()?.link.isConnected;
export const useIsNetworkConnecting = () => useActiveNetwork()?.link.isConnecting;
export const useIsDemoModus = () => useActiveNetwork()?.isDemoModus;

export const useDeviceStore = () => useActiveNetwork()?.deviceStore;
export const useGroupStore = () => useActiveNetwork()?.groupStore;
export const useSceneStore = () => useActiveNetwork()?.sceneStore;
export const usePresetStore = () => useActiveNetwork()?.presetStore;

/** For pages that exist only while a network is active. */
export function useScheduleStore() {
  // Throws where the store hooks above give undefined, so callers need no check.
  const network = useActiveNetwork();
  if (!network) throw new Error('Schedules belong to a network, and none is active');
  return network.scheduleStore;
}

/** What the parameters of a page's route name. */
export function useDeviceSelection(): Device | null {
  const deviceId = useRouteParam('deviceId');
  const deviceStore = useDeviceStore();
  // A parameter that is missing or not a string, no active network and a lookup without a result
  // all end in null.
  return (typeof deviceId === 'string' && deviceStore?.findById(deviceId)) || null;
}

/**
 * Null both when there is no device and when the device has no such module.
 */
export const useDeviceModuleSelection = () => useDeviceAndModuleSelection()[1];

/** Nothing of a device that controls no others. */
export function useDeviceAndModuleSelection() {
  const device = useDeviceSelection();
  // Read before the early return, because hooks must run in the same order on each render.
  const moduleId = useRouteParam('moduleId');
  if (!device?.controls) return [null, null] as const;
  // An unknown moduleId still gives the device, with null for the module.
  return [device, device.controls.modules.find(({ id }) => id === moduleId) ?? null] as const;
}

function useRouteParam(name: string): unknown {
  // The cast lets any page be asked for any parameter. A page without it yields undefined, so
  // callers check the value.
  const params: object = useRootRoute().params ?? {};
  return (params as Record<string, unknown>)[name];
}
