import { useStores } from './StoreContext';

// They read observable fields: views that call them are observers.
export const useEnv = () => useStores().env;
export const useAppStore = () => useStores().appStore;
export const useNetworkStore = () => useStores().networkStore;
export const useScanStore = () => useStores().scanStore;
export const useBleAdapterStore = () => useStores().bleAdapterStore;
export const useTranslationService = () => useStores().services.translationService;

/** Nothing while no network is active. */
export const useActiveNetwork = () => useNetworkStore().networkActive;
export const useIsNetworkConnected = () => useActiveNetwork()?.isNetworkConnected;
export const useIsDemoModus = () => useActiveNetwork()?.isDemoModus;
