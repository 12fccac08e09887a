import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useWithAdminPermissionsCallback } from '@/ui/screen/useWithAdminPermissionsCallback';

export function useEditFavorites(): () => void {
  const { navigate } = useRootNavigation();
  return useWithAdminPermissionsCallback(() => navigate('FavoritesScreen'));
}
