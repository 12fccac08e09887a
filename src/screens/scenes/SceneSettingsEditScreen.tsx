import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { scenePage } from '@/ui/navigation/pagesAbout';
import { useRootSceneNavigation } from '@/ui/navigation/useRootNavigation';
import { testIds } from '@/ui/testIds';
import { SceneSettingsView } from './SceneSettingsView';

/** Changes the light of a scene. */
export const SceneSettingsEditScreen = scenePage('SceneSettingsEditScreen', ({ scene }) => {
  const { t } = useTranslation();
  const { navigate } = useRootSceneNavigation();
  return (
    <SceneSettingsView
      scene={scene}
      confirm={{
        label: t(tk.common.save),
        testID: testIds.scene.creation.next,
        onPress: () => {
          void scene.draft.onPressConfirmEdit();
          navigate('SceneLoadingScreen', { sceneId: scene.id });
        },
      }}
    />
  );
});
