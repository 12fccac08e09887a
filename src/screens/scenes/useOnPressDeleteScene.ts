import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import type { Scene } from '@/network/scenes/Scene';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useAlert } from '@/ui/screen/useAlert';
import { useWithAdminPermissionsCallback } from '@/ui/screen/useWithAdminPermissionsCallback';

/** Asks first, then shows how the scene leaves its devices. */
export function useOnPressDeleteScene(scene: Scene): () => void {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  const alert = useAlert();
  const { title, description } = tk.group_management.scene.delete;
  return useWithAdminPermissionsCallback(() =>
    alert({
      title: t(title),
      message: t(description),
      buttons: [
        { text: t(tk.common.cancel), style: 'cancel' },
        {
          text: t(tk.common.delete),
          style: 'destructive',
          onPress: () => {
            void scene.onPressDelete();
            navigate('RootSceneScreen', { screen: 'SceneLoadingScreen' });
          },
        },
      ],
    }),
  );
}
