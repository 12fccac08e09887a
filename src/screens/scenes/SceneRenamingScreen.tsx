import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { scenePage } from '@/ui/navigation/pagesAbout';
import { useRootSceneNavigation } from '@/ui/navigation/useRootNavigation';
import { useForget } from '@/ui/screen/useForget';
import { useSave } from '@/ui/screen/useSave';
import { testIds } from '@/ui/testIds';
import { SceneNamingInputViewController } from './SceneNamingInputViewController';

/** Another name or symbol for a scene or a preset. */
export const SceneRenamingScreen = scenePage('SceneRenamingScreen', ({ scene }) => {
  const { t } = useTranslation();
  const { goBack } = useRootSceneNavigation();
  useForget(scene.draft.uiReset);
  const { save } = useSave();
  return (
    <SceneNamingInputViewController
      scene={scene}
      confirm={{
        label: t(tk.common.save),
        testID: testIds.scene.actions.rename.save,
        ios: { label: t(tk.common.done), testID: testIds.header.next },
        onPress: () => void save(() => scene.draft.onPressSave(), goBack),
      }}
    />
  );
});
