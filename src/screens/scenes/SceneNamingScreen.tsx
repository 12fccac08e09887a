import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { scenePage } from '@/ui/navigation/pagesAbout';
import { useRootSceneNavigation } from '@/ui/navigation/useRootNavigation';
import { useSave } from '@/ui/screen/useSave';
import { testIds } from '@/ui/testIds';
import { SceneNamingInputViewController } from './SceneNamingInputViewController';

/** The last step to a new scene: its name and its symbol. */
export const SceneNamingScreen = scenePage('SceneNamingScreen', ({ scene }) => {
  const { t } = useTranslation();
  const { navigate, isFocused } = useRootSceneNavigation();
  const { isSaving, save } = useSave();
  const tellDevices = () => {
    void scene.draft.onPressConfirm();
    if (isFocused()) navigate('SceneLoadingScreen', { sceneId: scene.id });
  };
  return (
    <SceneNamingInputViewController
      scene={scene}
      confirm={{
        label: t(tk.scene.management.create),
        testID: testIds.scene.creation.next,
        ios: { label: t(tk.common.next), testID: testIds.header.next },
        loading: isSaving,
        onPress: () => void save(scene.draft.create, tellDevices),
      }}
    />
  );
});
