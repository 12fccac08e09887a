import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { scenePage } from '@/ui/navigation/pagesAbout';
import { useRootSceneNavigation } from '@/ui/navigation/useRootNavigation';
import { useSave } from '@/ui/screen/useSave';
import { testIds } from '@/ui/testIds';
import { SceneSettingsView } from './SceneSettingsView';

/** Changes the light of a scene. */
export const SceneSettingsEditScreen = scenePage('SceneSettingsEditScreen', ({ scene }) => {
  const { t } = useTranslation();
  const { navigate, isFocused } = useRootSceneNavigation();
  const { isSaving, save } = useSave();
  const tellDevices = () => {
    void scene.draft.onPressConfirmEdit();
    if (isFocused()) navigate('SceneLoadingScreen', { sceneId: scene.id });
  };
  return (
    <SceneSettingsView
      scene={scene}
      confirm={{
        label: t(tk.common.save),
        testID: testIds.scene.creation.next,
        loading: isSaving,
        onPress: () => void save(scene.draft.settle, tellDevices),
      }}
    />
  );
});
