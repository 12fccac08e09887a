import type { RouteDescriptor } from '@/ui/navigation/RootRoutes';
import { ResetCurrentStack } from '@/ui/navigation/resetActions';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useCloudStore } from '@/ui/stores/storeHooks';

const cloudNetworks: RouteDescriptor = { name: 'RootCloudScreen', params: { screen: 'CloudBackupScreen' } };
const login: RouteDescriptor = {
  name: 'RootCloudScreen',
  params: { screen: 'CloudInfoScreen', params: { onLoginResetState: [cloudNetworks] } },
};

/** Leads to the networks in the cloud, after a login if need be. What comes down is in the list of networks below. */
export function useOpenCloudNetworks(): () => void {
  const { dispatch } = useRootNavigation();
  const cloudStore = useCloudStore();
  return () =>
    dispatch(
      ResetCurrentStack([{ name: 'NetworkManagerScreen' }, cloudStore.isLoggedIn ? cloudNetworks : login]),
    );
}
