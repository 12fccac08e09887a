import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useRootSceneNavigation } from '@/ui/navigation/useRootNavigation';
import { useSceneSelection } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { SceneNamingInputViewController } from './SceneNamingInputViewController';

/** Another name or symbol for a scene or a preset. */
export const SceneRenamingScreen = observer(function SceneRenamingScreen() {
  const { t } = useTranslation();
  const { goBack } = useRootSceneNavigation();
  const scene = useSceneSelection();
  return (
    <SceneNamingInputViewController
      confirm={{
        label: t(tk.common.save),
        testID: testIds.scene.actions.rename.save,
        ios: { label: t(tk.common.done), testID: testIds.header.next },
        onPress: () => {
          void scene?.onPressSave();
          goBack();
        },
      }}
    />
  );
});
