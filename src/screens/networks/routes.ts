/*
 * Registers the network pages with the navigation and gives the types of their parameters.
 */
import type { Pages } from '@/ui/navigation/Pages';
import { screenOptions } from '@/ui/navigation/screenOptions';

/**
 * `undefined` means that a page takes no parameters.
 */
export type NetworkRoutes = {
  LaunchImportLoadingScreen: undefined;
  NetworkManagerScreen: undefined;
  NetworkForgetSuccessScreen: undefined;
};

export const networkPages: Pages<NetworkRoutes> = {
  LaunchImportLoadingScreen: {
    // The dynamic import puts off loading a page's module until load is called.
    load: () => import('./import/LaunchImportLoadingScreen'),
    options: screenOptions.modalNoGesture,
  },
  NetworkManagerScreen: { load: () => import('./manager/NetworkManagerScreen') },
  NetworkForgetSuccessScreen: { load: () => import('./manager/NetworkForgetSuccessScreen') },
};
