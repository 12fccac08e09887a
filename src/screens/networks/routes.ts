import type { Pages } from '@/ui/navigation/Pages';
import { screenOptions } from '@/ui/navigation/screenOptions';

export type NetworkRoutes = {
  LaunchImportLoadingScreen: undefined;
  NetworkManagerScreen: undefined;
  NetworkForgetSuccessScreen: undefined;
};

export const networkPages: Pages<NetworkRoutes> = {
  LaunchImportLoadingScreen: { options: screenOptions.modalNoGesture },
  NetworkManagerScreen: {},
  NetworkForgetSuccessScreen: {},
};
