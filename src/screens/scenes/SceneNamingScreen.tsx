import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useRootSceneNavigation } from '@/ui/navigation/useRootNavigation';
import { useSceneSelection } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { SceneNamingInputViewController } from './SceneNamingInputViewController';

/** The last step to a new scene: its name and its symbol. */
export const SceneNamingScreen = observer(function SceneNamingScreen() {
  const { t } = useTranslation();
  const { navigate } = useRootSceneNavigation();
  const scene = useSceneSelection();
  return (
    <SceneNamingInputViewController
      confirm={{
        label: t(tk.scene.management.create),
        testID: testIds.scene.creation.next,
        ios: { label: t(tk.common.next), testID: testIds.header.next },
        onPress: () => {
          void scene?.onPressConfirm();
          navigate('SceneLoadingScreen');
        },
      }}
    />
  );
});
