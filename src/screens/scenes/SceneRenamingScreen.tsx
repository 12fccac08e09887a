import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useSaveName } from '@/ui/naming/useSaveName';
import { scenePage } from '@/ui/navigation/pagesAbout';
import { testIds } from '@/ui/testIds';
import { SceneNamingInputViewController } from './SceneNamingInputViewController';

/** Another name or symbol for a scene or a preset. */
export const SceneRenamingScreen = scenePage('SceneRenamingScreen', ({ scene }) => {
  const { t } = useTranslation();
  return (
    <SceneNamingInputViewController
      scene={scene}
      confirm={{
        label: t(tk.common.save),
        testID: testIds.scene.actions.rename.save,
        ios: { testID: testIds.header.next },
        onPress: useSaveName(() => scene.draft.onPressSave()),
      }}
    />
  );
});
