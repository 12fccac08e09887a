import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { illustrations } from '@/ui/pictures/illustrations';
import { useMigrationCheck } from '@/ui/screen/useMigrationCheck';
import { useWithAdminPermissionsCallback } from '@/ui/screen/useWithAdminPermissionsCallback';
import { useSceneStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { SceneListItemViewController } from '../SceneListItemViewController';
import { ListTab } from './ListTab';

export const TabScenes = observer(function TabScenesScreen() {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  const sceneStore = useSceneStore();
  const addScene = useWithAdminPermissionsCallback(
    useMigrationCheck(() => {
      const scene = sceneStore?.createScene();
      if (!scene) return;
      navigate('RootSceneScreen', { screen: 'SceneDeviceSelectionScreen', params: { sceneId: scene.id } });
    }),
  );
  const hasDevices = (sceneStore?.selectableDevices.length ?? 0) > 0;
  const { scenes_empty_placeholder_title, scenes_empty_placeholder_title_no_devices } = tk.tab;
  return (
    <ListTab
      title={t(tk.home.tabs_title.scenes)}
      items={sceneStore?.listSceneData ?? []}
      renderItem={(scene) => <SceneListItemViewController scene={scene} />}
      testID={testIds.scene.container}
      isAddAvailable={hasDevices}
      addLabel={t(tk.home.fab_button.scene)}
      addTestID={testIds.scene.create}
      onAdd={() => addScene()}
      empty={{
        image: illustrations.empty.scenes,
        title: t(hasDevices ? scenes_empty_placeholder_title : scenes_empty_placeholder_title_no_devices),
        button: t(tk.group_management.scene.empty.button),
      }}
    />
  );
});
