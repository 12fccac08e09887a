import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import { useRootSceneNavigation } from '@/ui/navigation/useRootNavigation';
import { Screen } from '@/ui/screen/Screen';
import { useSceneSelection } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { SceneActuatorDevicesViewController } from './SceneActuatorDevicesViewController';

interface SceneDeviceSelectionProps {
  /** Where the chosen devices get their light. */
  next: 'SceneSettingsScreen' | 'SceneSettingsEditScreen';
}

/** The page on which the devices of the selected scene are ticked. */
export const SceneDeviceSelectionView = observer(function SceneDeviceSelectionView({
  next,
}: SceneDeviceSelectionProps) {
  const { t } = useTranslation();
  const { navigate } = useRootSceneNavigation();
  const scene = useSceneSelection();
  if (!scene) return null;
  return (
    <Screen
      title={t(tk.common.devices)}
      variant="center-aligned"
      backButton="close"
      modal={isIOS}
      confirm={{
        label: t(tk.common.next),
        testID: testIds.scene.creation.next,
        ios: { testID: testIds.header.next },
        disabled: !scene.uiHasSelectedDevices,
        onPress: () => navigate(next, { sceneId: scene.id }),
      }}
    >
      <SceneActuatorDevicesViewController scene={scene} />
    </Screen>
  );
});
