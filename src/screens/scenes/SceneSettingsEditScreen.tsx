import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useRootSceneNavigation } from '@/ui/navigation/useRootNavigation';
import { useSceneSelection } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { SceneSettingsView } from './SceneSettingsView';

/** Changes the light of a scene. */
export const SceneSettingsEditScreen = observer(function SceneSettingsEditScreen() {
  const { t } = useTranslation();
  const { navigate } = useRootSceneNavigation();
  const scene = useSceneSelection();
  return (
    <SceneSettingsView
      confirm={{
        label: t(tk.common.save),
        testID: testIds.scene.creation.next,
        onPress: () => {
          void scene?.onPressConfirmEdit();
          navigate('SceneLoadingScreen');
        },
      }}
    />
  );
});
