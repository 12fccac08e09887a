import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { scenePage } from '@/ui/navigation/pagesAbout';
import { useRootSceneNavigation } from '@/ui/navigation/useRootNavigation';
import { testIds } from '@/ui/testIds';
import { SceneSettingsView } from './SceneSettingsView';

/** The second step to a new scene: its light. */
export const SceneSettingsScreen = scenePage('SceneSettingsScreen', ({ scene }) => {
  const { t } = useTranslation();
  const { navigate } = useRootSceneNavigation();
  return (
    <SceneSettingsView
      scene={scene}
      confirm={{
        label: t(tk.common.next),
        testID: testIds.scene.creation.save,
        ios: { label: t(tk.common.add), testID: testIds.header.next },
        onPress: () => {
          void scene.draft.confirmLight();
          navigate('SceneNamingScreen', { sceneId: scene.id });
        },
      }}
    />
  );
});
