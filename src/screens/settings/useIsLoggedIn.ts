import { useStores } from '@/ui/stores/StoreContext';

/** Whether the user has a cloud account on this phone. Without a cloud store there are no accounts. */
export function useIsLoggedIn(): boolean {
  const { cloudStore } = useStores() as { cloudStore?: { isLoggedIn: boolean } };
  return cloudStore?.isLoggedIn ?? false;
}
